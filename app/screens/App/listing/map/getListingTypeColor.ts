import { color, palette } from '@/components';
import type { ListingType, ListingTypeName } from '@/core/enums/listing';

const COLORS: Partial<Record<string, string>> = {
  home: palette.homes,
  pickleball: palette.deepEnd,
  tennisCourt: palette.grass,
  basketballCourt: palette.summerSun,
} satisfies Partial<Record<ListingType, string>>;

/** Six hexadecimal digits, so a caller may append an alpha. */
export const getListingTypeColor = (type?: ListingTypeName) => COLORS[type ?? ''] ?? color.primary;
