/*
 * Sorts a booking by its coverage status into one success row, warnings about what the pass leaves
 * out, or errors with the reasons from whyNotCovered. The rows keep the order in which they are
 * listed here.
 */
import type { Zone } from '@/components/utils/time/zones';
import { PassPricingStatus, GuestPassPricingAvailableTimeStatus as Span } from '@/core/enums/passes';
import type { PassCoverage } from '@/domain/passes/booking/useGuestPassPricing';
import { guestLimitOf, type PassTerms, whyNotCovered } from '@/domain/passes/booking/whyNotCovered';
import { asErrors, pickRows } from './pickRows';

/** How far a pass covers the booking, or each reason why it doesn't. */
export function describePass(
  guestPass: PassTerms,
  isApplied: boolean,
  coverage: PassCoverage,
  listingTimezone: Zone,
) {
  const { status, availableTimeStatus, guestPassDateStatus, isGuestsCovered } = coverage;
  if (status === PassPricingStatus.FullyCovered) {
    return pickRows([['success', true, 'This booking is fully covered']]);
  }

  if (status === PassPricingStatus.PartiallyCovered) {
    // Three different limits lead to the same row, so a booking that breaks two of them still
    // shows "Extra hours" once.
    const hasExtraHours =
      availableTimeStatus !== Span.FULLY_COVERED ||
      !coverage.isUnderDurationLimit ||
      guestPassDateStatus !== Span.FULLY_COVERED;
    return pickRows([
      ['warning', hasExtraHours, 'Extra hours'],
      ['warning', coverage.excludedPaidPremiumAmenityIds.length > 0, 'Out of pocket amenities'],
      ['warning', !isGuestsCovered, guestLimitOf(guestPass)],
    ]);
  }

  // A pass that isn't applied gets the reasons alone, and an applied one gets a warning after
  // them.
  return [
    ...asErrors(whyNotCovered(guestPass, coverage, listingTimezone)),
    // The pass stays ticked, and must not look like a discount.
    ...pickRows([['warning', isApplied, 'Not used for this booking']]),
  ];
}
