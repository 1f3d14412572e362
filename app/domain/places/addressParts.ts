import type { AddressComponent } from './placeService';

type Components = AddressComponent[] | undefined;

/** What stands in for a city, the nearest thing first: some places have none. */
const TOWNS = [
  'locality',
  'postal_town',
  'sublocality',
  'neighborhood',
  'administrative_area_level_3',
  'administrative_area_level_2',
  'postal_code',
  'administrative_area_level_1',
  'country',
];

const STATE = 'administrative_area_level_1';

export const findPart = (components: Components, type: string) =>
  components?.find(({ types }) => types.includes(type));

/** "Los Angeles, CA", but "Sydney". Never empty for an address that names anything. */
export function getShortAddress(components: Components) {
  const town = TOWNS.map((type) => findPart(components, type)).find((part) => part?.long_name);
  const state = findPart(components, STATE);
  const words = [town?.long_name, state !== town && state && state.short_name.length < 3 && state.short_name];
  return words.filter(Boolean).join(', ');
}
