/*
 * Turns a booking into the label, colour and optional countdown of its badge. `describeStatus`
 * asks `findLook` for a look, then fills the date into its label. `findLook` tries an open change
 * request first, then the clock for a confirmed booking, and last the table by status; that order
 * decides which label wins.
 */
import { colors } from 'korvane';
import { writeInstant } from '@/components/utils/time/writeTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CHANGEABLE } from '@/domain/bookings/statusGroups';
import { currentStatus } from './currentStatus';
import { getLiveReservationStatus, type TimedReservation } from './getLiveReservationStatus';

export type DescribedReservation = TimedReservation & {
  status: number;
  user?: { id: string } | null;
  booking_update_request?: { requested_by?: { id: string } | null } | null;
};

/**
 * The label may still hold `{upcomingDate}` until `describeStatus` fills it in. A `countdownTo`
 * makes the badge show a running timer after the label.
 */
type Look = { label: string; color: string; countdownTo?: string | null };

const { 'text-tertiary': grey, 'red-500': red, 'accent-500': blue } = colors;
const CANCELLED: Look = { label: 'Canceled • {upcomingDate}', color: red };
const COMPLETED: Look = { label: 'Completed • {upcomingDate}', color: grey };

const LOOKS: Record<number, Look> = {
  [BookingStatuses.Pending]: { label: 'Pending', color: grey },
  [BookingStatuses.Declined]: { label: 'Declined', color: red },
  [BookingStatuses.Confirmed]: { label: '{upcomingDate}', color: blue },
  [BookingStatuses.PaymentFailed]: { label: 'Payment failed', color: red },
  [BookingStatuses.Cancelled]: CANCELLED,
  [BookingStatuses.Completed]: COMPLETED,
  [BookingStatuses.Empty]: { label: 'Inquiry', color: grey },
  [BookingStatuses.CancelledAdmin]: CANCELLED,
  [BookingStatuses.Expired]: { label: 'Expired', color: red },
  [BookingStatuses.PaymentProcessing]: { label: 'Payment processing', color: grey },
  [BookingStatuses.InquiryExpired]: { label: 'Expired inquiry', color: red },
  [BookingStatuses.CancelledAdminHost]: CANCELLED,
  [BookingStatuses.CancelledAdminGuest]: CANCELLED,
  [BookingStatuses.RejectedForAbuse]: CANCELLED,
  [BookingStatuses.PreApproved]: { label: 'Pre-approved', color: blue },
  /** The guest has yet to pay. */
  [BookingStatuses.Approved]: { label: 'Approved', color: blue },
};
/**
 * For a status that the table doesn't list. The table's type claims a look for any number, so the
 * compiler won't point out a missing one.
 */
const UNKNOWN: Look = { label: '{upcomingDate}', color: grey };

function findLook(reservation: DescribedReservation): Look {
  const { booking_update_request, user } = reservation;
  // Not the raw status: an approved booking whose end has passed counts as expired from here on,
  // for the change request as well as for the table.
  const status = currentStatus(reservation);
  const requesterId = booking_update_request?.requested_by?.id;
  if (requesterId && CHANGEABLE.includes(status)) {
    // The approval is awaited from the side that did not ask. With a guest of id 7, a request by 7
    // gives "Awaiting host approval", and one by 9 "Awaiting guest approval". Without a `user`,
    // the requester is taken for the host.
    const role = requesterId === user?.id ? 'host' : 'guest';
    return { label: `Awaiting ${role} approval`, color: red };
  }
  if (status === BookingStatuses.Confirmed) return lookOfConfirmed(reservation);
  return LOOKS[status] ?? UNKNOWN;
}

/**
 * The checks run from the most specific to the least, and the first that holds wins. A booking in
 * its last hour therefore shows "Ends in" rather than "Live", and one that has ended looks
 * completed even while its record still says confirmed.
 */
function lookOfConfirmed(reservation: DescribedReservation): Look {
  const { start_datetime_utc, end_datetime_utc } = reservation;
  const live = getLiveReservationStatus(reservation);
  if (live.didEnd) return COMPLETED;
  if (live.startsWithinTheNextHour)
    return { label: 'Starts in', color: blue, countdownTo: start_datetime_utc };
  if (live.endsWithinTheNextHour) return { label: 'Ends in', color: blue, countdownTo: end_datetime_utc };
  if (live.isLive) return { label: 'Live', color: blue };
  return { label: live.isToday ? 'Today' : '{upcomingDate}', color: blue };
}

/** A booking's status and moment as its badge tells them. */
export function describeStatus(reservation: DescribedReservation): Look {
  const { start_datetime_utc, poolPrivate } = reservation;
  const look = findLook(reservation);
  const date = writeInstant(start_datetime_utc, 'Jul 04', poolPrivate?.time_zone);
  // Copies the look, because the constants above are shared by all bookings and must keep their
  // placeholder. For a start on July 4, "Canceled • {upcomingDate}" becomes "Canceled • Jul 04"; a
  // label without the placeholder stays as it is.
  return { ...look, label: look.label.replace('{upcomingDate}', date) };
}
