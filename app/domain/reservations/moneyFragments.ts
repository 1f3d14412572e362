import type {
  CancelRefundFragment,
  PaymentBreakdownFragment,
  SecurityDepositFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** One way in which a part of a booking was paid. */
export const paymentBreakdownFragment: TypedDocumentNode<PaymentBreakdownFragment> = gql`
  fragment PaymentBreakdown on PaymentBreakdownDisplayItem {
    icon
    displayLine
    amount
    paymentMethod
  }
`;

/** Amounts are in cents. */
export const securityDepositFragment: TypedDocumentNode<SecurityDepositFragment> = gql`
  fragment SecurityDeposit on SecurityDeposit {
    id
    booking_id
    amount_minor
    status
    claim_amount_minor
    refunded_amount_minor
    claimed_amount_minor
  }
`;

/** Amounts are in cents; that of the card includes the deposit. */
export const cancelRefundFragment: TypedDocumentNode<CancelRefundFragment> = gql`
  fragment CancelRefund on CancelRefund {
    canceledAt
    cardRefundAmount
    creditsRefundAmount
    depositRefundAmount
    klarnaFees
    klarnaRefundAmount
  }
`;
