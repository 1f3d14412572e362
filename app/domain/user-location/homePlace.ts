import { createLatestRequest } from '@/core/lateAnswers/createLatestRequest';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { regionPlaces } from '@/core/localization/regionTables';
import { createUserStore } from '@/core/stores/createUserStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';

/** Where Home is, if only by its position. */
export function findHomePosition() {
  const { latitude, longitude } = useTodayTabStore.getState().location ?? {};
  return latitude && longitude ? { lat: latitude, lng: longitude } : undefined;
}

/** Whether Home is somewhere, and that has a name. */
export function hasHomePlace() {
  const position = findHomePosition();
  const address = useTodayTabStore.getState().location?.address;
  return !!position && !!address && !isMisnamed(position, address);
}

const FARTHEST_SUBURB_MILES = 60;

/** Earlier versions stored Los Angeles as the name of whatever they couldn't look up. */
function isMisnamed({ lat, lng }: { lat: number; lng: number }, name: string) {
  const { address, latitude, longitude } = regionPlaces.US;
  return name === address && distanceFromLatLonInMiles(lat, lng, latitude, longitude) > FARTHEST_SUBURB_MILES;
}

/** What a search finds is late once the guest has chosen a place themselves. */
export const homePlaceRequest = createLatestRequest(() => useTodayTabStore.getState().location);

const useSearches = createUserStore(() => ({ running: 0 }));

/** While a search runs, Home may still get a place. */
export const useIsHomePlaceAwaited = () => useSearches(({ running }) => running > 0);

/** Wrap whatever may still find Home's place in this, so that Home waits for it. */
export async function awaitHomePlace<Answer>(search: Promise<Answer>) {
  const hasSignedOut = watchSession();
  useSearches.setState(({ running }) => ({ running: running + 1 }));
  try {
    return await search;
  } finally {
    if (!hasSignedOut()) useSearches.setState(({ running }) => ({ running: running - 1 }));
  }
}
