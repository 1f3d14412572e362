/*
 * Fills the collapsed results sheet with one line, inside the area by which the sheet is dragged.
 * The line depends on the search: a skeleton while loading, a retry after a failure, otherwise the
 * count or a notice that nothing is here. Only the last two can expand the sheet; a press on the
 * failure line searches again instead.
 */
import { presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { AllInPricingRow } from '@/domain/pricing/AllInPricingRow';
import { COLLAPSED_SHEET_HEIGHT } from '@/domain/results/CategoriesProvider';
import { NOTHING_HERE } from '@/domain/results/NothingHere';
import { HANDLE_HEIGHT } from '@/domain/results/sheet/HandleBar';
import { openSheetProps } from '@/domain/results/sheet/openSheetProps';
import { HandleArea } from './Handle';
import { SEARCH_FAILED } from './ListEmptyComponent';
import { useListingCountLabel } from './listingCountLabel';
import type { ResultsListProps } from './ResultsList';

/**
 * The collapsed height includes the handle bar, so the line takes what is left. Changing either
 * constant moves this with it.
 */
const HEIGHT = COLLAPSED_SHEET_HEIGHT - HANDLE_HEIGHT;

/**
 * Picked from the list's props, so that the summary and the list are fed the same result.
 */
type Line = Pick<ResultsListProps, 'listings' | 'listingsAmount' | 'loading' | 'failed' | 'onRetry'> & {
  onExpand(): void;
};

/** What the collapsed sheet says. */
export const BottomSheetHeader = (line: Line) => (
  <HandleArea style={styles.line}>
    <Summary {...line} />
  </HandleArea>
);

function Summary({ listings, listingsAmount, loading, failed, onRetry, onExpand }: Line) {
  // Called ahead of the early returns, because hooks must run in the same order on each render.
  const countLabel = useListingCountLabel(listingsAmount, listings);

  // Loading is tested first, so a retry shows the skeleton even if the former failure is still
  // set.
  if (loading) return <SkeletonLoader width="40%" height={12} style={styles.skeleton} />;
  if (failed) {
    return (
      <Touchable drawnHeight={HEIGHT} onPress={onRetry} style={styles.retry}>
        <Text preset="subheadline-small" weight="semibold" color="secondary">
          {SEARCH_FAILED}
        </Text>
        <Text preset="subheadline-small" weight="bold" color="blue">
          Try again
        </Text>
      </Touchable>
    );
  }
  // With one listing the text has no "all"; from two on it reads "Swipe up to see all", followed
  // by the count label.
  return (
    <View {...openSheetProps(onExpand)} style={styles.summary}>
      {listingsAmount > 0 ? (
        <AllInPricingRow listingText={`Swipe up to see ${listingsAmount > 1 ? 'all ' : ''}${countLabel}`} />
      ) : (
        <Text preset="subheadline-small" weight="semibold" color="secondary">
          {NOTHING_HERE}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: HEIGHT, alignItems: 'center', justifyContent: 'center', paddingBottom: presets[2] },
  summary: { flex: 1, justifyContent: 'center', paddingHorizontal: presets[2], borderRadius: radius.full },
  skeleton: { borderRadius: radius.full },
  retry: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', flex: 1, gap: presets[2] },
});
