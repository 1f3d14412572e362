import { useEffect, useEffectEvent } from 'react';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { tellUndone } from '@/core/toast/tellRefusal';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { isListingIncompleteForHostFlows } from '@/domain/hosting/selected-listing/manageTabSelection';
import { useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { useDisplayedListingSwitch } from './useDisplayedListingSwitch';

type Options = {
  selectedListingId?: string;
  setSelectedListingId(listingId: string): void;
  allManageable: readonly HostListing[];
  /** False where the server did not take it. */
  persistSelectedListing(listingId: string, listings: readonly HostListing[]): Promise<boolean>;
  /** Loads what the screen shows of the selected listing. Rejects where that failed, and leaves telling it to us. */
  refetchOnSwitch(): Promise<unknown>;
  onSwitchStart?(): void;
};

/**
 * Lets a host change the listing of a screen. The former one stays until the next has loaded, and comes back, for
 * the host's other screens too, where that fails.
 */
export function useHostListingSwitchFlow({
  selectedListingId,
  setSelectedListingId,
  allManageable,
  persistSelectedListing,
  refetchOnSwitch,
  onSwitchStart,
}: Options) {
  const {
    isListingSwitching,
    displayedListingId,
    selectorListingId,
    beginListingSwitch,
    completeListingSwitch,
    cancelListingSwitch,
  } = useDisplayedListingSwitch(selectedListingId);
  const { resume, isResuming } = useResumeListing();
  const choice = useLatestRequest();

  async function switchTo(listingId: string) {
    const isLate = choice.begin();
    beginListingSwitch(listingId);
    const done = await persistSelectedListing(listingId, allManageable);
    if (isLate()) return;
    if (tellUndone({ done })) cancelListingSwitch();
    else setSelectedListingId(listingId);
  }

  const arrivedId =
    isListingSwitching && selectorListingId === selectedListingId ? selectedListingId : undefined;
  const arrival = useLatestRequest(arrivedId);
  const load = useEffectEvent(async (listingId: string) => {
    const hasLeft = arrival.begin();
    const hasChosenAgain = choice.join();
    onSwitchStart?.();
    const done = await refetchOnSwitch().then(
      () => true,
      () => false,
    );
    if (hasLeft()) return;
    if (done) return completeListingSwitch(listingId);

    const isBack = !!displayedListingId && (await persistSelectedListing(displayedListingId, allManageable));
    if (hasChosenAgain()) return;
    if (isBack) {
      setSelectedListingId(displayedListingId);
      // Otherwise the screen itself says that this listing did not load.
      tellUndone({ done });
    }
    cancelListingSwitch();
  });
  useEffect(() => {
    if (arrivedId) void load(arrivedId);
  }, [arrivedId]);

  const find = (listingId?: string) => allManageable.find(({ id }) => id === listingId);
  return {
    isListingSwitching,
    isResuming,
    displayedListingId,
    selectorListingId,
    displayedListing: find(displayedListingId),
    selectorListing: find(selectorListingId),
    /** An unfinished listing is gone on with instead. */
    handleSelectListingId(listingId: string) {
      const listing = find(listingId);
      if (listing && isListingIncompleteForHostFlows(listing)) void resume(listing);
      else if (listingId !== selectorListingId) void switchTo(listingId);
    },
  };
}
