/*
 * Writes a shared position as text traits and tells whether a new position is close to the one in
 * such traits.
 */
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import type { Properties } from '@/platform/analytics/types';

export type SharedPosition = { latitude: number; longitude: number };

/** About 100 m. */
const SAME_PLACE_MILES = 0.062;

export function isNearSharedPosition(
  traits: Properties | undefined,
  { latitude, longitude }: SharedPosition,
) {
  const { user_shared_lat_mobile: lat, user_shared_lon_mobile: lon } = traits ?? {};
  // A latitude of 0 is stored as "0", which is truthy, so the equator is not taken for a missing
  // position.
  if (!lat || !lon) return false;
  return distanceFromLatLonInMiles(Number(lat), Number(lon), latitude, longitude) < SAME_PLACE_MILES;
}

export const getLocationTraits = ({ latitude, longitude }: SharedPosition) => ({
  user_shared_lat_mobile: String(latitude),
  user_shared_lon_mobile: String(longitude),
  user_shared_location_mobile_updated_at_utc: String(Date.now()),
});
