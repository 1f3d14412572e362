import { useApolloClient } from '@/core/graphql/hooks';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { dayListingAvailabilityDetail } from '@/domain/availability/dayAvailabilityDocuments';
import { dailyListingAvailabilitySummary } from '@/domain/availability/useDaysAvailability';

/** For the screen around a picker: somebody else may have booked while the guest was away from it. */
export function useFreeTimeResync() {
  const client = useApolloClient();
  useRealtimeResync(() =>
    client.refetchQueries({ include: [dailyListingAvailabilitySummary, dayListingAvailabilityDetail] }),
  );
}
