/*
 * Draws a card for the selected listing, and a press on it presents `ListingSelectorSheet` through
 * a ref. The selection belongs to the caller: the sheet receives `onSelectListingId`, and the card
 * shows another listing only once the caller passes one in as `selectedListing`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, type SheetHandle, StrokeGlyphIcon, verticalScale } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingPhoto } from '@/domain/results/card/ListingPhoto';
import { ListingSelectorSheet } from './ListingSelectorSheet';
import { ListingStatusLine } from './ListingStatusLine';

type Props = {
  listings?: readonly HostListing[];
  selectedListing?: HostListing | null;
  /** For another listing than the selected one. */
  onSelectListingId(id: string): void;
  /**
   * Called on each press of the card, right after the sheet is told to open and before anything is
   * chosen.
   */
  onStartSelecting?(): void;
  /**
   * Not read by the card. It reaches the sheet within `rest`, as `onSelectListingId` does.
   */
  hideCurrentlyEditing?: boolean;
  /**
   * Applies to the card and to the sheet alike.
   */
  showListingStatus?: boolean;
};

/** Names the listing that the host works on, and opens the list of all of them. */
export function ListingSelector({
  listings = [],
  selectedListing,
  onStartSelecting,
  showListingStatus = false,
  ...rest
}: Props) {
  const sheet = useRef<SheetHandle>(null);
  // An empty title becomes 'Untitled listing', which is why this uses `||`. Without a listing the
  // value stays null or undefined, and the `??` in the label below turns that into 'No listing',
  // while the card's heading stays empty.
  const title = selectedListing && (selectedListing.title || 'Untitled listing');

  function open() {
    sheet.current?.present();
    onStartSelecting?.();
  }

  // The sheet is rendered along with the card, not upon a press, so that the ref has a handle to
  // call by the time the card is pressed.
  return (
    <>
      <Touchable
        aria-label={`${title ?? 'No listing'}, select another listing`}
        aria-haspopup="dialog"
        pressedOpacity={0.7}
        onPress={open}
        style={styles.card}
      >
        <View style={styles.photo}>
          <ListingPhoto url={findCover(selectedListing?.images)?.url} width={PHOTO_WIDTH} />
        </View>
        <View style={styles.words}>
          <Text preset="headline" weight="bold" numberOfLines={1}>
            {title}
          </Text>
          {showListingStatus && <ListingStatusLine status={selectedListing?.status} />}
        </View>
        <StrokeGlyphIcon name="chevron-down" size={24} />
      </Touchable>
      <ListingSelectorSheet
        {...rest}
        sheetRef={sheet}
        listings={listings}
        selectedId={selectedListing?.id}
        showListingStatus={showListingStatus}
      />
    </>
  );
}

/**
 * Given both to `ListingPhoto` and to the frame that clips it, so that the two widths stay equal.
 */
const PHOTO_WIDTH = moderateScale(74);
/** Lower on a low screen, where what the listing is selected for needs the room. */
const PHOTO_HEIGHT = Math.min(moderateScale(64), verticalScale(56));

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[2],
    paddingRight: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
    backgroundColor: colors['background-elevated'],
  },
  photo: { width: PHOTO_WIDTH, height: PHOTO_HEIGHT, overflow: 'hidden', borderRadius: radius.md },
  words: { flex: 1, gap: presets[1] },
});
