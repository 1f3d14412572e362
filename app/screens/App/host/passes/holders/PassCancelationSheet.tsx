/*
 * Leads a host through ending a holder's pass in four steps: confirmation, reason, courtesy note
 * and success. The cancellation hook owns the step, reason, note and sending, while this component
 * draws the current step and reports the host's choices to analytics. The first two moves are made
 * here; the move to success comes from the hook, as nothing here sets it. The wording follows the
 * hook's terms, which say whether money goes back.
 */
import { colors } from 'korvane';
import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { PassChange } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { CourtesyNote } from '@/domain/passes/holders/CourtesyNote';
import { HolderCancellationSheet } from '@/domain/passes/holders/HolderCancellationSheet';
import { HostReasonStep } from '@/domain/passes/holders/HostReasonStep';
import { CancelationStep } from '@/domain/passes/holders/hostPassCancelReasons';
import { useHolderCancellation } from '@/domain/passes/holders/useHolderCancellation';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import { DoneStep } from '@/domain/passes/steps/DoneStep';
import { StepFrame } from '@/domain/passes/steps/StepFrame';
import { getHolderAttributes } from './getHolderAttributes';

type Props = { sheetRef: RefObject<SheetHandle | null>; passHolder: PassHolder };

/** Ends a holder's pass. They get all of their money back. */
export function PassCancelationSheet({ sheetRef, passHolder }: Props) {
  const { firstName, guestPass } = passHolder;
  // Worked out once per render and shared by every event below, so they all describe the same
  // pass.
  const attributes = getHolderAttributes(guestPass);
  const cancellation = useHolderCancellation(guestPass, {
    // The hook hands over the note it sends, so the event does not depend on the field's state at
    // that moment.
    onSend: (courtesyNote) =>
      SegmentService.client?.hostSubmittedPassRefundNote({ ...attributes, courtesyNote }),
    onCanceled: () => SegmentService.client?.hostConfirmedRefundPassholder(attributes),
  });
  const { terms, step, setStep, reason, setReason, note, setNote, confirm, isSending, goBack } = cancellation;
  const close = () => sheetRef.current?.dismiss();

  // Runs from the first step's main button, and logs that the host changed their mind before it
  // closes the sheet. Closing after a success uses the plain close instead, which logs nothing.
  function keepPass() {
    SegmentService.client?.hostPressedNevermindPassholderRefund(attributes);
    close();
  }

  // Records the survey and moves on to the note. Nothing is canceled yet: that waits for the
  // confirm button of the next step. The reason is read with optional chaining because it can be
  // unset, and the event then has no tracking value.
  function submitReason() {
    SegmentService.client?.hostSubmittedPassChangeSurvey({
      ...attributes,
      cancellationReason: reason?.tracking,
      passChange: PassChange.Refund,
    });
    setStep(CancelationStep.Note);
  }

  function drawStep() {
    switch (step) {
      // Keeping the pass is the main button and going on is the second one, so a hasty press does
      // not lead towards the cancelation.
      case CancelationStep.Confirmation:
        return (
          <StepFrame
            isCentred
            action={{ preset: 'fullWidthPrimary', text: 'Nevermind', onPress: keepPass }}
            otherAction={{
              preset: 'fullWidthSummerSunInverse',
              text: terms.isRefund ? 'Continue to cancel and refund' : 'Continue to cancel',
              onPress: () => setStep(CancelationStep.Reason),
            }}
          >
            <StepNotice
              title={
                terms.isRefund
                  ? 'Are you sure you want to cancel and refund this passholder?'
                  : 'Are you sure you want to cancel this Pass?'
              }
            >
              <NoticeText>{terms.before}</NoticeText>
            </StepNotice>
          </StepFrame>
        );
      case CancelationStep.Reason:
        return (
          <HostReasonStep
            title="What’s your reason for canceling?"
            reason={reason}
            onChoose={setReason}
            onBack={goBack}
            action={{ preset: 'fullWidthPrimary', text: 'Okay', onPress: submitReason }}
            markColor={colors['accent-500']}
          />
        );
      // The one step that sends anything. A note of spaces alone trims to an empty string and
      // keeps the button disabled, so the holder is not left without a word, and the button shows
      // its loading state while the request runs.
      case CancelationStep.Note:
        return (
          <StepFrame
            isCentred
            action={{
              preset: 'fullWidthSummerSun',
              text: 'Confirm cancelation',
              disabled: !note.trim(),
              loading: isSending,
              onPress: confirm,
            }}
          >
            <CourtesyNote holder={passHolder} note={note} onChange={setNote} />
            <NoticeText>Cancelling is permanent and you will not be able to recover this Pass</NoticeText>
          </StepFrame>
        );
      case CancelationStep.Success:
        return (
          <DoneStep
            title={`${firstName} is no longer a passholder`}
            text={terms.after}
            action={{ preset: 'fullWidthPrimary', text: 'Done', onPress: close }}
          />
        );
    }
  }

  return (
    <HolderCancellationSheet sheetRef={sheetRef} cancellation={cancellation}>
      {drawStep()}
    </HolderCancellationSheet>
  );
}
