import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';
import { formatInZone } from './formatInZone';
import { type Instant, readIso, readSql, type TimeText, toInstant } from './readTime';
import { getInstantOfHour, type Zone } from './zones';

// Days and instants as texts for the server and for stores. A zone that is absent is the device's.

const ISO = "yyyy-MM-dd'T'HH:mm:ss";

/** "2024-07-04", of a date by its local fields. Not by `format`, which would load the months' names before Home. */
export const toDayText = (date: Date) => lightFormat(date, 'yyyy-MM-dd');

/** So many days after "2024-07-04", as such a text. */
export const dayAfter = (day: string, days: number) => toDayText(addDays(parseISO(day), days));

/** "2024-07-04T00:00:00.000Z": where the server wants a day as an instant. */
export const toUtcMidnight = (day: string) => `${day}T00:00:00.000Z`;

/** The day that a zone has at an instant: "2024-07-04". Empty for what is no instant. */
export const toDayInZone = (instant: Instant, zone: Zone) =>
  formatInZone(toInstant(instant), zone, 'yyyy-MM-dd');

/** Whether a zone has its today at an instant. */
export function isTodayInZone(instant: Instant, zone: Zone) {
  const today = toDayInZone(Date.now(), zone);
  return !!today && toDayInZone(instant, zone) === today;
}

/** "2024-07-04 16:05:00", always in UTC. */
export const toSqlTime = (instant: number) => formatInZone(instant, 'UTC', 'yyyy-MM-dd HH:mm:ss');

/** "2024-07-04T09:05:00-07:00" */
export const toIsoTime = (instant: Instant, zone: Zone) =>
  formatInZone(toInstant(instant), zone, `${ISO}XXX`);

/** The same of a date by its local fields. */
export const toLocalIsoTime = (date: Date) => format(date, `${ISO}XXX`);

/** "2024-07-04T09:05:00.000-07:00" */
export const toExactIsoTime = (instant: number, zone: Zone) => formatInZone(instant, zone, `${ISO}.SSSXXX`);

/** An hour of a day on a zone's clocks: "2024-07-04T09:30:00-07:00". UTC is "+00:00" here, not "Z". */
export const toIsoHour = (day: TimeText, hours: number, zone: Zone) =>
  formatInZone(getInstantOfHour(day, hours, zone), zone, `${ISO}xxx`);

/** "-07:00" */
export const toOffset = (instant: number, zone: Zone) => formatInZone(instant, zone, 'xxx');

export const areDatesTheSame = (sqlDate: TimeText, isoDate: TimeText) =>
  readSql(sqlDate) === readIso(isoDate);

/** Drops the milliseconds. */
export function normalizeIsoForApi(iso: string): string;
export function normalizeIsoForApi<Absent extends null | undefined>(iso: string | Absent): string | Absent;
export function normalizeIsoForApi(iso: TimeText) {
  return iso?.replace(/\.\d{3}/, '') ?? iso;
}
