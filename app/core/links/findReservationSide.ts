/*
 * Tells whether a reservation should be seen as its host or as its guest. Anyone who is not a
 * host, or is signed out, gets `guest` from the store without a request; for a host the owner of
 * the booked space is fetched and compared with the user.
 */
import { clientRef } from '@/core/graphql/clientRef';
import type { ReservationHostQuery, ReservationHostQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { AppView } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';

const reservationHostQuery: TypedDocumentNode<ReservationHostQuery, ReservationHostQueryVariables> = gql`
  query reservationHost($bookingId: Int!) {
    reservationDetails(id: $bookingId) {
      id
      poolPrivate {
        id
        user {
          id
        }
      }
    }
  }
`;

/** Hosts book other people's spaces too, so only the server knows. Nothing when it does not say. */
export async function findReservationSide(reservationId: string): Promise<AppView | undefined> {
  const { user } = userStore.getState();
  if (user?.role !== 'Host') return 'guest';

  const bookingId = Number(reservationId);
  // 'abc' becomes NaN and ends here, as the query takes only an Int.
  if (!Number.isInteger(bookingId)) return undefined;
  const answer = await clientRef.client
    ?.query({
      query: reservationHostQuery,
      variables: { bookingId },
      fetchPolicy: 'no-cache',
      context: ownErrors.context,
    })
    .catch(() => undefined);

  const host = answer?.data?.reservationDetails?.poolPrivate.user;
  // A missing client, a failed request and an answer without a reservation all leave `host`
  // undefined, which is passed on as "unknown" and not as `guest`.
  return host && (host.id === user.id ? 'host' : 'guest');
}
