/*
 * Walks the guest through cancelling a pass with a full refund: what it means, the reason, the
 * amount, and the confirmation that it is done. The owner holds the step and the reason, while the
 * sheet itself holds the last failure message. `goOn` and `leave` move between steps, and
 * `confirm` sends the cancellation under the payment lock. Success is reached through `confirm`
 * alone, and `onCompleted` waits until the guest presses Okay there.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DoubleTapGuard, LagunexSvg } from '@/components';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { CentredText } from '@/components/text/CentredText';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';
import { PassAndListingInfo } from '@/domain/passes/guest-pass/PassAndListingInfo';
import type { GuestPass } from '@/domain/passes/passFragments';
import { DoneStep } from '@/domain/passes/steps/DoneStep';
import { PassReasons } from '@/domain/passes/steps/PassReasons';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { getGuestPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import { tellFailure } from '@/domain/payments/tellFailure';
import { cancelGuestPass } from '@/screens/App/passes/held-pass/cancelGuestPass';
import {
  describeLostHours,
  describeRefund,
  FULL_REFUND,
  getCarriedHours,
} from '@/screens/App/passes/held-pass/describeRefund';
import { CancelationStep } from './CancelationStep';
import { CANCELATION_REASONS, type CancelationReason } from './cancelationReasons';

type Props = {
  guestPass: GuestPass;
  /** Goes back to the first one once the sheet has gone: its owner sees to that. */
  cancelationStep: CancelationStep;
  setCancelationStep(step: CancelationStep): void;
  /**
   * Undefined until the guest has chosen one, which keeps Next disabled on the reason step.
   */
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
  // Read from the shared payment lock instead of local state, so the confirm button shows as
  // loading for as long as that lock reports a payment.
  const isCanceling = usePaymentLock((state) => state.isPaying);
  // Message of the last failed attempt, shown on the refund step. It is cleared by a new attempt,
  // by going back and by closing, so that it does not outlive the attempt it tells of.
  const [problem, setProblem] = useState('');
  const attributes = getGuestPassTrackingAttributes(guestPass);
  const withReason = { ...attributes, canceledReason: cancelationReason };

  // Clears the message and the reason but not the step, which is left to the owner: setting it
  // here could show the first step while the sheet is still leaving.
  function close() {
    onDismiss();
    setProblem('');
    setCancelationReason(undefined);
  }

  // Serves the Next button of the first two steps: Information leads to Reason, and Reason leads
  // to Refund.
  function goOn() {
    SegmentService.client?.guestPressedCancelPassNext(withReason);
    const isInformed = cancelationStep !== CancelationStep.Information;
    setCancelationStep(isInformed ? CancelationStep.Refund : CancelationStep.Reason);
  }

  // On the reason step this goes back one step and keeps the reason, whereas the back button there
  // clears it. On the information and refund steps it closes the sheet.
  function leave() {
    SegmentService.client?.guestPressedCancelPassNevermind(attributes);
    if (cancelationStep === CancelationStep.Reason) setCancelationStep(CancelationStep.Information);
    else close();
  }

  // Runs inside `payOnce`, the same lock that `isCanceling` reads. `ManagePassesScreen` also
  // checks that module's `isPaying` and does not reload on return while it is true.
  const confirm = () =>
    payOnce(async () => {
      setProblem('');
      // Has to start before the request, since the function it returns is asked afterwards whether
      // the guest has signed out in the meantime.
      const hasSignedOut = watchSession();
      const input = { guestPassId: guestPass.id, cancelReason: cancelationReason };
      const cancellation = await cancelGuestPass(client, input, { isRefunded: true });
      // Comes before the outcome is looked at, so a late answer neither shows a message nor moves
      // the step for a guest who has left.
      if (hasSignedOut()) return;
      // Stays on the refund step with the message, where the guest can confirm again.
      if (cancellation.outcome === 'failed') return setProblem(cancellation.message);
      // The pass was booked with in the meantime, so trying again would not help. The message goes
      // through `tellFailure` because the sheet, and its own place for problems, closes right
      // after.
      if (cancellation.outcome === 'outdated') {
        tellFailure('You have booked with this Pass, so it can no longer be refunded.');
        return close();
      }
      // Tracked after the failed and outdated outcomes have returned, so the event stands for
      // cancellations that went through.
      SegmentService.client?.guestConfirmedCancelPass(withReason);
      setCancelationStep(CancelationStep.Success);
      // The cached user is refreshed only if credits went into the pass. It is not awaited, so the
      // success step and the release of the lock do not wait for it.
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
              // Going back drops the choice, so the guest starts the reason step afresh next time.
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
              // Only the message goes; the reason stays chosen when the guest returns to that
              // step.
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
              // Finishes through `onCompleted` and not `close`, so `onDismiss` is not called from
              // here. The reason is cleared for the next use of the sheet.
              onCompleted();
              setCancelationReason(undefined);
            }}
          />
        );
    }
  }

  // The key changes with the step, so React mounts a new guard and a new step each time. State
  // kept inside a step is therefore lost on leaving it, which is why the reason and the problem
  // live further up.
  return <DoubleTapGuard key={cancelationStep}>{drawStep()}</DoubleTapGuard>;
}

