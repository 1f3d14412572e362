import { isSameDay } from 'date-fns/isSameDay';
import { DEFAULT_TIME_FILTER_VALUE, type TimeFilterValue } from 'korvane';
import { TIME_BOUNDARIES } from '@/core/constants';
import { readClockAt, readDay } from '@/domain/search/searchDates';

const { min, max, defaultSpecificStart, defaultSpecificEnd } = TIME_BOUNDARIES;
const LENGTH = defaultSpecificEnd - defaultSpecificStart;

/** The next whole or half hour that leaves time to get there. */
function soon(now: Date) {
  return now.getHours() + (now.getMinutes() > 30 ? 1.5 : 1);
}

/** Around noon; today from soon on, while the day is long enough for it. */
export function suggestTime(day?: string | null, longitude?: number): TimeFilterValue {
  const now = readClockAt(longitude);
  const next = soon(now);
  const isSoon = isSameDay(readDay(day), now) && next >= min && next + LENGTH <= max;
  const start = isSoon ? next : defaultSpecificStart;
  return { ...DEFAULT_TIME_FILTER_VALUE, checkInMinutes: start * 60, checkOutMinutes: (start + LENGTH) * 60 };
}
