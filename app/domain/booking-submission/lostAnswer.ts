import { getInstantOfHour } from '@/components/utils/time/getInstantOfHour';
import { readSql } from '@/components/utils/time/readTime';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookingsOfGuestQuery, BookingsOfGuestQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { createUserStore } from '@/core/stores/createUserStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { abandonPayment } from './abandonPayment';
import type { Submission } from './Submission';

const bookingsOfGuest: TypedDocumentNode<BookingsOfGuestQuery, BookingsOfGuestQueryVariables> = gql`
  query bookingsOfGuest($input: GuestBookingsInput!) {
    guestBookings(input: $input) {
      data {
        id
        status
        start_datetime_utc
        end_datetime_utc
        is_instant_book
        expiration_limit
        poolPrivate { id }
      }
    }
  }
`;

type FoundBooking = BookingsOfGuestQuery['guestBookings']['data'][number];

/** "free": there is no booking, and nothing is paid. "given up": there was one, and nobody can pay it any more. */
export type Finding =
  { outcome: 'booked'; booking: FoundBooking } | { outcome: 'free' | 'given up' | 'unknown' };

/** The booking whose answer never came. The next press asks after it before it books anything. */
export const lostSubmission = createUserStore<{ submission?: Submission }>(() => ({}));

const STANDING = [
  BookingStatuses.Pending,
  BookingStatuses.Approved,
  BookingStatuses.Confirmed,
  BookingStatuses.Completed,
  BookingStatuses.PaymentProcessing,
];

const RECENT = { count: 20, status: 'Upcoming', sort: 'CreatedAtDesc' } as const;

/** The times say which booking it is. The phone's clock may be wrong, so when it was made says nothing. */
function isOf({ listing, choices }: Submission, booking: FoundBooking) {
  const { selectedDate, startTime = 0, endTime = 0 } = choices.bookingConfig;
  const at = (hours: number) => getInstantOfHour(selectedDate, hours, listing.time_zone);
  return (
    String(booking.poolPrivate.id) === String(listing.id) &&
    readSql(booking.start_datetime_utc) === at(startTime) &&
    readSql(booking.end_datetime_utc) === at(endTime)
  );
}

/** Finds out what became of a booking whose answer was lost. Never rejects. */
export const settleLostAnswer = (client: GraphQLClient, submission: Submission) =>
  findBooking(client, (booking) => isOf(submission, booking));

/** Looks for one of the guest's latest bookings, and gives it up if it waits for a payment. Never rejects. */
export async function findBooking(
  client: GraphQLClient,
  isWanted: (booking: FoundBooking) => boolean,
): Promise<Finding> {
  const answer = await askServer(client, bookingsOfGuest, { input: RECENT }, 'no-cache');
  if (!answer) return { outcome: 'unknown' };

  const booking = answer.guestBookings.data.find((each) => STANDING.includes(each.status) && isWanted(each));
  if (!booking) return { outcome: 'free' };
  if (booking.status !== BookingStatuses.PaymentProcessing) return { outcome: 'booked', booking };
  // Its secret was lost with the answer, so nobody can pay it any more.
  return { outcome: (await abandonPayment(client, Number(booking.id))) ? 'given up' : 'unknown' };
}
