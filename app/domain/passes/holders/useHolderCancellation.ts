import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { GuestPassState } from '@/core/enums/passes';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { tellUndone } from '@/core/toast/tellRefusal';
import { fetchGuestPass } from '@/domain/passes/fetchGuestPass';
import { cancelPassMutation } from '@/domain/passes/guestPassDocuments';
import { membershipHoldersQuery, passHoldersQuery } from '@/domain/passes/hostPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { paymentContext } from '@/domain/payments/paymentContext';
import { type CancellablePass, getCancellationTerms } from './getCancellationTerms';
import { CancelationStep, type HostPassCancelReason } from './hostPassCancelReasons';

/**
 * Whether a pass was ended as its host has read. One that its guest has used and then cancelled runs until its month
 * ends, and brings no money back.
 */
const hasEnded = (
  pass: Pick<GuestPass, 'state' | 'isActive'> | undefined,
  { isRefund }: { isRefund: boolean },
) => pass?.state === GuestPassState.CANCELED && !(isRefund && pass.isActive);

const OUTDATED = 'This Pass has changed. Please take a look, then confirm again.';

type Listeners = { onSend?(note: string): void; onCanceled?(): void };

export type HolderCancellation = ReturnType<typeof useHolderCancellation>;

/** A host ends somebody's pass: how far they have come, and what they have chosen and written. */
export function useHolderCancellation(
  guestPass: CancellablePass & Pick<GuestPass, 'id'>,
  { onSend, onCanceled }: Listeners = {},
) {
  const guestPassId = guestPass.id;
  const client = useApolloClient();
  const [cancelPass] = useMutation(cancelPassMutation, { ...ownErrors, context: paymentContext });
  const [step, setStep] = useState(CancelationStep.Confirmation);
  const [reason, setReason] = useState<HostPassCancelReason>();
  const [note, setNote] = useState('');

  // Once it is ended, its state no longer tells whether there was anything to refund.
  const latestTerms = getCancellationTerms(guestPass);
  const [terms, setTerms] = useState(latestTerms);
  if (step === CancelationStep.Confirmation && terms !== latestTerms) setTerms(latestTerms);

  const [confirm, isSending] = useSubmit(async () => {
    Keyboard.dismiss();
    onSend?.(note);
    const hasSignedOut = watchSession();
    const before = await fetchGuestPass(client, guestPassId);
    if (hasSignedOut()) return;
    if (!before) return void tellUndone({ done: false });
    // Its month may have ended since the host has read what comes back.
    if (before.state !== GuestPassState.CANCELED && getCancellationTerms(before) !== terms) {
      setStep(CancelationStep.Confirmation);
      return void tellUndone({ done: false, message: OUTDATED });
    }
    const input = { guestPassId, cancelReason: reason?.label, cancelNote: note };
    const answer = await cancelPass({ variables: { input } });
    const { done: isConfirmed, message } = readMutationAnswer(answer, { doneType: 'MutationResult' });
    // The server may have cancelled the pass although its answer got lost, now or at an earlier press.
    const done = isConfirmed || hasEnded(await fetchGuestPass(client, guestPassId), terms);
    if (hasSignedOut()) return;
    void refetchOpenQueries(client, [passHoldersQuery, membershipHoldersQuery]);
    const isAnswered = !answer.error || isServerRefusal(answer.error);
    if (tellUndone({ done, message: (isAnswered && message) || 'Something went wrong' })) return;
    onCanceled?.();
    setStep(CancelationStep.Success);
  });

  function goBack() {
    if (step === CancelationStep.Note) {
      setNote('');
      setStep(CancelationStep.Reason);
    } else {
      setReason(undefined);
      setStep(CancelationStep.Confirmation);
    }
  }

  function reset() {
    setReason(undefined);
    setNote('');
    setStep(CancelationStep.Confirmation);
  }

  return { terms, step, setStep, reason, setReason, note, setNote, confirm, isSending, goBack, reset };
}
