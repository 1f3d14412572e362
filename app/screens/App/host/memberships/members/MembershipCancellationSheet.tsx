/*
 * Leads the host through canceling a member's pass: confirmation, reason, note, success. The step,
 * the reason, the note and the sending all belong to useHolderCancellation, and this component
 * only draws the step that the hook says is current. The first two steps move on through setStep,
 * while the third calls confirm. The same cancellation object also goes to the sheet around the
 * steps, so both work from one state.
 */
import type { RefObject } from 'react';
import { LagunexSvg, type SheetHandle } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { MembershipWarningCard } from '@/domain/passes/guest-pass/MembershipWarningCard';
import { isSetToRenew } from '@/domain/passes/guest-pass/passStates';
import { CourtesyNote } from '@/domain/passes/holders/CourtesyNote';
import { HolderCancellationSheet } from '@/domain/passes/holders/HolderCancellationSheet';
import { HostReasonStep } from '@/domain/passes/holders/HostReasonStep';
import { CancelationStep } from '@/domain/passes/holders/hostPassCancelReasons';
import { useHolderCancellation } from '@/domain/passes/holders/useHolderCancellation';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import { DoneStep } from '@/domain/passes/steps/DoneStep';
import { StepFrame } from '@/domain/passes/steps/StepFrame';

type Props = { sheetRef: RefObject<SheetHandle | null>; holder: PassHolder };

/** Ends a member's pass. They get all of their money back. */
export function MembershipCancellationSheet({ sheetRef, holder }: Props) {
  const cancellation = useHolderCancellation(holder.guestPass);
  const { terms, step, setStep, reason, setReason, note, setNote, confirm, isSending, goBack } = cancellation;
  // Serves both the way out of the first and third steps and the last Okay. It only dismisses the
  // sheet, and does nothing while the ref is empty.
  const close = () => sheetRef.current?.dismiss();

  function drawStep() {
    switch (step) {
      case CancelationStep.Confirmation:
        return (
          <StepFrame
            isCentred
            action={{
              preset: 'fullWidthBlack',
              text: 'Continue',
              // Nothing is sent yet. The request waits for the button on the note step.
              onPress: () => setStep(CancelationStep.Reason),
            }}
            onNevermind={close}
          >
            <StepNotice
              icon={<LagunexSvg icon="MembershipsErrorCard" />}
              title="Are you sure you want to cancel this Pass?"
            >
              <NoticeText>{terms.before}</NoticeText>
              {isSetToRenew(holder.guestPass) && (
                <NoticeText>This action will set the auto-renewal for this Pass to off.</NoticeText>
              )}
            </StepNotice>
          </StepFrame>
        );
      // The chosen reason is held by the hook and not by this step, so it outlives the step being
      // swapped for the note.
      case CancelationStep.Reason:
        return (
          <HostReasonStep
            title="What’s your reason for canceling?"
            reason={reason}
            onChoose={setReason}
            onBack={goBack}
            action={{
              preset: 'fullWidthBlack',
              text: 'Continue',
              onPress: () => setStep(CancelationStep.Note),
            }}
          />
        );
      // A note is required: one of blanks only, such as "   ", trims to nothing and leaves the red
      // button disabled. The step is not advanced here, as that is left to confirm, so a refused
      // request can keep the host on this step with the note intact.
      case CancelationStep.Note:
        return (
          <StepFrame
            isCentred
            onBack={goBack}
            action={{
              preset: 'fullWidthRed',
              text: 'Confirm cancelation',
              disabled: !note.trim(),
              loading: isSending,
              onPress: confirm,
            }}
            onNevermind={close}
          >
            <CourtesyNote holder={holder} note={note} onChange={setNote} />
            <MembershipWarningCard
              mode="error"
              title="Cancelling is permanent and you will not be able to recover this Pass"
            />
          </StepFrame>
        );
      // There is no way back from here, since the one action closes the sheet. The text is
      // terms.after, the counterpart of the terms.before shown at the start.
      case CancelationStep.Success:
        return (
          <DoneStep
            title={`${holder.firstName}'s Pass has been cancelled`}
            text={terms.after}
            action={{ preset: 'fullWidthBlue', text: 'Okay', onPress: close }}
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
