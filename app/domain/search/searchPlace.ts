import type { CachedLocation } from '@/core/stores/searchStore';
import { DEFAULT_LOCATION } from '@/core/stores/todayTabStore';

/** As screens hand it to one another: a place picked there has `latitude`, the search's own `currentLatitude`. */
export type SearchPlace = {
  address?: string;
  latitude?: number;
  longitude?: number;
  currentLatitude?: number;
  currentLongitude?: number;
};

export const searchCentre = (cached: CachedLocation | null) => ({
  latitude: cached?.currentLatitude ?? DEFAULT_LOCATION.latitude,
  longitude: cached?.currentLongitude ?? DEFAULT_LOCATION.longitude,
});

export const searchAddress = (cached: CachedLocation | null) => cached?.address || DEFAULT_LOCATION.address;
