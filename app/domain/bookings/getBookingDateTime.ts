import { toIsoHour } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';

/**
 * A day and hour by the listing's clocks: "2024-06-01T13:30:00-04:00". Empty if any of them is missing, and an hour of
 * 0 counts as missing.
 */
export const getBookingDateTime = (day: string | undefined, hours: number | undefined, zone: Zone) =>
  hours && zone ? toIsoHour(day, hours, zone) : '';
