import { useEffect, useRef } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { ENTRY_DEFAULT_SPACE_TYPE_SLUG } from '@/domain/search/categories/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import { useShouldShowCategoriesEntryScreen } from '@/domain/search/default-search/useShouldShowCategoriesEntryScreen';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useRefreshSearchFilters } from '@/domain/search/filters/useRefreshSearchFilters';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { QuickFilters } from '@/screens/App/explore/quick-filters/QuickFilters';
import { CategoriesLoader } from './CategoriesLoader';
import { CategoriesTabs } from './CategoriesTabs';

type Props = {
  /** For the price among the quick filters. */
  histogramData?: HistogramData | null;
  /** The categories come with the search: after a failed one there is nothing to wait for. */
  hasSearchFailed?: boolean;
};

export function CategoriesTabsWrapper({ histogramData, hasSearchFailed = false }: Props) {
  const { isExperiment, isExperimentLoading } = useExperimentSearchV2Status();
  const showEntryScreen = useShouldShowCategoriesEntryScreen();
  useEntryDefault(showEntryScreen && !isExperimentLoading);
  const { loading: isLoadingDefinitions } = useRefreshSearchFilters(true);
  const spaceType = useSearchFilterStore((state) => state.selectedFilters[FilterSpaceTypeKey]);
  const hasDefinitions = useAllSearchFiltersStore(
    (state) => state.searchFiltersForSpaceType(spaceType).length > 0,
  );
  const hasAnswer = useCategoryStore((state) => state.useCasesLoaded || state.hasCategoriesLoaded());

  if (isExperimentLoading || !(hasAnswer || hasSearchFailed)) return <CategoriesLoader />;
  if (!isExperiment) return <CategoriesTabs key="default" />;
  if (showEntryScreen) return <CategoriesTabs key="entry" variant="entry" />;
  if (hasDefinitions) return <QuickFilters histogramData={histogramData} />;
  return isLoadingDefinitions ? <CategoriesLoader /> : <CategoriesTabs key="default" />;
}

/** The entry form opens on a category, which other screens name, too, before the first answer brings the tabs. */
function useEntryDefault(isEntry: boolean) {
  const isFocused = useIsScreenFocused();
  const searched = useListingSearchStore((state) => state.searchInput?.input.space_type_slug);
  const hasTab = useCategoryStore((state) => state.selectedSpaceType !== undefined);
  // Only until there is a chosen tab, or the guest could not clear it.
  const isDue = useRef(true);

  useEffect(() => {
    if (!isEntry) isDue.current = true;
    else if (hasTab) isDue.current = false;
    if (!isEntry || !isFocused || !isDue.current) return;
    // What has just opened Explore can have named one since this was drawn, or a vibe of all spaces.
    const { space_type_slug, use_case_slugs } = useListingSearchStore.getState().searchInput?.input ?? {};
    if (!searched && !space_type_slug && !use_case_slugs?.length)
      setSearchSpaceType(ENTRY_DEFAULT_SPACE_TYPE_SLUG);
  }, [isEntry, hasTab, isFocused, searched]);
}
