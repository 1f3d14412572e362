/*
 * Couples a map to the search in both directions. A new search centre reaches the map through
 * follow, which waits briefly before goTo animates there. A finished guest move reaches the search
 * through onRegionChangeComplete, which either widens the distance filter at once or schedules
 * moveSearch. Both directions share the closure's flags and timers, so the order in which these
 * are set and cleared decides which side gives way.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { searchStore } from '@/core/stores/searchStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import {
  areLatLngClose,
  MAP_CENTER_DRIFT_EPSILON_DEGREES,
  milesFromDegrees,
  regionsNearlyEqual,
} from '@/domain/search/mapGeometry';
import type { MapRegion } from '@/platform/maps/types';
import { applyViewportMilesToDistanceFilter, effectiveSearchDistanceMiles } from './viewportDistance';

const FOLLOW_DELAY_MS = 200;
const MOVE_DEBOUNCE_MS = 500;
const IGNORE_WINDOW_MS = 900;

type Timer = ReturnType<typeof setTimeout>;

function isSearchCentre(region: MapRegion) {
  const { cachedLocation } = searchStore.getState();
  const input = useListingSearchStore.getState().searchInput?.input;
  // Each coordinate prefers the cached location, which is where moveSearch writes a new centre,
  // and falls back to the search input.
  const latitude = cachedLocation?.currentLatitude ?? input?.latitude ?? NaN;
  const longitude = cachedLocation?.currentLongitude ?? input?.longitude ?? NaN;
  return areLatLngClose(region, { latitude, longitude }, MAP_CENTER_DRIFT_EPSILON_DEGREES);
}

/** Has the map follow the search and the search follow the map, without either answering its own echo. */
export function createSearchFollower(animateTo: (region: MapRegion) => void, searchId: { current: string }) {
  let requestedRegion: MapRegion | undefined;
  let hasSeenPan = false;
  let ignoreUntil = 0;
  let pendingFollow: Timer | undefined;
  /** While the guest's move is on its way to the search, it goes before any other new centre. */
  let pendingMove: Timer | undefined;

  function cancelPending() {
    clearTimeout(pendingFollow);
    clearTimeout(pendingMove);
    // Clearing a timer leaves its id behind, and follow reads this variable as a flag, so it must
    // be emptied as well.
    pendingMove = undefined;
  }

  function goTo(region: MapRegion) {
    cancelPending();
    hasSeenPan = false;
    // What the guest did is undone, so there is no echo of it left to ignore.
    ignoreUntil = 0;
    // Set before the animation starts, so that its completion can be recognised as an echo.
    requestedRegion = region;
    animateTo(region);
  }

  function moveSearch({ latitude, longitude }: MapRegion, widerMiles?: number) {
    pendingMove = undefined;
    // Opened before the stores change, so that a follow set off by them already falls inside the
    // window.
    ignoreUntil = Date.now() + IGNORE_WINDOW_MS;
    // First, or the screen would take the new location for a new search and move its input there.
    useListingSearchStore.getState().storeOriginalLocation();
    searchStore.getState().moveCachedLocation({ currentLatitude: latitude, currentLongitude: longitude });
    if (widerMiles) applyViewportMilesToDistanceFilter(widerMiles);
  }

  return {
    goTo,
    cancelPending,

    follow(region: MapRegion) {
      // A centre that arrives now is dropped, not queued.
      if (pendingMove !== undefined || Date.now() < ignoreUntil) return;
      clearTimeout(pendingFollow);
      pendingFollow = setTimeout(() => goTo(region), FOLLOW_DELAY_MS);
    },

    onPanDrag() {
      hasSeenPan = true;
      clearTimeout(pendingFollow);
    },

    onRegionChangeComplete(region: MapRegion, { isGesture }: { isGesture: boolean }) {
      const isGuests = hasSeenPan || isGesture;
      const isEcho = requestedRegion && regionsNearlyEqual(region, requestedRegion);
      // One completion uses up both marks, whether or not it matched, so they are read first and
      // then cleared.
      hasSeenPan = false;
      requestedRegion = undefined;
      if (!isGuests || isEcho) return;

      const { latitude, longitude, longitudeDelta } = region;
      // Half the visible width, in whole miles: a span of 41 miles gives 21.
      const distance = Math.round(milesFromDegrees(longitudeDelta) / 2);
      const isWider = distance > effectiveSearchDistanceMiles();
      const hasStayed = isSearchCentre(region);
      if (hasStayed && !isWider) return;

      SegmentService.client?.userMovedMap({
        centerPoint: { latitude, longitude },
        centerPointLatitude: latitude,
        centerPointLongitude: longitude,
        searchId: searchId.current,
        distance,
      });

      cancelPending();
      if (hasStayed) {
        // The centre stays, so only the filter changes, and without the debounce.
        ignoreUntil = Date.now() + IGNORE_WINDOW_MS;
        applyViewportMilesToDistanceFilter(distance);
      } else {
        // A further guest move that gets this far restarts the wait. Undefined leaves the distance
        // filter alone.
        pendingMove = setTimeout(() => moveSearch(region, isWider ? distance : undefined), MOVE_DEBOUNCE_MS);
      }
    },
  };
}
