import { formatInZone } from '@/components/utils/time/formatInZone';
import { readSql } from '@/components/utils/time/readTime';
import { Localization } from '@/core/localization/Localization';
import type { FoundBooking } from './lostAnswer';

export const costOf = ({ reservation_price_total, poolPrivate }: FoundBooking) =>
  Localization(poolPrivate.country_code).formatCurrency(reservation_price_total);

/** Which booking it is, and what it costs. */
export function describeBooked(booking: FoundBooking) {
  const { title, time_zone } = booking.poolPrivate;
  const start = formatInZone(readSql(booking.start_datetime_utc), time_zone, 'EEE, MMM d, h:mm a');
  return `${title}, ${start}, for ${costOf(booking)}`;
}
