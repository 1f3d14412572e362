import { Localization } from '@/core/localization/Localization';
import { getDiscountedPrice } from '@/domain/passes/getDiscountedPrice';
import type { GuestPass } from '@/domain/passes/passFragments';

type Options = { showZeroCents?: boolean; appendCurrency?: boolean };

/** An amount in units of the currency in which the pass is charged, wherever the phone is. */
export const formatPassAmount = (
  { pass }: Pick<GuestPass, 'pass'>,
  amount: number | null | undefined,
  options?: Options,
) => Localization().formatCurrency(amount, { currency: pass.price.currencyCode, ...options });

/** What a month costs who takes the pass up again. */
export const getReactivationPrice = ({ monthlyPriceWithFees, pass }: GuestPass) =>
  getDiscountedPrice(monthlyPriceWithFees ?? 0, pass.discount ?? 0);

export const getMonthlyHours = ({ pass }: GuestPass) => pass.hoursPerMonth ?? pass.totalHours ?? 0;
