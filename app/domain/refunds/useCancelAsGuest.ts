import type { CancelReservationInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useCancelReservation } from '@/domain/reservations/cancellation/useCancelReservation';
import { type CancellationOutcome, readCancellation } from './readCancellation';

type Answer = {
  /** Present where the booking is cancelled, whoever was the first to cancel it. */
  outcome?: CancellationOutcome;
  /** Why the booking still stands, in the server's words. */
  message?: string;
};

/**
 * Calls a booking off for its guest. The host can answer a request, and the free period end, while that is on its way:
 * so what it has cost is read afterwards. Never rejects, and shows nothing.
 */
export function useCancelAsGuest() {
  const client = useApolloClient();
  const cancel = useCancelReservation();

  return async (data: CancelReservationInput): Promise<Answer> => {
    const { done, message, cancelledBy } = await cancel(data);
    if (!done && !cancelledBy) return { message };
    const outcome = await readCancellation(client, data.booking_id);
    return { outcome: outcome ?? { cancelledBy: cancelledBy ?? 'guest' } };
  };
}
