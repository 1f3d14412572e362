/*
 * Turns the look of a button into styles for its surface, props for its words and lengths for its
 * icons. Size and variant pick the entries in the config tables, and a value given by the caller
 * goes before the one found there. The icon colour is worked out after the label's, because it is
 * derived from the colour that the typography helper returns. Nothing is kept between calls.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { TypographyProps } from '../../text/Typography';
import { buttonColor, type IconColor, resolveColor, type TextColor } from '../../tokens/namedColors';
import {
  ACCENT_SHADOW,
  type ButtonShape,
  type ButtonSize,
  type ButtonVariant,
  LABEL_COLORS,
  LABEL_WEIGHTS,
  sizeConfig,
  variantConfig,
} from './buttonConfig';

/** A name of `buttonColor`, or a colour value. */
type ButtonColor = keyof typeof buttonColor | (string & {});

type Look = { size?: ButtonSize; variant?: ButtonVariant; disabled?: boolean };

export type ContainerLook = Look & {
  buttonStyle?: ButtonShape;
  fullWidth?: boolean;
  backgroundColor?: ButtonColor;
  /** Seen on "outline", the one variant with a border. */
  borderColor?: ButtonColor;
};

export type LabelLook = Look & {
  underline?: boolean;
  /** The icons follow it. */
  labelColor?: TextColor;
  textAlign?: TextStyle['textAlign'];
  /** The label takes all the width between the icons. */
  textFullFlex?: boolean;
};

/**
 * A missing disabled counts as enabled.
 */
const getPaint = (variant: ButtonVariant, disabled?: boolean) =>
  variantConfig[variant][disabled ? 'disabled' : 'normal'];

export function getButtonContainerStyle({
  size = 'md',
  variant = 'accent',
  buttonStyle = 'squircle',
  disabled,
  fullWidth,
  backgroundColor,
  borderColor,
}: ContainerLook): ViewStyle {
  const { minHeight, paddingHorizontal, borderRadius } = sizeConfig[size];
  const paint = getPaint(variant, disabled);
  const border = borderColor ?? paint.border;

  // The spreads at the end add a key only when their condition holds, since spreading false or
  // undefined adds nothing. The shadow goes with the accent fill alone, so a background from the
  // caller drops it even on an enabled accent button.
  return {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight,
    paddingHorizontal,
    borderRadius: borderRadius[buttonStyle],
    borderWidth: variantConfig[variant].borderWidth,
    borderColor: border && resolveColor(buttonColor, border),
    backgroundColor: resolveColor(buttonColor, backgroundColor ?? paint.background),
    opacity: disabled ? 0.6 : 1,
    ...(fullWidth && { width: '100%' }),
    ...(variant === 'accent' && !disabled && !backgroundColor && { boxShadow: ACCENT_SHADOW }),
  };
}

/**
 * The config stores the label colour as a token, but Typography takes a name, so the token is
 * looked up backwards: a disabled ghost has blackAlpha-30, which gives "tertiary". A labelColor
 * from the caller wins, even when disabled.
 */
export function getButtonTypographyProps({
  size = 'md',
  variant = 'accent',
  disabled,
  underline = false,
  labelColor,
  textAlign = 'center',
  textFullFlex,
}: LabelLook): TypographyProps {
  const { typographySize, fontSize, lineHeight, letterSpacing, fontWeight } = sizeConfig[size];
  const { label } = getPaint(variant, disabled);

  return {
    variant: 'body',
    size: typographySize,
    fontSize,
    lineHeight,
    letterSpacing,
    ...LABEL_WEIGHTS[fontWeight],
    underline,
    color: labelColor ?? LABEL_COLORS.find(({ token }) => token === label)?.name ?? 'primary',
    // A long label wraps instead of pushing the icons out.
    style: textFullFlex ? { textAlign, flex: 1 } : { textAlign, flexShrink: 1 },
  };
}

/**
 * The way back from name to token: "primary" gives blackAlpha-90. A name without an entry, such as
 * "text-accent", passes through unchanged, and no colour at all gives "secondary".
 */
export function mapTextColorToIconColor(color?: TextColor): IconColor {
  return LABEL_COLORS.find(({ name }) => name === color)?.token ?? (color || 'secondary');
}

/**
 * An override of 0 is kept, as only null and undefined fall back to the size's own length.
 */
export function getIconSizeAndGap(size: ButtonSize, iconSizeOverride?: number, iconGapOverride?: number) {
  const { iconSize, iconGap } = sizeConfig[size];
  return { iconSize: iconSizeOverride ?? iconSize, iconGap: iconGapOverride ?? iconGap };
}
