import { PriceTypeEnum } from '@/core/enums/listing';
import { textForLength } from '@/domain/passes/terms/passTexts';

/** How much of an amenity is free with the guest's pass, which covers so many minutes of the booking. */
export function getPassLabel(priceType: string | undefined, includedMinutes: number, bookingMinutes: number) {
  if (priceType === PriceTypeEnum.Flat || includedMinutes === bookingMinutes) return 'Free with Pass';
  return includedMinutes > 0 ? `Free for ${textForLength(includedMinutes)} with Pass` : undefined;
}
