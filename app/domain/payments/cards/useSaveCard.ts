import { Keyboard } from 'react-native';
import { useSubmit } from '@/components';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { UNEXPECTED_ANSWER } from '@/core/logging/getErrorMessage';
import { type PaymentSource, userStore } from '@/core/stores/userStore';
import { systemAlert } from '@/platform/systemAlert';
import { addPaymentSource } from './addPaymentSource';
import type { CardEntry } from './CardEntry';
import { createToken } from './createToken';
import { findCardMistake } from './findCardMistake';
import { type CardFormOrigin, useTrackSavedCard } from './useTrackSavedCard';

type Options = {
  origin: CardFormOrigin;
  onAddedMethod(card: PaymentSource): void;
  onFailure(message: string): void;
};

/** Saves a card by way of the payment processor. The server gets no more of it than a token. */
export function useSaveCard(card: CardEntry, { origin, onAddedMethod, onFailure }: Options) {
  const [addCard] = useMutation(addPaymentSource, ownErrors);
  const track = useTrackSavedCard(origin);

  return useSubmit(async () => {
    Keyboard.dismiss();
    const mistake = findCardMistake(card);
    if (mistake) return systemAlert.show(mistake);

    const hasSignedOut = watchSession();
    const [expiryMonth = '', expiryYear = ''] = card.expiry.split('/');
    const [isAccepted, token] = await createToken({ ...card, expiryMonth, expiryYear });
    if (hasSignedOut()) return;
    if (!isAccepted) return onFailure(token);

    const answer = await addCard({ variables: { data: { token } } });
    if (hasSignedOut()) return;
    const { done, message = UNEXPECTED_ANSWER } = readMutationAnswer(answer);
    const cards = answer.data?.addPaymentSource.paymentSources ?? [];
    const added = cards.at(-1);
    if (!done || !added) {
      // The processor's own words for a refused token quote it.
      const failure = message.replaceAll(token, '…');
      void track({ failure });
      return onFailure(failure);
    }

    void track({ card: added });
    userStore.getState().setPaymentMethods(cards);
    onAddedMethod(added);
  });
}
