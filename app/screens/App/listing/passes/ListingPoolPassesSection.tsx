/*
 * Shows the listing's passes on its page as a row of cards that scrolls sideways and snaps. The
 * listing and its passes come from the context; an unlock press goes through `useUnlockPass`,
 * which hands the pass to the owner's callback or uses the under-age sheet at the end of the
 * section.
 */
import { HorizontalScroll, presets, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, mouseDragProps, verticalSpacing } from '@/components';
import { ListingPassCard } from '@/domain/booking-entry/pass-sale/ListingPassCard';
import { PassUnderAgeSheet } from '@/domain/booking-entry/pass-sale/PassUnderAgeSheet';
import { useUnlockPass } from '@/domain/booking-entry/pass-sale/useUnlockPass';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { NewPill } from './NewPill';

/**
 * Part of the card width, the snap interval and the gap in the styles. If these disagreed, the
 * resting places would drift further from the cards with each step.
 */
const GAP = 16;
/**
 * Floor for narrow windows. Were the side margin 24, a window of 390 would give 390 - 48 - 16 =
 * 326, and one of 320 would give 256, raised to 260.
 */
const MIN_CARD_WIDTH = 260;

export function ListingPoolPassesSection({ onUnlockPass }: { onUnlockPass(pass: ListingPass): void }) {
  const { listing, availablePassesV2 } = ListingDetailContext.useListingDetailContext();
  const { unlockPass, underAgeSheet } = useUnlockPass(onUnlockPass);
  const { width } = useWindowDimensions();
  // Covers a listing without an id, passes that have not arrived and an empty list, so no heading
  // stands over an empty row.
  if (!listing?.id || !availablePassesV2?.length) return null;

  // The next card looks in at the side.
  const cardWidth = Math.max(MIN_CARD_WIDTH, width - 2 * horizontalSpacing.midLarge - GAP);

  // Snapping goes by card and gap together: with cards of 326 the row rests at 0, 342, 684 and so
  // on.
  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <View style={styles.heading}>
        <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
          Get a monthly Vedu Zivu
        </Text>
        <NewPill />
      </View>
      <HorizontalScroll
        nestedScrollEnabled
        removeClippedSubviews={false}
        snapToInterval={cardWidth + GAP}
        decelerationRate="fast"
        style={styles.row}
        contentContainerStyle={styles.cards}
        {...mouseDragProps}
      >
        {availablePassesV2.map((pass) => (
          <View key={pass.id} style={{ width: cardWidth }}>
            <ListingPassCard pass={pass} listing={listing} onUnlock={unlockPass} />
          </View>
        ))}
      </HorizontalScroll>
      <PassUnderAgeSheet sheetRef={underAgeSheet} listing={listing} />
    </View>
  );
}

/**
 * The negative margins of `row` are cancelled by equal paddings in `cards`, which keeps the first
 * card in line with the heading. Change them in pairs.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: presets[2],
    rowGap: presets[1],
    marginBottom: verticalSpacing.medium,
  },
  title: { flexShrink: 1 },
  // Reaches the window's edges, and leaves room for the cards' shadows.
  row: { marginHorizontal: -horizontalSpacing.midLarge, marginBottom: -presets[4] },
  cards: { gap: GAP, paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
});
