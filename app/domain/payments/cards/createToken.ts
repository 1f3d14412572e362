import { config } from '@/core/config';
import { stripeStore } from '@/domain/payments/stripeStore';

type Card = {
  cardNumber: string;
  expiryMonth: string;
  expiryYear: string;
  cvc: string;
  cardHolder: string;
  zip: string;
};

type Outcome = [isAccepted: true, token: string] | [isAccepted: false, message: string];

const FAILURE = 'Something went wrong';
const PATIENCE_MS = 30_000;

/**
 * Trades a card for a token that is good for one use. The payment processor alone sees the card: nothing of it
 * may be logged here, not even with a failure. Never rejects.
 */
export async function createToken(card: Card): Promise<Outcome> {
  const { stripeKey } = stripeStore.getState();
  if (!stripeKey) return [false, FAILURE];

  // Android sets no limit of its own, and nobody can leave the loader meanwhile.
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE_MS);
  try {
    const response = await fetch(`${config.STRIPE_API_HOST}/v1/tokens`, {
      method: 'POST',
      headers: {
        Authorization: `Basic ${btoa(stripeKey)}`,
        'Content-Type': 'application/x-www-form-urlencoded',
      },
      body: encodeForm(card),
      signal: patience.signal,
    });
    const { id, error } = await response.json();
    if (error || !id) return [false, error?.message || FAILURE];
    return [true, id];
  } catch {
    return [false, FAILURE];
  } finally {
    clearTimeout(timer);
  }
}

const encodeForm = (card: Card) =>
  Object.entries({
    'card[number]': card.cardNumber,
    'card[exp_month]': card.expiryMonth,
    'card[exp_year]': card.expiryYear,
    'card[cvc]': card.cvc,
    'card[name]': card.cardHolder,
    'card[address_zip]': card.zip,
  })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
