import { Localization } from '@/core/localization/Localization';
import { regionPlaces } from '@/core/localization/regionTables';
import type { CachedLocation } from '@/core/stores/searchStore';

/** As screens hand it to one another: a place picked there has `latitude`, the search's own `currentLatitude`. */
export type SearchPlace = {
  address?: string;
  latitude?: number;
  longitude?: number;
  currentLatitude?: number;
  currentLongitude?: number;
};

/** Where there are spaces: New Zealand searches America's marketplace, which has none near Sydney. */
const startingPlace = () => Localization().parseForRegion({ AU: regionPlaces.AU, default: regionPlaces.US });

export function searchCentre(cached: CachedLocation | null) {
  const { latitude, longitude } = startingPlace();
  return {
    latitude: cached?.currentLatitude ?? latitude,
    longitude: cached?.currentLongitude ?? longitude,
  };
}

/** Empty for a position that has no name. A moved map stores none at all, and the search still has its first one. */
export const searchAddress = (cached: CachedLocation | null) => cached?.address ?? startingPlace().address;
