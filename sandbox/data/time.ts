import type { Weekday } from './Listing';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const shifted = (instant: Date, milliseconds: number) => new Date(instant.getTime() + milliseconds);

const formats = new Map<string, Intl.DateTimeFormat>();
const offsets = new Map<string, Map<number, number>>();

function askOffset(zone: string, time: number): number {
  const format =
    formats.get(zone) ?? new Intl.DateTimeFormat('en-US', { timeZone: zone, timeZoneName: 'longOffset' });
  formats.set(zone, format);
  const [, sign, hours = 0, minutes = 0] = /GMT([+-])(\d+):(\d+)/.exec(format.format(time)) ?? [];
  return (sign === '-' ? -1 : 1) * (Number(hours) * HOUR + Number(minutes) * MINUTE);
}

function rememberedOffset(zone: string, time: number): number {
  const known = offsets.get(zone) ?? new Map<number, number>();
  const offset = known.get(time) ?? askOffset(zone, time);
  offsets.set(zone, known.set(time, offset));
  return offset;
}

/** Intl is slow and clocks change twice a year, so only the spans around a change are asked closely. */
function offsetAt(zone: string, time: number): number {
  for (const span of [32 * DAY, 2 * DAY]) {
    const from = Math.floor(time / span) * span;
    const offset = rememberedOffset(zone, from);
    if (offset === rememberedOffset(zone, from + span)) return offset;
  }
  return rememberedOffset(zone, time);
}

/** The calendar day in a zone, as days since 1970: tomorrow is this plus one. */
export function dayIn(zone: string, instant: Date): number {
  const time = instant.getTime();
  return Math.floor((time + offsetAt(zone, time)) / DAY);
}

/** What a zone's clocks show, in decimal hours. */
export function hourIn(zone: string, instant: Date): number {
  const time = instant.getTime();
  return ((time + offsetAt(zone, time)) % DAY) / HOUR;
}

/** The instant at which a zone's clocks show this hour of this day. */
export function instantIn(zone: string, day: number, hour: number): Date {
  const clock = day * DAY + hour * HOUR;
  return new Date(clock - offsetAt(zone, clock - offsetAt(zone, clock)));
}

/** 1970 began on a Thursday. */
export const weekdayOf = (day: number) => (((day + 3) % 7) + 1) as Weekday;

/** yyyy-MM-dd */
export const dayText = (day: number) => new Date(day * DAY).toISOString().slice(0, 10);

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
function speaking(options: Intl.DateTimeFormatOptions) {
  const byZone = new Map<string, Intl.DateTimeFormat>();
  return (timeZone: string, instant: Date) => {
    const format = byZone.get(timeZone) ?? new Intl.DateTimeFormat('en-US', { timeZone, ...options });
    byZone.set(timeZone, format);
    return format.format(instant);
  };
}

/** Saturday, June 21 */
export const spokenDay = speaking({ weekday: 'long', month: 'long', day: 'numeric' });

const clockFace = speaking({ hour: 'numeric', minute: '2-digit' });

/** 2:30 PM. Newer versions of Node put a narrow space before AM and PM. */
export const spokenTime = (timeZone: string, instant: Date) =>
  clockFace(timeZone, instant).replace(/\s/g, ' ');

/** 2 PM, or 2:30 PM */
export const briefTime = (timeZone: string, instant: Date) =>
  spokenTime(timeZone, instant).replace(':00', '');
