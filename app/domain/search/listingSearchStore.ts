import { AppState } from 'react-native';
import { isDeepEqual } from '@/core/isDeepEqual';
import { createUserStore } from '@/core/stores/createUserStore';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { DynamicSearchInput } from './DynamicSearchInput';
import type { SelectedFilterValue } from './filters/SearchFilter';
import { getThisSaturday, withoutPastDays } from './searchDates';

type InputKey = keyof DynamicSearchInput;

/** No value removes the member from the search input. */
export type SearchInputChange = {
  [Key in InputKey]: { key: Key; value?: DynamicSearchInput[Key] | null };
}[InputKey];

/** What the filter screens' maps add to a search input. The store never keeps it. */
export type SearchViewport = { center?: { latitude: number; longitude: number }; distance?: number };

export type ListingSelection = {
  listing: SearchPool;
  /** The listing's index in the results. */
  position: number;
  /** The identity of the card on the map: it stays while the same listing is selected again. */
  selectionSessionId: number;
};

type ListingSearchState = {
  searchInput?: { input: DynamicSearchInput };
  selectedListing?: ListingSelection;
  /** Where the search stood before the guest moved the map. */
  originalLocation?: {
    originalLatitude?: number;
    originalLongitude?: number;
    /** The distance filter as the guest had it, and as the moved map has widened it. */
    widened?: { from: SelectedFilterValue; to: number };
  };
  setSearchInput(searchInput: { input: DynamicSearchInput & SearchViewport }): void;
  /** Like `setMultipleSearchInput`, does nothing before the first search. */
  setSingleSearchInput<Key extends InputKey>(key: Key, value?: DynamicSearchInput[Key] | null): void;
  setMultipleSearchInput(changes: SearchInputChange[]): void;
  /**
   * The store takes no day and no hours that are over. This drops those that have passed since they were written, and
   * names a weekend anew that has come nearer.
   */
  dropPastDays(): void;
  setSelectedListing(selection?: Omit<ListingSelection, 'selectionSessionId'> | null): void;
  storeOriginalLocation(): void;
  resetOriginalLocation(): void;
};

let lastSelectionSessionId = 0;

export const useListingSearchStore = createUserStore<ListingSearchState>(
  (set, get) => {
    /** The Saturday that "this weekend" meant when the search was last written. */
    let thisSaturday: string | undefined;

    function changeInput(changes: { key: InputKey; value?: unknown }[]) {
      get().dropPastDays();
      const current = get().searchInput;
      if (!current) return;
      const input = { ...current.input };
      for (const { key, value } of changes) {
        if (value == null) delete input[key];
        else Object.assign(input, { [key]: value });
      }
      get().setSearchInput({ input });
    }

    return {
      originalLocation: {},

      setSearchInput({ input: { center: _center, distance: _distance, ...search } }) {
        thisSaturday = getThisSaturday();
        const input = withoutPastDays(search);
        if (!isDeepEqual(input, get().searchInput?.input)) set({ searchInput: { input } });
      },
      setSingleSearchInput: (key, value) => changeInput([{ key, value }]),
      setMultipleSearchInput: changeInput,
      dropPastDays() {
        const { searchInput, setSearchInput } = get();
        if (searchInput) setSearchInput({ input: withoutPastDays(searchInput.input, thisSaturday) });
      },

      setSelectedListing(selection) {
        if (!selection) return set({ selectedListing: undefined });
        const current = get().selectedListing;
        const selectionSessionId =
          current?.listing.id === selection.listing.id
            ? current.selectionSessionId
            : ++lastSelectionSessionId;
        set({ selectedListing: { ...selection, selectionSessionId } });
      },

      storeOriginalLocation() {
        const { originalLocation, searchInput } = get();
        if (originalLocation?.originalLatitude && originalLocation.originalLongitude) return;
        const { latitude, longitude } = searchInput?.input ?? {};
        set({
          originalLocation: { ...originalLocation, originalLatitude: latitude, originalLongitude: longitude },
        });
      },
      resetOriginalLocation: () => set({ originalLocation: undefined }),
    };
  },
  {
    // A search stays for the next person, but not one within the user's own list of favourites.
    keep: (search) => (search.searchInput?.input.favorite_collection_id ? {} : search),
  },
);

AppState.addEventListener('change', (state) => {
  if (state === 'active') useListingSearchStore.getState().dropPastDays();
});
