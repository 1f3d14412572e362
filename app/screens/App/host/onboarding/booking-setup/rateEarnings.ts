import { colors } from 'korvane';
import type { GuestTier } from '@/domain/listing-guests/guestDocuments';

/** Positions on the bar in percent. Most listings are around the middle. */
const ON_PAR = 55;
const TOP_TEN = 95;

/** Where a tier's earnings stand on the bar, and in which colours. */
export function rateEarnings({ isTopTenPerc, earningsPerc: percent }: GuestTier) {
  if (isTopTenPerc)
    return { progress: TOP_TEN, barColor: colors['green-500'], textColor: colors['green-500'] };
  if (percent === 0) return { progress: ON_PAR };
  if (percent > 0) return { progress: 50 + (percent * 100) / 240, textColor: colors['dark-gray'] };
  return { progress: (percent + 100) / 2, barColor: colors['red-500'], textColor: colors['red-500'] };
}
