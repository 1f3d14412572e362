import { readSql } from '@/components/utils/time/readTime';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  BookingsOfGuestQuery,
  BookingsOfGuestQueryVariables,
  FailReservationPaymentMutation,
  FailReservationPaymentMutationVariables,
  SentBookingFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { stayFragment } from '@/domain/reservations/bookingFragments';
import { awaitedPayment } from './awaitedPayment';
import { isSameStay, type Stay } from './Stay';

const sentBooking: TypedDocumentNode<SentBookingFragment> = gql`
  fragment SentBooking on Booking {
    ...Stay
    is_instant_book
    expiration_limit
    reservation_price_total
    security_deposit { amount_minor }
    poolPrivate { id title time_zone country_code }
  }
  ${stayFragment}
`;

const bookingsOfGuest: TypedDocumentNode<BookingsOfGuestQuery, BookingsOfGuestQueryVariables> = gql`
  query bookingsOfGuest($ahead: GuestBookingsInput!, $over: GuestBookingsInput!) {
    ahead: guestBookings(input: $ahead) { data { ...SentBooking } }
    over: guestBookings(input: $over) { data { ...SentBooking } }
  }
  ${sentBooking}
`;

export type FoundBooking = SentBookingFragment;

/** "free": there is no booking, and nothing is paid. "given up": there was one, and nobody can pay it any more. */
export type Finding =
  { outcome: 'booked'; booking: FoundBooking } | { outcome: 'free' | 'given up' | 'unknown' };

const STANDING = [
  BookingStatuses.Pending,
  BookingStatuses.Approved,
  BookingStatuses.Confirmed,
  BookingStatuses.Completed,
  BookingStatuses.PaymentProcessing,
];

const LATEST = { count: 20, sort: 'CreatedAtDesc' } as const;
/** After a restart, the stay may be over. */
const EVERYWHERE = { ahead: { ...LATEST, status: 'Upcoming' }, over: { ...LATEST, status: 'Past' } } as const;

/** The phone's clock may be wrong, so when a booking was made says nothing. */
export const stayOfBooking = (booking: FoundBooking): Stay => ({
  listingId: String(booking.poolPrivate.id),
  start: readSql(booking.start_datetime_utc),
  end: readSql(booking.end_datetime_utc),
});

/**
 * Finds out what has become of the booking whose end is awaited, if there is one, and gives it up if it still waits
 * for a payment. Never rejects.
 */
export async function findAwaited(client: GraphQLClient): Promise<Finding> {
  const { stay, bookingId } = awaitedPayment.getState();
  if (!stay && !bookingId) return { outcome: 'free' };
  if (bookingId && (await abandonPayment(client, bookingId))) return { outcome: 'given up' };

  const answer = await askServer(client, bookingsOfGuest, EVERYWHERE, 'no-cache');
  if (!answer) return { outcome: 'unknown' };
  const isAwaited = (booking: FoundBooking) =>
    bookingId ? Number(booking.id) === bookingId : !!stay && isSameStay(stay, stayOfBooking(booking));
  const booking = [...answer.ahead.data, ...answer.over.data].find(
    (each) => STANDING.includes(each.status) && isAwaited(each),
  );
  if (!booking) return { outcome: 'free' };
  if (booking.status !== BookingStatuses.PaymentProcessing) return { outcome: 'booked', booking };
  // The secret that pays for the booking was lost with the answer.
  return { outcome: (await abandonPayment(client, Number(booking.id))) ? 'given up' : 'unknown' };
}

const failReservationPayment: TypedDocumentNode<
  FailReservationPaymentMutation,
  FailReservationPaymentMutationVariables
> = gql`
  mutation failReservationPayment($failReservationPaymentId: Int!) {
    failReservationPayment(id: $failReservationPaymentId) { message succeeded }
  }
`;

/** Tells the server that the payment which a booking waits for will not come. Whether it heard; never rejects. */
async function abandonPayment(client: GraphQLClient, bookingId: number) {
  const answer = await client
    .mutate({
      mutation: failReservationPayment,
      variables: { failReservationPaymentId: bookingId },
      context: { skipGenericErrorHandler: true, timeoutMs: 20_000 },
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  const { done } = readMutationAnswer(answer);
  // The credits that it took are back. The balance may have been asked for in between.
  if (done) void refreshUserCache();
  else {
    Logger.ddReport({
      name: 'CheckoutFooter',
      message: `Error cancelling reservation ${bookingId}`,
      stacktrace: JSON.stringify(answer.error ?? answer.data, null, 4),
    });
  }
  return done;
}
