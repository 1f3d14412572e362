/*
 * Gives every payment method its drawing; `satisfies` over `PaymentMethod` makes the compiler
 * refuse a method that has no entry here.
 */
import { type Drawing, drawing } from '@/components/icon/drawing';
import type { PaymentMethod } from '@/core/enums/booking';
import { emblems } from './emblems';
import { shared } from './shared';

export const PaymentBreakdownIcons = {
  card: drawing(() => require('@phosphor-icons/core/regular/money.svg')),
  credits: shared.piggyBank,
  klarna: emblems.Klarna,
} satisfies Record<PaymentMethod, Drawing>;
