import type { User } from '../data/User';

/** The endings of the test cards that the bank refuses. */
const DECLINED = ['0002', '0341'];

/** Why a saved card cannot be charged, as a sentence for its owner. */
export function findCardProblem(
  { cards }: User,
  cardId: string | null | undefined,
  now: Date,
  purchase: string,
): string | undefined {
  const card = cards.find(({ id }) => id === cardId);
  if (!card) return `Choose one of your saved cards to pay for ${purchase}.`;
  if (now.getTime() >= Date.UTC(card.expiryYear, card.expiryMonth)) return 'Your card has expired.';
  return DECLINED.includes(card.last4) ? 'Your card was declined.' : undefined;
}
