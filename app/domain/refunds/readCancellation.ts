import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { type Canceller, readCanceller } from '@/domain/reservations/cancellation/readCanceller';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { readPayments } from './readPayments';
import { reservationRefundDetailsQuery } from './reservationRefundDetailsQuery';

/** In the main unit of the listing's currency, without the deposit. */
export type Amounts = { cash: number; credits: number };

/** What came of a cancellation, by the marketplace's own record of it. */
export type CancellationOutcome = {
  cancelledBy: Canceller;
  /** The cancelled booking, and its money. They are absent where the record can't be reached. */
  booking?: Reservation;
  /** Money that was only held for a request is no part of it. */
  paid?: Amounts;
  refund?: Amounts;
};

/** Read once a guest's booking was called off. Undefined where it still stands, or can't be reached. */
export async function readCancellation(
  client: GraphQLClient,
  bookingId: number,
): Promise<CancellationOutcome | undefined> {
  const [booking, refund] = await Promise.all([
    fetchReservation(client, bookingId),
    askServer(client, reservationRefundDetailsQuery, { bookingId }),
  ]);
  const cancelledBy = booking && readCanceller(booking);
  if (!cancelledBy) return undefined;
  if (!refund) return { cancelledBy, booking };

  const { card, klarna, credits } = readPayments(booking);
  const { chargesRefundAmount, creditsRefundAmount } = refund.reservationRefundDetails.alreadyRefunded;
  return {
    cancelledBy,
    booking,
    paid: { cash: booking.confirmed_at ? card + klarna : 0, credits },
    refund: { cash: chargesRefundAmount, credits: creditsRefundAmount },
  };
}
