import type { GraphQLClient } from '@/core/graphql/clientRef';

const TELLING_OF_REVIEWS = ['newReservationDetails', 'guestBookingsList', 'guestBookingsByState'];

/**
 * Has the open screens learn that a stay is reviewed. It never rejects: a fetch that fails must not make a
 * review that was stored look like one that was not.
 */
export async function refetchReviewed(client: GraphQLClient) {
  const isStale = ({ queryName = '' }) => TELLING_OF_REVIEWS.includes(queryName);
  await Promise.allSettled([client.refetchQueries({ include: 'active', onQueryUpdated: isStale })]);
}
