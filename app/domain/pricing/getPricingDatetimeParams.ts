import {
  type BookingTimeConfig,
  convertBookingConfigToUtc,
} from '@/components/utils/time/bookingConfigTimes';
import { normalizeIsoForApi } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';

export type PricingDatetimeParams = { date?: string; startDatetime?: string; endDatetime?: string };

/** The day of a booking and, once it has its times, its window in the listing's zone. */
export function getPricingDatetimeParams(
  { selectedDate, startTime, endTime }: BookingTimeConfig,
  zone: Zone,
): PricingDatetimeParams {
  const date = selectedDate ?? undefined;
  if (!date || startTime == null || endTime == null) return { date };
  const window = convertBookingConfigToUtc({ config: { selectedDate, startTime, endTime }, zone });
  return {
    date,
    startDatetime: normalizeIsoForApi(window.start_datetime),
    endDatetime: normalizeIsoForApi(window.end_datetime),
  };
}
