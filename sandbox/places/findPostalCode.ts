import { places } from './gazetteer';
import type { Place } from './Place';
import type { CountryCode } from './tables/regions';

/** How a country writes its codes, and how much of one names the town. */
const forms: Partial<Record<CountryCode, [form: RegExp, townLength: number]>> = {
  US: [/^(\d{5})(-?\d{4})?$/, 3],
  CA: [/^([A-Z]\d[A-Z]\d[A-Z]\d)$/, 3],
  AU: [/^(\d{4})$/, 2],
  NZ: [/^(\d{4})$/, 2],
};

const plain = (code: string) => code.toUpperCase().replace(/\s/g, '');

/** The tables hold one code a town, and any other of that town begins alike. Words find nothing. */
export function findPostalCode(typed: string, country = 'US'): Place[] {
  const [form, townLength] = forms[country.toUpperCase() as CountryCode] ?? [];
  const code = form?.exec(plain(typed))?.[1];
  if (!code) return [];
  const startsWith = (start: string) =>
    places.find(
      (place) =>
        place.type === 'postal_code' &&
        place.country === country.toUpperCase() &&
        plain(place.postalCode ?? '').startsWith(start),
    );
  const town = startsWith(code) ?? startsWith(code.slice(0, townLength));
  const written = country.toUpperCase() === 'CA' ? code.replace(/^.{3}/, '$& ') : code;
  return town ? [{ ...town, postalCode: written }] : [];
}
