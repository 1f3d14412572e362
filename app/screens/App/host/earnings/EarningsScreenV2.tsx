import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { SwitchedListingScreen } from '@/domain/listing-selector/SwitchedListingScreen';
import type { HostEarningsRoutes } from '@/screens/App/navigation/HostEarningsRoutes';
import { EarningsScreenSkeleton } from './EarningsScreenSkeleton';
import type { EarningsTimeframe } from './earningsTimeframes';
import { fetchEarningsHome } from './fetchEarningsHome';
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
