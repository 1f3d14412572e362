import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ChangeListingSheet } from './ChangeListingSheet';
import { ListingTrigger } from './ListingTrigger';

export type ListingSelectorProps = {
  listings: readonly HostListing[];
  selectedListing?: HostListing | null;
  /** For another listing than the selected one. */
  onSelectListingId(id: string): void;
  onStartSelecting?(): void;
  /** The sheet offers the choice alone: no way to add, share or delete a listing. */
  directSelection?: boolean;
  /** Nothing else is on the screen, since no listing is selected. */
  selectorOnly?: boolean;
  /** Each time that its screen comes to the front. */
  autoOpenChangeListingSheet?: boolean;
  /** The host has closed the sheet without choosing anything. */
  onChangeListingSheetDismissed?(): void;
  compactTrigger?: boolean;
  showListingStatus?: boolean;
  hideCurrentlyEditing?: boolean;
};

/** Names the listing that the host works on, and opens the list of all of them. */
export function ListingSelectorV2({
  listings,
  selectedListing,
  onStartSelecting,
  compactTrigger = false,
  showListingStatus = false,
  hideCurrentlyEditing,
  onSelectListingId,
}: ListingSelectorProps) {
  const sheet = useRef<SheetHandle>(null);

  function open() {
    sheet.current?.present();
    onStartSelecting?.();
  }

  return (
    <>
      <ListingTrigger
        listing={selectedListing}
        isCompact={compactTrigger}
        showsStatus={showListingStatus}
        onPress={open}
      />
      <ChangeListingSheet
        sheetRef={sheet}
        listings={listings}
        selectedId={selectedListing?.id}
        onSelectListingId={onSelectListingId}
        hideCurrentlyEditing={hideCurrentlyEditing}
        showListingStatus={showListingStatus}
      />
    </>
  );
}
