/*
 * Covers the entry screen until there is a first answer or a failure, with placeholders for the
 * collections row and then for two carousels. It borrows the page and section styles of the loaded
 * screen, so that the sections appear in the places already marked out.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { useExperimentSearchV2Carousels } from '@/domain/search/searchV2Experiment';
import { CategoriesEntryScreenTestIds } from './CategoriesEntryScreenTestIds';
import { EntryScreenCarouselSkeletonLoader } from './EntryScreenCarouselSkeletonLoader';
import {
  COLLECTION_CARD_BORDER_RADIUS,
  COLLECTION_CARD_HEIGHT,
  COLLECTION_CARD_WIDTH,
  entryStyles,
} from './entryLook';

export function EntryScreenSkeletonLoader() {
  // Whether any collections will come is not known yet, so the experiment alone decides. If the
  // answer then has none, the row goes away.
  const hasCollections = useExperimentSearchV2Carousels();

  // Being accessible as a whole makes this one element with one label for a screen reader, which
  // then does not walk through the separate grey shapes.
  return (
    <View
      testID={CategoriesEntryScreenTestIds.entryScreenSkeleton}
      accessible
      role="progressbar"
      aria-label="Loading suggestions"
      style={[entryStyles.page, styles.page]}
    >
      {hasCollections && (
        <View style={entryStyles.section}>
          <View style={entryStyles.header}>
            <SkeletonLoader width={moderateScale(160)} height={moderateScale(20)} style={styles.title} />
          </View>
          <View style={[entryStyles.header, styles.cards]}>
            <SkeletonLoader
              width={COLLECTION_CARD_WIDTH}
              height={COLLECTION_CARD_HEIGHT}
              style={styles.card}
            />
            <SkeletonLoader
              width={COLLECTION_CARD_WIDTH}
              height={COLLECTION_CARD_HEIGHT}
              style={styles.card}
            />
            <SkeletonLoader
              width={COLLECTION_CARD_WIDTH}
              height={COLLECTION_CARD_HEIGHT}
              style={styles.card}
            />
          </View>
        </View>
      )}
      <EntryScreenCarouselSkeletonLoader />
    </View>
  );
}

/**
 * Three cards take 555 points plus two gaps, more than a phone's width in portrait. They keep
 * their size and run past the edge, where the page cuts them off as the real row would be.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  title: { marginVertical: presets[1] / 2, borderRadius: moderateScale(4) },
  cards: { gap: presets[3] },
  card: { borderRadius: COLLECTION_CARD_BORDER_RADIUS },
});
