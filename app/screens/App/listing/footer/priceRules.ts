import { getISODay } from 'date-fns/getISODay';
import { parseISO } from 'date-fns/parseISO';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

const PRICED = ['selectedDate', 'startTime', 'endTime', 'adults', 'children', 'infants', 'pets'] as const;

/** Whether two choices cost the same. What is not chosen may be absent, empty or 0. */
export const isSameChoice = (one: BookingConfig, other: BookingConfig) =>
  PRICED.every((field) => (one[field] || undefined) === (other[field] || undefined));

/** Whether the prices will bring discounts along, so that their room is there before them. */
export const expectsDiscounts = (
  { featured_promo_code, discount_days }: Pick<ListingRecord, 'featured_promo_code' | 'discount_days'>,
  day?: string,
) =>
  !!featured_promo_code ||
  !!discount_days?.some(
    ({ day_number, discount_percentage }) =>
      discount_percentage > 0 && (!day || day_number === getISODay(parseISO(day))),
  );
