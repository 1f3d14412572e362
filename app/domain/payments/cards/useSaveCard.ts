/*
 * Checks a card, trades it for a token, sends that to the server and reports the saved card or a
 * message through the callbacks. The hard case is an answer that gets lost, because the card may
 * be saved all the same. The cards known before such a save are kept, and a matching card that
 * isn't among them is taken for the saved one, both right after the loss and at the next press.
 * The session is checked again after each wait, so a sign-out ends the work without a callback.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSubmit } from '@/components';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { AddPaymentSourceMutation, AddPaymentSourceMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { UNEXPECTED_ANSWER } from '@/core/logging/getErrorMessage';
import { type PaymentSource, userStore } from '@/core/stores/userStore';
import { systemAlert } from '@/platform/systemAlert';
import type { CardEntry } from './CardEntry';
import { createToken } from './createToken';
import { findCardMistake } from './findCardMistake';
import { getPaymentMethods, keepSavedCards } from './getUserPaymentMethods';
import { type CardFormOrigin, useTrackSavedCard } from './useTrackSavedCard';

type Options = {
  origin: CardFormOrigin;
  onAddedMethod(card: PaymentSource): void;
  onFailure(message: string): void;
};

const UNKNOWN =
  'We lost the connection and cannot tell yet whether your card is saved. Try again in a moment: we look first, so it is never saved twice.';

// Android sets no limit of its own, and nobody can leave the loader meanwhile.
const options = { ...ownErrors, context: { ...ownErrors.context, timeoutMs: 30_000 } };

/** Saves a card by way of the payment processor. The server gets no more of it than a token. */
export function useSaveCard(card: CardEntry, { origin, onAddedMethod, onFailure }: Options) {
  const client = useApolloClient();
  const [addCard] = useMutation(addPaymentSource, options);
  const track = useTrackSavedCard(origin);
  /** The cards before a save whose answer was lost. The next press looks for a new one before it saves again. */
  const cardsBeforeLoss = useRef<readonly PaymentSource[]>(undefined);

  // Gives undefined without a request when no answer has been lost, and otherwise what
  // `findSavedCard` gives: a card, "unknown", or undefined for a card that isn't there.
  async function findLostCard() {
    return cardsBeforeLoss.current && findSavedCard(client, card, cardsBeforeLoss.current);
  }

  // Tracking isn't waited for, so it can't hold up the form.
  function finish(saved: PaymentSource) {
    void track({ card: saved });
    onAddedMethod(saved);
  }

  return useSubmit(async () => {
    Keyboard.dismiss();
    // Comes before any request: a mistake the form can tell by itself costs neither a lookup nor a
    // token.
    const mistake = findCardMistake(card);
    if (mistake) return systemAlert.show(mistake);

    const hasSignedOut = watchSession();
    const savedBefore = await findLostCard();
    if (hasSignedOut()) return;
    // Saving now could save the card a second time, so it stops before a new token is made.
    if (savedBefore === 'unknown') return onFailure(UNKNOWN);
    if (savedBefore) return finish(savedBefore);

    const [expiryMonth = '', expiryYear = ''] = card.expiry.split('/');
    // The second place holds the token only if the card is accepted. Otherwise it is the message
    // to show.
    const [isAccepted, token] = await createToken({ ...card, expiryMonth, expiryYear });
    if (hasSignedOut()) return;
    if (!isAccepted) return onFailure(token);

    // Read before the save, because a lookup after a lost answer replaces the list in the store.
    const cardsBefore = userStore.getState().paymentMethods;
    const answer = await addCard({ variables: { data: { token } } });
    if (hasSignedOut()) return;
    // A refusal is an answer too: the server has said no, and there is nothing to look for. Other
    // errors leave open whether the card is saved.
    if (answer.error && !isServerRefusal(answer.error)) {
      // The list from the first loss stays. After a second loss, a card that has reached the store
      // in between must still count as new.
      cardsBeforeLoss.current ??= cardsBefore;
      const saved = await findLostCard();
      if (hasSignedOut()) return;
      if (saved === 'unknown') return onFailure(UNKNOWN);
      if (saved) return finish(saved);
    }
    // A lookup that found no card also ends up here, and the error is then reported like a
    // refusal.
    const { done, message = UNEXPECTED_ANSWER } = readMutationAnswer(answer);
    const cards = answer.data?.addPaymentSource.cards ?? [];
    // The last card in the answer is taken for the new one, so this rests on the server's order.
    const added = cards.at(-1);
    if (!done || !added) {
      // The processor's own words for a refused token quote it.
      const failure = message.replaceAll(token, '…');
      void track({ failure });
      return onFailure(failure);
    }

    // The store comes first, so that `onAddedMethod` finds the new card already in the list.
    keepSavedCards(cards);
    finish(added);
  });
}

/**
 * The alias `cards` is the name under which `useSaveCard` reads the list.
 */
const addPaymentSource: TypedDocumentNode<AddPaymentSourceMutation, AddPaymentSourceMutationVariables> = gql`
  mutation addPaymentSource($data: AddPaymentSourceInput!) {
    addPaymentSource(data: $data) {
      status
      message
      cards: payment_sources {
        id
        brand
        last4
        type
        isDefault: is_default
        expirationDate: expiration_date
        postalCode: postal_code
      }
    }
  }
`;

/**
 * Looks whether the server has saved a card although its answer never came. Never rejects: "unknown" where the cards
 * could not be loaded.
 */
async function findSavedCard(
  client: GraphQLClient,
  { cardNumber, expiry }: CardEntry,
  cardsBefore: readonly PaymentSource[],
): Promise<PaymentSource | 'unknown' | undefined> {
  const hasSignedOut = watchSession();
  const answer = await askServer(client, getPaymentMethods, {});
  // After a sign-out the answer belongs to the earlier session, so it must not reach the store.
  if (!answer || hasSignedOut()) return 'unknown';

  const cards = answer.paymentSources.paymentSources;
  // Kept even if the card isn't found, as the list is fresh either way.
  keepSavedCards(cards);
  const [month, year] = expiry.split('/');
  // A number ending in 4242 with "08/27" matches a card with the last digits "4242" and a date
  // starting with "2027-08". Missing last digits become "-", which no run of digits ends with, and
  // a missing date matches nothing. The ids rule out a card that was saved before with the same
  // digits and date.
  return cards.find(
    ({ id, last4, expirationDate }) =>
      cardNumber.endsWith(last4 ?? '-') &&
      expirationDate?.startsWith(`20${year}-${month}`) &&
      !cardsBefore.some((card) => card.id === id),
  );
}
