import { formatInZone } from './formatInZone';
import { getInstantOfHour } from './getInstantOfHour';
import type { Zone } from './zones';

/** An hour of a day on that zone's clocks, written as the device's show it. */
export const convertDateTimeToIso = (day: string, hours: number, zone?: Zone) =>
  formatInZone(getInstantOfHour(day, hours, zone), undefined, "yyyy-MM-dd'T'HH:mm:ssXXX");
