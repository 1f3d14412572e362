import type { GraphQLClient } from '@/core/graphql/clientRef';
import { type PaymentSource, userStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from '@/domain/payments/getUserPaymentMethods';
import type { CardEntry } from './CardEntry';

/** Looks whether the server has saved a card although its answer never came. Never rejects. */
export async function findSavedCard(
  client: GraphQLClient,
  { cardNumber, expiry }: CardEntry,
  cardsBefore: readonly PaymentSource[],
) {
  // A failure is told by the form.
  await getUserPaymentMethods(client, { isQuiet: true });
  const [month, year] = expiry.split('/');
  return userStore
    .getState()
    .paymentMethods.find(
      ({ id, last4, expirationDate }) =>
        cardNumber.endsWith(last4 ?? '-') &&
        expirationDate?.startsWith(`20${year}-${month}`) &&
        !cardsBefore.some((card) => card.id === id),
    );
}
