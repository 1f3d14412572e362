import type {
  SetPoolsDiscountFirstBookingMutation,
  SetPoolsDiscountFirstBookingMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** 20 % off for the first three bookings of a new listing. */
export const setPoolsDiscountFirstBooking: TypedDocumentNode<
  SetPoolsDiscountFirstBookingMutation,
  SetPoolsDiscountFirstBookingMutationVariables
> = gql`
  mutation setPoolsDiscountFirstBooking($data: DiscountFirstBookingSData!) {
    setPoolsDiscountFirstBooking(data: $data) {
      status
      message
    }
  }
`;
