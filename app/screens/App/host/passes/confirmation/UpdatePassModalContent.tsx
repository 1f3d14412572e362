import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { StepFrame } from '@/domain/passes/steps/StepFrame';

type Props = { onConfirm(): void; onDismiss(): void };

/** Asks for a confirmation before a pass on sale changes. */
export const UpdatePassModalContent = ({ onConfirm, onDismiss }: Props) => (
  <StepFrame
    isCentred
    action={{ preset: 'fullWidthPrimary', text: 'Update Pass', onPress: onConfirm }}
    onNevermind={onDismiss}
  >
    <StepNotice title="Confirm your changes">
      <NoticeText>
        Changes to Passes affect new purchases only; existing Passholders keep initial terms until their month
        ends, and renew only if they accept the new ones.
      </NoticeText>
    </StepNotice>
  </StepFrame>
);
