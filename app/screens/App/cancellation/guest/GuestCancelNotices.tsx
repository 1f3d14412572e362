import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { readPayments, writeCredits } from '@/domain/refunds/readPayments';
import { CANCELLED_BY_HOST, CHOOSE_REFUND } from '@/domain/refunds/refundTexts';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { type CancelledBooking, describeCancelled } from './describeCancelled';

// The steps of a cancellation that have something to say and nothing to choose.

/** Nobody has paid for it yet. Only credits are taken at once. */
export function GuestCancelBookingRequest({ reservation }: { reservation: Reservation }) {
  const what = reservation.status === BookingStatuses.Pending ? 'request' : 'booking';
  const { credits } = readPayments(reservation);
  return (
    <StepNotice
      icon={<LagunexSvg icon="Money" />}
      title={`Your ${what} will be cancelled and you won't be charged`}
    >
      <NoticeText>Any pending charges will be cancelled within 7 days</NoticeText>
      {credits > 0 && (
        <NoticeText>
          {`The ${writeCredits(credits)} in credits that you used come back immediately`}
        </NoticeText>
      )}
    </StepNotice>
  );
}

export const GuestCancelFree = () => (
  <StepNotice icon={<LagunexSvg icon="VisitCancelled" />} title="Continue with cancellation">
    <NoticeText>No charges were made for this reservation.</NoticeText>
  </StepNotice>
);

/** A host who cancels owes a full refund; a guest who does it for them may lose a part. */
export const GuestCancelDontCancel = () => (
  <StepNotice title={'\u26A0\uFE0F Don’t cancel if your host asks.'}>
    <NoticeText>
      If your host needs to cancel, they must cancel on their side. When you cancel, you risk losing part of
      your refund
    </NoticeText>
  </StepNotice>
);

/** The host has cancelled meanwhile. The guest has nothing left to cancel, but a refund to choose. */
export const GuestCancelledByHost = () => (
  <StepNotice icon={<LagunexSvg icon="VisitCancelled" />} title={CANCELLED_BY_HOST}>
    <NoticeText>{CHOOSE_REFUND}</NoticeText>
  </StepNotice>
);

export const GuestCancelSuccess = (booking: CancelledBooking) => (
  <StepNotice
    icon={<LagunexSvg icon="VisitCancelled" />}
    title={booking.outcome.cancelledBy === 'host' ? CANCELLED_BY_HOST : 'Your booking has been canceled.'}
  >
    {describeCancelled(booking).map((line) => (
      <NoticeText key={line}>{line}</NoticeText>
    ))}
  </StepNotice>
);
