import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { PricingTier } from '@/domain/pricing/pricingDetailsQuery';

export const partySizeOf = ({ adults, children = 0, infants = 0, pets = 0 }: BookingConfig) =>
  adults + children + infants + pets;

/** Of a party that is larger than any, the last. */
export const findPriceRow = (rows: readonly PricingTier[], guests: number) =>
  rows.find(({ max_guests }) => guests <= max_guests) ?? rows.at(-1);

const PRICED = ['selectedDate', 'startTime', 'endTime', 'adults', 'children', 'infants', 'pets'] as const;

/** Whether two choices cost the same. What is not chosen may be absent, empty or 0. */
export const isSameChoice = (one: BookingConfig, other: BookingConfig) =>
  PRICED.every((field) => (one[field] || undefined) === (other[field] || undefined));
