import { createLatestRequest } from '@/core/lateAnswers/createLatestRequest';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { createUserStore } from '@/core/stores/createUserStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';

export function hasHomePlace() {
  const { latitude, longitude, address } = useTodayTabStore.getState().location ?? {};
  return !!(latitude && longitude && address);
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
