import { DEFAULT_LOCATION } from '@/core/notifications/todayTabStore';
import type { CachedLocation } from '@/core/stores/searchStore';

export const searchCentre = (cached: CachedLocation | null) => ({
  latitude: cached?.currentLatitude ?? DEFAULT_LOCATION.latitude,
  longitude: cached?.currentLongitude ?? DEFAULT_LOCATION.longitude,
});

export const searchAddress = (cached: CachedLocation | null) => cached?.address || DEFAULT_LOCATION.address;
