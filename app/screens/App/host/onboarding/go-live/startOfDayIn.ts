import { getInstantOfHour, type Zone } from '@/components/utils/time/zones';

/** The instant at which a day ("yyyy-MM-dd") begins in a time zone. */
export const startOfDayIn = (zone: Zone, day: string) =>
  new Date(getInstantOfHour(day, 0, zone)).toISOString();
