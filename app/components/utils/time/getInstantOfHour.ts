import { millisecondsInMinute } from 'date-fns/constants';
import { readIso, type TimeText } from './readTime';
import { getInstantInZone, type Zone } from './zones';

/** A decimal hour of a day on a zone's clocks, to the minute. 24 is the midnight that ends the day. */
export const getInstantOfHour = (day: TimeText, hours: number, zone: Zone) =>
  getInstantInZone(readIso(day) + Math.round(hours * 60) * millisecondsInMinute, zone);
