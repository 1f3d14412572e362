/*
 * Stacks the explore results in layers: the map at the back, the sheet with the list over it and
 * an opening cover on top. The same listings go to the map as pins and to the sheet as cards, so
 * both show one search. The sheet reports when it is collapsed, and that one flag tells the map
 * that it is uncovered and the list that it is lowered.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { outOfReach } from '@/components/frames/outOfReach';
import { useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import { CategoriesMap } from '@/domain/results/map/CategoriesMap';
import { useCoveredMapStyle } from '@/domain/results/map/useCoveredMapStyle';
import { OpeningCover } from '@/domain/results/sheet/OpeningCover';
import { useCategoriesEntryStore } from '@/domain/search/categoriesEntryStore';
import type { useSearchResults } from '@/screens/App/explore/search/useSearchResults';
import { CategoriesBottomSheet } from './CategoriesBottomSheet';
import { ListHeader } from './ListHeader';

/**
 * A constant, so that `listings` stays the same array from render to render while nothing is shown
 * yet.
 */
const NOTHING_YET = { listings: [], total: 0 };

/** The list in its sheet, over the map. */
export function SearchResults(results: ReturnType<typeof useSearchResults>) {
  const collection = useCategoriesEntryStore((state) => state.selectedCollection);
  const [isMapUncovered, setIsMapUncovered] = useState(false);
  const { bottomSheetPosition } = useCategoriesProvider();
  const coveredMap = useCoveredMapStyle(bottomSheetPosition);
  // What was found behind the entry screen has never been shown, and is not what was asked for now.
  const [isFirstSearch, setIsFirstSearch] = useState(true);
  // Set during the render, so React starts over before the children get the outdated value. It
  // turns false once and stays so: from the second search on, the former listings remain visible
  // while `results.loading` is true.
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
  area: { flex: 1, overflow: 'hidden' },
});
