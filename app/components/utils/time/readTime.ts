import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { WallClock } from './WallClock';

// Each gives milliseconds since 1970, or NaN, and takes a text that names no offset as UTC.

export type TimeText = string | null | undefined;

/** Milliseconds since 1970, or the server's text. */
export type Instant = number | TimeText;

const SQL_FORM = /^\d{4}-\d\d-\d\d( \d\d:\d\d(:\d\d(\.\d+)?)?)?$/;

export const readIso = (text: TimeText) =>
  text ? parseISO(text, { in: (value) => new WallClock(value) }).getTime() : NaN;

export const readSql = (text: TimeText) => (text && SQL_FORM.test(text) ? readIso(text) : NaN);

/** A pattern without a date gives the time since midnight. */
export const readPattern = (text: TimeText, pattern: string) =>
  text ? parse(text, pattern, new WallClock(0)).getTime() : NaN;

export const toInstant = (instant: Instant) => (typeof instant === 'number' ? instant : readIso(instant));
