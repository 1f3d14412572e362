import { searchStore } from '@/core/stores/searchStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import type { SearchInputFilter } from '@/domain/search/DynamicSearchInput';
import type { DiscoverySearchInput } from '@/domain/search/discovery';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { searchInputAsSelectedFilters } from '@/domain/search/filters/searchInputAsSelectedFilters';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { searchCentre } from '@/domain/search/searchPlace';

type WithoutNull<Input> = { [Key in keyof Input]: Exclude<Input[Key], null> };

const removeNullSearchInputValues = <Input extends object>(input: Input) =>
  Object.fromEntries(Object.entries(input).filter(([, value]) => value !== null)) as WithoutNull<Input>;

/** Makes a collection's or a carousel's search the current one, which ends the entry screen. */
export function applyDiscoverySearch(searchInput: DiscoverySearchInput & { __typename?: string }) {
  const { __typename, ...input } = removeNullSearchInputValues(searchInput);
  const slugs = input.use_case_slugs ?? (input.use_case_slug ? [input.use_case_slug] : []);
  // The server refuses an input that still carries the answer's type names.
  const filters = (input.filters ?? []).map(({ filter_key, values }) => ({ filter_key, values }));
  const spaceType = input.space_type_slug ?? resolveSpaceTypeSlug(filters);

  syncFilterUiFromDiscoverySearch(spaceType, filters);
  // After it: another space type takes the former use cases away.
  const { useCases, setSelectedUseCases } = useCategoryStore.getState();
  setSelectedUseCases(useCases.filter(({ use_case }) => slugs.includes(use_case.slug)));

  useListingSearchStore.getState().setSearchInput({
    input: {
      ...input,
      // Results are always found around the guest's place, and the map centres on this.
      ...searchCentre(searchStore.getState().cachedLocation),
      space_type_slug: spaceType,
      filters: filters.length > 0 ? filters : undefined,
      use_case_slugs: slugs.length > 0 ? slugs : undefined,
      optInSearchV2: true,
    },
  });
  useCategoriesEntryStore.getState().setHasAppliedDiscoverySearch(true);
}

const resolveSpaceTypeSlug = (filters: SearchInputFilter[]) =>
  filters.find(({ filter_key }) => filter_key === FilterSpaceTypeKey)?.values[0];

function syncFilterUiFromDiscoverySearch(spaceType: string | undefined, filters: SearchInputFilter[]) {
  // First, or the store would trim the new selection as it does on any change of space type.
  setSearchSpaceType(spaceType);
  const definitions = useAllSearchFiltersStore.getState().searchFiltersForSpaceType(spaceType);
  searchFilterStore.getState().setSelectedFilters({
    ...searchInputAsSelectedFilters(filters, definitions),
    ...(spaceType && { [FilterSpaceTypeKey]: spaceType }),
  });
}
