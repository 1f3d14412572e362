/*
 * Holds the space types and use cases that a search offers, the guest's choice among them and the
 * slugs of a link. Setting the picked use cases goes through `picking`, which works out the
 * waitlist entry in the same update. `selectUseCase` also copies the slugs into the search input;
 * `setSelectedUseCases` does not, so its caller has to keep the two in step.
 */
import { isDeepEqual } from '@/core/isDeepEqual';
import { createUserStore } from '@/core/stores/createUserStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { SearchSpaceType, SearchUseCase } from './categories';

type CategoryState = {
  spaceTypes: SearchSpaceType[];
  useCases: SearchUseCase[];
  /**
   * Tells an empty answer from none yet: `setUseCases` turns it on even for a null list.
   */
  useCasesLoaded: boolean;
  selectedSpaceType?: SearchSpaceType;
  selectedUseCase?: SearchUseCase;
  selectedUseCases: SearchUseCase[];
  /** The only picked use case, when guests can join its waitlist. */
  waitlistedUseCase?: SearchUseCase;
  /** The slugs that a link asked for, until Explore applies them. */
  deepLinkSpaceType?: string;
  deepLinkUseCaseType?: string;
  setSpaceTypes(list?: SearchSpaceType[] | null): void;
  setUseCases(list?: SearchUseCase[] | null): void;
  setSelectedSpaceType(entry?: SearchSpaceType): void;
  setSelectedUseCase(entry?: SearchUseCase): void;
  setSelectedUseCases(list?: SearchUseCase[] | null): void;
  /** Picks the use case or, when it is picked already, drops it; the search input follows. */
  selectUseCase(entry: SearchUseCase): void;
  getSelectedUseCaseSlugs(): string[];
  setDeepLinkSpaceType(slug?: string): void;
  setDeepLinkUseCaseType(slug?: string): void;
  resetDeepLinkData(): void;
  hasCategoriesLoaded(): boolean;
  /** Keeps `selectedUseCases`. */
  reset(): void;
};

const noDeepLink = { deepLinkSpaceType: undefined, deepLinkUseCaseType: undefined };

/**
 * `reset` merges these values, so a field left out here survives it.
 */
const defaults = {
  ...noDeepLink,
  spaceTypes: [],
  useCases: [],
  useCasesLoaded: false,
  selectedSpaceType: undefined,
  selectedUseCase: undefined,
  waitlistedUseCase: undefined,
};

/**
 * One picked use case that is waitlistable is returned as both; with none or several picked, the
 * waitlist entry is cleared.
 */
function picking(selectedUseCases: SearchUseCase[]) {
  const only = selectedUseCases.length === 1 ? selectedUseCases[0] : undefined;
  return { selectedUseCases, waitlistedUseCase: only?.use_case.waitlistable ? only : undefined };
}

export const useCategoryStore = createUserStore<CategoryState>(
  (set, get) => ({
    ...defaults,
    selectedUseCases: [],

    setSpaceTypes(list) {
      const incoming = list ?? [];
      const current = get().spaceTypes;
      // A narrower search offers fewer space types, but its tabs must not vanish under the guest's finger.
      const isNarrower = incoming.length > 0 && incoming.length < current.length;
      // An empty list does replace the held one, and so does one of equal length with new counts.
      // A deeply equal list is skipped, which keeps the old reference and spares subscribers an
      // update.
      if (!isNarrower && !isDeepEqual(incoming, current)) set({ spaceTypes: incoming });
    },
    setUseCases: (list) => set({ useCases: list ?? [], useCasesLoaded: true }),
    hasCategoriesLoaded: () => get().spaceTypes.length > 0,

    setSelectedSpaceType: (selectedSpaceType) => set({ selectedSpaceType }),
    setSelectedUseCase: (selectedUseCase) => set({ selectedUseCase }),
    setSelectedUseCases: (list) => set(picking(list ?? [])),
    selectUseCase(entry) {
      const before = get().selectedUseCases;
      const others = before.filter(({ use_case }) => use_case.slug !== entry.use_case.slug);
      // If the filter removed something, the entry was picked already and is now dropped;
      // otherwise it goes last.
      set(picking(others.length < before.length ? others : [...before, entry]));
      // Has to follow `set`: the slugs are read back from the store and would otherwise lag one
      // pick behind.
      useListingSearchStore
        .getState()
        .setSingleSearchInput('use_case_slugs', get().getSelectedUseCaseSlugs());
    },
    getSelectedUseCaseSlugs: () =>
      get()
        .selectedUseCases.map(({ use_case }) => use_case.slug)
        .filter(Boolean),

    setDeepLinkSpaceType: (deepLinkSpaceType) => set({ deepLinkSpaceType }),
    setDeepLinkUseCaseType: (deepLinkUseCaseType) => set({ deepLinkUseCaseType }),
    resetDeepLinkData: () => set(noDeepLink),
    reset: () => set(defaults),
  }),
  {
    // They are part of the search, which stays.
    keep: ({ selectedUseCases }) => ({ selectedUseCases }),
  },
);
