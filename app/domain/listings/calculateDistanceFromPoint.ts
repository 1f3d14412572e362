import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { searchStore } from '@/core/stores/searchStore';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';

/** Miles from the user, or else from the place last searched; 0 when either end is unknown. */
export function calculateDistanceFromPoint({ lat, lng }: { lat?: number | null; lng?: number | null }) {
  const { userLocation } = useFavoritesStore.getState();
  const { cachedLocation } = searchStore.getState();
  const userLat = userLocation?.lat || cachedLocation?.currentLatitude;
  const userLng = userLocation?.lng || cachedLocation?.currentLongitude;
  return lat && lng && userLat && userLng ? distanceFromLatLonInMiles(lat, lng, userLat, userLng) : 0;
}
