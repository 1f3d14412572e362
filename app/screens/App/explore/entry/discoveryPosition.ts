/*
 * Turns a cached place into coordinates; latitude and longitude fall back separately to the
 * default when missing, and 0 is kept.
 */
import { DEFAULT_LOCATION } from '@/core/notifications/todayTabStore';
import type { CachedLocation } from '@/core/stores/searchStore';

export const discoveryPosition = (place: CachedLocation | null) => ({
  latitude: place?.currentLatitude ?? DEFAULT_LOCATION.latitude,
  longitude: place?.currentLongitude ?? DEFAULT_LOCATION.longitude,
});
