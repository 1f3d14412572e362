import type { GraphQLClient } from '@/core/graphql/clientRef';
import { refreshUserCache } from '@/core/session/refreshUserCache';

const QUERIES = [
  'bookingEditInfo',
  'newReservationDetails',
  'guestBookingsList',
  'guestBookingsByState',
  'bookingSpecialOffer',
  'getBookingForChat',
  'pricingSummary',
  'originalPricingSummary',
  // It pays with its hours, or gets them back.
  'guestPass',
];

/**
 * After a change or a review: fetches again what the open screens show of bookings and their prices. Never rejects.
 * As a mutation's own `refetchQueries`, one failed fetch would report a paid change as failed.
 */
export function refetchBookings(client: GraphQLClient) {
  // Credits may have come back. Nobody waits for them.
  void refreshUserCache();
  return client
    .refetchQueries({
      include: 'active',
      onQueryUpdated: ({ queryName = '' }) => QUERIES.includes(queryName),
    })
    .catch(() => undefined);
}