type InformationStepProps = { guestPass: GuestPass; onBack(): void; onNext(): void; onNevermind(): void };

/**
 * Back and Nevermind both close the sheet from this step, but only Nevermind is tracked.
 */
const InformationStep = ({ guestPass, onBack, onNext, onNevermind }: InformationStepProps) => (
  <StepFrame
    onBack={onBack}
    action={{ preset: 'fullWidthPrimary', text: 'Next', onPress: onNext }}
    onNevermind={onNevermind}
  >
    <Text role="heading" preset="title-3" weight="bold">
      Cancel Pass
    </Text>
    <MembershipWarningCard mode="success" title={FULL_REFUND.title} strings={[FULL_REFUND.terms]} />
    <View style={styles.pass}>
      <PassAndListingInfo guestPass={guestPass} hideFinalBorder />
    </View>
  </StepFrame>
);

type ReasonStepProps = {
  reason?: CancelationReason;
  onChoose(reason?: CancelationReason): void;
  onBack(): void;
  onNext(): void;
  onNevermind(): void;
};

/**
 * `PassReasons` takes objects with a label. They are built once, outside the component, so they
 * stay the same between renders.
 */
const REASONS = CANCELATION_REASONS.map((label) => ({ label }));

/**
 * The list hands back a whole entry or nothing, and only its label is passed on. Nothing becomes
 * an undefined reason, which disables Next again.
 */
const ReasonStep = ({ reason, onChoose, onBack, onNext, onNevermind }: ReasonStepProps) => (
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

type RefundStepProps = {
  guestPass: GuestPass;
  isCanceling: boolean;
  problem?: string;
  onBack(): void;
  onConfirm(): void;
  onNevermind(): void;
};

function RefundStep({ guestPass, isCanceling, problem, onBack, onConfirm, onNevermind }: RefundStepProps) {
  const { total, way } = describeRefund(guestPass);
  const carriedHours = getCarriedHours(guestPass);
  // The note on lost hours appears only above 0: with 3 carried hours it is added under the
  // refund, with 0 it is left out.
  const lost = carriedHours > 0 ? describeLostHours(carriedHours) : undefined;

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
        {lost && <NoticeText>{`${lost.title}. ${lost.text}`}</NoticeText>}
        <NoticeText>Canceling is permanent and you will not be able to recover this Pass.</NoticeText>
      </StepNotice>
    </StepFrame>
  );
}

/**
 * Takes its text from `describeRefund`, as the refund step does, so what was announced and what is
 * confirmed come from one place.
 */
const SuccessStep = ({ guestPass, onFinish }: { guestPass: GuestPass; onFinish(): void }) => (
  <DoneStep
    title="Your pass has been canceled"
    text={describeRefund(guestPass).outcome}
    action={{ preset: 'fullWidthPrimary', text: 'Okay', onPress: onFinish }}
  />
);

const styles = StyleSheet.create({
  pass: {
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
});
