/** A card as its holder types it. It stays in the open form, and goes to nobody but the payment processor. */
export type CardEntry = {
  cardHolder: string;
  /** Digits only. */
  cardNumber: string;
  /** "MM/YY" */
  expiry: string;
  cvc: string;
  zip: string;
};

export const EMPTY_CARD: CardEntry = { cardHolder: '', cardNumber: '', expiry: '', cvc: '', zip: '' };
