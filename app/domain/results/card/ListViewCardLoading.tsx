/*
 * Draws a grey placeholder in the shape of a result card: a photo, a title row and two short
 * lines, all hidden from screen readers.
 */
import { radius } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonLoader, verticalSpacing } from '@/components';
import {
  LISTING_CARD_CAROUSEL_ASPECT_RATIO,
  LISTING_CARD_INSET,
  listingCardWidthIn,
} from './listingCardSizes';

export function ListViewCardLoading() {
  // `StaticListViewCard` takes its default width from the same function and its photo's height
  // from the same ratio, so the photo's place stays put.
  const width = listingCardWidthIn(useWindowDimensions().width);

  return (
    <View testID="listing-card-loading" aria-hidden style={[styles.card, { width }]}>
      <SkeletonLoader style={styles.photo} />
      <View style={styles.words}>
        <View style={styles.titleRow}>
          <SkeletonLoader width={200} style={styles.line} />
          <SkeletonLoader width={30} style={styles.line} />
        </View>
        <SkeletonLoader width={80} style={styles.line} />
        <SkeletonLoader width={80} style={styles.line} />
      </View>
    </View>
  );
}

/**
 * The three lines and two gaps come to 3 × 16 + 2 × 8 = 64 points, before the padding.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', marginBottom: verticalSpacing.midLarge },
  photo: {
    aspectRatio: LISTING_CARD_CAROUSEL_ASPECT_RATIO,
    borderRadius: radius.lg,
  },
  // As high as a card's three lines, so that nothing jumps when the results arrive.
  words: { gap: 8, paddingHorizontal: LISTING_CARD_INSET, paddingVertical: verticalSpacing.small + 4 },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between' },
  line: { height: 16, borderRadius: radius.sm },
});
