import type { PbiReservationValuesQuery, PbiReservationValuesQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';

const pbiReservationValues: TypedDocumentNode<PbiReservationValuesQuery, PbiReservationValuesQueryVariables> =
  gql`
  query pbiReservationValues($id: Int!) {
    reservationDetails(id: $id) {
      id
      adult_guests
      booking_invites_experiment
      booking_invites_exp_cap_amount
      booking_invites_exp_per_guest_amount
    }
  }
`;

export type ReservationValues = NonNullable<PbiReservationValuesQuery['reservationDetails']>;

/** How a booking's guest is to invite the others. */
export function usePbiReservationValues(bookingId?: number) {
  const { data, loading } = useQuery(pbiReservationValues, {
    variables: { id: bookingId ?? 0 },
    skip: !bookingId,
    // A booking that stands must not be followed by an error.
    context: { skipGenericErrorHandler: true },
  });
  return { values: data?.reservationDetails ?? undefined, loading };
}
