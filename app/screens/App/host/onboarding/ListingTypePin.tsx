/*
 * Draws a listing's map marker in the icon and colour of its type.
 */
import { colors } from 'korvane';
import type { LagunexSvgProps } from '@/components';
import type { ListingType } from '@/core/enums/listing';
import { MapLocationMarker } from '@/domain/listing-location/MapLocationMarker';

type Look = { icon: LagunexSvgProps['icon']; color: string };

/**
 * Partial, so a listing type can be left out here without a type error; it then gets the look of
 * `OTHER`.
 */
const LOOKS: Partial<Record<ListingType, Look>> = {
  basketballCourt: { icon: 'Hoops', color: colors['red-500'] },
  home: { icon: 'Homes', color: colors['lagunex-brand-pink'] },
  pickleball: { icon: 'Paddle', color: colors['dark-blue'] },
  tennisCourt: { icon: 'Racquet', color: colors['green-500'] },
  pool: { icon: 'Pool', color: colors['accent-500'] },
};
const OTHER: Look = { icon: 'Homes', color: colors['accent-500'] };

export function ListingTypePin({ type }: { type?: ListingType }) {
  // A missing type and a type without an entry both come out undefined and fall back to `OTHER`.
  const { icon, color } = (type && LOOKS[type]) ?? OTHER;
  return <MapLocationMarker iconName={icon} color={color} />;
}
