import { milesBetween, type Position } from '../search/positions';
import { type Area, areas } from './gazetteer';
import { countryNames } from './tables/regions';

const NEIGHBOURHOOD_MILES = 3;
const TOWN_MILES = 40;

/** The nearest town or part of one, if any is within reach. */
export function findArea(position: Position): (Area & { miles: number }) | undefined {
  const nearest = areas
    .map((area) => ({ ...area, miles: milesBetween(position, area.place) }))
    .reduce((best, area) => (area.miles < best.miles ? area : best));
  return nearest.miles <= TOWN_MILES ? nearest : undefined;
}

/** "Silver Lake, Los Angeles, CA"; the town alone further out, and null far from every place we know. */
export function describePlace(position: Position): string | null {
  const area = findArea(position);
  if (!area) return null;
  const { neighbourhood, city, state, country } = area.place;
  const isNear = area.miles <= NEIGHBOURHOOD_MILES || !city;
  return [isNear && neighbourhood, city, state || countryNames[country][0]].filter(Boolean).join(', ');
}
