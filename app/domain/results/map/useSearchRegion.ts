import { useEffect, useRef, useState } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { useSearchStore } from '@/core/stores/searchStore';
import { categoriesConstants } from '@/domain/search/categoriesConstants';
import { useHasMapMoved } from '@/domain/search/defaultSearch/mapStart';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { degreesFromMiles } from '@/domain/search/mapGeometry';
import { searchCentre } from '@/domain/search/searchPlace';
import type { LatLng, MapHandle, MapRegion } from '@/platform/maps/types';
import { createSearchFollower } from './createSearchFollower';

const ZOOM_FACTORS = { zoomedIn: 0.2, default: 2, wide: 3 };

export type ZoomPreset = keyof typeof ZOOM_FACTORS;

/** The properties that tie a map to the search. One with a centre of its own neither follows the search nor moves it. */
export function useSearchRegion(zoomPreset: ZoomPreset, ownCentre?: LatLng) {
  const { searchId } = useSearchAnalytics();
  const map = useRef<MapHandle>(null);
  const inputLatitude = useListingSearchStore((state) => state.searchInput?.input.latitude);
  const inputLongitude = useListingSearchStore((state) => state.searchInput?.input.longitude);
  const isMoved = useHasMapMoved() && !ownCentre;
  const cached = useSearchStore((state) => state.cachedLocation);

  const latitude = ownCentre?.latitude ?? inputLatitude ?? searchCentre(cached).latitude;
  const longitude = ownCentre?.longitude ?? inputLongitude ?? searchCentre(cached).longitude;
  const span = degreesFromMiles(categoriesConstants.defaultMapViewportMiles * ZOOM_FACTORS[zoomPreset]);
  const region: MapRegion = { latitude, longitude, latitudeDelta: span, longitudeDelta: span };

  // The guest's moves leave the input where it was, and the pins lie around the cached location.
  const [initialRegion] = useState(isMoved ? { ...region, ...searchCentre(cached) } : region);
  const [follower] = useState(() =>
    createSearchFollower((target) => map.current?.animateToRegion(target), searchId),
  );

  // Once more after its layout, which a platform's first fit may have come too early for.
  useEffect(() => {
    follower.follow(initialRegion);
    return follower.cancelPending;
  }, [follower, initialRegion]);

  const before = useRef({ region, isMoved });
  useEffect(() => {
    const { region: formerRegion, isMoved: wasMoved } = before.current;
    before.current = { region, isMoved };
    if (wasMoved && !isMoved) follower.goTo(region);
    else if (region.latitude !== formerRegion.latitude || region.longitude !== formerRegion.longitude) {
      follower.follow(region);
    }
  });

  const { onPanDrag, onRegionChangeComplete } = follower;
  return { ref: map, initialRegion, ...(!ownCentre && { onPanDrag, onRegionChangeComplete }) };
}
