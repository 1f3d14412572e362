import { presets, shadows } from 'korvane';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';

export const ENTRY_INSET = horizontalSpacing.midLarge;

export const COLLECTION_CARD_WIDTH = 185;
export const COLLECTION_CARD_HEIGHT = 218;
export const COLLECTION_CARD_BORDER_RADIUS = 25.882;
export const COLLECTION_CARD_SHADOW = shadows.card;

export const CAROUSEL_CARD_PEEK = moderateScale(24);
export const CAROUSEL_CARD_GAP = horizontalSpacing.midLarge;
export const CAROUSEL_ARROW_BUTTON_SIZE = moderateScale(32);
export const CAROUSEL_ARROW_ICON_SIZE = moderateScale(16);
/** On a tablet, one card would otherwise fill the screen. */
const WIDEST_CAROUSEL_CARD = 420;

/** Leaves room for a gap and a sliver of the next card. */
export function useCarouselListingCardWidth() {
  const room = useWindowDimensions().width - ENTRY_INSET - CAROUSEL_CARD_GAP - CAROUSEL_CARD_PEEK;
  return Math.round(Math.min(room, WIDEST_CAROUSEL_CARD));
}

/** Shared with the placeholders, so that the content takes their place without a jump. */
export const entryStyles = StyleSheet.create({
  page: { flexGrow: 1, gap: presets[4], paddingTop: 12, paddingBottom: verticalSpacing.huge },
  section: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: ENTRY_INSET },
  headerWords: { flex: 1 },
});
