import { DateTimeFormats } from './DateTimeFormats';
import { formatInZone } from './formatInZone';
import { readIso, readPattern, readSql, type TimeText } from './readTime';
import type { Zone } from './zones';

// The server's instants, in SQL form (always UTC) or as ISO-8601. One that can't be read is written as ''.

const HOME_ZONE = 'America/Los_Angeles';

type FormatRequest = { date: TimeText; zone?: Zone; format: string };

/** In UTC when no zone is given. */
export const utcToFormat = ({ date, zone, format }: FormatRequest) =>
  formatInZone(readSql(date), zone || 'UTC', format);

/** In the device's zone when none is given. */
export const isoToFormat = ({ date, zone, format }: FormatRequest) =>
  formatInZone(readIso(date), zone, format);

/** In UTC when no zone is given. */
export const getUtcDateInLocalFormatted = (
  date: TimeText,
  zone?: Zone,
  format: string = DateTimeFormats.HOUR_24,
) => utcToFormat({ date, zone, format });

/** Whether it falls on today's date in Los Angeles, wherever the listing or the device is. */
export function isToday(date: TimeText): boolean {
  const dayOf = (instant: number) => formatInZone(instant, HOME_ZONE, DateTimeFormats.DATE);
  return dayOf(readPattern(date, DateTimeFormats.DATE_TIME)) === dayOf(Date.now());
}

export const areDatesTheSame = (sqlDate: TimeText, isoDate: TimeText) =>
  readSql(sqlDate) === readIso(isoDate);

/** Drops the milliseconds. */
export function normalizeIsoForApi(iso: string): string;
export function normalizeIsoForApi<Absent extends null | undefined>(iso: string | Absent): string | Absent;
export function normalizeIsoForApi(iso: TimeText) {
  return iso?.replace(/\.\d{3}/, '') ?? iso;
}
