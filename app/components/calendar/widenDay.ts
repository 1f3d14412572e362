import { addDays, isSaturday, isSunday } from 'date-fns';
import { toDayText } from '@/components/utils/time/serverTimes';
import { type CalendarDay, toLocalDate } from './calendarDays';

/** These labels are also what `dayPress` of `CalendarSheet` reports, so callers compare with them. */
export const CALENDAR_OPTIONS = [
  'Exact date',
  'Weekend Only',
  '±1 day',
  '±2 days',
  '±3 days',
  '±7 days',
] as const;

export type CalendarOption = (typeof CALENDAR_OPTIONS)[number];

/** The dates that a press on a day stands for: none for a weekday when only weekends count. */
export function widenDay(day: CalendarDay, option: CalendarOption): string[] {
  const date = toLocalDate(day);
  const span = (from: number, length: number) =>
    Array.from({ length }, (_, step) => toDayText(addDays(date, from + step)));

  if (option === 'Weekend Only') {
    if (isSaturday(date)) return span(0, 2);
    return isSunday(date) ? span(-1, 2) : [];
  }
  const reach = Number(/±(\d+)/.exec(option)?.[1] ?? 0);
  return span(-reach, 2 * reach + 1);
}
