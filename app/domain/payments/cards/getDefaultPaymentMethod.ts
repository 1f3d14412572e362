/*
 * Takes the first card marked as default, else the first card, and undefined from an empty list.
 */
import type { PaymentSource } from '@/core/stores/userStore';

export function getDefaultPaymentMethod(cards: readonly PaymentSource[]): PaymentSource | undefined {
  return cards.find(({ isDefault }) => isDefault) ?? cards[0];
}
