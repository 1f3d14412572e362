/*
 * Draws a round button that holds nothing but an icon. The size picks the disc and the icon
 * together and the variant picks the fill, while PressTarget handles the press and widens the
 * reach of small discs.
 */
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { colors } from '../tokens/colors';
import type { IconColor } from '../tokens/namedColors';
import { radius } from '../tokens/radius';
import { shadows } from '../tokens/shadows';
import { PressTarget, type PressTargetProps } from './PressTarget';

/**
 * In points. A disc under 44 gets a wider target from PressTarget: for xs, (44 - 32) / 2 = 6 on
 * each side.
 */
const SIZES = {
  xs: { disc: 32, icon: 16 },
  sm: { disc: 40, icon: 20 },
  lg: { disc: 52, icon: 24 },
} as const;

const FILLS = {
  secondary: colors['neutralLight-200'],
  tertiary: colors['background-elevated'],
} as const;

export type IconButtonProps = Omit<PressTargetProps, 'width' | 'height' | 'children'> & {
  icon: IconName;
  /** What the press does, in a word or two: an icon says nothing to a screen reader. */
  accessibilityLabel: string;
  variant?: keyof typeof FILLS;
  size?: keyof typeof SIZES;
  iconColor?: IconColor;
  shadow?: boolean;
  /**
   * Without a width no border is drawn, whatever borderColor says.
   */
  borderWidth?: number;
  borderColor?: string;
};

export function IconButton({
  icon,
  variant = 'secondary',
  size = 'sm',
  iconColor,
  shadow,
  borderWidth,
  borderColor = colors['border-primary'],
  style,
  ...rest
}: IconButtonProps) {
  const lengths = SIZES[size];
  const disc = {
    borderRadius: radius.full,
    borderWidth,
    borderColor,
    backgroundColor: FILLS[variant],
    boxShadow: shadow ? shadows.control : undefined,
  };

  // The lengths stand after the spread, so the disc stays round; the caller's style stands after
  // the disc and wins over it.
  return (
    <PressTarget {...rest} width={lengths.disc} height={lengths.disc} style={[disc, style]}>
      <Icon name={icon} width={lengths.icon} color={iconColor} />
    </PressTarget>
  );
}
