import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes } from '@/core/navigation/routes';
import { searchStore } from '@/core/stores/searchStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { DefaultSpaceTypeSlug } from '@/domain/search/categories/categoriesConstants';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { keepsUseCases } from '@/domain/search/categories/keptUseCases';
import { offersUseCases } from '@/domain/search/categories/offersUseCases';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { endMapMove } from '@/domain/search/default-search/mapStart';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { getDateFromDateRange, withoutPastDays } from '@/domain/search/searchDates';
import { searchAddress, searchCentre } from '@/domain/search/searchPlace';
import { navigateToCategoriesFilters, navigateToFindASpace } from './searchRoutes';

const currentInput = () => withoutPastDays(useListingSearchStore.getState().searchInput?.input ?? {});

function currentPlace() {
  const { cachedLocation } = searchStore.getState();
  const { latitude, longitude } = searchCentre(cachedLocation);
  return { address: searchAddress(cachedLocation), currentLatitude: latitude, currentLongitude: longitude };
}

function spaceTypeInFilters({ filters }: DynamicSearchInput) {
  const slug = filters?.find(({ filter_key }) => filter_key === FilterSpaceTypeKey)?.values[0];
  return slug === DefaultSpaceTypeSlug ? undefined : slug;
}

/**
 * The other screens count listings where Explore searches. After a move of the map the stored position is an
 * older one, so it is not handed over.
 */
function searchAt({ currentLatitude, currentLongitude }: ReturnType<typeof currentPlace>) {
  return { ...currentInput(), latitude: currentLatitude, longitude: currentLongitude };
}

/** Changes the latest search, which may be another one than the screen was opened with. */
function mergeIntoSearch(changes: DynamicSearchInput, newPosition?: { latitude: number; longitude: number }) {
  const current = currentInput();
  const { latitude, longitude } = newPosition ?? current;
  const input = { ...current, ...changes, latitude, longitude };
  if (!offersUseCases(input.space_type_slug) || !keepsUseCases(input.space_type_slug)) {
    delete input.use_case_slugs;
    useCategoryStore.getState().setSelectedUseCases([]);
  }
  useListingSearchStore.getState().setSearchInput({ input });
  if (input.filters && spaceTypeInFilters(input) !== input.space_type_slug)
    setSearchSpaceType(input.space_type_slug);

  const { setSelectedCollection, setHasAppliedDiscoverySearch } = useCategoriesEntryStore.getState();
  // A collection's title must not stay over another category's results.
  if (input.space_type_slug !== current.space_type_slug) setSelectedCollection(undefined);
  // The buttons of the other screens promise listings, which the entry screen does not have.
  setHasAppliedDiscoverySearch(true);
}

/** The screen hands back the filters that it was opened with, which may have changed since. */
const applyFoundSpace: RootRoutes['FindASpaceScreen']['onChange'] = (
  { isFromFilter: _, filters: _filters, ...changes },
  place,
  locationChanged,
) => {
  const { latitude, longitude, address = '' } = place ?? {};
  if (!locationChanged || latitude == null || longitude == null) return mergeIntoSearch(changes);

  endMapMove();
  // The screen has cached the place for the search already.
  useTodayTabStore.getState().setLocation({ latitude, longitude, address }, true);
  mergeIntoSearch(changes, { latitude, longitude });
};

/** The screen rebuilds `filters` only: the rest of what it hands back is the search that it was opened with. */
function applyFilters({ filters }: DynamicSearchInput) {
  const selected = searchFilterStore.getState().selectedFilters[FilterSpaceTypeKey];
  mergeIntoSearch({ filters, space_type_slug: spaceTypeInFilters({ filters }) ?? selected });
}

export function openFindASpace() {
  const location = currentPlace();
  const search = searchAt(location);
  const date = search.date || getDateFromDateRange(search.flexibleStartDate, search.flexibleEndDate);
  const input = { ...search, date };
  navigateToFindASpace(RootNavigation, {
    input,
    extraParams: input,
    location,
    selectedOption: 'select location',
    onChange: applyFoundSpace,
  });
}

export function openFilters(histogramData?: HistogramData | null) {
  const place = currentPlace();
  const input = searchAt(place);
  navigateToCategoriesFilters(RootNavigation, {
    input,
    extraParams: input,
    location: { ...place, latitude: place.currentLatitude, longitude: place.currentLongitude },
    histogramData,
    onChange: applyFilters,
  });
}
