/*
 * Leads the host through taking a pass off sale: a confirmation, a reason and a closing message.
 * The owner holds the current step and the busy flag, while the chosen reason is kept here.
 * Submitting the reason fetches the pass, deactivates it by the fetched id, and moves to the
 * closing message only if the server accepts. Analytics events go out when the host backs out at
 * the first step, submits a reason, and succeeds.
 */
import { colors } from 'korvane';
import pluralize from 'pluralize';
import { useState } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { PassChange } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { HostReasonStep } from '@/domain/passes/holders/HostReasonStep';
import type { HostPassCancelReason } from '@/domain/passes/holders/hostPassCancelReasons';
import { hostPassName } from '@/domain/passes/host/hostPassName';
import type { TypedPassType } from '@/domain/passes/host/passesDefaults';
import { DoneStep } from '@/domain/passes/steps/DoneStep';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';

/**
 * Success is set only after an accepted deactivation. The other two lead to each other, forwards
 * and back.
 */
export enum DeactivationStep {
  Confirmation = 0,
  Reason = 1,
  Success = 2,
}

type Props = {
  passType: TypedPassType;
  listingID: number;
  /** How many hold the pass, if that is known. */
  numberOfPurchasers?: number;
  onDismiss(): void;
  /** Called once the pass is off sale and the host has read so. */
  onCompleted(): void;
  /** The sheet's owner goes back to the first step once the sheet has closed. */
  deactivationStep: DeactivationStep;
  /**
   * The step shown is the owner's state, so nothing moves on screen unless the owner passes the
   * new step back.
   */
  setDeactivationStep(step: DeactivationStep): void;
  /** While this is on, the sheet's owner keeps it open. */
  isDeactivating: boolean;
  setIsDeactivating(isDeactivating: boolean): void;
};

/** Ends the sale of a pass. Its holders keep it. */
export function PassDeactivationSheet({
  passType,
  listingID,
  numberOfPurchasers,
  onDismiss,
  onCompleted,
  deactivationStep,
  setDeactivationStep,
  isDeactivating,
  setIsDeactivating,
}: Props) {
  useSheetStep(deactivationStep);
  const [reason, setReason] = useState<HostPassCancelReason>();
  const { getPassByType, fetchPass, deactivatePass } = usePasses(listingID);
  const pass = getPassByType(passType);
  // Stays undefined as long as no pass of this type is found. Spreading it into an event then adds
  // nothing.
  const attributes = pass && getHostPassTrackingAttributesForCurrentHost(pass);

  const [deactivate] = useSubmit(async (isInFront) => {
    // Both are needed: the reason supplies the survey's tracking value and the label that is sent
    // with the mutation.
    if (!pass || !reason) return;
    SegmentService.client?.hostSubmittedPassChangeSurvey({
      ...attributes,
      cancellationReason: reason.tracking,
      passChange: PassChange.Deactivation,
    });
    // Started before the first await, so that a sign-out during either of the two requests is
    // noticed.
    const hasSignedOut = watchSession();
    setIsDeactivating(true);
    // The id sent below comes from this result and not from the pass found at render. Without a
    // result the mutation is never sent, and the host stays on the reason step.
    const stored = await fetchPass(passType);
    const answer =
      stored &&
      (await deactivatePass({
        variables: { input: { passId: stored.id, deactivationReason: reason.label } },
      }));
    // Cleared before the outcome is judged, so that the early return below doesn't leave the
    // button loading and the sheet held open.
    setIsDeactivating(false);
    // The order matters: after a sign-out the check stops before tellRefusal, so no message about
    // the earlier session's request appears.
    if (!answer || hasSignedOut() || tellRefusal(answer, { words: 'Something went wrong', doneType: 'Pass' }))
      return;
    // Counted even if the host has moved elsewhere, as the pass is off sale by then. Only the
    // change of step depends on being in front.
    SegmentService.client?.hostConfirmedDeactivatePass(attributes);
    if (isInFront()) setDeactivationStep(DeactivationStep.Success);
  });

  switch (deactivationStep) {
    case DeactivationStep.Confirmation:
      return (
        <StepFrame
          isCentred
          action={{
            preset: 'fullWidthPrimary',
            text: 'Nevermind',
            onPress() {
              SegmentService.client?.hostPressedNevermindDeactivatePass(attributes);
              onDismiss();
            },
          }}
          otherAction={{
            preset: 'fullWidthSummerSunInverse',
            text: 'Continue to deactivate',
            onPress() {
              // The host may have chosen a reason before, and come back by the phone's back button.
              setReason(undefined);
              setDeactivationStep(DeactivationStep.Reason);
            },
          }}
        >
          <StepNotice title="Are you sure you want to deactivate this pass?">
            <NoticeText>
              Deactivating a pass ends sales, but existing passholders will continue to have the ability to
              use them. You can reactivate at any time.
            </NoticeText>
          </StepNotice>
        </StepFrame>
      );
    // Going back from here keeps the reason for the moment; it is cleared when the host continues
    // from the first step again.
    case DeactivationStep.Reason:
      return (
        <HostReasonStep
          title="What’s your reason for deactivating?"
          reason={reason}
          markColor={colors['accent-500']}
          onChoose={setReason}
          onBack={() => setDeactivationStep(DeactivationStep.Confirmation)}
          action={{
            preset: 'fullWidthPrimary',
            text: 'Okay',
            loading: isDeactivating,
            onPress: deactivate,
          }}
        />
      );
    case DeactivationStep.Success:
      return (
        <DoneStep
          title={`${hostPassName(passType, pass)} is deactivated`}
          text={describeEnd(numberOfPurchasers)}
          action={{ preset: 'fullWidthPrimary', text: 'Okay', onPress: onCompleted }}
        />
      );
  }
}

/**
 * Tells no holders apart from an unknown number: 0 leaves them out, undefined speaks of "existing
 * passholders", and 1 or 3 gives "1 guest" or "3 guests". A plain falsy check would treat 0 and
 * undefined alike.
 */
function describeEnd(purchasers?: number) {
  if (purchasers === 0) return 'Your pass can no longer be purchased.';
  const holders = purchasers === undefined ? 'existing passholders' : pluralize('guest', purchasers, true);
  return `Your pass can no longer be purchased, however ${holders} will still be able to use the pass they purchased.`;
}
