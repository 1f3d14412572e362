import { millisecondsInHour } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import { BookingService } from '@/domain/bookings/BookingService';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { CANCELLED, CHANGEABLE, endedUnpaid, STAYS } from '@/domain/bookings/statusGroups';
import { awaitsRefundChoice } from '@/domain/reservations/cancellation/awaitsRefundChoice';
import { isForfeited, isRefundOpen } from '@/domain/reservations/cancellation/findRefundProblem';
import { isRefunded } from '@/domain/reservations/cancellation/readRefund';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasDepositNews } from './describeOwnDeposit';

type Planned = Pick<
  Reservation,
  | 'status'
  | 'booking_status'
  | 'start_datetime_utc'
  | 'end_datetime_utc'
  | 'is_in_refund_window'
  | 'security_deposit'
  | 'cancelled_by_role'
  | 'booking_host_cancellation'
  | 'cancelRefund'
  | 'confirmed_at'
>;
type Viewer = { isHost: boolean; isPrime: boolean };

const AHEAD: readonly number[] = [
  BookingStatuses.Pending,
  BookingStatuses.Approved,
  BookingStatuses.Confirmed,
  BookingStatuses.Empty,
  BookingStatuses.PreApproved,
  BookingStatuses.PaymentProcessing,
];
/** Asked for, or paid. */
const BOOKED: readonly number[] = [
  BookingStatuses.Pending,
  BookingStatuses.Approved,
  BookingStatuses.Confirmed,
  BookingStatuses.PaymentProcessing,
];

/** Some come late. */
const isOnTheWay = (start: string) => {
  const hoursToStart = (readSql(start) - Date.now()) / millisecondsInHour;
  return hoursToStart < 24 && hoursToStart > -1;
};

/** The guest has the money, or is about to. */
const hasGoneBack = (reservation: Planned) =>
  reservation.cancelled_by_role === 'Host' || isRefunded(reservation);

/** What there is to tell and to do about a booking in its state, for whoever looks at it. */
export function planDetails(reservation: Planned, { isHost, isPrime }: Viewer) {
  const { status, start_datetime_utc, end_datetime_utc } = reservation;
  const hasEnded = readSql(end_datetime_utc) < Date.now();
  const hasBegun = readSql(start_datetime_utc) < Date.now();
  const isAhead = AHEAD.includes(status) && !hasEnded;
  const isStay = STAYS.includes(status);
  const cameToNothing = endedUnpaid(reservation);
  const hasRefund = !CANCELLED.includes(status) && isRefunded(reservation);

  return {
    /** It may still happen, or is happening. */
    isAhead,
    mayChooseRefund: isPrime && awaitsRefundChoice(reservation),
    /** Only who has paid may use it. */
    mayKnowTheWayIn: isStay,
    showsMap: isStay || (!isHost && isAhead),
    /** Hosts know their own house. */
    showsArrival: !isHost && (isStay || isAhead),
    /** The guest is expected, and so looks for the place before the price. */
    isComing: !isHost && isStay && isAhead,
    /** What the guest looks for now is the way there. */
    isArriving: !isHost && isStay && !hasEnded && isOnTheWay(start_datetime_utc),
    /** Of an expired request it reads that nothing is due. A question without hours has none yet. */
    showsPrice:
      status === BookingStatuses.Expired ||
      !(!end_datetime_utc || cameToNothing || (isHost && hasGoneBack(reservation))),
    showsAmenities: !cameToNothing,
    showsDeposit:
      isStay &&
      (isHost ? !!reservation.security_deposit : isPrime && hasDepositNews(reservation.security_deposit)),
    showsPolicy: isPrime && BOOKED.includes(status) && !hasBegun,
    mayChange: (isHost || isPrime) && !hasEnded && CHANGEABLE.includes(status),
    mayAnswer: isHost && status === BookingStatuses.Pending && !hasBegun,
    mayCancelAsGuest: isPrime && !isHost && BookingService.isAvailableToCancel(reservation),
    mayCancelAsHost: isHost && !hasBegun && BookingService.isAvailableToCancelByHost({ reservation }),
    /** A cancelled one tells of it in its notice. */
    showsRefund: (isHost || isPrime) && hasRefund,
    refund: {
      isOffered:
        !hasRefund &&
        (isHost
          ? isStay || isForfeited(reservation)
          : isPrime && isStay && hasBegun && reservation.is_in_refund_window),
      isOpen: isRefundOpen(reservation, isHost),
    },
  };
}
