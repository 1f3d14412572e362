/*
 * Lets the host pick another listing from a bottom sheet. A finished listing is reported at once
 * through `onSelectListingId`. An unfinished one is remembered in a ref while the sheet closes,
 * and `goOn` opens its screen once `onClose` comes. Opening the sheet again before that forgets
 * the pick.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import { type Ref, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/my-listings/manageTabSelection';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { navigateIncompleteListingToReadyToContinue } from '@/domain/listing-onboarding/resume/navigateIncompleteListingToReadyToContinue';
import { ListingOption } from './ListingOption';

type Props = {
  sheetRef: Ref<SheetHandle>;
  listings: readonly HostListing[];
  /**
   * Marks the current listing in the list; picking it again only closes the sheet.
   */
  selectedId?: string;
  onSelectListingId(id: string): void;
  hideCurrentlyEditing?: boolean;
  showListingStatus: boolean;
};

const SNAP_POINTS = ['80%'];

export function ChangeListingSheet({
  sheetRef,
  listings,
  selectedId,
  onSelectListingId,
  hideCurrentlyEditing = false,
  showListingStatus,
}: Props) {
  const sheet = useSheetHandle(sheetRef);
  // A ref, because nothing drawn depends on it and `goOn` must read the latest pick, not the one
  // from an earlier render.
  const unfinished = useRef<HostListing>(undefined);

  function pick(listing: HostListing) {
    // Comes first, so the sheet closes whichever way the pick goes. The lines below still run
    // before `onClose`, which is why `goOn` finds the listing.
    sheet.current?.dismiss();
    if (listing.id === selectedId) return;
    if (isListingIncompleteForHostFlows(listing)) unfinished.current = listing;
    else onSelectListingId(listing.id);
  }

  /** An unfinished listing opens a screen, which the sheet would cover. */
  function goOn() {
    const listing = unfinished.current;
    // Emptied before anything else, so that a later close without a pick, by the X for instance,
    // does not open the same listing again.
    unfinished.current = undefined;
    if (!listing) return;
    const { id, listingType } = listing;
    const isGreeted = navigateIncompleteListingToReadyToContinue({
      listingId: id,
      listingType: listingType?.name,
    });
    // When no screen was opened for the listing, it is selected like a finished one, and the pick
    // is not lost.
    if (!isGreeted) onSelectListingId(id);
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={SNAP_POINTS}
      dismissPreset="rightX"
      accessibilityLabel="Select a listing"
      renderHeaderContent={
        <Text role="heading" preset="title-2" weight="bold" style={styles.title}>
          Select a listing
        </Text>
      }
      // Opened again while it still closes, it is closing for that listing no more.
      onAnimate={(_from, to) => {
        // `to` is the snap point the sheet moves towards: 0 is the only one here, at 80%, and -1
        // means closed. Closing must leave the ref alone, as `goOn` has yet to read it.
        if (to >= 0) unfinished.current = undefined;
      }}
      onClose={goOn}
    >
      <BottomSheetFlatList
        data={listings}
        keyExtractor={({ id }: HostListing) => id}
        renderItem={({ item }: { item: HostListing }) => (
          <ListingOption
            listing={item}
            isSelected={item.id === selectedId}
            showsEditing={!hideCurrentlyEditing}
            showsStatus={showListingStatus}
            onPress={() => pick(item)}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  list: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
});
