import {
  millisecondsInDay,
  millisecondsInHour,
  millisecondsInMinute,
  millisecondsInSecond,
} from 'date-fns/constants';
import { format as formatDate } from 'date-fns/format';
import { DateTimeFormats } from './DateTimeFormats';
import { readPattern, type TimeText } from './readTime';
import { WallClock } from './WallClock';

// Times of day as texts and as numbers. They belong to no date and no zone, so no clock change shifts them.

const MILLISECONDS_IN = {
  milliseconds: 1,
  seconds: millisecondsInSecond,
  minutes: millisecondsInMinute,
  hours: millisecondsInHour,
  'hours and minutes': millisecondsInHour,
};

type ClockUnit = keyof typeof MILLISECONDS_IN;
type ClockOptions = { format?: string; unit?: ClockUnit };

type Amount = number | null | undefined;
type Each<List, Result> = { -readonly [Index in keyof List]: Result };

const isList = (value: unknown): value is readonly unknown[] => Array.isArray(value);

const readClock = (text: TimeText, pattern: string) => readPattern(text, pattern) % millisecondsInDay;

function writeClock(sinceMidnight: number, pattern: string) {
  const now = new Date();
  const today = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
  const reading = new WallClock(today + sinceMidnight);
  return Number.isNaN(reading.getTime()) ? '' : formatDate(reading, pattern);
}

/** The time since midnight, to one decimal place: "9:15 AM" gives 9.3. NaN for an unreadable text. */
export function convertTimeStringToNumber(value: TimeText, options?: ClockOptions): number;
export function convertTimeStringToNumber<const List extends readonly TimeText[]>(
  values: List,
  options?: ClockOptions,
): Each<List, number>;
export function convertTimeStringToNumber(
  value: TimeText | readonly TimeText[],
  { format = DateTimeFormats.HOUR_24, unit = 'hours' }: ClockOptions = {},
): unknown {
  const convert = (text: TimeText) => Math.round((readClock(text, format) * 10) / MILLISECONDS_IN[unit]) / 10;
  return isList(value) ? value.map(convert) : convert(value);
}

/** 9.5 gives "9:30 AM". 0 means "no time" and has no text; the end of a day is 24. */
export function convertNumberToTimeString(value: Amount, options?: ClockOptions): string | undefined;
export function convertNumberToTimeString<const List extends readonly Amount[]>(
  values: List,
  options?: ClockOptions,
): Each<List, string | undefined>;
export function convertNumberToTimeString(
  value: Amount | readonly Amount[],
  { format = DateTimeFormats.HOUR_24, unit = 'hours' }: ClockOptions = {},
): unknown {
  const convert = (amount: Amount) =>
    amount ? writeClock(Math.round(amount * MILLISECONDS_IN[unit]), format) : undefined;
  return isList(value) ? value.map(convert) : convert(value);
}

/** Exact to the minute: "9:15 AM" gives 9.25. NaN for an unreadable text. */
export function convertTimeToDecimal(time: TimeText, format: string = DateTimeFormats.HOUR_24): number {
  const clock = new WallClock(readClock(time, format));
  return clock.getHours() + clock.getMinutes() / 60;
}

/** To the nearest minute. Here 0 is midnight. */
export function convertDecimalToTime(hours: number, format: string = DateTimeFormats.HOUR_24): string {
  return writeClock(Math.round(hours * 60) * millisecondsInMinute, format);
}

/** "9 AM", "9:30 AM" */
export const writeHour = (hours: number) =>
  convertDecimalToTime(hours, Number.isInteger(hours) ? 'h a' : 'h:mm a');

/** "9am", "9:30am" */
export const writeShortHour = (hours: number) =>
  convertDecimalToTime(hours, Number.isInteger(hours) ? 'haaa' : 'h:mmaaa');

/** "09:30" of the server gives 9.5. NaN for an unreadable text. */
export const readClockText = (text: TimeText) => convertTimeToDecimal(text, 'HH:mm');

/** 9.5 gives "09:30" for the server. */
export const toClockText = (hours: number) => convertDecimalToTime(hours, 'HH:mm');

/** "9:30 AM - 1:00 PM" */
export const writeTimeSpan = (start: number, end: number) =>
  `${convertDecimalToTime(start)} - ${convertDecimalToTime(end)}`;
