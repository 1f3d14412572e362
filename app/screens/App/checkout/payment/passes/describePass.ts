import pluralize from 'pluralize';
import { PassPricingStatus, GuestPassPricingAvailableTimeStatus as Span } from '@/core/enums/passes';
import type { GuestPass } from '@/domain/passes/passFragments';
import { textForExpiration } from '@/domain/passes/terms/textForExpiration';
import { pickRows } from './pickRows';
import type { PassCoverage } from './useCheckoutPassPricing';

type Terms = Pick<GuestPass, 'end'> & { pass: Pick<GuestPass['pass'], 'maxActiveBookings' | 'maxGuests'> };

/** How far a pass covers the booking, or each reason why it doesn't. */
export function describePass({ end, pass }: Terms, isApplied: boolean, coverage: PassCoverage) {
  const { status, availableTimeStatus, guestPassDateStatus, isGuestsCovered } = coverage;
  if (status === PassPricingStatus.FullyCovered) {
    return pickRows([['success', true, 'This booking is fully covered']]);
  }

  const guestLimit = `Max ${pluralize('guest', pass.maxGuests ?? 0, true)}`;
  if (status === PassPricingStatus.PartiallyCovered) {
    const hasExtraHours =
      availableTimeStatus !== Span.FULLY_COVERED ||
      !coverage.isUnderDurationLimit ||
      guestPassDateStatus !== Span.FULLY_COVERED;
    return pickRows([
      ['warning', hasExtraHours, 'Extra hours'],
      ['warning', coverage.excludedPaidPremiumAmenityIds.length > 0, 'Out of pocket amenities'],
      ['warning', !isGuestsCovered, guestLimit],
    ]);
  }

  const { maxActiveBookings } = pass;
  const bookingLimit = maxActiveBookings
    ? `Max number of ${pluralize('upcoming booking', maxActiveBookings, true)} reached`
    : 'Max number of upcoming bookings reached';
  return pickRows([
    ['error', coverage.isOverMaxBookings, bookingLimit],
    ['error', coverage.alreadyUsed, 'Already used for this date'],
    ['error', guestPassDateStatus === Span.FULLY_OUTSIDE, `Pass expires ${textForExpiration(end)}`],
    ['error', !coverage.isDayCovered, 'Ineligible day'],
    ['error', availableTimeStatus === Span.FULLY_OUTSIDE, 'Ineligible time'],
    ['error', !isGuestsCovered, guestLimit],
    // The pass stays ticked, and must not look like a discount.
    ['warning', isApplied, 'Not used for this booking'],
  ]);
}
