import { useState } from 'react';
import { DoubleTapGuard } from '@/components';
import { useSheetStep } from '@/components/sheet/useSheetStep';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getGuestPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import { tellFailure } from '@/domain/payments/tellFailure';
import { cancelGuestPass } from '@/screens/App/passes/held-pass/cancelGuestPass';
import { CancelationStep } from './CancelationStep';
import type { CancelationReason } from './cancelationReasons';
import { InformationStep } from './InformationStep';
import { ReasonStep } from './ReasonStep';
import { RefundStep } from './RefundStep';
import { SuccessStep } from './SuccessStep';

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
}: Props) {
  useSheetStep(cancelationStep);
  const client = useApolloClient();
  const isCanceling = usePaymentLock((state) => state.isPaying);
  const [problem, setProblem] = useState('');
  const attributes = getGuestPassTrackingAttributes(guestPass);
  const withReason = { ...attributes, canceledReason: cancelationReason };

  function close() {
    onDismiss();
    setProblem('');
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

  const confirm = () =>
    payOnce(async () => {
      setProblem('');
      const hasSignedOut = watchSession();
      const input = { guestPassId: guestPass.id, cancelReason: cancelationReason };
      const cancellation = await cancelGuestPass(client, input, { isRefunded: true });
      if (hasSignedOut()) return;
      if (cancellation.outcome === 'failed') return setProblem(cancellation.message);
      if (cancellation.outcome === 'outdated') {
        tellFailure('You have booked with this Pass, so it can no longer be refunded.');
        return close();
      }
      SegmentService.client?.guestConfirmedCancelPass(withReason);
      setCancelationStep(CancelationStep.Success);
      if (guestPass.creditsUsed > 0) void refreshUserCache();
    });

  function drawStep() {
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
            problem={problem}
            onBack={() => {
              setProblem('');
              setCancelationStep(CancelationStep.Reason);
            }}
            onConfirm={() => void confirm()}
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

  return <DoubleTapGuard key={cancelationStep}>{drawStep()}</DoubleTapGuard>;
}
