import { isValid, parse } from 'date-fns';
import { type DayForm, writeDay } from '@/components/utils/time/writeTime';
import type { EarningsInsightsPeriod, InsightsQuery } from '@/core/graphql/generated';
import type { CurrencyOptions, LocalizationService } from '@/core/localization/Localization';

type ChartPoint = { date: string; value: number };

const LABELS: Record<EarningsInsightsPeriod, DayForm> = {
  YEARLY: '2024',
  QUARTERLY: 'Q3',
  MONTHLY: 'Jul',
  WEEKLY: '07/04',
};

/** A server may send figures as text. */
const toAmount = (figure: unknown) => Number(figure) || 0;

export function readEarnings({ summary_value, data_points }: InsightsQuery['earningsInsights']) {
  const points = (data_points ?? [])
    .filter(({ date }) => !!date)
    .map(({ date, value }): ChartPoint => ({ date, value: toAmount(value) }))
    .sort((a, b) => (a.date < b.date ? -1 : 1));
  return { points, hasEarnings: points.length > 0 || toAmount(summary_value) !== 0 };
}

export function labelDate(date: string, period: EarningsInsightsPeriod) {
  const day = parse(date, 'yyyy-MM-dd', 0);
  if (!isValid(day)) return date;
  return writeDay(day, LABELS[period]);
}

/** Shortened, an amount would keep one digit of its cents. */
const shorten = (amount: number, { formatCurrency }: LocalizationService, options?: CurrencyOptions) =>
  formatCurrency(Math.round(amount), { ...options, abbreviate: true });

/**
 * Beside the chart there is no room for the currency's code. None below one, so that a chart without earnings does not
 * name the same amount twice.
 */
export const labelAmount = (amount: number, formats: LocalizationService) =>
  amount >= 1 ? shorten(amount, formats, { appendCurrency: false }) : '';

export const describePoint = (
  { date, value }: ChartPoint,
  period: EarningsInsightsPeriod,
  formats: LocalizationService,
) => `${shorten(value, formats)} ${period === 'WEEKLY' ? 'week of' : 'in'} ${labelDate(date, period)}`;
