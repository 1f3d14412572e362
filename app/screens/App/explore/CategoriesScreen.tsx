import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { colors } from 'korvane';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { userStore } from '@/core/stores/userStore';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { CategoriesProvider, useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import { CategoriesMap } from '@/domain/results/map/CategoriesMap';
import { useCoveredMapStyle } from '@/domain/results/map/useCoveredMapStyle';
import { OpeningCover } from '@/domain/results/sheet/OpeningCover';
import {
  DefaultSpaceTypeSlug,
  resolveEntrySpaceTypeSlug,
} from '@/domain/search/categories/categoriesConstants';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { setSearchSpaceType } from '@/domain/search/categories/setSearchSpaceType';
import { resetMapPosition } from '@/domain/search/default-search/mapStart';
import { NO_HAND_OVER } from '@/domain/search/default-search/resetSearchToDefault';
import { useShouldShowCategoriesEntryScreen } from '@/domain/search/default-search/useShouldShowCategoriesEntryScreen';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { isSearchV2Experiment, useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { CategoriesSearchBar } from './bar/CategoriesSearchBar';
import { CategoriesEntryScreen } from './entry/CategoriesEntryScreen';
import { PartnershipIntro } from './partners/PartnershipIntro';
import { CategoriesBottomSheet } from './results/CategoriesBottomSheet';
import { ListHeader } from './results/ListHeader';
import { selectSearchedCategories } from './search/selectSearchedCategories';
import { useExploreSearchInput } from './search/useExploreSearchInput';
import { useSearchResults } from './search/useSearchResults';
import { CategoriesTabsWrapper } from './tabs/CategoriesTabsWrapper';

const QUIET_RETRY_MS = 5000;

/** The Explore tab. Bar, tabs and map write the search into the stores; this screen sends it and shows the answer. */
export function CategoriesScreen() {
  const { top } = useSafeAreaInsets();
  const showEntryScreen = useShouldShowCategoriesEntryScreen();
  const input = useExploreSearchInput(showEntryScreen);
  const handOver = useHandOver();
  // The search runs behind the entry screen, too: its answer brings the tabs.
  const results = useSearchResults(handOver.isPending ? undefined : input);
  const { histogramData } = results;

  const isAnswered = !results.loading && !results.failed;
  const onAnswered = useEffectEvent(handOver.finish);
  useEffect(() => {
    if (isAnswered) onAnswered();
  }, [isAnswered]);

  // The entry screen has no place to offer a retry for its tabs.
  const hasTabs = useCategoryStore((state) => state.hasCategoriesLoaded());
  const isFocused = useIsScreenFocused();
  const isMissingTabs = showEntryScreen && results.failed && !hasTabs && isFocused;
  const retry = useEffectEvent(results.retry);
  useEffect(() => {
    if (!isMissingTabs) return;
    const timer = setTimeout(() => retry(), QUIET_RETRY_MS);
    return () => clearTimeout(timer);
  }, [isMissingTabs]);

  const { isExperiment } = useExperimentSearchV2Status();
  useResultsThroughSignIn(isExperiment, isAnswered || results.listings.length > 0);

  return (
    <CollectionsDialogs favoritedFrom="search">
      <View testID="CategoriesScreen" style={[styles.screen, { paddingTop: top }]}>
        <ScreenStatusBar barStyle="dark-content" />
        <CategoriesSearchBar histogramData={histogramData} showFilters hasSearchFailed={results.failed} />
        <CategoriesTabsWrapper histogramData={histogramData} hasSearchFailed={results.failed} />
        {showEntryScreen ? (
          <CategoriesEntryScreen />
        ) : (
          <CategoriesProvider>
            <SearchResults {...results} />
          </CategoriesProvider>
        )}
      </View>
      <PartnershipIntro />
    </CollectionsDialogs>
  );
}

const ALL_USE_CASES = 'all';

/** Applies the category that Explore was opened on. The search waits while `isPending`, and calls `finish` after. */
function useHandOver() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<GuestTabRoute, 'ExploreTab'>>();
  const spaceType =
    params?.initialTab || (params?.comingFromHomePage ? resolveEntrySpaceTypeSlug() : undefined);
  const useCase = params?.initialUseCase || undefined;
  // Every press brings a new object, also when it asks for the same as the last one.
  const asked = spaceType || useCase ? params : undefined;
  const [applied, setApplied] = useState<object>();

  useLayoutEffect(() => {
    // Home names the place, not where the map has been moved.
    if (asked?.comingFromHomePage) resetMapPosition();
    if (asked?.comingFromHomePage && asked.initialTab) clearFilters();
    if (asked) apply(spaceType, useCase);
    setApplied(asked);
  }, [asked, spaceType, useCase]);

  function finish() {
    if (!asked) return;
    dropUnknown(spaceType, useCase);
    navigation.setParams(NO_HAND_OVER as never);
  }

  return { isPending: Boolean(asked) && asked !== applied, finish };
}

/** Filters would hide some of what the picture on Home promises. The day, the time and the party stay. */
function clearFilters() {
  searchFilterStore.getState().resetSelectedFilters();
  useListingSearchStore.getState().setSingleSearchInput('filters', undefined);
}

function apply(spaceType?: string, useCase?: string) {
  useCategoriesEntryStore.getState().setSelectedCollection(undefined);
  if (spaceType) setSearchSpaceType(spaceType === DefaultSpaceTypeSlug ? undefined : spaceType);
  useCategoryStore.getState().setSelectedUseCases([]);
  const slugs = useCase && useCase !== ALL_USE_CASES ? [useCase] : undefined;
  useListingSearchStore.getState().setSingleSearchInput('use_case_slugs', slugs);
  selectSearchedCategories();
}

/** A slug that has no tab or chip would narrow the search with no way to take it back. */
function dropUnknown(spaceType?: string, useCase?: string) {
  const { spaceTypes, useCases } = useCategoryStore.getState();
  const { searchInput, setSingleSearchInput } = useListingSearchStore.getState();
  const { space_type_slug, use_case_slugs } = searchInput?.input ?? {};

  if (
    spaceType &&
    spaceType === space_type_slug &&
    !spaceTypes.some((each) => each.space_type.slug === spaceType)
  ) {
    const { selectedFilters, updateSingleFilter } = searchFilterStore.getState();
    const chosen = selectedFilters[FilterSpaceTypeKey];
    setSearchSpaceType(undefined);
    // On a screen above this one, another may be chosen by now.
    if (chosen !== spaceType) updateSingleFilter(FilterSpaceTypeKey, chosen);
  }
  if (
    useCase &&
    use_case_slugs?.includes(useCase) &&
    !useCases.some((each) => each.use_case.slug === useCase)
  )
    setSingleSearchInput('use_case_slugs', undefined);
}

/**
 * A visitor who signs in to save a listing or join a waitlist may turn out to be in the experiment. What they were
 * looking at must not give way to its entry screen.
 */
function useResultsThroughSignIn(isExperiment: boolean, hasAnswer: boolean) {
  useEffect(() => {
    if (isExperiment || !hasAnswer) return;
    return userStore.subscribe(() => {
      if (isSearchV2Experiment()) useCategoriesEntryStore.getState().setHasAppliedDiscoverySearch(true);
    });
  }, [isExperiment, hasAnswer]);
}

/** The title must not stay over listings that the guest has let in by changing one of its filters. */
function useShownCollection() {
  const collection = useCategoriesEntryStore((state) => state.selectedCollection);
  const filters = useListingSearchStore((state) => state.searchInput?.input.filters);
  const isSearched = collection?.search_input.filters?.every(({ filter_key, values }) => {
    const searched = filters?.find((filter) => filter.filter_key === filter_key)?.values;
    return values.length === searched?.length && values.every((value) => searched.includes(value));
  });
  return isSearched === false ? undefined : collection;
}

const NOTHING_YET = { listings: [], total: 0 };

/** The list in its sheet, over the map. */
function SearchResults(results: ReturnType<typeof useSearchResults>) {
  const collection = useShownCollection();
  const [isMapUncovered, setIsMapUncovered] = useState(false);
  const { bottomSheetPosition } = useCategoriesProvider();
  const coveredMap = useCoveredMapStyle(bottomSheetPosition);
  // The results from behind the entry screen were never shown, and are not what the guest asks for now.
  const [isFirstSearch, setIsFirstSearch] = useState(true);
  if (isFirstSearch && !results.loading) setIsFirstSearch(false);
  const { listings, total } = isFirstSearch ? NOTHING_YET : results;

  return (
    <View style={styles.area}>
      <Animated.View {...outOfReach(!isMapUncovered)} style={[StyleSheet.absoluteFill, coveredMap]}>
        <CategoriesMap pins={listings} isUncovered={isMapUncovered} />
      </Animated.View>
      <CategoriesBottomSheet
        listings={listings}
        listingsAmount={total}
        collectionHeader={collection}
        loading={results.loading}
        failed={results.failed}
        nextPage={results.nextPage}
        onEndReached={results.loadMore}
        onRetry={results.retry}
        isCollapsed={isMapUncovered}
        onCollapsedChange={setIsMapUncovered}
      />
      <OpeningCover sheetPosition={bottomSheetPosition}>
        <ListHeader listings={[]} listingsAmount={0} collectionHeader={collection} loading />
        <ListViewCardLoading />
        <ListViewCardLoading />
      </OpeningCover>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  area: { flex: 1, overflow: 'hidden' },
});
