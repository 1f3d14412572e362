import { createDeviceStore } from '@/core/stores/createDeviceStore';
import type { DiscoveryCollection } from '@/domain/search/discovery';

type CategoriesEntryState = {
  selectedCollection?: DiscoveryCollection;
  /** The guest has left the entry screen, even if by a search that looks like the default one. */
  hasAppliedDiscoverySearch: boolean;
  setSelectedCollection(collection?: DiscoveryCollection): void;
  setHasAppliedDiscoverySearch(flag: boolean): void;
  clearEntryNavigation(): void;
};

/** Part of the search, which outlives a sign-out. */
export const useCategoriesEntryStore = createDeviceStore<CategoriesEntryState>((set) => ({
  selectedCollection: undefined,
  hasAppliedDiscoverySearch: false,
  setSelectedCollection: (selectedCollection) => set({ selectedCollection }),
  setHasAppliedDiscoverySearch: (hasAppliedDiscoverySearch) => set({ hasAppliedDiscoverySearch }),
  clearEntryNavigation: () => set({ selectedCollection: undefined, hasAppliedDiscoverySearch: false }),
}));
