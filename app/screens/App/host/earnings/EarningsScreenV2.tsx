import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { GET_LISTING_BOOKABILITY_SCORE } from '@/domain/hosting/getListingBookabilityScore';
import { PERFORMANCE_OVERVIEW_QUERY } from '@/domain/hosting/performanceOverviewQuery';
import { SwitchedListingScreen } from '@/domain/listing-selector/SwitchedListingScreen';
import type { HostEarningsRoutes } from '@/screens/App/navigation/HostEarningsRoutes';
import { EarningsScreenSkeleton } from './EarningsScreenSkeleton';
import { type EarningsTimeframe, overviewOf } from './earningsTimeframes';
import { ListingEarnings } from './ListingEarnings';

/** How the host's business goes: one listing's earnings, its score, and what would raise it. */
export function EarningsScreenV2({ route }: NativeStackScreenProps<HostEarningsRoutes, 'EarningsHome'>) {
  const client = useApolloClient();
  const [timeframe, setTimeframe] = useState<EarningsTimeframe>('all_time');

  return (
    <SwitchedListingScreen
      title="Earnings"
      listingIdFromRoute={route.params?.initialListingId}
      linkHandlingID={route.params}
      skeleton={<EarningsScreenSkeleton />}
      fetchListing={(listingId) => fetchEarningsHome(client, listingId, timeframe)}
    >
      {(shown) => <ListingEarnings {...shown} timeframe={timeframe} onTimeframeChange={setTimeframe} />}
    </SwitchedListingScreen>
  );
}

/**
 * Brings a listing's figures and score into the cache, before they are shown. Rejects only where both are missing: a
 * single one has a retry in its place.
 */
async function fetchEarningsHome(client: GraphQLClient, listingId: string, timeframe: EarningsTimeframe) {
  const answers = await Promise.all([
    askServer(client, GET_LISTING_BOOKABILITY_SCORE, { listingId }),
    askServer(client, PERFORMANCE_OVERVIEW_QUERY, overviewOf(listingId, timeframe)),
  ]);
  if (!answers.some(Boolean)) throw new Error('Failed to load the earnings home');
}
