import { getDaysInMonth } from 'date-fns';
import { toDayText } from '@/components/utils/time/serverTimes';

/** A date on the wall calendar, which no time zone can move. */
export type CalendarDay = {
  /** "yyyy-MM-dd" */
  dateString: string;
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
};

export type DayMarking = { selected?: boolean; disabled?: boolean };

/** By "yyyy-MM-dd". */
export type MarkedDates = Readonly<Record<string, DayMarking | undefined>>;

/** At noon, an hour that no change of the clocks skips. */
export const toLocalDate = ({ year, month, day }: CalendarDay) => new Date(year, month - 1, day, 12);

/** The days of a date's month, in weeks that begin on Sunday. The first and the last may be short. */
export function getWeeks(date: Date): CalendarDay[][] {
  const year = date.getFullYear();
  const month = date.getMonth() + 1;
  const weeks: CalendarDay[][] = [];

  for (let day = 1; day <= getDaysInMonth(date); day++) {
    const noon = new Date(year, month - 1, day, 12);
    if (day === 1 || noon.getDay() === 0) weeks.push([]);
    weeks.at(-1)?.push({ dateString: toDayText(noon), year, month, day });
  }
  return weeks;
}
