import type { GraphQLClient } from '@/core/graphql/clientRef';

const QUERIES = [
  'bookingEditInfo',
  'newReservationDetails',
  'guestBookingsList',
  'guestBookingsByState',
  'pricingSummary',
  'originalPricingSummary',
];

/**
 * After a change: fetches again what a screen shows of bookings and their prices. Never rejects. As a mutation's own
 * `refetchQueries`, one failed fetch would report a change as failed after it was paid.
 */
export const refetchBookings = (client: GraphQLClient) =>
  client
    .refetchQueries({
      include: 'active',
      onQueryUpdated: ({ queryName = '' }) => QUERIES.includes(queryName),
    })
    .catch(() => undefined);
