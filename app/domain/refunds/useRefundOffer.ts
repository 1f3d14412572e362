import type { RefundType } from '@/core/enums/booking';
import { useQuery } from '@/core/graphql/hooks';
import { reservationRefundDetailsQuery } from './reservationRefundDetailsQuery';

/** Always the server's latest. Without a `refundType`: what the guest's own cancellation would give back now. */
export function useRefundOffer(bookingId: number, refundType?: RefundType, { skip = false } = {}) {
  const { data, loading, error, reload } = useQuery(reservationRefundDetailsQuery, {
    variables: { bookingId, refundType },
    skip,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  return {
    offer: data?.reservationRefundDetails,
    loading,
    hasFailed: !!error,
    retry: reload,
  };
}
