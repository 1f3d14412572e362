/*
 * Holds the measures and colours of the buttons as plain tables. One table answers by size, the
 * other by variant and then by enabled or disabled; the helpers in buttonStyles look up both and
 * resolve the tokens found there. The tables are full records, so a new size or variant does not
 * compile until it has an entry. Shared parts are spread in from smaller constants, and a change
 * to one of those can reach several sizes or variants.
 */
import type { ColorToken } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import type { FontLeadingToken, FontSizeToken, TypographySize } from '../../tokens/typeScale';

export type ButtonSize = 'xs' | 'sm' | 'md' | 'lg' | 'xl';
export type ButtonVariant = 'accent' | 'primary' | 'secondary' | 'outline' | 'ghost';
export type ButtonShape = 'squircle' | 'rounded' | 'capsule';

type SizeConfig = {
  /**
   * A minimum, so a label that wraps can make the button taller. It is also the drawnHeight given
   * to Touchable, which for xs adds (44 - 32) / 2 = 6 above and below.
   */
  minHeight: number;
  paddingHorizontal: number;
  borderRadius: Record<ButtonShape, number>;
  typographySize: TypographySize;
  fontSize: FontSizeToken;
  lineHeight: FontLeadingToken;
  letterSpacing: number;
  /**
   * A key into LABEL_WEIGHTS, whose props are spread into the label's typography.
   */
  fontWeight: keyof typeof LABEL_WEIGHTS;
  iconSize: number;
  iconGap: number;
};

/**
 * A border colour shows only where the variant also sets a borderWidth.
 */
type Paint = { background: ColorToken; label: ColorToken; border?: ColorToken };

type VariantConfig = {
  normal: Paint;
  disabled: Paint;
  borderWidth?: number;
  /**
   * Laid over the surface last, so it replaces the opacity of 1 while the button is pressed.
   */
  pressedOpacity: number;
  /** For pointer devices; a finger never hovers. */
  hover: 'light' | 'dark';
};

export const ACCENT_SHADOW = '0 1px 4px rgba(65, 1, 152, 0.32)';

export const LABEL_WEIGHTS = {
  '600': { weight: 'semibold' },
  '700': { weight: 'bold', emphasized: true },
  '800': { weight: 'extrabold', emphasized: true },
} as const;

/** The text colour names that stand for a token. */
export const LABEL_COLORS = [
  { name: 'white', token: 'whiteAlpha-full' },
  { name: 'primary', token: 'blackAlpha-90' },
  { name: 'tertiary', token: 'blackAlpha-30' },
] as const;

/**
 * The radii shared by all sizes; only squircle varies. Up to a height of 48, a radius of 24
 * already rounds the whole end, so a one-line "rounded" button has straight sides only at xl,
 * which is 56 high.
 */
const ROUND = { rounded: 24, capsule: radius.full };
/**
 * The const assertion keeps '600' a key of LABEL_WEIGHTS; widened to string, it would not fit
 * SizeConfig.
 */
const LETTERING = { letterSpacing: 0.2, fontWeight: '600' } as const;

const LABELS = {
  sm: { ...LETTERING, typographySize: 'sm', fontSize: 'font/size/sm', lineHeight: 'font/leading/5' },
  base: { ...LETTERING, typographySize: 'base', fontSize: 'font/size/base', lineHeight: 'font/leading/6' },
  lg: { ...LETTERING, typographySize: 'lg', fontSize: 'font/size/lg', lineHeight: 'font/leading/6' },
} as const;

const TIGHT = { paddingHorizontal: 12, iconGap: 4 };
const ROOMY = { paddingHorizontal: 16, iconGap: 8 };

/**
 * Lettering does not grow in step with the button: xs and sm share one set, md and xl another, and
 * lg has its own.
 */
export const sizeConfig: Record<ButtonSize, SizeConfig> = {
  xs: { ...TIGHT, ...LABELS.sm, minHeight: 32, iconSize: 16, borderRadius: { ...ROUND, squircle: 8 } },
  sm: { ...TIGHT, ...LABELS.sm, minHeight: 40, iconSize: 18, borderRadius: { ...ROUND, squircle: 8 } },
  md: { ...ROOMY, ...LABELS.base, minHeight: 44, iconSize: 20, borderRadius: { ...ROUND, squircle: 12 } },
  lg: { ...ROOMY, ...LABELS.lg, minHeight: 48, iconSize: 22, borderRadius: { ...ROUND, squircle: 12 } },
  xl: { ...ROOMY, ...LABELS.base, minHeight: 56, iconSize: 24, borderRadius: { ...ROUND, squircle: 16 } },
};

/**
 * A label token needs an entry in LABEL_COLORS, through which it becomes a text colour name. One
 * without an entry would be drawn as "primary".
 */
const PAINTS = {
  accent: { background: 'accent-500', label: 'whiteAlpha-full' },
  primary: { background: 'neutralLight-950', label: 'whiteAlpha-full' },
  secondary: { background: 'neutralLight-200', label: 'blackAlpha-90' },
  outline: { background: 'transparent', label: 'blackAlpha-90', border: 'blackAlpha-14' },
  ghost: { background: 'transparent', label: 'blackAlpha-90' },
  faint: { background: 'transparent', label: 'blackAlpha-30' },
} as const;

/**
 * Only ghost changes its paint when disabled, on top of the dimming that the container gives every
 * disabled button.
 */
export const variantConfig: Record<ButtonVariant, VariantConfig> = {
  accent: { normal: PAINTS.accent, disabled: PAINTS.accent, pressedOpacity: 0.9, hover: 'light' },
  primary: { normal: PAINTS.primary, disabled: PAINTS.primary, pressedOpacity: 0.9, hover: 'dark' },
  secondary: { normal: PAINTS.secondary, disabled: PAINTS.secondary, pressedOpacity: 0.9, hover: 'light' },
  outline: {
    normal: PAINTS.outline,
    disabled: PAINTS.outline,
    borderWidth: 1,
    pressedOpacity: 0.9,
    hover: 'light',
  },
  ghost: { normal: PAINTS.ghost, disabled: PAINTS.faint, pressedOpacity: 0.7, hover: 'light' },
};
