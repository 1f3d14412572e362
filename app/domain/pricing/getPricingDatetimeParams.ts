import type { BookingTimeConfig } from '@/components/utils/time/bookingConfigTimes';
import { formatInZone } from '@/components/utils/time/formatInZone';
import { getInstantOfHour } from '@/components/utils/time/getInstantOfHour';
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
  const write = (hours: number) =>
    startTime && endTime
      ? formatInZone(getInstantOfHour(date, hours, zone), zone, "yyyy-MM-dd'T'HH:mm:ssxxx")
      : undefined;
  return { date, startDatetime: write(startTime), endDatetime: write(endTime) };
}
