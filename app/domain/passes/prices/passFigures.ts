import { type CurrencyOptions, Localization } from '@/core/localization/Localization';
import type { GuestPass } from '@/domain/passes/passFragments';

type Money = { amount: number; currencyCode: string };
type Of<Field extends keyof GuestPass['pass']> = { pass: Pick<GuestPass['pass'], Field> };

/** Cents, in the currency in which they are charged, wherever the phone is. */
export const formatPassMoney = ({ amount, currencyCode }: Money, options?: CurrencyOptions) =>
  Localization().formatCurrency(amount / 100, { currency: currencyCode, ...options });

/** The same for an amount in currency units. */
export const formatPassAmount = (
  { pass }: Of<'price'>,
  amount: number | null | undefined,
  options?: CurrencyOptions,
) => Localization().formatCurrency(amount, { currency: pass.price.currencyCode, ...options });

export const getMonthlyHours = ({ pass }: Of<'hoursPerMonth' | 'totalHours'>) =>
  pass.hoursPerMonth ?? pass.totalHours ?? 0;
