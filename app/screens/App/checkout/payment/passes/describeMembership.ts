import pluralize from 'pluralize';
import { PassPricingStatus } from '@/core/enums/passes';
import { pickRows } from './pickRows';
import type { PassCoverage } from './useCheckoutPassPricing';

type Coverage = Pick<PassCoverage, 'status' | 'includedMinutes' | 'isUnderDurationLimit' | 'alreadyUsed'>;

type Options = {
  hoursLeft: number | null;
  isApplied: boolean;
  hasPaidAmenities: boolean;
  coverage: Coverage;
};

/** What the card of a guest's monthly hours says, and whether they can pay for the booking. */
export function describeMembership({ hoursLeft, isApplied, hasPaidAmenities, coverage }: Options) {
  const { status, includedMinutes, isUnderDurationLimit, alreadyUsed } = coverage;
  const isCovered = status !== PassPricingStatus.NotCovered;
  const minutesLeft = Math.round((hoursLeft ?? 0) * 60);
  const canUse = minutesLeft > 0 && isCovered;
  // A visit may take a third of an hour.
  const remainingHours = Math.round(((minutesLeft - includedMinutes) / 60) * 100) / 100;

  const titleInUse = isApplied ? 'Pass applied!' : 'Book with Pass?';
  return {
    title: canUse ? titleInUse : "You can't use your Pass",
    note:
      !isApplied && minutesLeft > 0 ? `You have ${pluralize('hour', hoursLeft ?? 0, true)} left` : undefined,
    canUse,
    rows: pickRows([
      [
        'success',
        canUse && isApplied && remainingHours > 0,
        `You'll have ${pluralize('hour', remainingHours, true)} left`,
      ],
      [
        'warning',
        canUse && status === PassPricingStatus.PartiallyCovered,
        'Your booking is partially covered',
      ],
      [
        'warning',
        canUse && (!isUnderDurationLimit || includedMinutes === minutesLeft),
        "You're using your remaining hours",
      ],
      ['warning', canUse && hasPaidAmenities, 'Does not cover premium amenities'],
      ['error', hoursLeft === 0 && isCovered, "You're out of hours"],
      ['error', !isCovered && alreadyUsed, 'Already made a booking with this pass'],
    ]),
  };
}
