/*
 * Holds the typed mutation that declines a special offer; its field selects no subfields, so the
 * result is a plain value under that name.
 */
import type {
  DeclineBookingSpecialOfferMutation,
  DeclineBookingSpecialOfferMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const declineBookingSpecialOffer: TypedDocumentNode<
  DeclineBookingSpecialOfferMutation,
  DeclineBookingSpecialOfferMutationVariables
> = gql`
  mutation declineBookingSpecialOffer($data: DeclineBookingSpecialOfferInput!) {
    declineBookingSpecialOffer(data: $data)
  }
`;
