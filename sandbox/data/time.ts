import type { Weekday } from './Listing';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

// A global is slow to reach inside Jest, and a new world asks for tens of thousands of moments.
const { floor } = Math;
const Moment = Date;

export const shifted = (instant: Date, milliseconds: number): Date =>
  new Moment(instant.getTime() + milliseconds);

const formats = new Map<string, Intl.DateTimeFormat>();

/** Intl is slow and clocks change twice a year, so only the spans around a change are asked closely. */
const spans = [32 * DAY, 2 * DAY, HOUR].map((length) => ({
  length,
  /** Each zone's offsets, by the number of the span: null where the clocks change in it. */
  byZone: new Map<string, Map<number, number | null>>(),
}));

function askOffset(zone: string, time: number): number {
  const format =
    formats.get(zone) ?? new Intl.DateTimeFormat('en-US', { timeZone: zone, timeZoneName: 'longOffset' });
  formats.set(zone, format);
  const [, sign, hours = 0, minutes = 0] = /GMT([+-])(\d+):(\d+)/.exec(format.format(time)) ?? [];
  return (sign === '-' ? -1 : 1) * (Number(hours) * HOUR + Number(minutes) * MINUTE);
}

function offsetAt(zone: string, time: number): number {
  for (const { length, byZone } of spans) {
    const number = floor(time / length);
    let offset = byZone.get(zone)?.get(number);
    if (offset === undefined) {
      const first = askOffset(zone, number * length);
      offset = first === askOffset(zone, (number + 1) * length) ? first : null;
      byZone.set(zone, (byZone.get(zone) ?? new Map()).set(number, offset));
    }
    if (offset !== null) return offset;
  }
  return askOffset(zone, time);
}

/** The calendar day in a zone, as days since 1970: tomorrow is this plus one. */
export function dayIn(zone: string, instant: Date): number {
  const time = instant.getTime();
  return floor((time + offsetAt(zone, time)) / DAY);
}

/** What a zone's clocks show, in decimal hours. */
export function hourIn(zone: string, instant: Date): number {
  const time = instant.getTime();
  return ((time + offsetAt(zone, time)) % DAY) / HOUR;
}

/**
 * The instant at which a zone's clocks show this hour of this day. One that comes twice is the first, and one that is
 * skipped moves forward, as in the app.
 */
export function instantIn(zone: string, day: number, hour: number): Date {
  const clock = day * DAY + hour * HOUR;
  const unchanged = clock - offsetAt(zone, clock - DAY);
  const offset = offsetAt(zone, unchanged);
  return new Moment(offsetAt(zone, clock - offset) === offset ? clock - offset : unchanged);
}

/** The last second of the day that a zone has at the instant. */
export const dayEndIn = (zone: string, instant: Date): Date =>
  shifted(instantIn(zone, dayIn(zone, instant) + 1, 0), -1000);

/** 1970 began on a Thursday. */
export const weekdayOf = (day: number) => (((day + 3) % 7) + 1) as Weekday;

const dayTexts = new Map<number, string>();

/** yyyy-MM-dd. A search asks for the same days thousands of times. */
export function dayText(day: number): string {
  const text = dayTexts.get(day) ?? new Moment(day * DAY).toISOString().slice(0, 10);
  dayTexts.set(day, text);
  return text;
}

/** HH:mm:ss of decimal hours. */
export const clockText = (hour: number) => new Date(hour * HOUR).toISOString().slice(11, 19);

/** What a zone's clocks show, with their offset at that moment: 2027-06-21T14:30:00-07:00. */
export function zonedText(zone: string, instant: Date): string {
  const offset = offsetAt(zone, instant.getTime());
  const clock = shifted(instant, offset).toISOString().slice(0, 19);
  const distance = new Date(Math.abs(offset)).toISOString().slice(11, 16);
  return `${clock}${offset < 0 ? '-' : '+'}${distance}`;
}

/** yyyy-MM-dd HH:mm:ss in UTC, as the API writes most instants. */
export const utcText = (instant: Date) => instant.toISOString().slice(0, 19).replace('T', ' ');

/** Making a format takes longer than all that a new world says with it. */
export function speaking(options: Intl.DateTimeFormatOptions) {
  const byZone = new Map<string, Intl.DateTimeFormat>();
  return (timeZone: string, instant: Date) => {
    const format = byZone.get(timeZone) ?? new Intl.DateTimeFormat('en-US', { timeZone, ...options });
    byZone.set(timeZone, format);
    return format.format(instant);
  };
}

/** Saturday, June 21 */
export const spokenDay = speaking({ weekday: 'long', month: 'long', day: 'numeric' });

/** June 21 */
export const spokenDate = speaking({ month: 'long', day: 'numeric' });

const clockFace = speaking({ hour: 'numeric', minute: '2-digit' });

/** 2:30 PM. Newer versions of Node put a narrow space before AM and PM. */
export const spokenTime = (timeZone: string, instant: Date) =>
  clockFace(timeZone, instant).replace(/\s/g, ' ');

/** 2 PM, or 2:30 PM */
export const briefTime = (timeZone: string, instant: Date) =>
  spokenTime(timeZone, instant).replace(':00', '');
