const EARTH_RADIUS_KM = 6371;
const MILES_PER_KM = 0.621371;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The great-circle distance between two points given in degrees, by the haversine formula. */
export function distanceFromLatLonInMiles(lat1: number, lon1: number, lat2: number, lon2: number) {
  const a =
    Math.sin(radians(lat2 - lat1) / 2) ** 2 +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * Math.sin(radians(lon2 - lon1) / 2) ** 2;
  // Rounding can push `a` just past 1 for opposite points.
  const angle = 2 * Math.atan2(Math.sqrt(a), Math.sqrt(Math.max(0, 1 - a)));
  return EARTH_RADIUS_KM * angle * MILES_PER_KM;
}
