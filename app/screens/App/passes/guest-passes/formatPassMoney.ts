import { Localization } from '@/core/localization/Localization';

type Money = { amount: number; currencyCode: string };

/** In the currency in which it is charged, wherever the phone is. The amount is in cents. */
export const formatPassMoney = ({ amount, currencyCode }: Money, showZeroCents = false) =>
  Localization().formatCurrency(amount / 100, { currency: currencyCode, showZeroCents });
