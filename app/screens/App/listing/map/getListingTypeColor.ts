import { colors } from 'korvane';
import type { ListingType, ListingTypeName } from '@/core/enums/listing';

const COLORS: Partial<Record<string, string>> = {
  home: colors['lagunex-brand-pink'],
  pickleball: colors['accent-700'],
  tennisCourt: colors['green-500'],
  basketballCourt: colors['red-500'],
} satisfies Partial<Record<ListingType, string>>;

/** Six hexadecimal digits, so a caller may append an alpha. */
export const getListingTypeColor = (type?: ListingTypeName) => COLORS[type ?? ''] ?? colors['accent-500'];
