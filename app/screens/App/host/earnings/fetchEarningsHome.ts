import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { GET_LISTING_BOOKABILITY_SCORE } from '@/domain/hosting/bookability/getListingBookabilityScore';
import { PERFORMANCE_OVERVIEW_QUERY } from '@/domain/hosting/performance/performanceOverviewQuery';
import { type EarningsTimeframe, overviewOf } from './earningsTimeframes';

/**
 * Brings a listing's figures and score into the cache, before they are shown. Rejects where neither came: one that is
 * missing has a retry in its place.
 */
export async function fetchEarningsHome(
  client: GraphQLClient,
  listingId: string,
  timeframe: EarningsTimeframe,
) {
  const answers = await Promise.all([
    askServer(client, GET_LISTING_BOOKABILITY_SCORE, { listingId }),
    askServer(client, PERFORMANCE_OVERVIEW_QUERY, overviewOf(listingId, timeframe)),
  ]);
  if (!answers.some(Boolean)) throw new Error('Failed to load the earnings home');
}
