/*
 * Shows a sheet that offers to finish a listing already begun or to start a new one, and resumes
 * the one chosen. The parent opens it through `sheetRef`. Finishing goes straight to `resume` when
 * there is one candidate, and opens a second sheet when there are several. A ref remembers that a
 * choice was made, which decides whether the closing of the prompt is reported.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { Loader } from '@/components/loader/modal/Loader';
import { CustomSheet } from '@/components/sheet/snapping/CustomSheet';
import type { ListingType } from '@/core/enums/listing';
import { registerIncompleteListingSheets } from '@/core/onboarding/incompleteListingSheets';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/selected-listing/manageTabSelection';
import { IncompleteListingSelectorSheet } from './IncompleteListingSelectorSheet';
import { PromptContent } from './PromptContent';
import { type UnfinishedListing, useResumeListing } from './useResumeListing';

type IncompleteListingProps = {
  /** The owner presents the prompt through it. */
  sheetRef: RefObject<SheetHandle | null>;
  /**
   * As soon as one of these is unfinished, `listingId` and `listingType` are ignored.
   */
  listings?: readonly HostListing[] | null;
  /** The unfinished listing, where `listings` has none. */
  listingId?: string | number;
  listingType?: ListingType | null;
  /** The host has closed the prompt, rather than chosen a listing to finish. */
  onSheetDismiss?(): void;
  /**
   * Called on each press of the finish button, before it is settled which listing is meant.
   */
  onFinishExistingListingPress?(): void;
  onCreateNewListingPress?(): void;
};

/** Asks a host who is about to list another space whether to finish the one that they have begun. */
export function IncompleteListing({
  sheetRef,
  listings,
  listingId,
  listingType,
  onSheetDismiss,
  onFinishExistingListingPress,
  onCreateNewListingPress,
}: IncompleteListingProps) {
  const selector = useRef<SheetHandle>(null);
  // A ref rather than state, as `handleDismiss` must see the new value at once and nothing drawn
  // depends on it.
  const hasChosen = useRef(false);
  const { resume, isResuming } = useResumeListing();

  const unfinished = listings?.filter(isListingIncompleteForHostFlows) ?? [];
  const hasSeveral = unfinished.length > 1;

  // The sheets are looked up when a dismissal is asked for, not at registration, so a selector
  // that mounts later is reached as well. What the registration returns becomes the effect's
  // cleanup.
  useEffect(
    () =>
      registerIncompleteListingSheets({
        dismissSelector: () => selector.current?.dismiss(),
        dismissPrompt: () => sheetRef.current?.dismiss(),
      }),
    [sheetRef],
  );

  // The mark is set before `resume` starts, so that a dismissal which follows from it already
  // finds it.
  function choose(listing: UnfinishedListing) {
    hasChosen.current = true;
    void resume(listing);
  }

  // With two unfinished listings the selector opens and calls `choose` later; with one, that one
  // is chosen at once; with none, `listingId` is used if given.
  function finish() {
    onFinishExistingListingPress?.();
    if (hasSeveral) selector.current?.present();
    else if (unfinished[0]) choose(unfinished[0]);
    else if (listingId) choose({ id: listingId, listingType: listingType ? { name: listingType } : null });
  }

  // `hasChosen` stays untouched here, so this dismissal is reported through `onSheetDismiss`.
  function createNew() {
    sheetRef.current?.dismiss();
    onCreateNewListingPress?.();
  }

  // Clears the mark for the next presentation, since the ref outlives the closing of the sheet.
  function handleDismiss() {
    if (!hasChosen.current) onSheetDismiss?.();
    hasChosen.current = false;
  }

  return (
    <>
      <CustomSheet
        sheetRef={sheetRef}
        isModal
        canClose
        addHorizontalSpacing
        handleComponent={null}
        enablePanDownToClose={false}
        backdropBehavior="none"
        accessibilityLabel="Unfinished listing"
        onDismiss={handleDismiss}
      >
        <PromptContent hasSeveral={hasSeveral} onFinish={finish} onCreateNew={createNew} />
      </CustomSheet>
      {hasSeveral && (
        <IncompleteListingSelectorSheet sheetRef={selector} listings={unfinished} onSelect={choose} />
      )}
      <Loader loading={isResuming} transparent />
    </>
  );
}
