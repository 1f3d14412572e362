import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { type PaymentSource, userStore } from '@/core/stores/userStore';
import { getPaymentMethods } from '@/domain/payments/getUserPaymentMethods';
import type { CardEntry } from './CardEntry';

/**
 * Looks whether the server has saved a card although its answer never came. Never rejects: "unknown" where the cards
 * could not be loaded.
 */
export async function findSavedCard(
  client: GraphQLClient,
  { cardNumber, expiry }: CardEntry,
  cardsBefore: readonly PaymentSource[],
): Promise<PaymentSource | 'unknown' | undefined> {
  const hasSignedOut = watchSession();
  const answer = await askServer(client, getPaymentMethods, {});
  if (!answer || hasSignedOut()) return 'unknown';

  const cards = answer.paymentSources.paymentSources;
  userStore.getState().setPaymentMethods(cards);
  const [month, year] = expiry.split('/');
  return cards.find(
    ({ id, last4, expirationDate }) =>
      cardNumber.endsWith(last4 ?? '-') &&
      expirationDate?.startsWith(`20${year}-${month}`) &&
      !cardsBefore.some((card) => card.id === id),
  );
}
