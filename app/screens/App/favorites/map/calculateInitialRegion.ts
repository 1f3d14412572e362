import { getLatLongExtrema } from '@/domain/pricing/listingStatistics';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { MapRegion } from '@/platform/maps/types';

/** Around a lone listing. */
const CLOSEST = 0.01;

/** Holds all of the listings, of which there must be one, with room around them for their pins. */
export function calculateInitialRegion(
  listings: readonly Pick<SearchPool, 'latitude_rounded' | 'longitude_rounded'>[],
): MapRegion {
  const { latMinimum, latMaximum, lngMinimum, lngMaximum } = getLatLongExtrema(listings);
  return {
    latitude: (latMaximum + latMinimum) / 2,
    longitude: (lngMaximum + lngMinimum) / 2,
    latitudeDelta: (latMaximum - latMinimum) * 1.5 || CLOSEST,
    longitudeDelta: (lngMaximum - lngMinimum) * 1.2 || CLOSEST,
  };
}
