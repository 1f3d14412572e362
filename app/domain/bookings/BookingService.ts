/*
 * Answers questions about a booking from its status, party size and times, without changing
 * anything. The answers on expiry and cancelling also depend on the current time, so they can
 * change between two calls. `HelperService` builds on these rules, which is why the time reader is
 * imported from its own module here: going through `HelperService` would make the imports
 * circular.
 */
import { parseISO } from 'date-fns/parseISO';
import { setHours } from 'date-fns/setHours';
import { readSql } from '@/components/utils/time/readTime';
import { LARGE_PARTY_GUEST_COUNT } from '@/core/constants';
import { BookingStatuses } from './BookingStatuses';
import { getFormattedTime } from './getFormattedTime';

type InstantTerms = {
  default_instant_booking?: boolean | null;
  /** The largest party that needs no answer from the host. */
  instant_group_size: number;
  max_guests: number;
};

type BookedTime = {
  status: number;
  date: string;
  /** When its last hour begins. */
  to: string;
};

type Start = { start_datetime_utc?: string | null };
type Cancellable = Start & { status: number; booking_status?: string | number | null };

const { Pending, Approved, Confirmed } = BookingStatuses;

function isStartTimePassed({ start_datetime_utc }: Start) {
  return readSql(start_datetime_utc) < Date.now();
}

/** What may still be done with a booking, and on which terms. */
export const BookingService = {
  // The smaller limit wins: a group size of 6 with a maximum of 4 lets only 4 book instantly.
  // Without a listing the answer is false.
  isInstant: (listing?: InstantTerms | null, adults = 0, children = 0, infants = 0, pets = 0) =>
    !!listing?.default_instant_booking &&
    adults + children + infants + pets <= Math.min(listing.instant_group_size, listing.max_guests),

  /** Whether its time went by before it was paid. */
  isExpiredBooking({ status, date, to }: BookedTime) {
    // A last hour of 23:00 gives 24, which `setHours` carries over to midnight of the next day. An
    // unreadable time gives an invalid date, whose NaN makes the comparison below false, so the
    // booking does not count as expired.
    const end = setHours(parseISO(date), Math.trunc(getFormattedTime(to).timeNumber + 1));
    return status === Approved && end.getTime() < Date.now();
  },

  // The large charge replaces the normal one instead of adding to it, and applies from the
  // threshold itself.
  getServiceCharge: (
    adults: number,
    children: number,
    infants: number,
    pets: number,
    charge: number,
    largePartyCharge: number,
  ) => (adults + children + infants + pets >= LARGE_PARTY_GUEST_COUNT ? largePartyCharge : charge),

  // Unlike the guest, the host cannot cancel a pending booking, but may cancel after the start.
  isAvailableToCancelByHost: ({ reservation }: { reservation?: { status: number } | null }) =>
    !!reservation && [Approved, Confirmed].includes(reservation.status),

  isAvailableToCancel: (booking?: Cancellable | null) =>
    !!booking?.booking_status &&
    !isStartTimePassed(booking) &&
    [Pending, Approved, Confirmed].includes(booking.status),

  isStartTimePassed,
};
