import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { type Reservation, reservationDetails } from './reservationDetails';

/** The booking as it is now, for when an answer about it got lost. Absent if it can't be reached. Never rejects. */
export async function fetchReservation(
  client: GraphQLClient,
  bookingId: number,
): Promise<Reservation | undefined> {
  const variables = { bookingId, bookingID: String(bookingId) };
  return (await askServer(client, reservationDetails, variables))?.reservationDetails ?? undefined;
}
