import { areaState } from '../data/areaState';
import type { World } from '../data/World';
import { places, toHouse } from './gazetteer';
import { describe, formatAddress, nameOf, type Place, stateName } from './Place';
import { countryNames } from './tables/regions';

interface Entry {
  place: Place;
  /** The words of its own name. A text must touch one of them. */
  own: string[];
  all: string[];
}

const ABBREVIATIONS: Record<string, string> = { blvd: 'boulevard', ln: 'lane', rd: 'road', ct: 'court' };

/** Without case, accents and punctuation. */
const wordsOf = (text: string) =>
  (
    text
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .toLowerCase()
      .match(/[\p{L}\p{N}]+/gu) ?? []
  ).map((word) => ABBREVIATIONS[word] ?? word);

function toEntry(place: Place): Entry {
  const surroundings = [formatAddress(place), stateName(place), ...countryNames[place.country]].join(' ');
  return { place, own: wordsOf(nameOf(place)), all: wordsOf(surroundings) };
}

const entries = places.map(toEntry);
const zipCodes = places.flatMap(({ type, country, postalCode }) =>
  type === 'postal_code' && country === 'US' && postalCode ? [postalCode] : [],
);

/** Every listing's address can be found, and leads to its very door. */
const listingAddresses = areaState(({ listings }) =>
  listings.map(({ address }): Entry => {
    const [, houseNumber, street] = /^(\S+) (.*)$/.exec(address.street) ?? [];
    return toEntry({ ...address, type: 'street_address', houseNumber, street });
  }),
);

/** How well a text of these words fits: 0 not at all, above 1 word for word. */
function rate({ place, own, all }: Entry, words: string[]): number {
  if (!words.every((word) => all.some((each) => each.startsWith(word)))) return 0;
  const touched = own.filter((each) => words.some((word) => each.startsWith(word))).length;
  const text = words.join(' ');
  const isExact = [describe(place), formatAddress(place)].some((each) => wordsOf(each).join(' ') === text);
  return touched / own.length + (isExact ? 1 : 0);
}

const rank = (candidates: Entry[], words: string[]) =>
  candidates
    .map((entry) => ({ place: entry.place, fit: rate(entry, words) }))
    .filter((each) => each.fit > 0)
    .sort((a, b) => b.fit - a.fit)
    .map(({ place }) => place);

function findHouses(world: World, [houseNumber = '', ...words]: string[]): Place[] {
  if (!/^\d+[a-z]?$/.test(houseNumber) || words.length === 0) return [];
  const doors = listingAddresses(world).filter(({ place }) => place.houseNumber === houseNumber);
  const streets = entries.filter(({ place }) => place.type === 'route');
  const houses = rank(streets, words).map((street) => toHouse(street, houseNumber));
  return [...rank(doors, words), ...houses];
}

/** The table holds one zip code a town. Any other of the same town differs in its last two digits. */
function readZipCode(words: string[]) {
  const given = words.find((word, i) => /^\d{5}$/.test(word) && (i > 0 || words.length === 1));
  if (!given || zipCodes.includes(given)) return { words };
  const known = zipCodes.find((code) => code.startsWith(given.slice(0, 3)));
  return known ? { words: words.map((word) => (word === given ? known : word)), given } : { words };
}

/** The best first. Every place is found by its own description and by its address. */
export function findPlaces(world: World, text: string): Place[] {
  const { words, given } = readZipCode(wordsOf(text));
  if (words.length === 0) return [];
  const found = [...findHouses(world, words), ...rank(entries, words)];
  const places = given ? found.map((place) => ({ ...place, postalCode: place.postalCode && given })) : found;
  const seen = new Set<string>();
  return places.filter((place) => {
    const description = describe(place);
    return !seen.has(description) && seen.add(description);
  });
}
