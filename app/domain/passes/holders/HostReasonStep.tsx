import { type ButtonProps, DoubleTapGuard } from '@/components';
import { PassReasons } from '@/domain/passes/steps/PassReasons';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { HOST_PASS_CANCEL_REASONS, type HostPassCancelReason } from './hostPassCancelReasons';

type Props = {
  title: string;
  reason?: HostPassCancelReason;
  onChoose(reason?: HostPassCancelReason): void;
  onBack(): void;
  /** The main button, which waits for a reason. */
  action: ButtonProps;
  markColor?: string;
};

/** Asks a host why they end a pass, or its sale. */
export const HostReasonStep = ({ reason, onBack, action, ...reasons }: Props) => (
  <StepFrame onBack={onBack} action={{ ...action, disabled: !reason }}>
    <DoubleTapGuard>
      <PassReasons {...reasons} reasons={HOST_PASS_CANCEL_REASONS} chosen={reason?.label} />
    </DoubleTapGuard>
  </StepFrame>
);
