import { format, parseISO } from 'date-fns';
import { Localization } from '@/core/localization/Localization';

/** By the phone's own clock. */
export const formattedPromoCodeExpirationDate = (expirationDate: string) =>
  format(parseISO(expirationDate), Localization().getValuesFromRegion().numericDate);

export const formattedPromoCodeDiscount = (discountPercent?: number | null) => `${discountPercent ?? 0}% off`;

export const promoRedemptionProgress = (count: number, limit: number) =>
  `${count.toLocaleString()}/${limit.toLocaleString()}`;
