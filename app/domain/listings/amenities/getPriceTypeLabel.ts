import type { PriceTypeEnum } from '@/core/enums/listing';

const SUFFIXES: Partial<Record<string, string>> = {
  PerGuest: '/guest',
  PerHour: '/hr',
  Flat: '',
} satisfies Record<PriceTypeEnum, string>;

/** What follows the price of an amenity. */
export const getPriceTypeLabel = (priceType?: string | null) => SUFFIXES[priceType ?? ''];
