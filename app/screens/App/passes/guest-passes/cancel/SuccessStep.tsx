import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { GuestPass } from '@/domain/passes/passFragments';
import { RingedCheck } from '@/domain/passes/steps/RingedCheck';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { describeRefund } from '@/screens/App/passes/held-pass/describeRefund';

const TITLE = 'Your pass has been canceled';

export function SuccessStep({ guestPass, onFinish }: { guestPass: GuestPass; onFinish(): void }) {
  useAnnouncement(TITLE);

  return (
    <StepFrame isCentred action={{ preset: 'fullWidthBlack', text: 'Okay', onPress: onFinish }}>
      <StepNotice icon={<RingedCheck />} title={TITLE}>
        <NoticeText>{describeRefund(guestPass).outcome}</NoticeText>
      </StepNotice>
    </StepFrame>
  );
}
