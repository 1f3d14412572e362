import { useAllSearchFiltersStore } from '@/domain/search/allSearchFiltersStore';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { useShouldShowCategoriesEntryScreen } from '@/domain/search/defaultSearch/useShouldShowCategoriesEntryScreen';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import type { HistogramData } from '@/domain/search/HistogramData';
import { useSearchFilterStore } from '@/domain/search/searchFilterStore';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { useRefreshSearchFilters } from '@/domain/search/useRefreshSearchFilters';
import { QuickFilters } from '@/screens/App/explore/quick-filters/QuickFilters';
import { CategoriesLoader } from './CategoriesLoader';
import { CategoriesTabs } from './CategoriesTabs';

type Props = {
  /** For the price among the quick filters. */
  histogramData?: HistogramData | null;
  /** The categories come with the search, so there is then nothing to wait for. */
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
