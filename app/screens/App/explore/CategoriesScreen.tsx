import { colors } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar } from '@/components';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { CategoriesProvider } from '@/domain/results/CategoriesProvider';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { useShouldShowCategoriesEntryScreen } from '@/domain/search/defaultSearch/useShouldShowCategoriesEntryScreen';
import { useExperimentSearchV2Status } from '@/domain/search/searchV2Experiment';
import { CategoriesSearchBar } from './bar/CategoriesSearchBar';
import { CategoriesEntryScreen } from './entry/CategoriesEntryScreen';
import { PartnershipIntro } from './partners/PartnershipIntro';
import { SearchResults } from './results/SearchResults';
import { useExploreSearchInput } from './search/useExploreSearchInput';
import { useHandOver } from './search/useHandOver';
import { useResultsThroughSignIn } from './search/useResultsThroughSignIn';
import { useSearchResults } from './search/useSearchResults';
import { CategoriesTabsWrapper } from './tabs/CategoriesTabsWrapper';

const QUIET_RETRY_MS = 5000;

/** The Explore tab. Bar, tabs and map write the search into the stores; this screen sends it and shows the answer. */
export function CategoriesScreen() {
  const { top } = useSafeAreaInsets();
  const showEntryScreen = useShouldShowCategoriesEntryScreen();
  const input = useExploreSearchInput(showEntryScreen);
  const handOver = useHandOver();
  // It runs behind the entry screen too: its answer brings the tabs.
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
});
