import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { type CancelledBooking, describeCancelled } from './describeCancelled';

export function GuestCancelSuccess(booking: CancelledBooking) {
  const { outcome, hours } = describeCancelled(booking);
  return (
    <StepNotice icon={<LagunexSvg icon="VisitCancelled" />} title="Your booking has been canceled.">
      {!!outcome && <NoticeText>{outcome}</NoticeText>}
      {!!hours && <NoticeText>{hours}</NoticeText>}
    </StepNotice>
  );
}
