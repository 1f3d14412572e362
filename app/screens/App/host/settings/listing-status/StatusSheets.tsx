/*
 * Holds the sheets between a host's wish and the actual change, and moves the host from one to the
 * next. The parent opens an entry sheet through the imperative handle; the reason chosen there
 * leads to an alternative, to the UnlistListing screen or straight to a callback. Sheets are
 * linked by refs alone, with no state for which one is open, so each handler must dismiss its own
 * sheet before going on.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { calendarEntry } from '@/domain/hosting/calendarEntry';
import { isListingPaused } from '@/domain/listings/ListingStatus';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { PauseBottomSheet } from '@/screens/App/host/settings/pause/PauseBottomSheet';
import { DisableBottomSheet } from '@/screens/App/host/settings/unlist/DisableBottomSheet';
import { WantToGoOffseasonOrBlockDates } from '@/screens/App/host/settings/unlist/WantToGoOffseasonOrBlockDates';
import { GoStealth } from './GoStealth';
import type { ListingForStatus, Settle } from './useListingStatus';
import { WantToGoStealth } from './WantToGoStealth';

export type StatusSheetsHandle = { unlist(): void; goStealth(): void; moveOffSeason(): void };

/**
 * onGoOffseason starts the parent's off-season flow, while onMoveOffSeason takes the new start and
 * end for a listing that is paused already.
 */
type Props = {
  ref: Ref<StatusSheetsHandle>;
  listingId: string;
  listing: ListingForStatus;
  settle: Settle;
  onGoOffseason(): void;
  onMoveOffSeason(start: Date, end: Date): void;
  onDeactivate(): void;
};

/**
 * The sheets that ask for reasons and dates. A host who wants to unlist is first offered an alternative that suits
 * their reason.
 */
export function StatusSheets({
  ref,
  listingId,
  listing,
  settle,
  onGoOffseason,
  onMoveOffSeason,
  onDeactivate,
}: Props) {
  const navigation = useNavigation();
  const unlistReasons = useRef<SheetHandle>(null);
  const stealthInstead = useRef<SheetHandle>(null);
  const offSeasonInstead = useRef<SheetHandle>(null);
  const blocksInstead = useRef<SheetHandle>(null);
  const stealthReasons = useRef<SheetHandle>(null);
  const offSeasonDates = useRef<SheetHandle>(null);
  const arena = arenaForListingType(listing.listingType?.name);

  // The handle has no dependency list, so it is rebuilt on each render; the refs are read only
  // when a method is called. moveOffSeason does nothing unless the listing is paused, since its
  // sheet isn't mounted otherwise.
  useImperativeHandle(ref, () => ({
    unlist: () => unlistReasons.current?.present(),
    goStealth: () => stealthReasons.current?.present(),
    moveOffSeason: () => offSeasonDates.current?.expand(),
  }));

  // Dismisses first, because the parent then opens another screen or the dates sheet, which this
  // one would otherwise accompany.
  function goOffseason() {
    offSeasonInstead.current?.dismiss();
    onGoOffseason();
  }

  // Reached from any of the three offers, or directly from the reasons sheet, so it dismisses all
  // three without asking which is open.
  function handleProceedToUnlist() {
    for (const sheet of [stealthInstead, offSeasonInstead, blocksInstead]) sheet.current?.dismiss();
    // These params are functions, so they work only for navigation within the running app and
    // can't be serialized into a saved state or a link.
    const answers = {
      onUnlistListing: onDeactivate,
      onPauseListing: () => offSeasonInstead.current?.present(),
    };
    // Never one that is open beneath, which may ask about another listing.
    navigation.navigate('UnlistListing', answers, { pop: false });
  }

  // A listing already in stealth mode isn't offered it again: choosing that reason goes on to
  // unlisting. For any other listing the offer opens, and its refusal leads to the same place.
  return (
    <>
      <DisableBottomSheet
        forwardRef={unlistReasons}
        onUnlistListing={onDeactivate}
        onPauseListing={onGoOffseason}
        onGoStealth={() =>
          listing.stealth_mode ? handleProceedToUnlist() : stealthInstead.current?.present()
        }
        onGoOffseason={() => offSeasonInstead.current?.present()}
        onGoCalendarFlow={() => blocksInstead.current?.present()}
      />
      <WantToGoStealth
        sheetRef={stealthInstead}
        type="unlist"
        arena={arena}
        onGoStealth={() => {
          // WantToGoStealth leaves dismissal to its caller, so the offer is closed here before the
          // reasons open.
          stealthInstead.current?.dismiss();
          stealthReasons.current?.present();
        }}
        onCancel={handleProceedToUnlist}
      />
      <WantToGoOffseasonOrBlockDates
        sheetRef={offSeasonInstead}
        title="Go off-season instead?"
        subtitle={`Going into off-season mode allows you to pause your ${arena} and come back later without losing everything. Your listing will be hidden from search until the day that you choose.`}
        primaryButtonTitle="Off season mode"
        arena={arena}
        onConfirmPause={goOffseason}
        onUnlist={handleProceedToUnlist}
      />
      <WantToGoOffseasonOrBlockDates
        sheetRef={blocksInstead}
        title="Keep your spot in search by blocking unavailable dates"
        subtitle={`In order to maintain your position in search and continue receiving requests for when your listing is available again, simply block the dates your ${arena} will be unavailable in your calendar`}
        primaryButtonTitle="Manage Calendar"
        arena={arena}
        onConfirmPause={() => {
          // Closes the offer before the calendar opens, so it isn't left over that screen or
          // waiting on return.
          blocksInstead.current?.dismiss();
          openRouteEntry(RootNavigation, calendarEntry(listingId, {}, true));
        }}
        onUnlist={handleProceedToUnlist}
      />
      <GoStealth
        sheetRef={stealthReasons}
        arena={arena}
        listingId={listingId}
        listingType={readListingType(listing)}
        settle={settle}
      />
      {isListingPaused(listing) && (
        <PauseBottomSheet
          pauseSheetRef={offSeasonDates}
          changeDateMode
          listing={listing}
          onConfirmPause={(start, end) => {
            // This sheet is driven by expand and close, unlike the others here, which use present
            // and dismiss.
            offSeasonDates.current?.close();
            onMoveOffSeason(start, end);
          }}
        />
      )}
    </>
  );
}
