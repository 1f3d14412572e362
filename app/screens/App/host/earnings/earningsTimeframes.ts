/*
 * Ties the timeframes that a host can pick to the periods that the server takes. The keys of one
 * table form the timeframe type, the choices carry those keys plus `cancel`, and the lookup turns
 * a key into the period of the query's variables.
 */
import type { PerformanceOverviewPeriod } from '@/core/enums/performance';

const PERIODS = {
  all_time: 'ALL_TIME',
  this_year: 'YEAR',
  last_12_months: 'DAYS_365',
  last_30_days: 'MONTH',
  last_7_days: 'WEEK',
} as const satisfies Record<string, PerformanceOverviewPeriod>;

export type EarningsTimeframe = keyof typeof PERIODS;

/** For a sheet of choices, whose last one cancels. */
export const EARNINGS_TIMEFRAMES: readonly { title: string; value: EarningsTimeframe | 'cancel' }[] = [
  { title: 'All time', value: 'all_time' },
  { title: 'This year', value: 'this_year' },
  { title: 'Last 12 months', value: 'last_12_months' },
  { title: 'Last 30 days', value: 'last_30_days' },
  { title: 'Last 7 days', value: 'last_7_days' },
  { title: 'Cancel', value: 'cancel' },
];

/**
 * Text that is no key of the table, `cancel` included, gives `ALL_TIME`. The own-property test
 * keeps inherited names such as `toString` from matching.
 */
export const periodsForEarningsTimeframe = (timeframe: string): PerformanceOverviewPeriod =>
  Object.hasOwn(PERIODS, timeframe) ? PERIODS[timeframe as EarningsTimeframe] : 'ALL_TIME';

/** The variables of `PERFORMANCE_OVERVIEW_QUERY`. */
export const overviewOf = (listingId: string, timeframe: EarningsTimeframe) => ({
  data: { pool_id: Number(listingId), period: periodsForEarningsTimeframe(timeframe) },
});
