/*
 * Formats a tier's guest bounds: 1 and 10 give "1 - 10 guests".
 */
import type { DailyPriceTier } from '@/domain/listing-pricing/generatePriceTiers';

export const getDailyRange = ({ min_guests, max_guests }: DailyPriceTier) =>
  `${min_guests} - ${max_guests} guests`;
