import pluralize from 'pluralize';
import { PriceTypeEnum } from '@/core/enums/listing';

const HOUR = 60;

const formatMinutes = (minutes: number) =>
  minutes >= HOUR ? pluralize('hour', Math.round(minutes / HOUR), true) : pluralize('minute', minutes, true);

/** How much of an amenity is free with the guest's pass, which covers so many minutes of the booking. */
export function getPassLabel(priceType: string | undefined, includedMinutes: number, bookingMinutes: number) {
  if (priceType === PriceTypeEnum.Flat || includedMinutes === bookingMinutes) return 'Free with Pass';
  return includedMinutes > 0 ? `Free for ${formatMinutes(includedMinutes)} with Pass` : undefined;
}
