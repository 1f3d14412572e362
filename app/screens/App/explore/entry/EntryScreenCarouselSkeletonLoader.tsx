import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { LISTING_CARD_CAROUSEL_ASPECT_RATIO } from '@/domain/results/card/listingCardSizes';
import { CategoriesEntryScreenTestIds } from './CategoriesEntryScreenTestIds';
import {
  CAROUSEL_ARROW_BUTTON_SIZE,
  ENTRY_INSET,
  entryStyles,
  useCarouselListingCardWidth,
} from './entryLook';

const CARD_FOOTER_HEIGHT = moderateScale(80);

/**
 * The full skeleton relies on the default of 2, while the loaded screen passes the number still
 * pending; 0 gives an empty list and draws nothing. A count of 3 makes the keys carousel-3,
 * carousel-2 and carousel-1, and a count of 2 drops carousel-3, the topmost.
 */
export function EntryScreenCarouselSkeletonLoader({ count = 2 }: { count?: number }) {
  const cardWidth = useCarouselListingCardWidth();
  // The ratio is width over height, so dividing gives the picture's height; the footer for the
  // text below it is added on top.
  const cardHeight = cardWidth / LISTING_CARD_CAROUSEL_ASPECT_RATIO + CARD_FOOTER_HEIGHT;

  // The keys count down: the first skeleton gives way to its carousel, and the others stay where they are.
  return Array.from({ length: count }, (_, index) => `carousel-${count - index}`).map((key) => (
    <View key={key} testID={CategoriesEntryScreenTestIds.carouselSkeleton} style={entryStyles.section}>
      <View style={entryStyles.header}>
        <View style={[entryStyles.headerWords, styles.bars]}>
          <SkeletonLoader width={moderateScale(200)} height={moderateScale(20)} style={styles.bar} />
          <SkeletonLoader width={moderateScale(260)} height={moderateScale(16)} style={styles.bar} />
        </View>
        <SkeletonLoader
          width={CAROUSEL_ARROW_BUTTON_SIZE}
          height={CAROUSEL_ARROW_BUTTON_SIZE}
          style={styles.arrow}
        />
      </View>
      <SkeletonLoader width={cardWidth} height={cardHeight} style={styles.card} />
    </View>
  ));
}

/**
 * The card's margin matches the slot padding of the real carousel, as both come from the same
 * spacing. The bars shrink where the words have less room than their set width.
 */
const styles = StyleSheet.create({
  bars: { gap: presets[2] },
  bar: { maxWidth: '100%', borderRadius: moderateScale(4) },
  arrow: { borderRadius: radius.full },
  card: { marginLeft: ENTRY_INSET, borderRadius: moderateScale(16) },
});
