import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useShouldShowCategoriesEntryScreen } from '@/domain/search/default-search/useShouldShowCategoriesEntryScreen';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useRefreshSearchFilters } from '@/domain/search/filters/useRefreshSearchFilters';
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
