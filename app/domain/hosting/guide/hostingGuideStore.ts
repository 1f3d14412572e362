import type { HostingGuideLabel } from 'korvane';
import { createUserStore } from '@/core/stores/createUserStore';
import { createInitialHasSeenScreen, type HasSeenScreen } from './hostingGuideScreens';

type GuideState = {
  /** By listing. */
  seen: Readonly<Record<string, HasSeenScreen>>;
  /** The listings for which the server knows that every page was read. */
  finished: readonly string[];
  markSeen(listingId: string, screen: HostingGuideLabel): void;
  markFinished(listingId: string): void;
};

/** What a host has read of the guide since the app was started. Its tips close it, and they come back to read on. */
export const useHostingGuideStore = createUserStore<GuideState>((set, get) => ({
  seen: {},
  finished: [],
  markSeen(listingId, screen) {
    const { seen } = get();
    const ofListing = seen[listingId] ?? createInitialHasSeenScreen();
    if (!ofListing[screen]) set({ seen: { ...seen, [listingId]: { ...ofListing, [screen]: true } } });
  },
  markFinished: (listingId) => set({ finished: [...get().finished, listingId] }),
}));
