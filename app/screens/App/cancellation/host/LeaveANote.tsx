/*
 * Takes the host's note to the guest and cancels the booking with it, as the last step of the
 * flow. The reason comes from the route parameters, the reservation and the closing callbacks from
 * the shared flow. The answer to the request decides whether the sheet closes or stays open for
 * another try.
 */
import { useState } from 'react';
import { ToastTypes, useSubmit, verticalScale } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { showToast } from '@/core/toast/showToast';
import { tellUndone } from '@/core/toast/tellRefusal';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { NoteStep } from '@/domain/hosting/cancel-steps/NoteStep';
import { tellQuicker } from '@/domain/reservations/cancellation/tellQuicker';
import { useCancelReservation } from '@/domain/reservations/cancellation/useCancelReservation';
import { type HostCancelProps, useHostCancelFlow } from './HostCancelFlow';

const TYPING_PAUSE_MS = 200;

export function LeaveANote({ route }: HostCancelProps<'LeaveANote'>) {
  const { reservation, tracked, close, closeAfterCancel } = useHostCancelFlow();
  const { selectedReason } = route.params;
  const { user } = reservation;
  const [note, setNote] = useState('');
  // The button follows the pauses in the typing, but what it sends is the note as it stands.
  const [hasNote, setHasNote] = useState(false);
  // Trails the typing by 200 ms, so the button does not flicker on while the first words are
  // written.
  const settle = useDebouncedCall(setHasNote, TYPING_PAUSE_MS);
  const cancel = useCancelReservation();

  const [submit, isSending] = useSubmit(async () => {
    const answer = await cancel({
      booking_id: Number(reservation.id),
      cancel_reason: selectedReason,
      cancel_reason_message: note,
    });
    // The order matters: an answer that tellQuicker takes up closes the sheet as cancelled, with
    // no event and no toast from here. One that tellUndone takes up leaves the sheet open and the
    // note in place. What remains counts as a success.
    if (tellQuicker(answer)) return closeAfterCancel();
    if (tellUndone(answer)) return;
    SegmentService.client?.hostSubmittedCancellation({
      ...tracked,
      reasonSelected: selectedReason,
      messageId: 0,
    });
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Reservation cancelled' });
    closeAfterCancel();
  });

  return (
    <NoteStep
      guest={user}
      leftButtonType="close"
      onLeftPress={close}
      title={`Leave a courtesy note\nfor ${user.firstname}`}
      note={note}
      onChangeNote={(text) => {
        // The text is kept at once and hasNote follows. Typing "Hi" enables the button after the
        // pause, while clearing the field disables it immediately, because canConfirm also checks
        // the current note. Spaces alone count as no note.
        setNote(text);
        settle(text.trim() !== '');
      }}
      field={{
        inputStyle: { height: verticalScale(100) },
        placeholder: 'Let your guest know about the cancellation',
      }}
      infoLabel="Cancelling is permanent and you will not be able to recover this reservation."
      confirmLabel="Confirm cancellation"
      canConfirm={hasNote && note.trim() !== ''}
      onConfirm={submit}
      isSending={isSending}
    />
  );
}
