/*
 * Builds the texts that tell a guest which promotions could still lower the price on an occasion.
 * Percentages come from promotionsOf, and each kind has a function that words its offer. The
 * same-day offer also depends on whether the listing still has free time that day.
 */
import { freeSpans } from '../data/availability';
import type { Booking } from '../data/Booking';
import { type Listing, type PromotionKind, takesBookings } from '../data/Listing';
import { LONG_BOOKING_HOURS, promotionsOf } from './discounts';
import type { Occasion } from './Occasion';

interface Offer {
  title: string;
  description: string;
  icon: string;
}

const offers: Record<PromotionKind, (percent: number) => Offer> = {
  offPeak: (percent) => ({
    title: 'Off-peak price',
    description: `Save **${percent}%** before noon or after 7 PM`,
    icon: 'sun-wave',
  }),
  longBooking: (percent) => ({
    title: 'Stay a little longer',
    description: `Save **${percent}%** when you book more than ${LONG_BOOKING_HOURS} hours`,
    icon: 'discount-circle',
  }),
  sameDay: (percent) => ({
    title: 'Today only',
    description: `Save **${percent}%** when you book for today`,
    icon: 'price-tag',
  }),
};

/**
 * The schema's `SmartPricingDisplay`: what a guest could still make use of on that occasion. `bookings` are the
 * listing's own.
 */
export function smartPricingOn(
  listing: Listing,
  { day, isSameDay }: Occasion,
  bookings: readonly Booking[],
  now: Date,
) {
  const promotions = promotionsOf(listing);
  // A percentage of 0 or a missing one gives null, so no offer of 0% is ever worded.
  const offer = (kind: PromotionKind) => {
    const percent = promotions[kind];
    return percent ? offers[kind](percent) : null;
  };
  // Free time is looked up last, only for a same-day occasion at a listing that takes bookings.
  const hasRoomToday =
    isSameDay && takesBookings(listing) && freeSpans(listing, day, bookings, now).length > 0;
  return {
    off_peak_pricing: offer('offPeak'),
    long_booking_pricing: offer('longBooking'),
    same_day_pricing: hasRoomToday ? offer('sameDay') : null,
  };
}
