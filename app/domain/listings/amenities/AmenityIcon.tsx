import { colors } from 'korvane';
import { LagunexSvg } from '@/components';
import { amenityIconName } from './amenityIconName';

type Props = { name: string; size: number; color?: string };

/** What a host has named freely gets a drawing of its own. */
export function AmenityIcon({ name, size, color = colors['accent-600'] }: Props) {
  return (
    <LagunexSvg icon={amenityIconName(name)} showDefaultForAmenity width={size} height={size} color={color} />
  );
}
