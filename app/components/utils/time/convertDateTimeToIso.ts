import { toIsoTime } from './serverTimes';
import { DEVICE_ZONE, getInstantOfHour, type Zone } from './zones';

/** An hour of a day on that zone's clocks, written as the device's show it. */
export const convertDateTimeToIso = (day: string, hours: number, zone?: Zone) =>
  toIsoTime(getInstantOfHour(day, hours, zone), DEVICE_ZONE);
