import {
  daysInYear,
  millisecondsInDay,
  millisecondsInHour,
  millisecondsInMinute,
  millisecondsInSecond,
} from 'date-fns/constants';

const MS_IN_YEAR = daysInYear * millisecondsInDay;

/** Each unit is used while its rounded count stays below `limit`. */
const UNITS = [
  { one: 'a minute', many: 'minutes', length: millisecondsInMinute, limit: 45 },
  { one: 'an hour', many: 'hours', length: millisecondsInHour, limit: 22 },
  { one: 'a day', many: 'days', length: millisecondsInDay, limit: 26 },
  { one: 'a month', many: 'months', length: MS_IN_YEAR / 12, limit: 11 },
  { one: 'a year', many: 'years', length: MS_IN_YEAR, limit: Infinity },
];

type Options = {
  /** From this many hours on, the text counts days. */
  hourLimit?: number;
};

function wordDistance(milliseconds: number, { hourLimit }: Options) {
  if (Math.round(milliseconds / millisecondsInSecond) < 45) return 'a few seconds';
  for (const { one, many, length, limit } of UNITS) {
    const count = Math.round(milliseconds / length);
    if (count < (many === 'hours' ? (hourLimit ?? limit) : limit)) {
      return count <= 1 ? one : `${count} ${many}`;
    }
  }
  return '';
}

/** "in 5 minutes", "a month ago". Empty for an instant that can't be read. */
export function formatRelativeTime(instant: number, options: Options = {}): string {
  const distance = instant - Date.now();
  const words = wordDistance(Math.abs(distance), options);
  if (!words) return '';
  return distance > 0 ? `in ${words}` : `${words} ago`;
}
