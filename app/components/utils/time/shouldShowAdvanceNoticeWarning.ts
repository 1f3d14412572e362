import { millisecondsInHour } from 'date-fns/constants';
import pluralize from 'pluralize';
import { getInstantOfHour, type Zone } from './zones';

type Booking = {
  /** In hours. */
  advanceNotice?: number | null;
  /** Decimal hours. */
  startTime?: number | null;
  timeZone?: Zone;
  /** "yyyy-MM-dd". */
  date?: string | null;
};

type AdvanceNoticeWarning = {
  shouldShow: boolean;
  /** From now to the start; negative once that has passed. */
  hoursDiff?: number;
  warning?: string;
};

/** Warns from an hour before the last moment at which the listing can still be booked. */
export function shouldShowAdvanceNoticeWarning({
  advanceNotice,
  startTime,
  timeZone,
  date,
}: Booking): AdvanceNoticeWarning {
  if (!startTime || !timeZone || !date) return { shouldShow: false };
  const hoursDiff = (getInstantOfHour(date, startTime, timeZone) - Date.now()) / millisecondsInHour;

  if (!advanceNotice) {
    return {
      shouldShow: hoursDiff > 0 && hoursDiff < 1,
      hoursDiff,
      warning: 'Hurry! Your desired booking starts soon!',
    };
  }
  return {
    shouldShow: hoursDiff <= advanceNotice + 1,
    hoursDiff,
    warning: `Hurry! This listing requires at least ${pluralize('hour', advanceNotice, true)} of advance notice for a booking`,
  };
}
