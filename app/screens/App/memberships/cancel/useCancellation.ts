import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { OTHER_REASON } from '@/components/reasons/Reason';
import { PremiumStatus, PremiumType } from '@/core/enums/membership';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import { cancelPremium, pausePremium } from '@/screens/App/memberships/manage/manageDocuments';
import { canCancel, canPause, isOffSeason, isPaused } from '@/screens/App/memberships/manage/membershipState';
import { nivloSwitch, useMembershipChange } from '@/screens/App/memberships/manage/useMembershipChange';
import {
  type MembershipFigures,
  useMembershipFigures,
} from '@/screens/App/memberships/manage/useMembershipFigures';
import { CancellationStep } from './CancellationStep';

/** What a guest is offered in place of cancelling, if anything. */
function chooseOffer(membership: Premium, hasNivlo: boolean) {
  if (isPaused(membership)) return CancellationStep.CancelPaused;
  if (canPause(membership)) return CancellationStep.ShouldPause;
  const canSwitch = membership.type === PremiumType.REGULAR && membership.status === PremiumStatus.ACTIVE;
  return canSwitch && hasNivlo && isOffSeason() ? CancellationStep.SwitchToNivlo : undefined;
}

/** The steps that tell what cancelling takes, in their order. */
const warningsOf = ({ creditsLost, fees }: MembershipFigures) => [
  ...(creditsLost > 0 ? [CancellationStep.CreditsLost] : []),
  ...(fees > 0 ? [CancellationStep.FeesLost] : []),
];

const TOWARDS_REASONS = [CancellationStep.Information, CancellationStep.Reasons];

/** Moves through the steps, and sends what the guest decides. */
export function useCancellation(membership: Premium, closeSheet: () => void) {
  /** Why the last press has changed nothing, or that nobody can tell yet. */
  const [problem, setProblem] = useState('');
  const [steps, setSteps] = useState<readonly CancellationStep[]>([CancellationStep.Information]);
  const step = steps.at(-1) ?? CancellationStep.Information;
  const reasonRef = useRef<string>(undefined);
  const messageRef = useRef('');
  const { figures, hasFailed, load } = useMembershipFigures(membership.id);
  const hasNivlo = useFeatureFlag(FeatureFlags.NIVLO_PASS_UPSELL);
  const isBusy = usePaymentLock(({ isPaying }) => isPaying);
  const change = useMembershipChange();

  function goTo(next: readonly CancellationStep[]) {
    hideToast();
    setProblem('');
    // A step left behind is hidden with its field, and Android would leave the keyboard over the next one's buttons.
    Keyboard.dismiss();
    setSteps(next);
  }

  /** Without a success, the member stays on the step and reads why. */
  async function finish(request: ReturnType<typeof change>, done: CancellationStep) {
    const hasSignedOut = watchSession();
    setProblem('');
    const outcome = await request;
    if (hasSignedOut()) return;
    if (outcome.done) goTo([done]);
    else setProblem(outcome.message ?? 'Something went wrong. Please try again.');
    return outcome;
  }

  async function pause() {
    const request = change({ mutation: pausePremium, variables: {}, isMade: isPaused });
    const outcome = await finish(request, CancellationStep.Paused);
    // The member may have paused before: there is one pause in an off season, and only the server knows of one that has
    // ended.
    if (outcome?.isRefused && hasNivlo)
      setSteps([CancellationStep.Information, CancellationStep.SwitchToNivlo]);
  }

  const switchPass = () => finish(change(nivloSwitch), CancellationStep.WelcomeToNivlo);

  async function cancel() {
    // A visit may have been booked or have ended since the guest read what there is to lose.
    const latest = await load();
    if (!latest || !figures) return;
    const [warning] = warningsOf(latest);
    if (warning && (latest.creditsLost > figures.creditsLost || latest.fees > figures.fees)) {
      showToast({
        type: ToastTypes.INFO,
        text1: 'What you would lose has changed',
        text2: 'Please check it first.',
      });
      Keyboard.dismiss();
      return setSteps([...TOWARDS_REASONS, warning]);
    }
    const variables = {
      cancelPremiumId: membership.id,
      reason: reasonRef.current ?? '',
      reasonInputMessage: messageRef.current,
    };
    const isMade = (membershipNow: Premium) => !canCancel(membershipNow);
    return finish(change({ mutation: cancelPremium, variables, isMade }), CancellationStep.Success);
  }

  /** Leads to the next warning, or cancels after the last. */
  function goOn() {
    const next = figures && warningsOf(figures).find((warning) => !steps.includes(warning));
    if (next) goTo([...steps, next]);
    else void payOnce(cancel);
  }

  function leaveReasons() {
    if (!reasonRef.current) showError('Please select a reason');
    else if (reasonRef.current === OTHER_REASON && !messageRef.current.trim())
      showError('Please provide a reason');
    else goOn();
  }

  function onPrimary() {
    switch (step) {
      case CancellationStep.ShouldPause:
        return void payOnce(pause);
      case CancellationStep.SwitchToNivlo:
        return void payOnce(switchPass);
      case CancellationStep.Reasons:
        return leaveReasons();
      case CancellationStep.CreditsLost:
        return goOn();
      default:
        return closeSheet();
    }
  }

  function onSecondary() {
    if (step === CancellationStep.FeesLost) return void payOnce(cancel);
    // The reasons come up with none marked, so an earlier choice must not count.
    reasonRef.current = undefined;
    const offer = step === CancellationStep.Information ? chooseOffer(membership, hasNivlo) : undefined;
    goTo(offer ? [CancellationStep.Information, offer] : TOWARDS_REASONS);
  }

  function goBack() {
    if (isBusy) return;
    if (steps.length > 1) goTo(steps.slice(0, -1));
    else closeSheet();
  }

  return {
    step,
    steps,
    problem,
    figures,
    hasFailed,
    load,
    isBusy,
    reasonRef,
    messageRef,
    onPrimary,
    onSecondary,
    goBack,
  };
}
