import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { CANCELLED_BY_HOST, CHOOSE_REFUND } from '@/domain/refunds/refundTexts';

/** The guest has nothing left to cancel, and a refund to choose. */
export const GuestCancelledByHost = () => (
  <StepNotice icon={<LagunexSvg icon="VisitCancelled" />} title={CANCELLED_BY_HOST}>
    <NoticeText>{CHOOSE_REFUND}</NoticeText>
  </StepNotice>
);
