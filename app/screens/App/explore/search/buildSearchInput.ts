/*
 * Builds the input of a listings search from the stored input, the place and the space type. Guest
 * counts and filters fall back to defaults, the paging fields are fixed, and whatever has no value
 * is left out at the end.
 */
import type { CachedLocation } from '@/core/stores/searchStore';
import { DEFAULT_GUEST_COUNTS, SEARCH_PAGE_SIZE } from '@/domain/search/categoriesConstants';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { SearchFilterDefinition } from '@/domain/search/SearchFilter';
import { searchFiltersAsSearchInput } from '@/domain/search/searchFiltersAsSearchInput';
import { searchCentre } from '@/domain/search/searchPlace';

type Sources = {
  stored?: DynamicSearchInput;
  cachedLocation: CachedLocation | null;
  /**
   * The slug that is sent comes from here; one in `stored` is not looked at.
   */
  spaceType?: string;
  /** Their defaults are sent while the stored input has no filters. */
  definitions?: readonly SearchFilterDefinition[];
};

/** Picks its fields by name: other screens leave keys in the stored input that the server would refuse. */
export function buildSearchInput({ stored = {}, cachedLocation, spaceType, definitions }: Sources) {
  // An empty `filters` list in the stored input still counts as filters and keeps the defaults
  // out. A flexible start date displaces the fixed `date`, so the two are not sent together.
  const input: DynamicSearchInput = {
    adults: stored.adults ?? DEFAULT_GUEST_COUNTS.adults,
    children: stored.children ?? DEFAULT_GUEST_COUNTS.children,
    infants: stored.infants ?? DEFAULT_GUEST_COUNTS.infants,
    pets: stored.pets ?? DEFAULT_GUEST_COUNTS.pets,
    first: SEARCH_PAGE_SIZE,
    ...searchCentre(cachedLocation),
    page: 1,
    filters: stored.filters ?? (definitions && searchFiltersAsSearchInput({}, definitions)),
    space_type_slug: spaceType,
    use_case_slugs: stored.use_case_slugs,
    date: stored.flexibleStartDate ? undefined : stored.date,
    start_time: stored.start_time,
    end_time: stored.end_time,
    flexibleStartDate: stored.flexibleStartDate,
    flexibleEndDate: stored.flexibleEndDate,
    flexibleDuration: stored.flexibleDuration,
    flexibleStartRangeHours: stored.flexibleStartRangeHours,
    weekend: stored.weekend,
    optInSearchV2: true,
  };
  // Drops null and undefined alone: `pets: 0` or a `false` is still sent.
  return Object.fromEntries(Object.entries(input).filter(([, value]) => value != null)) as DynamicSearchInput;
}
