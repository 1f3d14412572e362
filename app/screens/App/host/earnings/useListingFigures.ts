/*
 * Loads one listing's performance overview for a timeframe and turns it into the props of an
 * earnings card. Missing numbers become zero, so the card has something to render at once; the
 * loading flag and the retry callback tell a real zero from an unknown one.
 */
import { useFigures } from '@/core/graphql/useFigures';
import { Localization } from '@/core/localization/Localization';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { PERFORMANCE_OVERVIEW_QUERY } from '@/domain/hosting/performance/performanceOverviewQuery';
import type { EarningsCardMetrics } from './EarningsCard';
import { type EarningsTimeframe, overviewOf } from './earningsTimeframes';

/** What a listing has earned in a time, as its card shows it. */
export function useListingFigures(listing: HostListing, timeframe: EarningsTimeframe): EarningsCardMetrics {
  const { data, isLoading, hasFailed, retry } = useFigures(PERFORMANCE_OVERVIEW_QUERY, {
    variables: overviewOf(listing.id, timeframe),
    isPrefetched: true,
  });
  const figures = data?.performanceOverview;
  const earnings = figures?.earnings ?? 0;
  // An answer that holds no overview counts as a failure too. Before any answer, data is undefined
  // and nothing is missing yet.
  const isMissing = hasFailed || (!!data && !figures);
  const hint =
    timeframe === 'all_time' ? 'Your first earnings will show up here.' : 'Nothing was earned in this time.';

  return {
    earningsAmount: Localization(listing.country_code).formatCurrency(earnings),
    viewsCount: figures?.views ?? 0,
    bookingsCount: figures?.bookings ?? 0,
    metricsLoading: isLoading,
    hint: earnings === 0 ? hint : undefined,
    onRetry: isMissing ? retry : undefined,
  };
}
