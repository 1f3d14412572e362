/*
 * Labels a calling code with its country by searching the table of codes backwards, from value to
 * name.
 */
import { PhoneCountryCodes } from '@/components';

/** "United States (+1)" */
export function getCountryCodeLabel(code: string) {
  // The first match wins where countries share a code. An unknown code leaves the name empty: "
  // (+64)".
  const [name = ''] = Object.entries(PhoneCountryCodes).find(([, known]) => known === code) ?? [];
  // A space goes before each capital inside a word, so "UnitedStates" becomes "United States".
  return `${name.replace(/\B[A-Z]/g, ' $&')} (+${code})`;
}
