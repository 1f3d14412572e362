import { useApolloClient } from '@/core/graphql/hooks';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';

const FREE_TIME = ['dailyListingAvailabilitySummary', 'dailyListingAvailabilityDetail'];

/** For the screen around a picker: somebody else may have booked while the guest was away from it. */
export function useFreeTimeResync() {
  const client = useApolloClient();
  useRealtimeResync(() =>
    client.refetchQueries({
      // By name alone, skipped queries would go out too.
      include: 'active',
      onQueryUpdated: ({ queryName = '' }) => FREE_TIME.includes(queryName),
    }),
  );
}
