import {
  convertBookingConfigToIso,
  convertBookingConfigToUtc,
  getBookingStartTimeForQuery,
} from './bookingConfigTimes';
import {
  convertDecimalToTime,
  convertNumberToTimeString,
  convertTimeStringToNumber,
  convertTimeToDecimal,
} from './clockTimes';
import { DateTimeFormats } from './DateTimeFormats';
import { readPattern, readSql, type TimeText } from './readTime';
import { areDatesTheSame, normalizeIsoForApi, toDayInZone } from './serverTimes';
import { shouldShowAdvanceNoticeWarning } from './shouldShowAdvanceNoticeWarning';
import { writeInstant } from './writeTime';
import type { Zone } from './zones';

const HOME_ZONE = 'America/Los_Angeles';

type FormatRequest = { date: TimeText; zone?: Zone; format: string };

/** Of a time in SQL form. In UTC when no zone is given. */
const utcToFormat = ({ date, zone, format }: FormatRequest) =>
  writeInstant(readSql(date), { pattern: format }, zone || 'UTC');

/** Older names for what `writeTime`, `serverTimes` and `clockTimes` do. */
export const dateTimeUtils = {
  shouldShowAdvanceNoticeWarning,
  convertTimeStringToNumber,
  convertNumberToTimeString,
  convertBookingConfigToUtc,
  convertBookingConfigToIso,
  getBookingStartTimeForQuery,
  getUtcDateInLocalFormatted: (date: TimeText, zone?: Zone, format: string = DateTimeFormats.HOUR_24) =>
    utcToFormat({ date, zone, format }),
  /** Whether it falls on today's date in Los Angeles, wherever the listing or the device is. */
  isToday: (date: TimeText) =>
    toDayInZone(readPattern(date, DateTimeFormats.DATE_TIME), HOME_ZONE) ===
    toDayInZone(Date.now(), HOME_ZONE),
  convertTimeToDecimal,
  convertDecimalToTime,
  utcToFormat,
  /** In the device's zone when none is given. */
  isoToFormat: ({ date, zone, format }: FormatRequest) => writeInstant(date, { pattern: format }, zone),
  areDatesTheSame,
  normalizeIsoForApi,
};
