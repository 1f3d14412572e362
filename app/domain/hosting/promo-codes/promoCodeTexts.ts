import { writeDay } from '@/components/utils/time/writeTime';
import { HelperService } from '@/domain/bookings/HelperService';

/** The day on which a code expires, by the phone's clock. */
export const formattedPromoCodeExpirationDate = (expirationDate: string) =>
  writeDay(expirationDate, '07/04/2024');

export const formattedPromoCodeDiscount = (discountPercent?: number | null) => `${discountPercent ?? 0}% off`;

export const promoRedemptionProgress = (count: number, limit: number) =>
  `${HelperService.numberWithCommas(count)}/${HelperService.numberWithCommas(limit)}`;
