import type { GraphQLClient } from '@/core/graphql/clientRef';
import { type Reservation, reservationDetails } from './reservationDetails';

/** The booking as it is now, for when an answer about it got lost. Absent if it can't be reached. Never rejects. */
export const fetchReservation = (
  client: GraphQLClient,
  bookingId: number,
): Promise<Reservation | undefined> =>
  client
    .query({
      query: reservationDetails,
      variables: { bookingId, bookingID: String(bookingId) },
      fetchPolicy: 'network-only',
      context: { skipGenericErrorHandler: true },
    })
    .then(
      ({ data }) => data?.reservationDetails ?? undefined,
      () => undefined,
    );
