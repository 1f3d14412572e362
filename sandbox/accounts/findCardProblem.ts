import type { User } from '../data/User';

/** The endings of the test cards that the bank refuses. */
const DECLINED = ['0002', '0341'];
/** The bank asks the owner of this one to confirm a payment. */
const TO_CONFIRM = '3184';

export const wantsConfirmation = ({ cards }: User, cardId: string | null | undefined): boolean =>
  cards.some(({ id, last4 }) => id === cardId && last4 === TO_CONFIRM);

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
