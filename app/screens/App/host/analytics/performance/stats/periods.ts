/*
 * Lists the periods that a host can pick for the performance figures, and maps each to its value
 * in the analytics enum. Cancel has an empty value, so it has to be caught before
 * getSegmentTimeRange, whose table has no entry for it.
 */
import { TimeRange } from '@/core/analytics/plan/enums';
import type { PerformanceOverviewPeriod } from '@/core/graphql/generated';

/** The last one cancels. */
export const periods: { title: string; value: PerformanceOverviewPeriod | '' }[] = [
  { title: 'Last 7 days', value: 'WEEK' },
  { title: 'Last 30 days', value: 'MONTH' },
  { title: 'Last 12 months', value: 'DAYS_365' },
  { title: 'Year to date', value: 'YEAR' },
  { title: 'All time', value: 'ALL_TIME' },
  { title: 'Cancel', value: '' },
];

const timeRanges: Record<PerformanceOverviewPeriod, TimeRange> = {
  WEEK: TimeRange.Last7Days,
  MONTH: TimeRange.Last30Days,
  DAYS_365: TimeRange.Last365Days,
  YEAR: TimeRange.YearToDate,
  ALL_TIME: TimeRange.AllTime,
};

/** The tracking plan's name of a period. */
export const getSegmentTimeRange = (period: PerformanceOverviewPeriod) => timeRanges[period];
