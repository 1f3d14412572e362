import type {
  ReservationRefundDetailsQuery,
  ReservationRefundDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** What a cancellation gives back. Amounts are in the main unit of the listing's currency, without the deposit. */
export type RefundOffer = ReservationRefundDetailsQuery['reservationRefundDetails'];

/** Without a `refundType`: what the guest's own cancellation would give back now. */
export const reservationRefundDetailsQuery: TypedDocumentNode<
  ReservationRefundDetailsQuery,
  ReservationRefundDetailsQueryVariables
> = gql`
  query reservationRefundDetails($bookingId: Int!, $refundType: RefundType) {
    reservationRefundDetails(booking_id: $bookingId, refund_type: $refundType) {
      alreadyRefunded {
        chargesRefundAmount
        creditsRefundAmount
      }
      availableRefund {
        chargesToRefund
        creditsToRefund
        fullRefund
        refundAmount
        klarnaFees
        serviceFeesInCredits
      }
    }
  }
`;
