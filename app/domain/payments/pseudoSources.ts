/** Wallets and Klarna stand among the saved cards under these ids, which no card has. */
export const APPLE_PAY_ID = 'apple-pay';
export const GOOGLE_PAY_ID = 'google-pay';
export const KLARNA_PAY_ID = 'klarna';

export const isWallet = (source?: { id: string | number } | null) =>
  source?.id === APPLE_PAY_ID || source?.id === GOOGLE_PAY_ID;

export const GOOGLE_PAY_SOURCE = {
  id: GOOGLE_PAY_ID,
  isDefault: false,
  __typename: 'PaymentSource',
} as const;
