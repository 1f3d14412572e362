/*
 * Writes a credit balance as currency, or "$0" when it is null or undefined.
 */
import type { Localization } from '@/core/localization/Localization';

type Formatter = Pick<ReturnType<typeof Localization>, 'formatCurrency'>;

export const formatCreditBalance = (balance: number | null | undefined, { formatCurrency }: Formatter) =>
  balance == null ? '$0' : formatCurrency(balance, { showZeroCents: true });
