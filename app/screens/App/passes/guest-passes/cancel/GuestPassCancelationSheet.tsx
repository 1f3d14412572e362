import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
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
  sheetRef: RefObject<SheetHandle | null>;
  guestPass: GuestPass;
  /** The pass is cancelled, and the sheet has gone, however the guest closed it. */
  onCompleted(): void;
};

/** Takes a pass back that was never used, for all of its money. */
export function GuestPassCancelationSheet({ sheetRef, guestPass, onCompleted }: Props) {
  const isCanceling = usePaymentLock((state) => state.isPaying);
  const goBack = useRef<() => void>(null);
  const isCanceled = useRef(false);

  return (
    <CustomSheet
      isModal
      sheetRef={sheetRef}
      accessibilityLabel="Cancel Pass"
      enableDynamicResize
      useScrollView
      handleComponent={null}
      hideSpacing
      // Whoever left while it runs would not learn how it ended.
      enablePanDownToClose={!isCanceling}
      backdropBehavior={isCanceling ? 'none' : 'close'}
      onRequestClose={() => goBack.current?.()}
      // Only now: the list may lose this pass, and with it the sheet that told of the refund.
      onDismiss={() => {
        if (isCanceled.current) onCompleted();
      }}
    >
      <Steps
        guestPass={guestPass}
        backRef={goBack}
        close={() => sheetRef.current?.dismiss()}
        onCanceled={() => {
          isCanceled.current = true;
        }}
      />
    </CustomSheet>
  );
}

type StepsProps = {
  guestPass: GuestPass;
  /** What the phone's back button does. */
  backRef: Ref<() => void>;
  close(): void;
  onCanceled(): void;
};

/** They begin anew each time the sheet opens. */
function Steps({ guestPass, backRef, close, onCanceled }: StepsProps) {
  const client = useApolloClient();
  const isCanceling = usePaymentLock((state) => state.isPaying);
  const [step, setStep] = useState(CancelationStep.Information);
  const [reason, setReason] = useState<CancelationReason>();
  const attributes = getGuestPassTrackingAttributes(guestPass);
  const withReason = { ...attributes, canceledReason: reason };
  useSheetStep(step);

  function goBack() {
    if (isCanceling) return;
    if (step === CancelationStep.Reason) setReason(undefined);
    if (step === CancelationStep.Reason || step === CancelationStep.Refund) setStep(step - 1);
    else close();
  }
  useImperativeHandle(backRef, () => goBack);

  function goOn() {
    SegmentService.client?.guestPressedCancelPassNext(withReason);
    setStep(step + 1);
  }

  function leave() {
    SegmentService.client?.guestPressedCancelPassNevermind(attributes);
    if (step === CancelationStep.Reason) setStep(CancelationStep.Information);
    else close();
  }

  const confirm = () =>
    payOnce(async () => {
      const hasSignedOut = watchSession();
      const input = { guestPassId: guestPass.id, cancelReason: reason };
      const cancellation = await cancelGuestPass(client, input, { isRefunded: true });
      if (hasSignedOut()) return;
      if (cancellation.outcome === 'failed') return tellFailure(cancellation.message);
      if (cancellation.outcome === 'outdated') {
        tellFailure('You have booked with this Pass, so it can no longer be refunded.');
        return close();
      }
      SegmentService.client?.guestConfirmedCancelPass(withReason);
      onCanceled();
      setStep(CancelationStep.Success);
      if (guestPass.creditsUsed > 0) void refreshUserCache();
    });

  switch (step) {
    case CancelationStep.Information:
      return <InformationStep guestPass={guestPass} onBack={goBack} onNext={goOn} onNevermind={leave} />;
    case CancelationStep.Reason:
      return (
        <ReasonStep reason={reason} onChoose={setReason} onBack={goBack} onNext={goOn} onNevermind={leave} />
      );
    case CancelationStep.Refund:
      return (
        <RefundStep
          guestPass={guestPass}
          isCanceling={isCanceling}
          onBack={goBack}
          onConfirm={() => void confirm()}
          onNevermind={leave}
        />
      );
    case CancelationStep.Success:
      return <SuccessStep guestPass={guestPass} onFinish={close} />;
  }
}
