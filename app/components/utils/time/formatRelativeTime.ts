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
  { one: 'a minute', many: 'minutes', letter: 'm', length: millisecondsInMinute, limit: 45 },
  { one: 'an hour', many: 'hours', letter: 'h', length: millisecondsInHour, limit: 22 },
  { one: 'a day', many: 'days', letter: 'd', length: millisecondsInDay, limit: 26 },
  { one: 'a month', many: 'months', letter: 'M', length: MS_IN_YEAR / 12, limit: 11 },
  { one: 'a year', many: 'years', letter: 'Y', length: MS_IN_YEAR, limit: Infinity },
];

let isShort = false;

/** "in 5 minutes", as at the start. */
export function setLongRelativeTimeWording() {
  isShort = false;
}

/** "in 5m", in the whole app, for the rows of a busy host. */
export function setShortRelativeTimeWording() {
  isShort = true;
}

type Options = {
  /** From this many hours on, the text counts days. */
  hourLimit?: number;
  /** The long wording, whatever is set for the app. */
  isLong?: boolean;
};

function wordDistance(milliseconds: number, { hourLimit, isLong }: Options) {
  const isBrief = isShort && !isLong;
  if (Math.round(milliseconds / millisecondsInSecond) < 45) return isBrief ? 'seconds' : 'a few seconds';
  for (const { one, many, letter, length, limit } of UNITS) {
    const count = Math.round(milliseconds / length);
    if (count < (many === 'hours' ? (hourLimit ?? limit) : limit)) {
      if (count <= 1) return one;
      return isBrief ? `${count}${letter}` : `${count} ${many}`;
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
