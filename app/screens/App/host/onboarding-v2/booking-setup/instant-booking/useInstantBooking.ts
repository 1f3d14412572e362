/*
 * Loads a listing's booking settings, keeps the host's changes apart from them, and saves the
 * result. Saving takes two steps in order: first the custom listing type, then the availability
 * mutation with mode and limits. The caller gets a plain boolean, as messages to the host and the
 * log report are dealt with here.
 */
import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { tellRefusal, tellUndone } from '@/core/toast/tellRefusal';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { useCustomListingType } from '@/domain/listing-settings/useCustomListingType';
import { getInstantBookingDetails } from './getInstantBookingDetails';
import { type BookingMode, type InstantLimits, readInstantBooking } from './readInstantBooking';

const REPORT_NAME = 'Onboarding instant booking';
const FAILED = 'Error saving settings, please try again';

/** How a listing is booked: as it is stored, until the host chooses otherwise. */
export function useInstantBooking(listingId: string | number | undefined) {
  // Without an id the query is skipped, so the NaN that `Number(undefined)` gives is never sent.
  const { data, loading, reload } = useQuery(getInstantBookingDetails, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    ...loadAnew,
  });
  const customType = useCustomListingType(listingId, REPORT_NAME);
  const [send] = useRepeatableMutation(setGeneralListingAvailability);
  // Holds only the fields the host has changed, and so starts out empty.
  const [choice, setChoice] = useState<Partial<InstantLimits & { mode: BookingMode }>>({});

  const booking = data?.myPool ? { ...readInstantBooking(data.myPool), ...choice } : undefined;

  /** Whether all was saved; if not, the host has read why. */
  async function save() {
    // Nothing can be saved before the listing has loaded.
    if (!booking || !listingId) return false;
    // Must start before the first await, so that a sign-out while the listing type is being saved
    // is noticed. The settings are then not sent.
    const hasSignedOut = watchSession();
    const typeAnswer = await customType.saveCustomListingType();
    if (hasSignedOut()) return false;
    // The mode becomes two flags: instant gives true and false, hybrid gives true and true,
    // request gives false and false. The limits are sent in every mode.
    const input = {
      listingId: `${listingId}`,
      isInstantBook: booking.mode !== 'request',
      instantBookingRequireVerified: booking.mode === 'hybrid',
      instantBookingMinHoursInAdvance: booking.noticeHours,
      maxInstantGuestCount: booking.maxGuests,
    };
    const answer = await send({ variables: { input } });

    // The host gets the same words either way, while the report tells a failed request from an
    // answer that refused.
    if (tellRefusal(answer, { doneType: 'SetGeneralListingAvailabilityResponse', words: FAILED })) {
      Logger.ddReport({
        name: REPORT_NAME,
        message: answer.error
          ? 'There was an issue saving instant booking settings'
          : 'Availability settings save returned error or failed',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }
    // The listing type's answer is judged only now, so a failure there doesn't keep the booking
    // settings from being saved, but still makes the whole save count as failed.
    return !tellUndone(typeAnswer, FAILED);
  }

  return {
    booking,
    // Merges into the choice of the current render, so changes that belong together go into one
    // call.
    choose: (changes: typeof choice) => setChoice({ ...choice, ...changes }),
    save,
    loading: loading || customType.loading,
    retry: reload,
  };
}
