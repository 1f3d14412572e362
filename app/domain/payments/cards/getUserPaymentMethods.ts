/*
 * Loads the saved cards from the network into the user store, and remembers that the server has
 * answered at all. This mark tells a list that is truly empty from one that has not loaded:
 * `keepSavedCards` sets it along with the cards, and `areCardsMissing` reads both. A late outcome
 * is dropped, whether it brought cards or an error.
 */
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { GetPaymentMethodsQuery, GetPaymentMethodsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';
import { createLatestRequest } from '@/core/lateAnswers/createLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { createUserStore } from '@/core/stores/createUserStore';
import { type PaymentSource, userStore } from '@/core/stores/userStore';

export const getPaymentMethods: TypedDocumentNode<GetPaymentMethodsQuery, GetPaymentMethodsQueryVariables> =
  gql`
  query getPaymentMethods {
    paymentSources {
      paymentSources {
        id
        brand
        last4
        type
        isDefault
        expirationDate
        postalCode
      }
    }
  }
`;

const request = createLatestRequest(() => userStore.getState().user?.id);

const answerStore = createUserStore(() => ({ hasCome: false }));

/** Notes which cards are saved, as the server has just said. */
export function keepSavedCards(cards: PaymentSource[]) {
  // The mark goes first, so whoever reacts to the new list already finds `areCardsMissing` false,
  // even if the list is empty.
  answerStore.setState({ hasCome: true });
  userStore.getState().setPaymentMethods(cards);
}

/** Whether no card is known, and the server hasn't told yet. */
export const areCardsMissing = () =>
  userStore.getState().paymentMethods.length === 0 && !answerStore.getState().hasCome;

/** Loads the signed-in user's saved cards into the user store. Never rejects. */
export async function getUserPaymentMethods(
  client: GraphQLClient | null | undefined,
  { isStillWanted }: { isStillWanted?: () => boolean } = {},
) {
  const userId = userStore.getState().user?.id;
  // Without a user or a client nothing is asked, and the cards still count as not loaded.
  if (!userId || !client) return;

  const isOutdated = request.begin();
  // Only an explicit false makes the answer unwanted. A caller that passes no `isStillWanted`
  // wants it.
  const isLate = () => isOutdated() || isStillWanted?.() === false;

  try {
    const { data, error } = await client.query({
      query: getPaymentMethods,
      fetchPolicy: 'network-only',
      context: ownErrors.context,
    });
    // An error inside the result joins the path of a rejected query: ignored when late, otherwise
    // logged.
    if (error) throw error;
    if (!data || isLate()) return;
    keepSavedCards(data.paymentSources.paymentSources);
  } catch (error) {
    // Signing out cancels the request, which is nobody's fault.
    if (isLate()) return;
    Logger.ddReport({
      name: 'payment',
      message: 'Error fetching payment methods.',
      stacktrace: `Error after calling get payments for user id ${userId}. Error: ${toLogJson(error)}`,
    });
  }
}
