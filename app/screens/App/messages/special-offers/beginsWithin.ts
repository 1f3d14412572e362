import { millisecondsInHour } from 'date-fns/constants';
import { getInstantOfHour } from '@/components/utils/time/zones';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

/** Whether the offered visit begins within so many hours, or has begun. */
export const beginsWithin = (
  hours: number,
  { selectedDate, startTime }: BookingConfig,
  zone: string,
  now = Date.now(),
) =>
  !!selectedDate &&
  !!startTime &&
  getInstantOfHour(selectedDate, startTime, zone) <= now + hours * millisecondsInHour;
