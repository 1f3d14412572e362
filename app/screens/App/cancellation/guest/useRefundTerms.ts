import { useEffect, useEffectEvent, useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { isWithinPolicy } from '@/domain/refunds/isWithinPolicy';
import { isAllGivenBack } from '@/domain/refunds/readPayments';
import {
  type RefundOffer,
  reservationRefundDetailsQuery,
} from '@/domain/refunds/reservationRefundDetailsQuery';
import { readCanceller } from '@/domain/reservations/cancellation/readCanceller';
import type { Reservation } from '@/domain/reservations/reservationDetails';

/** What cancelling gives back, and whether that is all. */
export type RefundTerms = { offer: RefundOffer; isWithinPolicy: boolean };

/**
 * `terms` are absent until the server has told them. `load` gives the latest ones, or nothing if the server can't be
 * reached, and judges them by the booking that it is given.
 */
export function useRefundTerms(reservation: Reservation) {
  const client = useApolloClient();
  const request = useLatestRequest(reservation.id);
  const [terms, setTerms] = useState<RefundTerms>();
  const [hasFailed, setHasFailed] = useState(false);

  async function load(reloaded?: Promise<Reservation | undefined>): Promise<RefundTerms | undefined> {
    const isLate = request.begin();
    setHasFailed(false);
    const [latestBooking, answer] = await Promise.all([
      reloaded,
      askServer(client, reservationRefundDetailsQuery, { bookingId: Number(reservation.id) }),
    ]);
    if (isLate()) return undefined;
    // Once it is called off, nothing is on offer. What the guest has read stays until they hear what came of it.
    if (reloaded && (!latestBooking || readCanceller(latestBooking))) {
      // Whoever has read none yet can ask again.
      setHasFailed(true);
      return undefined;
    }
    const booking = latestBooking ?? reservation;
    const latest = answer && {
      offer: answer.reservationRefundDetails,
      // Of a listing that is gone, nobody knows the policy.
      isWithinPolicy: booking.poolPrivate.id
        ? isWithinPolicy(booking)
        : isAllGivenBack(booking, answer.reservationRefundDetails.availableRefund),
    };
    if (latest) setTerms(latest);
    else setHasFailed(true);
    return latest;
  }

  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    void loadFirst();
  }, []);

  return { terms, hasFailed, load };
}
