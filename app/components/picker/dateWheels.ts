import { getDaysInMonth } from 'date-fns';

export const FIRST_YEAR = 1900;

/** The row of each wheel, from 0. */
export type DateRows = { month: number; day: number; year: number };

export const toRows = (date: Date): DateRows => ({
  month: date.getMonth(),
  day: date.getDate() - 1,
  year: Math.max(0, date.getFullYear() - FIRST_YEAR),
});

/** Local midnight of that day. */
export const toDate = ({ month, day, year }: DateRows) => new Date(FIRST_YEAR + year, month, day + 1);

/** The nearest rows that make a real day up to `maximumDate`, and the last row that each wheel then has. */
export function fitRows(wish: DateRows, maximumDate: Date): { rows: DateRows; lastRows: DateRows } {
  const maximum = toRows(maximumDate);
  const year = Math.min(wish.year, maximum.year);
  const lastMonth = year === maximum.year ? maximum.month : 11;
  const month = Math.min(wish.month, lastMonth);
  const isLastMonth = year === maximum.year && month === maximum.month;
  const lastDay = isLastMonth ? maximum.day : getDaysInMonth(toDate({ year, month, day: 0 })) - 1;

  return {
    rows: { month, day: Math.min(wish.day, lastDay), year },
    lastRows: { month: lastMonth, day: lastDay, year: maximum.year },
  };
}
