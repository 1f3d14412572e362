import { refuse } from '../context';
import type { Listing } from '../data/Listing';

export interface Position {
  latitude: number;
  longitude: number;
}

export const KM_PER_MILE = 1.609344;
const EARTH_RADIUS_MILES = 6371 / KM_PER_MILE;
/** Squares of about 400 metres: enough to hide the house, too little to move it off its shore. */
const SQUARES_PER_DEGREE = 250;

const { abs, asin, cos, min, PI, round, sin, sqrt } = Math;
const radians = (degrees: number) => (degrees * PI) / 180;
const snap = (degrees: number) => round(degrees * SQUARES_PER_DEGREE) / SQUARES_PER_DEGREE;

/** Distances are measured to this too, or three searches would give the street away. */
export function roundedPosition({ address }: Listing): Position {
  return { latitude: snap(address.latitude), longitude: snap(address.longitude) };
}

export function milesBetween(a: Position, b: Position): number {
  const north = sin(radians(b.latitude - a.latitude) / 2);
  const east = sin(radians(b.longitude - a.longitude) / 2);
  const chord = north ** 2 + cos(radians(a.latitude)) * cos(radians(b.latitude)) * east ** 2;
  return 2 * EARTH_RADIUS_MILES * asin(min(1, sqrt(chord)));
}

export function readPosition(latitude?: number | null, longitude?: number | null): Position {
  if (latitude == null || longitude == null) refuse('A position needs a latitude and a longitude.');
  if (abs(latitude) > 90 || abs(longitude) > 180) refuse('That position is not on the map.');
  return { latitude, longitude };
}
