/*
 * Asks the guest to confirm the cancellation, naming the refund that `describeRefund` works out
 * from the pass. It sends nothing itself: `onConfirm` hands over to the parent, which reports back
 * through `isCanceling` and `problem`.
 */
import { LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import type { GuestPass } from '@/domain/passes/passFragments';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { describeRefund } from '@/screens/App/passes/held-pass/describeRefund';

type Props = {
  guestPass: GuestPass;
  /**
   * Puts the confirm button into its loading state while the parent waits for an answer.
   */
  isCanceling: boolean;
  problem?: string;
  onBack(): void;
  onConfirm(): void;
  onNevermind(): void;
};

export function RefundStep({ guestPass, isCanceling, problem, onBack, onConfirm, onNevermind }: Props) {
  // Worked out on each render, so the figures follow the pass that is handed in.
  const { total, way } = describeRefund(guestPass);

  return (
    <StepFrame
      isCentred
      onBack={onBack}
      problem={problem}
      action={{
        preset: 'fullWidthSummerSun',
        text: 'Confirm cancellation',
        loading: isCanceling,
        onPress: onConfirm,
      }}
      onNevermind={onNevermind}
    >
      <StepNotice icon={<LagunexSvg icon="Money" />} title={`You will be refunded ${total}`}>
        <CentredText>{way}</CentredText>
        <NoticeText>Canceling is permanent and you will not be able to recover this Pass.</NoticeText>
      </StepNotice>
    </StepFrame>
  );
}
