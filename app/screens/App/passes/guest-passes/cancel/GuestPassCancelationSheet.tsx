import { useEffect } from 'react';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { showError } from '@/core/toast/showError';
import { tellUndone } from '@/core/toast/tellRefusal';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getGuestPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { CancelationStep } from './CancelationStep';
import type { CancelationReason } from './cancelationReasons';
import { InformationStep } from './InformationStep';
import { ReasonStep } from './ReasonStep';
import { RefundStep } from './RefundStep';
import { SuccessStep } from './SuccessStep';
import { useCancelPass } from './useCancelPass';

type Props = {
  guestPass: GuestPass;
  /** Goes back to the first one once the sheet has gone: its owner sees to that. */
  cancelationStep: CancelationStep;
  setCancelationStep(step: CancelationStep): void;
  cancelationReason?: CancelationReason;
  setCancelationReason(reason?: CancelationReason): void;
  onDismiss(): void;
  /** The pass is cancelled, and the guest has read it. */
  onCompleted(): void;
  /** Whoever left meanwhile would not learn how it ended. */
  onCancelingChange?(isCanceling: boolean): void;
};

/** Takes a pass back that was never used, for all of its money. */
export function GuestPassCancelationSheet({
  guestPass,
  cancelationStep,
  setCancelationStep,
  cancelationReason,
  setCancelationReason,
  onDismiss,
  onCompleted,
  onCancelingChange,
}: Props) {
  const cancelPass = useCancelPass(guestPass.id);
  const attributes = getGuestPassTrackingAttributes(guestPass);
  const withReason = { ...attributes, canceledReason: cancelationReason };

  function close() {
    onDismiss();
    setCancelationReason(undefined);
  }

  function goOn() {
    SegmentService.client?.guestPressedCancelPassNext(withReason);
    const isInformed = cancelationStep !== CancelationStep.Information;
    setCancelationStep(isInformed ? CancelationStep.Refund : CancelationStep.Reason);
  }

  function leave() {
    SegmentService.client?.guestPressedCancelPassNevermind(attributes);
    if (cancelationStep === CancelationStep.Reason) setCancelationStep(CancelationStep.Information);
    else close();
  }

  const [confirm, isCanceling] = useSubmit(async () => {
    const hasSignedOut = watchSession();
    const outcome = await cancelPass(cancelationReason);
    if (hasSignedOut()) return;
    if (outcome.isUsed) {
      showError('You have booked with this Pass, so it can no longer be refunded.');
      return close();
    }
    if (tellUndone(outcome)) return;

    SegmentService.client?.guestConfirmedCancelPass(withReason);
    setCancelationStep(CancelationStep.Success);
    if (guestPass.creditsUsed > 0) void refreshUserCache();
  });

  useEffect(() => onCancelingChange?.(isCanceling), [isCanceling, onCancelingChange]);

  switch (cancelationStep) {
    case CancelationStep.Information:
      return <InformationStep guestPass={guestPass} onBack={close} onNext={goOn} onNevermind={leave} />;
    case CancelationStep.Reason:
      return (
        <ReasonStep
          reason={cancelationReason}
          onChoose={setCancelationReason}
          onBack={() => {
            setCancelationReason(undefined);
            setCancelationStep(CancelationStep.Information);
          }}
          onNext={goOn}
          onNevermind={leave}
        />
      );
    case CancelationStep.Refund:
      return (
        <RefundStep
          guestPass={guestPass}
          isCanceling={isCanceling}
          onBack={() => setCancelationStep(CancelationStep.Reason)}
          onConfirm={confirm}
          onNevermind={leave}
        />
      );
    case CancelationStep.Success:
      return (
        <SuccessStep
          guestPass={guestPass}
          onFinish={() => {
            onCompleted();
            setCancelationReason(undefined);
          }}
        />
      );
  }
}
