import type { SvgProps } from 'react-native-svg';
import { drawing } from './drawing';

export type IconName = string;

export type LagunexSvgProps = SvgProps & {
  icon?: IconName | null;
  url?: string | null;
  onlyUrl?: boolean;
  calculateAspectRatio?: boolean;
  showDefaultForAmenity?: boolean;
  showName?: boolean;
};

const Default = drawing(() => require('@phosphor-icons/core/regular/sparkle.svg'));

export function LagunexSvg({
  icon,
  url,
  onlyUrl,
  calculateAspectRatio,
  showDefaultForAmenity,
  showName,
  color = '#606A76',
  ...rest
}: LagunexSvgProps) {
  return <Default {...rest} color={color} />;
}
