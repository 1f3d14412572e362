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
import {
  areDatesTheSame,
  getUtcDateInLocalFormatted,
  isoToFormat,
  isToday,
  normalizeIsoForApi,
  utcToFormat,
} from './serverTimes';
import { shouldShowAdvanceNoticeWarning } from './shouldShowAdvanceNoticeWarning';

/** Between a booking's decimal hours (9.5 is 9:30 in the listing's zone), the server's instants, and texts. */
export const dateTimeUtils = {
  shouldShowAdvanceNoticeWarning,
  convertTimeStringToNumber,
  convertNumberToTimeString,
  convertBookingConfigToUtc,
  convertBookingConfigToIso,
  getBookingStartTimeForQuery,
  getUtcDateInLocalFormatted,
  isToday,
  convertTimeToDecimal,
  convertDecimalToTime,
  utcToFormat,
  isoToFormat,
  areDatesTheSame,
  normalizeIsoForApi,
};
