/*
 * Leads the guest through cancelling a pass, one step at a time, and sends the request at the end.
 * The costs are loaded first, and they decide which steps appear. The same costs go along with the
 * request; if the answer is neither 'canceled' nor 'failed', they are fetched again and the guest
 * starts over. Step, problem, reason and note live here, because the content below is remounted
 * with each step.
 */
import { colors, presets } from 'korvane';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ButtonProps, DoubleTapGuard, horizontalSpacing, LoadFailure } from '@/components';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import type { GuestPass } from '@/domain/passes/passFragments';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { BackControl } from '@/domain/passes/steps/BackControl';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { useChargeInfo } from '@/domain/passes/useChargeInfo';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import { cancelGuestPass } from '@/screens/App/passes/held-pass/cancelGuestPass';
import { describeRefund } from '@/screens/App/passes/held-pass/describeRefund';
import { type CancelStep, CancelStepBody } from './CancelStepBody';
import { isFullyRefunded } from './useCancelInfo';

const cancelStepButtons: Record<CancelStep, Pick<ButtonProps, 'preset' | 'text'>> = {
  intro: { preset: 'fullWidthPrimary', text: 'Continue' },
  forfeit: { preset: 'fullWidthSummerSun', text: 'Confirm cancellation' },
  reasons: { preset: 'fullWidthPrimary', text: 'Next' },
  charge: { preset: 'fullWidthSummerSun', text: 'Confirm cancellation' },
  success: { preset: 'fullWidthPrimary', text: 'Okay' },
};

type Props = {
  item: GuestPass;
  /** What the phone's back button does. */
  backRef?: Ref<() => void>;
  onBack(): void;
  onFinish(): void;
};

/** Cancels a pass, once the guest has read what that takes away and costs. */
export function MembershipCancel({ item, backRef, onBack, onFinish }: Props) {
  const client = useApolloClient();
  const { bottom } = useSafeAreaInsets();
  const { selectedPaymentMethod: card, setSelectedPaymentMethod: setCard } = usePaymentMethods();
  // Read from the shared payment store rather than kept here, so the button also shows as loading
  // while another payment has set it.
  const isCanceling = usePaymentLock((state) => state.isPaying);
  const { info, isLoading, problem: loadProblem, retry } = useChargeInfo(item.id);
  const [step, setStep] = useState<CancelStep>('intro');
  useSheetStep(step);
  const [refund, setRefund] = useState<string>();
  const [problem, setProblem] = useState('');
  const reason = useRef<string>(undefined);
  const note = useRef('');

  function startOver() {
    // The list of reasons will show none as chosen.
    reason.current = undefined;
    // Clears the message too, so whoever wants to show one after starting over has to set it
    // afterwards.
    setProblem('');
    setStep('intro');
  }

  // One way back for the phone's button and the controls on screen. After success it finishes,
  // from the first step or without costs it leaves, and from any other step it returns to the
  // first.
  function onNevermind() {
    if (step === 'success') onFinish();
    else if (step === 'intro' || !info) onBack();
    else startOver();
  }
  // Stands above the early return, as hooks must run in every render. With no dependency list it
  // hands out the function of the latest render, which knows the current step.
  useImperativeHandle(backRef, () => onNevermind);

  // Costs that are being asked for again are out of date.
  if (!info || isLoading) {
    // Loading is checked first, so a retry replaces the failure with the spinner. `step` survives
    // the wait.
    return (
      <View style={[styles.waiting, { paddingBottom: bottom + presets[3] }]}>
        <BackControl onPress={onBack} />
        {isLoading ? (
          <ActivityIndicator
            size="large"
            color={colors['text-tertiary']}
            accessibilityLabel="Loading"
            style={styles.spinner}
          />
        ) : (
          <LoadFailure message={loadProblem} onRetry={retry} />
        )}
      </View>
    );
  }

  // An arrow function in a constant, defined after the early return, so TypeScript still knows
  // that `info` is set. In `onContinue`, a function declaration, that knowledge is lost, hence the
  // `?.` there.
  const handleCancel = () =>
    payOnce(async () => {
      // Taken before the first wait and asked after each one, so an answer that comes after
      // signing out changes nothing here.
      const hasSignedOut = watchSession();
      const input = {
        guestPassId: item.id,
        cancelReason: reason.current,
        cancelNote: note.current,
        paymentSourceId: card && String(card.id),
      };
      const isRefunded = isFullyRefunded(item, info);
      const cancellation = await cancelGuestPass(client, input, { isRefunded, costs: info });
      if (hasSignedOut()) return;
      // The passes are fetched anew before success is shown. The user's cache is refreshed where a
      // full refund concerns a pass with used credits, and without waiting, so it doesn't delay
      // the last step.
      if (cancellation.outcome === 'canceled') {
        if (isRefunded) setRefund(describeRefund(item).outcome);
        await refetchPasses(client);
        if (hasSignedOut()) return;
        if (isRefunded && item.creditsUsed > 0) void refreshUserCache();
        return setStep('success');
      }
      // The guest stays on the same step and can try again from there.
      if (cancellation.outcome === 'failed') return setProblem(cancellation.message);
      // The message must follow `startOver`, which would otherwise wipe it.
      startOver();
      setProblem('What canceling means for your Pass has changed. Please look at it again.');
      retry();
    });

  // With 3 hours lost and no charge the path is intro, forfeit, reasons, then the request. With no
  // hours lost and a charge of 20 it is intro, reasons, charge, then the request. The last branch
  // thus serves both 'charge' and 'reasons' without a charge.
  function onContinue() {
    setProblem('');
    if (step === 'intro') setStep((info?.cancelHoursForfeited ?? 0) > 0 ? 'forfeit' : 'reasons');
    else if (step === 'forfeit') setStep('reasons');
    else if (step === 'reasons' && (info?.cancelCharges ?? 0) > 0) setStep('charge');
    else if (step === 'success') onFinish();
    else void handleCancel();
  }

  // Once cancelled, there is no step to go back to, so both ways back disappear from the screen.
  const isDone = step === 'success';
  return (
    <View style={{ paddingBottom: bottom }}>
      <DoubleTapGuard key={step}>
        <StepFrame
          isCentred={step !== 'intro' && step !== 'reasons'}
          onBack={isDone ? undefined : onNevermind}
          problem={problem}
          action={{ ...cancelStepButtons[step], loading: isCanceling, onPress: onContinue }}
          onNevermind={isDone ? undefined : onNevermind}
        >
          <CancelStepBody
            step={step}
            item={item}
            info={info}
            refund={refund}
            isCanceling={isCanceling}
            card={card}
            onChooseCard={setCard}
            reasonRef={reason}
            noteRef={note}
          />
        </StepFrame>
      </DoubleTapGuard>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  spinner: { paddingVertical: presets[7] },
});
