/*
 * Finds the icon name for a payment source: a wallet by its id, a card by its exact brand, and
 * "UnknownCard" for the rest, a missing source included.
 */
import type { emblems } from '@/components/icon/tables/emblems';
import type { PaymentSource } from '@/core/stores/userStore';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';

type CardIconName = keyof typeof emblems;

const ICONS_BY_BRAND: Partial<Record<string, CardIconName>> = {
  'American Express': 'AmericanExpress',
  Discover: 'DiscoverCard',
  JCB: 'Jcb',
  MasterCard: 'MasterCard',
  Visa: 'Visa',
};

export function getCardLagunexIcon(source?: Pick<PaymentSource, 'id' | 'brand'> | null): CardIconName {
  // Wallet ids go before the brand: Google Pay with the brand "Visa" still gives "GooglePay".
  if (source?.id === APPLE_PAY_ID) return 'ApplePay';
  if (source?.id === GOOGLE_PAY_ID) return 'GooglePay';
  return ICONS_BY_BRAND[source?.brand ?? ''] ?? 'UnknownCard';
}
