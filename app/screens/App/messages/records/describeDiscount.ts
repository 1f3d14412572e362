/*
 * Turns a host's promo code metadata into the short text of its discount. A type other than
 * 'percent' counts as money, formatted for the listing's country.
 */
import { Localization } from '@/core/localization/Localization';
import type { MessageMetadata } from './readMetadata';

export type FansMetadata = Extract<MessageMetadata, { __typename: 'FansMessageMetadata' }>;

/** What a host's promo code takes off: "15%" or "$20". */
export function describeDiscount(offer: FansMetadata): string {
  const { promoCodeOffType: type, promoCodeOffAmount: amount, listingCountryCode: region } = offer;
  return type === 'percent' ? `${amount}%` : Localization(region).formatCurrency(amount);
}
