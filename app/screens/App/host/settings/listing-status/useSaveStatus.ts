/*
 * Sends a change of status or off season, has `settle` reload the listing and judge the outcome,
 * then shows a toast for success or failure. The returned function resolves to whether the change
 * was made, so a caller can move on only after success. If the server's answer is lost, `standsAs`
 * compares the reloaded listing with the change that was sent.
 */
import { ListingStatusInput } from '@/core/enums/listing';
import type { SetGeneralListingAvailabilityInput } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { isDeepEqual } from '@/core/isDeepEqual';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { notifyError, notifyUnsaved } from '@/core/toast/notifyError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { dayOfInstant } from '@/domain/listing-availability/dayOfInstant';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { isLiveOrPaused, isOnlyLive, ListingStatus } from '@/domain/listings/ListingStatus';
import { type ListingForStatus, type Settle, settledOptions } from './useListingStatus';

type StatusChange = Omit<SetGeneralListingAvailabilityInput, 'listingId'>;

/** Saves a listing's status or off season, and tells the host whether that worked. */
export function useSaveStatus(listingId: string, settle: Settle) {
  const [send] = useMutation(setGeneralListingAvailability, settledOptions);

  return async (change: StatusChange) => {
    const input = { listingId, ...change };
    // The watch starts before sending, so that a sign-out during the request or the reload keeps
    // the toast from showing.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { input } });
    const { done, message } = await settle(answer, {
      doneType: 'SetGeneralListingAvailabilityResponse',
      isMade: (...listings) => standsAs(change, ...listings),
    });
    if (hasSignedOut()) return false;
    if (done) showToast({ type: ToastTypes.API_SUCCESS, text1: 'Listing status successfully saved' });
    else {
      const refusal = answer.error ?? answer.data?.setGeneralListingAvailability;
      const tell = message === UNCERTAIN ? notifyUnsaved : notifyError;
      tell('Error saving listing status', 'Listing Status - Error', refusal, input);
    }
    return done;
  };
}

/**
 * The days are read in the listing's own time zone, to be comparable with the plain days in
 * `pauseStart` and `pauseEnd`.
 */
const pauseOf = ({ pause_start, pause_end, time_zone }: ListingForStatus) =>
  [pause_start, pause_end].map((instant) => dayOfInstant(instant, time_zone));

function standsAs(
  { status, pauseStart, pauseEnd }: StatusChange,
  listing: ListingForStatus,
  former?: ListingForStatus,
) {
  if (status === ListingStatusInput.UNLISTED) return listing.status === ListingStatus.Deactivated;
  const pause = pauseOf(listing);
  // A pause that begins today may have taken hold already, so paused counts as well as live, but
  // both days must match: October 15 to May 23 isn't made if the listing still says April 1.
  if (pauseStart) return isLiveOrPaused(listing) && isDeepEqual(pause, [pauseStart, pauseEnd]);
  // Who opens before the day they had named may have planned another off season, which is told from then on.
  return isOnlyLive(listing) && (!pause[1] || (!!former && !isDeepEqual(pause, pauseOf(former))));
}
