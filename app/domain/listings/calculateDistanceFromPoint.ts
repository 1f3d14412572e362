/*
 * Measures how far a listing is from the device, or from the cached search place when the device's
 * position is unknown. Both stores are read at the call, so a component using this does not render
 * again when they change.
 */
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { appStore } from '@/core/stores/appStore';
import { searchStore } from '@/core/stores/searchStore';

type Position = { lat?: number | null; lng?: number | null };

/** Miles from the user, or else from the place last searched; 0 when either end is unknown. */
export function calculateDistanceFromPoint({ lat, lng }: Position) {
  const from = devicePosition() ?? searchedPosition();
  return lat && lng && from ? distanceFromLatLonInMiles(lat, lng, from.lat, from.lng) : 0;
}

/**
 * Half a position is none: with only a latitude, the searched place is used.
 */
function devicePosition() {
  const { 'x-geo-lat': lat, 'x-geo-long': lng } = appStore.getState().userLocation ?? {};
  return lat != null && lng != null ? { lat, lng } : undefined;
}

function searchedPosition() {
  const { currentLatitude: lat, currentLongitude: lng } = searchStore.getState().cachedLocation ?? {};
  return lat && lng ? { lat, lng } : undefined;
}
