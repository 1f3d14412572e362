/*
 * Takes the host's note for the guest and sends the decline together with it. The label of the
 * chosen reason comes from the route's parameters, and the reservation and the means to close or
 * refresh come from the flow's context. A decline that goes through leads on to the score, or
 * closes the sheet if this step is no longer in front. One that fails reloads the reservation and
 * stays here.
 */
import { useState } from 'react';
import { useSubmit } from '@/components';
import { NoteStep } from '@/domain/hosting/cancel-steps/NoteStep';
import { type DeclineProps, useDeclineFlow } from './DeclineFlow';
import { LONGEST_DECLINE_NOTE, useDeclineReservation } from './useDeclineReservation';

export function DeclineRequestMessage({ navigation, route }: DeclineProps<'DeclineRequestMessage'>) {
  const { reservation, tracked, dismissSheet, ...flow } = useDeclineFlow();
  const { user } = reservation;
  const [note, setNote] = useState('');
  const decline = useDeclineReservation(tracked);

  const [submit, isSending] = useSubmit(async (isInFront) => {
    // Stays up until the answer is in, so the sheet does not close itself when the reservation's
    // new status arrives first.
    flow.setDeclining(true);
    const isDeclined = await decline(route.params.selectedReason.label, note);
    flow.setDeclining(false);
    // The request may have expired, or been taken back.
    if (!isDeclined) return flow.refreshReservation();
    // Comes before leaving, because closing the sheet reads what is recorded here.
    flow.deferAfterChangeUntilSheetDismiss();
    if (isInFront()) navigation.navigate('DeclineRequestScore');
    else dismissSheet();
  });

  return (
    <NoteStep
      guest={user}
      leftButtonType="left"
      title={`Last step - getting declined isn't fun. Leave a courtesy note for ${user.firstname}`}
      note={note}
      onChangeNote={setNote}
      field={{
        maxLength: LONGEST_DECLINE_NOTE,
        inputStyle: { height: 200 },
        placeholder: `Let ${user.firstname} know why you can't host them`,
      }}
      infoLabel="Declining is permanent and you will not be able to recover this reservation."
      confirmLabel="Confirm decline"
      canConfirm={!!note}
      onConfirm={submit}
      isSending={isSending}
    />
  );
}
