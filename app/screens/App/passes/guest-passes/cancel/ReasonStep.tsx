/*
 * Lets the guest pick one of the fixed reasons, and holds Next back until one is chosen. The
 * choice belongs to the parent: it comes in as `reason` and goes out through `onChoose`.
 */
import { PassReasons } from '@/domain/passes/steps/PassReasons';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { CANCELATION_REASONS, type CancelationReason } from './cancelationReasons';

type Props = {
  reason?: CancelationReason;
  /**
   * Called with undefined when the choice is cleared, which disables Next again.
   */
  onChoose(reason?: CancelationReason): void;
  onBack(): void;
  onNext(): void;
  onNevermind(): void;
};

/**
 * Built once for the module, so the array stays the same object from render to render.
 */
const REASONS = CANCELATION_REASONS.map((label) => ({ label }));

export const ReasonStep = ({ reason, onChoose, onBack, onNext, onNevermind }: Props) => (
  <StepFrame
    onBack={onBack}
    action={{ preset: 'fullWidthPrimary', text: 'Next', disabled: !reason, onPress: onNext }}
    onNevermind={onNevermind}
  >
    <PassReasons
      title="What’s your reason for canceling?"
      reasons={REASONS}
      chosen={reason}
      onChoose={(next) => onChoose(next?.label)}
    />
  </StepFrame>
);
