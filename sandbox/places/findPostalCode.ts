import { places } from './gazetteer';
import type { Place } from './Place';
import type { CountryCode } from './tables/regions';

/** How a country writes its codes, and how much of one names the town at least. */
const forms: Partial<Record<CountryCode, [form: RegExp, townLength: number]>> = {
  US: [/^(\d{5})(-?\d{4})?$/, 3],
  CA: [/^([A-Z]\d[A-Z]\d[A-Z]\d)$/, 2],
  AU: [/^(\d{4})$/, 2],
  NZ: [/^(\d{4})$/, 2],
};

const plain = (code: string) => code.toUpperCase().replace(/\s/g, '');

/** The tables hold few codes a town; any other of it begins like the one that is most alike. Words find nothing. */
export function findPostalCode(typed: string, country = 'US'): Place[] {
  const [form, townLength = 0] = forms[country.toUpperCase() as CountryCode] ?? [];
  const code = form?.exec(plain(typed))?.[1];
  if (!code) return [];
  const startsWith = (start: string) =>
    places.find(
      (place) =>
        place.type === 'postal_code' &&
        place.country === country.toUpperCase() &&
        plain(place.postalCode ?? '').startsWith(start),
    );
  let town: Place | undefined;
  for (let length = code.length; !town && length >= townLength; length--) {
    town = startsWith(code.slice(0, length));
  }
  const written = country.toUpperCase() === 'CA' ? code.replace(/^.{3}/, '$& ') : code;
  return town ? [{ ...town, postalCode: written }] : [];
}
