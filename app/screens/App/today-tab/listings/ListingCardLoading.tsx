/*
 * Stands in for a ListingCard while a row loads: a photo block of the same height constant and
 * three grey lines for title, facts and marks.
 */
import { radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { LISTING_CARD_IMAGE_HEIGHT } from '@/domain/results/card/listingCardSizes';

/** As high as a card, so that nothing below it moves when the pools arrive. */
export function ListingCardLoading({ cardWidth }: { cardWidth: number }) {
  return (
    <View testID="today-listing-loading" aria-hidden style={{ width: cardWidth }}>
      <SkeletonLoader height={LISTING_CARD_IMAGE_HEIGHT} style={styles.photo} />
      <View style={styles.words}>
        <SkeletonLoader width="70%" style={styles.line} />
        <SkeletonLoader width="50%" style={styles.line} />
        <SkeletonLoader width="60%" style={styles.line} />
      </View>
    </View>
  );
}

/**
 * The words come to 84 in height: 12 above, three lines of 16, two gaps of 10 and 4 below. A
 * change to the text styles of ListingCard calls for a new sum here.
 */
const styles = StyleSheet.create({
  photo: { borderRadius: 20 },
  words: { gap: 10, paddingTop: 12, paddingBottom: 4 },
  line: { height: 16, borderRadius: radius.sm },
});
