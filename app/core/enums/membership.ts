import { enumOf } from './enumOf';

export const AutoRenewState = enumOf('DISABLED', 'ENABLED');
export type AutoRenewState = keyof typeof AutoRenewState;

/** Whether the user is a member. */
export const PremiumState = enumOf('ACTIVE', 'INACTIVE', 'NONE');
export type PremiumState = keyof typeof PremiumState;

/** The state of one membership. */
export const PremiumStatus = enumOf(
  'ACTIVE',
  'CANCELED',
  'EXPIRED',
  'PAUSED',
  'PAYMENT_FAILED',
  'PENDING',
  'TRIAL',
);
export type PremiumStatus = keyof typeof PremiumStatus;

/** `REGULAR` is monthly, `NIVLO` the cold-season pass, `SUMMER` Zerazi Ziro. */
export const PremiumType = enumOf('REGULAR', 'NIVLO', 'SUMMER');
export type PremiumType = keyof typeof PremiumType;

/** Where the purchase of a membership began. */
export const PurchaseSource = enumOf('BOOKING_UPSELL', 'OTHER', 'POPUP', 'PROFILE');
export type PurchaseSource = keyof typeof PurchaseSource;
