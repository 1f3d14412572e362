import { createLatestRequest } from '@/core/lateAnswers/createLatestRequest';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';

export function hasHomePlace() {
  const { latitude, longitude, address } = useTodayTabStore.getState().location ?? {};
  return !!(latitude && longitude && address);
}

/** Whatever is found is late once the guest has chosen a place by themself. */
export const homePlaceRequest = createLatestRequest(() => useTodayTabStore.getState().location);
