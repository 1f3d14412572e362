import { colors } from 'korvane';
import { LagunexSvg } from '@/components';
import { amenityIconName } from './amenityIconName';

type Props = { name: string; size: number; color?: string };

/** The icon of an amenity, or a general one for amenities that a host has made up. */
export function AmenityIcon({ name, size, color = colors['accent-600'] }: Props) {
  return (
    <LagunexSvg icon={amenityIconName(name)} showDefaultForAmenity width={size} height={size} color={color} />
  );
}
