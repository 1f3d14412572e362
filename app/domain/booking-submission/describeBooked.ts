/*
 * Puts a found booking into words for the messages about an interrupted payment. The country of
 * the listing decides how the price is written.
 */
import { writeInstant } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import type { FoundBooking } from './lostAnswer';

export const costOf = ({ reservation_price_total, poolPrivate }: FoundBooking) =>
  Localization(poolPrivate.country_code).formatCurrency(reservation_price_total);

/** Which booking it is, and what it costs. */
export function describeBooked(booking: FoundBooking) {
  const { title, time_zone } = booking.poolPrivate;
  // In the listing's own time zone, so the hour doesn't depend on where the phone is.
  const start = writeInstant(booking.start_datetime_utc, 'Thu, Jul 4, 9:05 AM', time_zone);
  return `${title}, ${start}, for ${costOf(booking)}`;
}
