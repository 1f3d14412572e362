import type { ActorRefFrom } from 'xstate';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PendingCalls } from '@/core/debounce';
import { Localization } from '@/core/localization/Localization';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { getSearchedSpaceType } from '@/domain/search/categories/getSearchedSpaceType';
import type { filterMachine } from '@/domain/search/count/filterMachine';
import { definitionsFor } from '@/domain/search/filters/allSearchFiltersStore';
import { getDefaultDistanceValue, getFilterByKey } from '@/domain/search/filters/filterDefaults';
import { FilterDistanceKey, FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import type { SearchFilter, SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import { sanitizeSearchFilterValue } from '@/domain/search/filters/sanitizeSearchFilterValue';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import type { FiltersParams } from './FiltersParams';

type Setup = {
  generation: SearchGeneration;
  counter: ActorRefFrom<typeof filterMachine>;
  pendingEdits: PendingCalls;
  onChange: FiltersParams['onChange'];
};

const selectedFilters = () => searchFilterStore.getState().selectedFilters;
const spaceType = () => selectedFilters()[FilterSpaceTypeKey];
const definitions = () => definitionsFor(selectedFilters());

function toMiles(distance: SelectedFilterValue, filters: SearchFilter[]) {
  if (distance == null || distance === '') return undefined;
  const isInKilometers = getFilterByKey(filters, FilterDistanceKey)?.unit === 'km';
  return isInKilometers ? Localization().convertKilometersToMiles(String(distance)) : Number(distance);
}

/**
 * What the guest does on the filters screen. Edits go straight into the filter store, where the count and the
 * widgets read them; the search itself changes only with `apply`.
 */
export function createFilterEdits({ generation, counter, pendingEdits, onChange }: Setup) {
  let opening = selectedFilters();
  let hasCleared = false;
  let hasChosenDistance = false;
  let hasLeft = false;

  function leave() {
    hasLeft = true;
    goBackIfAble();
  }

  function change(key: string, value: SelectedFilterValue) {
    if (hasLeft) return;
    // Edits that wait were made before this one, and go the way of their filters.
    if (key === FilterSpaceTypeKey) pendingEdits.flush();

    const isSame = value === selectedFilters()[key];
    if (isSame && generation === 'v2') return;

    searchFilterStore.getState().setSelectedFilters({ ...selectedFilters(), [key]: value });
    SegmentService.client?.userUpdatedFilters({
      updatedFilterName: key,
      updatedFilterValue: sanitizeSearchFilterValue(value),
    });
    if (isSame) return;

    counter.send({
      type: key === FilterSpaceTypeKey ? 'updateWithoutTrackingImmediate' : 'updateWithoutTracking',
    });
    if (key === FilterDistanceKey) {
      hasChosenDistance = true;
      counter.send({ type: 'distance changed', value: toMiles(value, definitions()) });
    }
  }

  /** Back to the defaults, and to the space type that Explore shows. */
  function clear() {
    if (hasLeft) return;
    pendingEdits.cancel();
    const filters = definitions();
    const { resetSelectedFilters, updateSingleFilter } = searchFilterStore.getState();
    resetSelectedFilters();
    updateSingleFilter(FilterSpaceTypeKey, getSearchedSpaceType());

    const distance = toMiles(getDefaultDistanceValue(filters), filters);
    if (distance !== undefined) counter.send({ type: 'distance changed', value: distance });
    opening = selectedFilters();
    hasChosenDistance = false;
    hasCleared = true;
    counter.send({ type: 'reset' });
  }

  /** Leaves the filters as they were at the opening, or as they were last cleared. */
  function discard() {
    if (hasLeft) return;
    pendingEdits.cancel();
    const { updateSingleFilter, setSelectedFilters } = searchFilterStore.getState();
    // A distance that nobody has chosen here is the map's, and may have ended with a new place.
    const distance = (hasChosenDistance ? opening : selectedFilters())[FilterDistanceKey];
    const searchedType = getSearchedSpaceType();
    // First, or the store would drop the filters that belong to this space type alone.
    updateSingleFilter(FilterSpaceTypeKey, searchedType);
    setSelectedFilters({ ...opening, [FilterSpaceTypeKey]: searchedType, [FilterDistanceKey]: distance });
    // Explore shows them as cleared, so its search has to be without them too.
    if (hasCleared) useListingSearchStore.getState().setSingleSearchInput('filters');
  }

  function close() {
    if (hasLeft) return;
    discard();
    leave();
  }

  /** Hands the edited search to the screen that asked for it. */
  function apply() {
    if (hasLeft) return;
    pendingEdits.flush();
    const { spaceTypes, setSelectedSpaceType } = useCategoryStore.getState();
    setSelectedSpaceType(spaceTypes.find(({ space_type }) => space_type.slug === spaceType()));

    const { input, location, locationChanged } = counter.getSnapshot().context;
    const filters = definitions();
    // Without definitions nothing could be edited: the search keeps its filters, or has its defaults again.
    const edited =
      filters.length > 0
        ? { filters: searchFiltersAsSearchInput(selectedFilters(), filters), space_type_slug: spaceType() }
        : hasCleared && { filters: undefined };
    onChange({ ...input, ...edited }, location, locationChanged);
    leave();
  }

  return { change, clear, close, discard, apply };
}

export type FilterEdits = ReturnType<typeof createFilterEdits>;
