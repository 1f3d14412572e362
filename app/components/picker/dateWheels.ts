import { getDaysInMonth } from 'date-fns';

export const FIRST_YEAR = 1900;

const EARLIEST = new Date(FIRST_YEAR, 0);

/** The row of each wheel, from 0. */
export type DateRows = { month: number; day: number; year: number };

export const toRows = (date: Date): DateRows => ({
  month: date.getMonth(),
  day: date.getDate() - 1,
  year: Math.max(0, date.getFullYear() - FIRST_YEAR),
});

/** Local midnight of that day. */
export const toDate = ({ month, day, year }: DateRows) => new Date(FIRST_YEAR + year, month, day + 1);

const clamp = (row: number, first: number, last: number) => Math.min(Math.max(row, first), last);

export type DateLimits = {
  /** The first day on offer. */
  minimumDate?: Date;
  /** The last one. */
  maximumDate: Date;
};

/** The nearest rows that make a real day within the limits, and the first and last row that each wheel then has. */
export function fitRows(wish: DateRows, { minimumDate = EARLIEST, maximumDate }: DateLimits) {
  const minimum = toRows(minimumDate);
  const maximum = toRows(maximumDate);
  const year = clamp(wish.year, minimum.year, maximum.year);
  const isFirstYear = year === minimum.year;
  const isLastYear = year === maximum.year;
  const firstMonth = isFirstYear ? minimum.month : 0;
  const lastMonth = isLastYear ? maximum.month : 11;
  const month = clamp(wish.month, firstMonth, lastMonth);
  const firstDay = isFirstYear && month === minimum.month ? minimum.day : 0;
  const lastDay =
    isLastYear && month === maximum.month ? maximum.day : getDaysInMonth(toDate({ year, month, day: 0 })) - 1;

  return {
    rows: { month, day: clamp(wish.day, firstDay, lastDay), year },
    firstRows: { month: firstMonth, day: firstDay, year: minimum.year },
    lastRows: { month: lastMonth, day: lastDay, year: maximum.year },
  };
}
