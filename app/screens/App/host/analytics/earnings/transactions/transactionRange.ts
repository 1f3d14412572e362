import { addDays, addYears, clamp, isAfter, isBefore, isSameDay, subDays } from 'date-fns';
import type { DatePickerModalProps } from '@/components';
import { toDayText } from '@/components/utils/time/serverTimes';
import type { TransactionType } from './transactionDocuments';

export type RangeEnd = 'start' | 'end';

/** The ends that the host has picked. One that is left out follows the calendar. */
export type PickedDays = Partial<Record<RangeEnd, Date>>;

type Limits = Pick<DatePickerModalProps, 'minimumDate' | 'maximumDate'>;

const COMPLETED_DAYS = 90;
const UPCOMING_DAYS = 30;
/** Later than anybody books. */
const YEARS_AHEAD = 10;

/** The days that each end may be moved to. */
export function getLimits(type: TransactionType, today: Date): Record<RangeEnd, Limits> {
  if (type === 'completed') {
    return { start: { maximumDate: subDays(today, 1) }, end: { maximumDate: today } };
  }
  const maximumDate = addYears(today, YEARS_AHEAD);
  return {
    start: { minimumDate: today, maximumDate },
    end: { minimumDate: addDays(today, 1), maximumDate },
  };
}

/** By default, the last 90 days or the next 30. */
export function getRange(type: TransactionType, today: Date, picked: PickedDays): Record<RangeEnd, Date> {
  const limits = getLimits(type, today);
  const usual =
    type === 'completed'
      ? { start: subDays(today, COMPLETED_DAYS), end: today }
      : { start: today, end: addDays(today, UPCOMING_DAYS) };

  // What was picked yesterday may be out of reach today.
  const read = (end: RangeEnd) => {
    const day = picked[end] ?? usual[end];
    const { minimumDate = day, maximumDate } = limits[end];
    return clamp(day, { start: minimumDate, end: maximumDate });
  };
  return { start: read('start'), end: read('end') };
}

/** An end that is moved past the other takes it along. */
export function moveEnd(range: Record<RangeEnd, Date>, picked: PickedDays, end: RangeEnd, day: Date) {
  const isPast = end === 'start' ? isAfter(day, range.end) : isBefore(day, range.start);
  return isPast ? { start: day, end: day } : { ...picked, [end]: day };
}

/**
 * The days to ask for. A listing in another time zone may still be in the day before, with guests to come this evening,
 * or already in the next, with money earned. Nothing to come is older than today, and nothing completed later.
 */
export function toDays(type: TransactionType, { start, end }: Record<RangeEnd, Date>, today: Date) {
  const isFromNow = type === 'upcoming' && isSameDay(start, today);
  const isUntilNow = type === 'completed' && isSameDay(end, today);
  return {
    startDate: toDayText(isFromNow ? subDays(start, 1) : start),
    endDate: toDayText(isUntilNow ? addDays(end, 1) : end),
  };
}
