/*
 * Chooses the words and colour of a booking's pill by a fixed order of questions. Today's mark
 * comes first, then the looks that hang on the status alone, and a confirmed booking is left to
 * its change request and the clock.
 */
import { colors } from 'korvane';
import { readSql } from '@/components/utils/time/readTime';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CANCELLED } from '@/domain/bookings/statusGroups';

type Owned = { user?: { id: string } | null };

type LabelledBooking = {
  status?: number | null;
  end_datetime_utc?: string | null;
  /** The records of the change flow call the listing `pool`. */
  poolPrivate?: Owned | null;
  pool?: Owned | null;
  booking_update_request?: { requested_by?: { id: string } | null } | null;
};

type Look = { statusLabel: string; statusColor: string };

const { 'text-secondary': grey, 'red-500': red, 'green-500': green, 'accent-500': blue } = colors;
const look = (statusLabel: string, statusColor: string = grey): Look => ({ statusLabel, statusColor });

/**
 * Confirmed has no entry, as its look also depends on the request and the end.
 */
const LOOKS: Partial<Record<number, Look>> = {
  [BookingStatuses.Approved]: look('APPROVED! - CLICK TO CONFIRM'),
  [BookingStatuses.Declined]: look('REQUEST DECLINED', red),
  [BookingStatuses.PaymentFailed]: look('PAYMENT FAILED', red),
  [BookingStatuses.Cancelled]: look('CANCELLED'),
  [BookingStatuses.Completed]: look('PAST BOOKING'),
  [BookingStatuses.Empty]: look(''),
  [BookingStatuses.PreApproved]: look('PRE APPROVED'),
  9: look('PRE APPROVED'),
  [BookingStatuses.CancelledAdmin]: look('CANCELLED'),
  [BookingStatuses.Expired]: look('EXPIRED', red),
};

/** A booking that was called off is not marked as today's. */
const CALLED_OFF: readonly number[] = [
  BookingStatuses.Declined,
  BookingStatuses.PaymentFailed,
  BookingStatuses.Expired,
  ...CANCELLED,
];

/** The pill of a booking, in capitals. */
export function getReservationLabelAndColor(booking: LabelledBooking, isToday: boolean): Look {
  const status = booking.status ?? BookingStatuses.Pending;
  // An end at this very moment does not count as passed yet.
  const hasEnded = readSql(booking.end_datetime_utc) < Date.now();
  const requesterId = booking.booking_update_request?.requested_by?.id;

  // An open request keeps this mark away, or nobody would see that an answer is awaited.
  if (isToday && !requesterId && !hasEnded && !CALLED_OFF.includes(status)) return look('TODAY', blue);
  if (status !== BookingStatuses.Confirmed) return LOOKS[status] ?? look('PENDING');
  if (requesterId) {
    // The side that did not ask has to approve: with host 9, a request by 9 awaits the guest and
    // one by 1 the host. Without a known host it reads HOST.
    const hostId = (booking.poolPrivate ?? booking.pool)?.user?.id;
    return look(`AWAITING ${requesterId === hostId ? 'GUEST' : 'HOST'} APPROVAL`, red);
  }
  return hasEnded ? look('RECENTLY COMPLETED') : look('UPCOMING', green);
}
