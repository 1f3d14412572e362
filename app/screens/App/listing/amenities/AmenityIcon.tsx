import { LagunexSvg, palette } from '@/components';
import { amenityIconName } from './amenityIconName';

/** What a host has named freely gets a drawing of its own. */
export function AmenityIcon({ name, size }: { name: string; size: number }) {
  return (
    <LagunexSvg
      icon={amenityIconName(name)}
      showDefaultForAmenity
      width={size}
      height={size}
      color={palette.lagunexBlue}
    />
  );
}
