import type { BookingTimeConfig } from '@/components/utils/time/bookingConfigTimes';
import { toIsoHour } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';

export type PricingDatetimeParams = { date?: string; startDatetime?: string; endDatetime?: string };

/** The day of a booking and, once it has its times, its window in the listing's zone. */
export function getPricingDatetimeParams(
  { selectedDate, startTime, endTime }: BookingTimeConfig,
  zone: Zone,
): PricingDatetimeParams {
  const date = selectedDate ?? undefined;
  if (!date || startTime == null || endTime == null) return { date };
  // An hour of 0 is none: without both ends there is no window.
  const write = (hours: number) => (startTime && endTime ? toIsoHour(date, hours, zone) : undefined);
  return { date, startDatetime: write(startTime), endDatetime: write(endTime) };
}
