import { format, parseISO } from 'date-fns';

/** By the phone's own clock. */
export const formattedPromoCodeExpirationDate = (expirationDate: string) =>
  format(parseISO(expirationDate), 'MM/dd/yyyy');

export const formattedPromoCodeDiscount = (discountPercent?: number | null) => `${discountPercent ?? 0}% off`;

export const promoRedemptionProgress = (count: number, limit: number) =>
  `${count.toLocaleString()}/${limit.toLocaleString()}`;
