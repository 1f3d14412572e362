import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';

/** Who looks for another space type, or for all of them, is not asked about swimming. */
export const useIsForPools = () =>
  useSearchFilterStore((state) => state.selectedFilters[FilterSpaceTypeKey] === 'pool');
