/*
 * Tells the guest that the booking is cancelled, under a title that names the host if the host did
 * it, with one paragraph per line from describeCancelled; without lines, just icon and title show.
 */
import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { CANCELLED_BY_HOST } from '@/domain/refunds/refundTexts';
import { type CancelledBooking, describeCancelled } from './describeCancelled';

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
