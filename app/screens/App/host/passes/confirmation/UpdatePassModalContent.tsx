import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { StepFrame } from '@/domain/passes/steps/StepFrame';

type Props = {
  /** Whoever holds the pass has to agree to them. */
  hasNewTerms: boolean;
  onConfirm(): void;
  onDismiss(): void;
};

const KEPT = 'Changes to Passes affect new purchases only; existing Passholders keep initial terms';

/** What a change means for whoever holds the pass. */
export const UpdatePassModalContent = ({ hasNewTerms, onConfirm, onDismiss }: Props) => (
  <StepFrame
    isCentred
    action={{ preset: 'fullWidthPrimary', text: 'Update Pass', onPress: onConfirm }}
    onNevermind={onDismiss}
  >
    <StepNotice title="Confirm your changes">
      <NoticeText>
        {hasNewTerms
          ? `${KEPT} until their month ends, and renew only if they accept the new ones.`
          : `${KEPT}.`}
      </NoticeText>
    </StepNotice>
  </StepFrame>
);
