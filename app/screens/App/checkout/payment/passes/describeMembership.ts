/*
 * Turns the hours left on a guest's pass and the coverage of the booking into the title, note and
 * rows of one card. It all hangs on canUse: while that holds, the rows tell what the booking takes
 * from the pass, and otherwise they are the reasons from whyNotCovered.
 */
import pluralize from 'pluralize';
import type { Zone } from '@/components/utils/time/zones';
import { PassPricingStatus } from '@/core/enums/passes';
import type { PassCoverage } from '@/domain/passes/booking/useGuestPassPricing';
import { type PassTerms, whyNotCovered } from '@/domain/passes/booking/whyNotCovered';
import { asErrors, pickRows } from './pickRows';

type Options = {
  guestPass: PassTerms;
  isApplied: boolean;
  hasPaidAmenities: boolean;
  coverage: PassCoverage;
  listingTimezone: Zone;
};

/** What the card of a guest's monthly hours says, and whether they can pay for the booking. */
export function describeMembership({
  guestPass,
  isApplied,
  hasPaidAmenities,
  coverage,
  listingTimezone,
}: Options) {
  const { hoursLeft } = guestPass;
  const { status, includedMinutes } = coverage;
  const isCovered = status !== PassPricingStatus.NotCovered;
  // Whole minutes, because 0.3333 hours comes to 19.998 and would not equal an includedMinutes of
  // 20 below. With 2.75 hours and 100 minutes included, 165 - 100 = 65 minutes are left, which
  // reads as 1.08 hours.
  const minutesLeft = Math.round((hoursLeft ?? 0) * 60);
  const canUse = minutesLeft > 0 && isCovered;
  // A visit may take a third of an hour.
  const remainingHours = Math.round(((minutesLeft - includedMinutes) / 60) * 100) / 100;

  const titleInUse = isApplied ? 'Pass applied!' : 'Book with Pass?';
  // The note with the present balance is dropped once the booking takes hours, since the rows then
  // say what remains, or that nothing does.
  const takesHours = isApplied && canUse;
  return {
    title: canUse ? titleInUse : "You can't use your Pass",
    note:
      !takesHours && minutesLeft > 0 ? `You have ${pluralize('hour', hoursLeft ?? 0, true)} left` : undefined,
    canUse,
    rows: canUse
      ? pickRows([
          [
            'success',
            isApplied && remainingHours > 0,
            `You'll have ${pluralize('hour', remainingHours, true)} left`,
          ],
          ['warning', status === PassPricingStatus.PartiallyCovered, 'Your booking is partially covered'],
          ['warning', includedMinutes === minutesLeft, "You're using your remaining hours"],
          ['warning', hasPaidAmenities, 'Does not cover premium amenities'],
        ])
      : asErrors(whyNotCovered(guestPass, coverage, listingTimezone)),
  };
}
