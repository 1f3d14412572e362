/*
 * Offers to share one listing, change its status or delete it, showing just the entries that the
 * listing and the caller allow. Each entry closes the menu through `leaveFor`, which is given the
 * action to carry out. The sheet underneath is told to close by way of `beforeNavigate`, which
 * goes to the status navigation alone, so sharing and deleting leave it open.
 */
import { colors, Icon, type IconName, main, presets, Text, Touchable } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, horizontalSpacing, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { shareListing } from '@/domain/listings/shareListing';
import { systemAlert } from '@/platform/systemAlert';
import { canChangeStatus, canShare } from './listingActions';
import { useLeaveSheet } from './useLeaveSheet';
import { useListingStatusNavigation } from './useListingStatusNavigation';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /**
   * Undefined until a menu has been opened for the first time, as the sheet is mounted before
   * that.
   */
  listing?: HostListing;
  /** Closes what lies under the menu. */
  beforeNavigate(): void;
  onDelete?(listingId: string): void;
};

export function ListingMenuSheet({ sheetRef, listing, beforeNavigate, onDelete }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const { leaveFor, events } = useLeaveSheet(sheet);
  // Called without a listing too, because hooks have to run at each render.
  const { onChangeStatus } = useListingStatusNavigation(listing, beforeNavigate);
  const title = listing?.title || 'Untitled listing';

  function askToDelete() {
    // The Delete entry depends on `onDelete` alone, so the listing has to be checked here.
    if (!listing) return;
    // Nothing is deleted until the alert's own Delete button is pressed. Its handler holds the
    // listing from the moment of asking, so a menu opened for another one later can't change which
    // id is deleted.
    systemAlert.show('Delete this listing?', `${title} will be gone for good.`, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => onDelete?.(listing.id) },
    ]);
  }

  return (
    <BottomSheet
      {...events}
      isModal
      forwardRef={sheet}
      dismissPreset="rightX"
      backdropBehavior="close"
      accessibilityLabel={title}
      renderHeaderContent={
        <Text role="heading" preset="title-4" weight="bold" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      }
    >
      <View style={styles.entries}>
        {listing && canShare(listing) && (
          <Entry
            icon="share"
            label="Share"
            onPress={() => leaveFor(() => void shareListing(listing.id, listing))}
          />
        )}
        {listing && canChangeStatus(listing) && (
          <Entry
            icon="arrows-left-right"
            label={main.previewDropdown.changeStatus}
            onPress={() => leaveFor(onChangeStatus)}
          />
        )}
        {onDelete && <Entry icon="trash" label="Delete" isDangerous onPress={() => leaveFor(askToDelete)} />}
      </View>
    </BottomSheet>
  );
}

type EntryProps = { icon: IconName; label: string; isDangerous?: boolean; onPress(): void };

function Entry({ icon, label, isDangerous, onPress }: EntryProps) {
  // One name serves twice: as the text's `color` and as the key of the icon's colour, so both
  // match.
  const color = isDangerous ? 'background-danger' : 'text-primary';
  return (
    <Touchable onPress={onPress} style={styles.entry}>
      <Icon name={icon} width={24} color={colors[color]} />
      <Text preset="headline" weight="semibold" color={color}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[2] },
  entries: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
  entry: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: 56 },
});
