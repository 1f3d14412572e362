import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { Button, main, presets, Text } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/selected-listing/manageTabSelection';
import { navigateIncompleteListingToReadyToContinue } from '@/domain/listing-onboarding/resume/navigateIncompleteListingToReadyToContinue';
import { ListingMenuSheet } from './ListingMenuSheet';
import { ListingOption } from './ListingOption';
import { canChangeStatus, canShare } from './listingActions';
import { useLeaveSheet } from './useLeaveSheet';

type Props = {
  sheetRef: Ref<SheetHandle>;
  listings: readonly HostListing[];
  selectedId?: string;
  /** Another one has been chosen, and is on its way. Choosing the selected one then calls it back. */
  isBusy: boolean;
  showsEditing: boolean;
  showsStatus: boolean;
  /** Whether the listings can be managed here, too. */
  hasActions: boolean;
  onSelectListingId(id: string): void;
  onAddListing(): void;
  onDeleteListing?(id: string): void;
  /** Without having chosen anything. */
  onDismiss?(): void;
};

const SNAP_POINTS = ['80%'];

const stay = () => {};

export function ChangeListingSheet({
  sheetRef,
  listings,
  selectedId,
  isBusy,
  showsEditing,
  showsStatus,
  hasActions,
  onSelectListingId,
  onAddListing,
  onDeleteListing,
  onDismiss,
}: Props) {
  const sheet = useSheetHandle(sheetRef);
  const menu = useRef<SheetHandle>(null);
  const [menuListing, setMenuListing] = useState<HostListing>();
  const { leaveFor, events } = useLeaveSheet(sheet, onDismiss);
  const title = hasActions && selectedId ? main.previewDropdown.changeListing : 'Select a listing';

  function pick(listing: HostListing) {
    const { id } = listing;
    if (id !== selectedId && isListingIncompleteForHostFlows(listing)) {
      leaveFor(() => goOnWith(listing));
      return;
    }
    leaveFor(stay);
    if (id !== selectedId || isBusy) onSelectListingId(id);
  }

  function goOnWith({ id, listingType }: HostListing) {
    const isGreeted = navigateIncompleteListingToReadyToContinue({
      listingId: id,
      listingType: listingType?.name,
    });
    if (!isGreeted) onSelectListingId(id);
  }

  function openMenu(listing: HostListing) {
    setMenuListing(listing);
    menu.current?.present();
  }

  const hasMenu = (listing: HostListing) =>
    hasActions && (canShare(listing) || canChangeStatus(listing) || !!onDeleteListing);

  return (
    <>
      <BottomSheet
        {...events}
        isModal
        forwardRef={sheet}
        snapPoints={SNAP_POINTS}
        dismissPreset="rightX"
        accessibilityLabel={title}
        renderHeaderContent={
          <Text role="heading" preset="title-2" weight="bold" style={styles.title}>
            {title}
          </Text>
        }
      >
        <BottomSheetFlatList
          data={listings}
          keyExtractor={({ id }: HostListing) => id}
          renderItem={({ item }: { item: HostListing }) => (
            <ListingOption
              listing={item}
              isSelected={item.id === selectedId}
              showsEditing={showsEditing}
              showsStatus={showsStatus}
              onPress={() => pick(item)}
              onMorePress={hasMenu(item) ? () => openMenu(item) : undefined}
            />
          )}
          ListFooterComponent={
            hasActions ? (
              <Button
                fullWidth
                size="lg"
                variant="outline"
                leftIcon="plus"
                onPress={() => leaveFor(onAddListing)}
              >
                {main.previewDropdown.addListing}
              </Button>
            ) : null
          }
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </BottomSheet>
      {hasActions && (
        <ListingMenuSheet
          sheetRef={menu}
          listing={menuListing}
          beforeNavigate={() => leaveFor(stay)}
          onDelete={onDeleteListing}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  list: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
});
