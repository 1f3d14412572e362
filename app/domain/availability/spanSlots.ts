import { millisecondsInDay, millisecondsInHour } from 'date-fns/constants';
import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { readIso } from '@/components/utils/time/readTime';
import { joinFreeTime } from './joinFreeTime';

/** A free half hour, as ISO texts with the listing's offset. */
export type TimeSlot = { start: string; end: string };

type DayPeriod = 'morning' | 'afternoon' | 'night';

/** A stretch that can be booked. `start` and `end` name it; its clock times are in the other fields. */
export type SlotSpan = TimeSlot & {
  /** "9:00 AM" */
  startTime: string;
  endTime: string;
  /** In hours. */
  duration: number;
  /** The part of the day in which it starts. */
  period: DayPeriod;
  /** Decimal hours of the listing's day. */
  startNumber: number;
  /** 24 for the midnight that ends the day. */
  endNumber: number;
};

type Slots = readonly TimeSlot[] | null | undefined;

const SLOTS_IN_HOUR = 2;
const DAY_HOURS = 24;
const DAWN = 5;
const PERIOD_NAMES: Partial<Record<string, string>> = {
  morning: 'Morning',
  afternoon: 'Afternoon',
  night: 'Evening',
} satisfies Record<DayPeriod, string>;

/** What the text's own clock shows, whatever its offset. */
const readClock = (iso: string) => readIso(iso.replace(/(T[\d:.]+).*/, '$1'));
const readHour = (iso: string) => (readClock(iso) % millisecondsInDay) / millisecondsInHour;

/** A slot in decimal hours of the listing's day; 24 is the midnight that ends it. */
export const getSlotHours = ({ start, end }: TimeSlot) => ({
  start: readHour(start),
  end: readHour(end) || DAY_HOURS,
});

const hoursBetween = (start: string, end: string) => (readIso(end) - readIso(start)) / millisecondsInHour;

const isSameTime = (one: string, other: string) =>
  readIso(one) === readIso(other) && readClock(one) === readClock(other);

/** Half hours that follow one another. One moment written in two offsets parts them, too. */
const groupRuns = (slots: Slots) => joinFreeTime(slots ?? [], readIso, isSameTime);

/**
 * Every start at which a booking of this length fits into a day's free slots. On the night on which an hour comes
 * twice, none begins or ends in the second: a booking is made by the clock, which then means the first.
 */
export function spanSlots(slots: Slots, hours: number): SlotSpan[] {
  const steps = Math.max(Math.ceil(hours * SLOTS_IN_HOUR) || 1, 1) - 1;
  const first = new Map<number, number>();
  for (const { start } of slots ?? []) {
    const reading = readClock(start);
    if (!first.has(reading)) first.set(reading, readIso(start));
  }
  const isRepeated = (time: string) => readIso(time) > (first.get(readClock(time)) ?? Infinity);

  return groupRuns(slots).flatMap((run) =>
    run.slots.flatMap(({ start }, index) => {
      const last = run.slots[index + steps];
      return last && !isRepeated(start) && !isRepeated(last.end) ? toSpan(start, last.end) : [];
    }),
  );
}

function toSpan(start: string, end: string): SlotSpan {
  const { start: startNumber, end: endNumber } = getSlotHours({ start, end });
  return {
    start,
    end: end.replace(/(T\d\d:\d\d:\d\d)(\.\d+)?/, '$1.000'),
    startTime: convertDecimalToTime(startNumber),
    endTime: convertDecimalToTime(endNumber),
    duration: hoursBetween(start, end),
    period: periodOf(startNumber),
    startNumber,
    endNumber,
  };
}

/** Whether it starts in the small hours, which people count to the night before. */
export const isEarly = ({ startNumber }: SlotSpan) => startNumber < DAWN;

function periodOf(hour: number): DayPeriod {
  if (hour < DAWN || hour >= 17) return 'night';
  return hour < 12 ? 'morning' : 'afternoon';
}

/** The hours of the longest booking that fits. */
export const getMaxAvailableSpanHours = (slots: Slots) =>
  Math.max(0, ...groupRuns(slots).map(({ start, end }) => hoursBetween(start, end)));

export const formatTimeSlot = ({ startTime, endTime }: Pick<SlotSpan, 'startTime' | 'endTime'>) =>
  `${startTime} — ${endTime}`;

/** The lengths to choose from, in half hours. */
export const getAvailableSpanDurations = (shortest = 1, longest = 8) =>
  Array.from(
    { length: (longest - shortest) * SLOTS_IN_HOUR + 1 },
    (_, step) => shortest + step / SLOTS_IN_HOUR,
  );

export const getPeriodDisplayName = (period: string) => PERIOD_NAMES[period] ?? period;
