import { NoticeText, StepNotice } from '@/components/text/StepNotice';

/** A host who cancels owes a full refund; a guest who does it for them may lose a part. */
export const GuestCancelDontCancel = () => (
  <StepNotice title={'\u26A0\uFE0F Don’t cancel if your host asks.'}>
    <NoticeText>
      If your host needs to cancel, they must cancel on their side. When you cancel, you risk losing part of
      your refund
    </NoticeText>
  </StepNotice>
);
