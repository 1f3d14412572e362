import pluralize from 'pluralize';
import type { Zone } from '@/components/utils/time/zones';
import { GuestPassState, PassType, GuestPassPricingAvailableTimeStatus as Span } from '@/core/enums/passes';
import { textForExpiration } from '@/domain/passes/terms/textForExpiration';
import type { BookingPass } from './BookingPass';
import type { PassCoverage } from './useGuestPassPricing';

export type PassTerms = Pick<BookingPass, 'end' | 'hoursLeft' | 'pass' | 'state'>;

export const guestLimitOf = ({ pass }: Pick<PassTerms, 'pass'>) =>
  `Max ${pluralize('guest', pass?.maxGuests ?? 0, true)}`;

function bookingLimitOf({ pass }: PassTerms) {
  const limit = pass?.maxActiveBookings;
  return limit
    ? `Max number of ${pluralize('upcoming booking', limit, true)} reached`
    : 'Max number of upcoming bookings reached';
}

/** One that began with a booking ends its wait, and not its month. */
export const periodLimitOf = ({ end, state }: Pick<PassTerms, 'end' | 'state'>, listingTimezone: Zone) =>
  `${state === GuestPassState.PENDING ? 'You can book with it from' : 'Pass expires'} ${textForExpiration(end, listingTimezone)}`;

export const INELIGIBLE_DAY = 'Ineligible day';
export const INELIGIBLE_TIME = 'Ineligible time';

const usedTexts = (type?: string | null) =>
  type === PassType.FIXED_HOURS ? 'Already made a booking with this pass' : 'Already used for this date';

/** Each reason why a pass pays for nothing of a booking, as far as the server names it. */
export function whyNotCovered(guestPass: PassTerms, coverage: PassCoverage, listingTimezone: Zone): string[] {
  const { hoursLeft, pass } = guestPass;
  const reasons: [boolean, string][] = [
    [hoursLeft === 0, "You're out of hours"],
    [coverage.isOverMaxBookings, bookingLimitOf(guestPass)],
    [coverage.alreadyUsed, usedTexts(pass?.type)],
    [coverage.guestPassDateStatus === Span.FULLY_OUTSIDE, periodLimitOf(guestPass, listingTimezone)],
    [!coverage.isDayCovered, INELIGIBLE_DAY],
    [coverage.availableTimeStatus === Span.FULLY_OUTSIDE, INELIGIBLE_TIME],
  ];
  const texts = reasons.filter(([holds]) => holds).map(([, text]) => text);
  if (texts.length > 0) return texts;
  // A smaller party would not help where something else stands in the way.
  if (!coverage.isGuestsCovered) return [guestLimitOf(guestPass)];
  return coverage.isUnderDurationLimit ? [] : ['Your remaining hours are held for another booking'];
}
