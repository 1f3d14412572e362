import { dayText, weekdayOf } from '../data/time';
import type { Earning } from './earnings';

type Period = 'MONTHLY' | 'QUARTERLY' | 'WEEKLY' | 'YEARLY';

const monthsIn = { MONTHLY: 1, QUARTERLY: 3, YEARLY: 12 };
/** As many as a phone shows side by side, and no two with one label. */
const MOST_BARS: Record<Period, number> = { YEARLY: 6, QUARTERLY: 4, MONTHLY: 12, WEEKLY: 8 };

/** The first day of the period around a day, or of one so many periods before. */
function firstDayOf(day: number, period: Period, ago = 0): string {
  if (period === 'WEEKLY') return dayText(day - weekdayOf(day) + 1 - 7 * ago);
  const [year = 0, month = 0] = dayText(day).split('-').map(Number);
  const first = Math.floor((month - 1) / monthsIn[period]) * monthsIn[period];
  return new Date(Date.UTC(year, first - ago * monthsIn[period])).toISOString().slice(0, 10);
}

/** A bar for each period up to today, also for those without earnings. None for who has never earned anything. */
export function chartEarnings(earned: Earning[], period: Period, today: number) {
  if (earned.length === 0) return { summary_value: 0, data_points: [] };
  const oldest = Math.min(...earned.map(({ day }) => day));
  const bars = Array.from({ length: MOST_BARS[period] }, (_, ago) => firstDayOf(today, period, ago))
    .filter((date, ago) => period !== 'YEARLY' || ago < 2 || date >= firstDayOf(oldest, period))
    .reverse();
  const sums = bars.map((date) =>
    earned.filter(({ day }) => firstDayOf(day, period) === date).reduce((sum, { amount }) => sum + amount, 0),
  );
  return {
    summary_value: sums.reduce((sum, amount) => sum + amount, 0) / 100,
    data_points: bars.map((date, index) => ({ date, value: (sums[index] ?? 0) / 100 })),
  };
}
