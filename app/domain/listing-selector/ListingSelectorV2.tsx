import { useEffect, useEffectEvent, useRef, useTransition } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type SheetHandle } from '@/components';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { findListingBlockingNewListingCreation } from '@/domain/hosting/selected-listing/manageTabSelection';
import { IncompleteListing } from '@/domain/hosting/unfinished/IncompleteListing';
import { useNavigateToCreateListing } from '@/domain/hosting/useNavigateToCreateListing';
import { ChangeListingSheet } from './ChangeListingSheet';
import { ListingTrigger } from './ListingTrigger';

type ListingSelectorProps = {
  listings: readonly HostListing[];
  selectedListing?: HostListing | null;
  /**
   * Called when another listing is chosen; an unfinished one opens its onboarding instead. Until a returned promise is
   * settled, the choice is shown as loading.
   */
  onSelectListingId(id: string): unknown;
  onStartSelecting?(): void;
  /** Offers the choice alone; without it, the sheet also adds listings and has a menu for each. */
  directSelection?: boolean;
  /** Nothing else is on the screen. */
  selectorOnly?: boolean;
  /** Each time that its screen comes to the front. */
  autoOpenChangeListingSheet?: boolean;
  /** The host has closed the sheet without choosing anything. */
  onChangeListingSheetDismissed?(): void;
  /** After a confirmation. Without it, no listing can be deleted. */
  onDeleteListing?(id: string): void;
  compactTrigger?: boolean;
  showListingStatus?: boolean;
  hideCurrentlyEditing?: boolean;
};

/** Names the listing that the host works on, and opens the list of all of them. */
export function ListingSelectorV2({
  listings,
  selectedListing,
  onSelectListingId,
  onStartSelecting,
  directSelection = false,
  selectorOnly = false,
  autoOpenChangeListingSheet = false,
  onChangeListingSheetDismissed,
  onDeleteListing,
  compactTrigger = false,
  showListingStatus = false,
  hideCurrentlyEditing = false,
}: ListingSelectorProps) {
  const sheet = useRef<SheetHandle>(null);
  const prompt = useRef<SheetHandle>(null);
  const createListing = useNavigateToCreateListing();
  const [isSelecting, startSelecting] = useTransition();

  useOpenOnArrival(autoOpenChangeListingSheet, () => sheet.current?.present());

  function open() {
    sheet.current?.present();
    onStartSelecting?.();
  }

  function select(id: string) {
    // Begun outside, since what the screen changes at once would otherwise wait for the transition, too.
    const selecting = onSelectListingId(id);
    startSelecting(async () => {
      await selecting;
    });
  }

  function addListing() {
    if (findListingBlockingNewListingCreation(listings)) prompt.current?.present();
    else createListing();
  }

  return (
    <View style={selectorOnly && styles.alone}>
      <ListingTrigger
        listing={selectedListing}
        isBusy={isSelecting}
        isCompact={compactTrigger}
        showsStatus={showListingStatus}
        onPress={open}
      />
      <ChangeListingSheet
        sheetRef={sheet}
        listings={listings}
        selectedId={selectedListing?.id}
        isBusy={isSelecting}
        showsEditing={!hideCurrentlyEditing}
        showsStatus={showListingStatus || !directSelection}
        hasActions={!directSelection}
        onSelectListingId={select}
        onAddListing={addListing}
        onDeleteListing={onDeleteListing}
        onDismiss={onChangeListingSheetDismissed}
      />
      {!directSelection && (
        <IncompleteListing sheetRef={prompt} listings={listings} onCreateNewListingPress={createListing} />
      )}
    </View>
  );
}

/** Opens a sheet once for each time that its screen comes to the front. */
function useOpenOnArrival(isEnabled: boolean, open: () => void) {
  const isFocused = useIsScreenFocused();
  const isInFront = useIsInFront();
  const isDue = useRef(true);

  const arrive = useEffectEvent(() => {
    if (!isDue.current) return;
    isDue.current = false;
    open();
  });

  useEffect(() => {
    if (!isFocused) isDue.current = true;
    else if (isEnabled && isInFront) arrive();
  }, [isEnabled, isFocused, isInFront]);
}

const styles = StyleSheet.create({
  alone: { alignSelf: 'stretch', paddingHorizontal: horizontalSpacing.midLarge },
});
