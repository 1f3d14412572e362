import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';

/** Nobody has paid for a request yet. */
export const GuestCancelBookingRequest = () => (
  <StepNotice
    icon={<LagunexSvg icon="Money" />}
    title="Your request will be cancelled and you won't be charged"
  >
    <NoticeText>Any pending charges will be cancelled within 7 days</NoticeText>
  </StepNotice>
);
