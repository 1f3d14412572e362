import { createDeviceStore } from './createDeviceStore';
import { persistSnapshot } from './persistSnapshot';

const MAX_RECENT_SEARCHES = 5;

/** The place that the guest searches around. */
export type CachedLocation = {
  currentLatitude: number;
  currentLongitude: number;
  address?: string;
  /** The place is the device's own position. */
  isNearMe?: boolean;
  /** The guest picked the place. */
  manualSearch?: boolean;
};

type SearchState = {
  cachedLocation: CachedLocation | null;
  /** Set while the map has taken the search away from the place that its address names. */
  placeBeforeMove?: CachedLocation | null;
  /** Oldest first. */
  recentSearches: string[];
  allInPricing: boolean;
  pushRecentSearches(text: string): void;
  /** Needs both coordinates; what else it lacks stays as it was, but for `manualSearch`. */
  setCachedLocation(location: Partial<CachedLocation>): void;
  /** For moves of the map. A restart undoes them, as nothing would then tell that the search has left its address. */
  moveCachedLocation(position: Pick<CachedLocation, 'currentLatitude' | 'currentLongitude'>): void;
  setAllInPricing(flag: boolean): void;
  reset(): void;
};

const PLACE_FIELDS = ['address', 'currentLatitude', 'currentLongitude', 'isNearMe'] as const;

export const useSearchStore = createDeviceStore<SearchState>((set, get) => ({
  cachedLocation: null,
  recentSearches: [],
  allInPricing: false,

  pushRecentSearches(text) {
    const { recentSearches } = get();
    if (recentSearches.includes(text)) return;
    set({ recentSearches: [...recentSearches, text].slice(-MAX_RECENT_SEARCHES) });
  },
  setCachedLocation(location) {
    const { currentLatitude, currentLongitude } = location;
    if (!currentLatitude || !currentLongitude) return;
    const { manualSearch: _, ...base }: Partial<CachedLocation> = get().cachedLocation ?? {};
    if (PLACE_FIELDS.every((field) => base[field] === location[field])) return;
    set({
      cachedLocation: { ...base, ...location, currentLatitude, currentLongitude },
      placeBeforeMove: undefined,
    });
  },
  moveCachedLocation(position) {
    const { cachedLocation, placeBeforeMove = cachedLocation } = get();
    const { manualSearch: _, ...base }: Partial<CachedLocation> = cachedLocation ?? {};
    set({ cachedLocation: { ...base, ...position }, placeBeforeMove });
  },
  setAllInPricing: (allInPricing) => set({ allInPricing }),
  reset() {
    set({ cachedLocation: null, placeBeforeMove: undefined, recentSearches: [] });
    searchSnapshot.remove();
  },
}));

export const searchStore = useSearchStore;

const searchSnapshot = persistSnapshot(searchStore, {
  key: 'search-store',
  fields: ['cachedLocation', 'placeBeforeMove', 'recentSearches', 'allInPricing'],
  merge: ({ placeBeforeMove, ...stored }) =>
    placeBeforeMove === undefined ? stored : { ...stored, cachedLocation: placeBeforeMove },
  writeFailure: { name: 'Search store', message: 'Storing search data in the device store failed' },
  readFailure: { name: 'Search store', message: 'Error loading search store state' },
});
