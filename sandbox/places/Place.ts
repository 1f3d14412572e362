import type { Position } from '../search/positions';
import { type CountryCode, countryNames, states } from './tables/regions';

/** The place service's words for them. */
type PlaceType =
  | 'administrative_area_level_1'
  | 'locality'
  | 'neighborhood'
  | 'park'
  | 'postal_code'
  | 'route'
  | 'street_address';

/** What an address may consist of; a place has those that it lies in. */
export interface Place extends Position {
  type: PlaceType;
  houseNumber?: string;
  street?: string;
  neighbourhood?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  country: CountryCode;
}

/** The part that tells it from its neighbours. */
export function nameOf({ type, ...place }: Place): string {
  if (type === 'street_address') return `${place.houseNumber} ${place.street}`;
  if (type === 'route') return place.street ?? '';
  if (type === 'postal_code') return place.postalCode ?? '';
  if (type === 'administrative_area_level_1') return stateName(place);
  return place.neighbourhood ?? place.city ?? '';
}

export const stateName = ({ country, state = '' }: Pick<Place, 'country' | 'state'>) =>
  states[country]?.[state]?.[0] ?? state;

/** As a suggestion reads: "Silver Lake, Los Angeles, CA, USA", "Bondi NSW, Australia". */
export const describe = (place: Place) => write(place, place.type === 'postal_code');

/** As an address is written on a letter: with the postal code, where the place has one. */
export const formatAddress = (place: Place) => write(place, true);

function write(place: Place, withPostalCode: boolean): string {
  const { type, city, state, postalCode, country } = place;
  const countryName = countryNames[country][0];
  if (type === 'administrative_area_level_1') return `${stateName(place)}, ${countryName}`;
  const name = type === 'postal_code' || nameOf(place) === city ? undefined : nameOf(place);
  const region = joined([state, withPostalCode && postalCode], ' ');
  const town = joined([city, region], country === 'AU' ? ' ' : ', ');
  return joined([name, town, countryName], ', ');
}

const joined = (parts: (string | false | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);
