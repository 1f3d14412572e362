import { useRef } from 'react';
import { useSubmit } from '@/components';
import type {
  RemovePaymentSourceMutation,
  RemovePaymentSourceMutationVariables,
  SetDefaultPaymentSourceMutation,
  SetDefaultPaymentSourceMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage, UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { endRefusedSession } from '@/core/session/endRefusedSession';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { getUserPaymentMethods } from '@/domain/payments/getUserPaymentMethods';

const setDefaultPaymentSource: TypedDocumentNode<
  SetDefaultPaymentSourceMutation,
  SetDefaultPaymentSourceMutationVariables
> = gql`
  mutation setDefaultPaymentSource($data: SetDefaultPaymentSourceInput!) {
    setDefaultPaymentSource(data: $data) {
      status
      message
    }
  }
`;

const removePaymentSource: TypedDocumentNode<
  RemovePaymentSourceMutation,
  RemovePaymentSourceMutationVariables
> = gql`
  mutation removePaymentSource($data: RemovePaymentSourceInput!) {
    removePaymentSource(data: $data) {
      status
      message
    }
  }
`;

// The screen itself signs out somebody whose session has ended. And Android would wait for ever, behind a loader
// that nobody can leave.
const options = {
  ...ownErrors,
  context: { ...ownErrors.context, skipSessionExpiry: true, timeoutMs: 30_000 },
};

type Change = 'makeDefault' | 'remove';
type Outcome = { onDone(): void; onFailure(message: string): void };

/** Makes a saved card the default, or deletes it. One request runs at a time, whichever it is. */
export function useChangeCard(id: string, { onDone, onFailure }: Outcome) {
  const client = useApolloClient();
  const [sendDefault] = useMutation(setDefaultPaymentSource, options);
  const [sendRemoval] = useMutation(removePaymentSource, options);
  const wanted = useRef<Change>('makeDefault');

  function keepDefault() {
    const { paymentMethods, setPaymentMethods } = userStore.getState();
    setPaymentMethods(paymentMethods.map((card) => ({ ...card, isDefault: card.id === id })));
  }

  function forgetCard() {
    const { paymentMethods, setPaymentMethods } = userStore.getState();
    setPaymentMethods(paymentMethods.filter((card) => card.id !== id));
    const checkout = checkoutStore.getState();
    if (checkout.paymentMethod?.id === id) checkout.setPaymentMethod(undefined);
    // Another card may be the default now, and only the server knows which.
    void getUserPaymentMethods(client);
  }

  /** The answer that said so may have been lost, now or the last time. */
  async function isGone() {
    await getUserPaymentMethods(client);
    return !userStore.getState().paymentMethods.some((card) => card.id === id);
  }

  const [submit, isRunning] = useSubmit(async (isInFront) => {
    const isRemoval = wanted.current === 'remove';
    const hasSignedOut = watchSession();
    const answer = await (isRemoval ? sendRemoval : sendDefault)({ variables: { data: { id } } });
    if (hasSignedOut()) return;
    const { done, message = getErrorMessage(undefined) } = readMutationAnswer(answer);
    const isDone = done || (isRemoval && message !== UNAUTHENTICATED && (await isGone()));
    if (hasSignedOut()) return;
    if (isDone) {
      if (isRemoval) forgetCard();
      else keepDefault();
      if (isInFront()) onDone();
    } else if (message === UNAUTHENTICATED) {
      await endRefusedSession();
    } else onFailure(message);
  });

  const start = (change: Change) => () => {
    if (isRunning) return;
    wanted.current = change;
    // What the last try met says nothing of this one.
    onFailure('');
    submit();
  };
  return { makeDefault: start('makeDefault'), remove: start('remove'), isRunning };
}
