/*
 * Lists the given listings as cards in a sheet and hands the pressed one to `onSelect`. It filters
 * and sorts nothing, so the caller decides what appears and in which order. The parent presents
 * the sheet through `sheetRef`, while the sheet closes itself on a choice.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text, Touchable } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import { findCover } from '@/components/image/findCover';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { ListingCardContent } from '@/domain/hosting/listing-cards/ListingCardContent';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';

type Props = {
  sheetRef: Ref<SheetHandle>;
  listings: readonly HostListing[];
  /**
   * Gets the whole listing, so the caller has its type at hand as well as its id.
   */
  onSelect(listing: HostListing): void;
};

/** Has the host pick the listing to go on with. */
export function IncompleteListingSelectorSheet({ sheetRef, listings, onSelect }: Props) {
  // A `Ref` may also be a callback, which cannot be read from here, so the sheet is dismissed
  // through the handle that this hook returns.
  const sheet = useSheetHandle(sheetRef);

  // Dismisses first, so the sheet is already told to close when the caller starts to load or
  // navigate.
  function select(listing: HostListing) {
    sheet.current?.dismiss();
    onSelect(listing);
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={['95%']}
      dismissPreset="rightX"
      accessibilityLabel="Finish a listing"
      renderHeaderContent={
        <Text role="heading" preset="title-2" weight="bold" style={styles.title}>
          Finish a listing
        </Text>
      }
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        <Text preset="subheadline-small" color="secondary">
          In progress
        </Text>
        {listings.map((listing) => (
          <Touchable key={listing.id} onPress={() => select(listing)}>
            <ListingCardContent
              listing={listing}
              coverImage={findCover(listing.images)}
              showStatus
              showPrice={false}
            />
          </Touchable>
        ))}
        <View style={styles.end} />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

/**
 * `end` adds room below the last card, on top of the list's own padding and gap.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: presets[4] },
  list: { gap: presets[3], padding: presets[4] },
  end: { height: presets[4] },
});
