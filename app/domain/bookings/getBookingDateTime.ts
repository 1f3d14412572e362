import { toIsoHour } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';

/** As the listing's clocks show it: "2024-06-01T13:30:00-04:00". Empty where something is missing, as 0 is. */
export const getBookingDateTime = (day: string | undefined, hours: number | undefined, zone: Zone) =>
  hours && zone ? toIsoHour(day, hours, zone) : '';
