import { readSql } from '@/components/utils/time/readTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';

type Booking = { status: number; end_datetime_utc?: string | null };

/** What its host has accepted, and nobody has paid for by its end, is an expired request. */
export const currentStatus = ({ status, end_datetime_utc }: Booking, now = Date.now()): number =>
  status === BookingStatuses.Approved && readSql(end_datetime_utc) <= now ? BookingStatuses.Expired : status;
