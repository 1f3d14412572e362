/*
 * Turns a bare national number into display text, by the validator and digit pattern of the
 * country's region, or by the North American 3-3-4 grouping.
 */
import { formatDigits } from '@/components/form/mask/maskPlaces';
import { PhoneCodes, VALUES_BY_REGION } from '@/core/localization/regionTables';

const NORTH_AMERICAN = '1';
export const PHONE_REGEX = /(\d{3})(\d{3})(\d{4})/;

/** "+1 (213) 555-0101", "+61 491 570 156". Empty for what is no whole number. */
export function formatPhone(number?: string | null, countryCode?: string | null, withoutCode = false) {
  const code = countryCode || NORTH_AMERICAN;
  const national = formatNational(number ?? '', code);
  return national && !withoutCode ? `+${code} ${national}` : national;
}

function formatNational(number: string, countryCode: string) {
  const region = PhoneCodes[countryCode]?.region;
  if (region && countryCode !== NORTH_AMERICAN) {
    const { phoneValidator, phoneFormatter } = VALUES_BY_REGION[region];
    return new RegExp(phoneValidator).test(number) ? formatDigits(phoneFormatter, number) : '';
  }
  // Codes without a region land here too. "2135550101" splits into 213, 555 and 0101; without ten
  // digits in a row nothing matches, `line` is undefined and the result is empty.
  const [, area, exchange, line] = number.match(PHONE_REGEX) ?? [];
  return line ? `(${area}) ${exchange}-${line}` : '';
}
