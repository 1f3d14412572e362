/*
 * Sends the chosen closing days to the server as a listing that stays active with an off-season
 * reason. The save counts as done only once `settle` accepts the answer. Otherwise the refusal is
 * shown along with the input that was sent, and `onSaved` isn't called.
 */
import { useSubmit } from '@/components/form/useSubmit';
import { ListingStatusInput } from '@/core/enums/listing';
import { useMutation } from '@/core/graphql/hooks';
import { notifyError } from '@/core/toast/notifyError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { setGeneralListingAvailability } from '@/domain/availability/setGeneralListingAvailability';
import { dayOfInstant } from '@/screens/App/host/settings/listing-status/stringifyDate';
import { type Settle, settledOptions } from '@/screens/App/host/settings/listing-status/useListingStatus';

type Options = {
  listingId: string;
  /** The days ("yyyy-MM-dd") on which the listing closes and opens again. */
  pauseStart: string | undefined;
  pauseEnd: string | undefined;
  settle: Settle;
  onSaved(): void;
};

/** Takes a listing off season for the chosen days. A save that fails says why, and can be pressed again. */
export function useSaveOffSeason({ listingId, pauseStart, pauseEnd, settle, onSaved }: Options) {
  const [setAvailability] = useMutation(setGeneralListingAvailability, settledOptions);

  return useSubmit(async (isInFront) => {
    const input = {
      pauseStart,
      pauseEnd,
      listingId,
      status: ListingStatusInput.ACTIVE,
      statusReason: 'Offseason',
    };
    // `settle` gets the whole answer, since both an `error` and the returned data can tell how the
    // save went.
    const answer = await setAvailability({ variables: { input } });
    const { done } = await settle(answer, {
      doneType: 'SetGeneralListingAvailabilityResponse',
      // An answer of the right type isn't enough: both returned instants have to fall on the days
      // that were asked for. If one day differs, the save isn't taken as made.
      isMade: ({ pause_start, pause_end }) =>
        dayOfInstant(pause_start) === pauseStart && dayOfInstant(pause_end) === pauseEnd,
    });
    if (!done) {
      const refusal = answer.error ?? answer.data?.setGeneralListingAvailability;
      notifyError('Error saving listing status', 'Listing Status - Error', refusal, input);
      return;
    }
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Listing status successfully saved' });
    // The toast appears wherever the host has gone meanwhile, but `onSaved` runs only while this
    // screen is still in front.
    if (isInFront()) onSaved();
  });
}
