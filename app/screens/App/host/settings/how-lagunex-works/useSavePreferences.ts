/*
 * Gives a component a function that sends the booking mode and group size, tells the host about a
 * refusal, and reports success to analytics. It resolves to true only once the server has accepted
 * the change.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';

type Preferences = { isInstantBook: boolean; maximum: number; pressedSaveExit: boolean };

/** Saves whether guests book at once, and how many. False when it was not saved, which the host then reads. */
export function useSavePreferences(listingId: string | number) {
  const [send] = useRepeatableMutation(setGeneralListingAvailability);

  return async ({ isInstantBook, maximum, pressedSaveExit }: Preferences): Promise<boolean> => {
    hideToast();
    // The id becomes a string here whichever type the caller holds.
    const input = { listingId: `${listingId}`, isInstantBook, maxInstantGuestCount: maximum };
    // Taken before sending, so it covers the whole wait for the answer.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { input } });
    // Checked first, so that a host who signed out is shown no error.
    if (hasSignedOut()) return false;
    if (tellRefusal(answer, { words: 'Error saving listing availability, please retry' })) {
      // A refusal may come without an error, and then the data of the answer is logged instead.
      Logger.ddReport({
        name: 'Onboarding availability',
        message: 'Error saving listing availability',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }
    SegmentService.client?.hostHowLagunexWorks({
      isInstantBook,
      maxInstantGuestCount: maximum,
      pressedSaveExit,
      instantGroupSize: maximum,
    });
    return true;
  };
}
