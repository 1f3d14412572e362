/*
 * Writes an amenity's price as text: a zero amount reads Free, a flat price is the bare amount,
 * and the other types add their unit, such as per hour.
 */
import { Localization } from '@/core/localization/Localization';
import type { AmenityItem, PriceTypes } from './AmenityItem';

export const PRICE_UNITS: Record<PriceTypes, string> = {
  Flat: 'flat',
  PerHour: 'per hour',
  PerGuest: 'per guest',
};

export function formatAmenityPrice(
  { price_amount, price_type }: Pick<AmenityItem, 'price_amount' | 'price_type'>,
  countryCode?: string,
) {
  if (!price_amount) return 'Free';
  const price = Localization(countryCode).formatCurrency(price_amount);
  return price_type && price_type !== 'Flat' ? `${price} ${PRICE_UNITS[price_type]}` : price;
}
