import { isStillSaved } from '@/domain/payments/cards/isStillSaved';
import { APPLE_PAY_ID, GOOGLE_PAY_ID, KLARNA_PAY_ID } from '@/domain/payments/pseudoSources';

type Source = { id: string };
type Maybe = Source | null | undefined;

const SYNTHETIC: readonly unknown[] = [APPLE_PAY_ID, GOOGLE_PAY_ID, KLARNA_PAY_ID];

/** Whether an id stands for a wallet or Klarna, and for no saved card. */
export const isSyntheticPaymentSourceId = (id: unknown) => SYNTHETIC.includes(id);

/** The card to charge: the one chosen in the checkout, else the default, else any. Nothing without a saved card. */
export function resolveSavedCardPaymentSourceId(
  chosen: Maybe,
  defaultMethod: Maybe,
  savedMethods: readonly Source[],
): string | undefined {
  const cards = savedMethods.filter(({ id }) => !isSyntheticPaymentSourceId(id));
  if (cards.length === 0) return undefined;
  return ([chosen, defaultMethod].find((method) => method && isStillSaved(method, cards)) ?? cards[0])?.id;
}
