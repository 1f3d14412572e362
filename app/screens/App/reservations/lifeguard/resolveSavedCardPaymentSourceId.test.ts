/*
 * Checks in which order a lifeguard's card is picked: the chosen one, the default, then the first
 * saved card, with wallets and Klarna passed over at each step.
 */
import { APPLE_PAY_ID, GOOGLE_PAY_ID, KLARNA_PAY_ID } from '@/domain/payments/pseudoSources';
import { resolveSavedCardPaymentSourceId } from './resolveSavedCardPaymentSourceId';

/**
 * Leaves out the whole source when there is no id, as happens when nothing was chosen, instead of
 * giving a source whose id is undefined.
 */
const of = (id?: string) => (id ? { id } : undefined);
const CARDS = ['card_1', 'card_2', 'card_3'];

test.each<[string, string | undefined, string | undefined, string[], string | undefined]>([
  ['the chosen card', 'card_3', 'card_2', CARDS, 'card_3'],
  ['the default, when a wallet was chosen', GOOGLE_PAY_ID, 'card_2', CARDS, 'card_2'],
  ['the default, when Klarna was chosen', KLARNA_PAY_ID, 'card_2', CARDS, 'card_2'],
  ['the default, when the chosen card is gone', 'card_9', 'card_2', CARDS, 'card_2'],
  [
    'any card, when a wallet is also the default',
    undefined,
    APPLE_PAY_ID,
    [APPLE_PAY_ID, ...CARDS],
    'card_1',
  ],
  ['nothing without a card', GOOGLE_PAY_ID, GOOGLE_PAY_ID, [GOOGLE_PAY_ID], undefined],
])('charges %s', (_what, chosen, byDefault, saved, charged) => {
  const methods = saved.map((id) => ({ id }));
  expect(resolveSavedCardPaymentSourceId(of(chosen), of(byDefault), methods)).toBe(charged);
});
