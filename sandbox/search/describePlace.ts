import { metros } from '../data/tables/metros';
import { milesBetween, type Position } from './positions';

const NEIGHBOURHOOD_MILES = 3;
const CITY_MILES = 40;

const places = metros.flatMap(({ state, neighbourhoods }) =>
  neighbourhoods.map(([name, city, , latitude, longitude]) => ({ name, city, state, latitude, longitude })),
);

/** "Silver Lake, Los Angeles, CA"; the city alone further out, and null far from every place we know. */
export function describePlace(position: Position): string | null {
  const { name, city, state, miles } = places
    .map((place) => ({ ...place, miles: milesBetween(position, place) }))
    .reduce((nearest, place) => (place.miles < nearest.miles ? place : nearest));
  if (miles > CITY_MILES) return null;
  return miles <= NEIGHBOURHOOD_MILES && name !== city ? `${name}, ${city}, ${state}` : `${city}, ${state}`;
}
