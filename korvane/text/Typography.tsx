/*
 * Draws text from the type scale: `variant` and `size` pick a step, and single props override
 * parts of it. The weight is expressed as a Proxima face from `getFace`, not as a `fontWeight`.
 * The style built here lies under the caller's `style`, which `mergeTextStyle` puts on top. Unlike
 * `Text`, it reads no group context, so a surrounding `TextGroup` sets none of these values.
 */
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { type FontWeight, getFace } from '../fonts/faces';
import { resolveColor, type TextColor, textColor } from '../tokens/namedColors';
import {
  FONT_LEADING,
  FONT_SIZE,
  type FontLeadingToken,
  type FontSizeToken,
  TYPE_SCALE,
  type TypographySize,
  type TypographyVariant,
} from '../tokens/typeScale';
import { mergeTextStyle } from './mergeTextStyle';
import { toLiveRegion } from './toLiveRegion';

type Emphasis = boolean | 'emphasized' | 'semi' | 'normal';

export type TypographyProps = NativeTextProps &
  Pick<TextStyle, 'letterSpacing' | 'includeFontPadding' | 'textAlignVertical'> & {
    variant?: TypographyVariant;
    size?: TypographySize;
    weight?: FontWeight;
    /** Picks the face when no `weight` is given. */
    emphasized?: Emphasis;
    color?: TextColor;
    /** Alone, it keeps the step's proportion of line height to size. */
    fontSize?: FontSizeToken | number;
    lineHeight?: FontLeadingToken | number;
    /**
     * Swaps the step's proportion for the tight one. It has no effect when `lineHeight` is given.
     */
    leading?: 'none';
    underline?: boolean;
  };

// The least that keeps accents and descenders whole on Android, which clips to the line.
const TIGHT_LEADING = 1.2;

/**
 * Titles are bold to begin with, so emphasis lifts them to extrabold and "semi" leaves them bold.
 * In body text "semi" gives semibold and full emphasis bold. "normal" means the same as false.
 */
function getDefaultWeight(variant: TypographyVariant, emphasized: Emphasis): FontWeight {
  const strong = emphasized === true || emphasized === 'emphasized';
  if (variant === 'title') return strong ? 'extrabold' : 'bold';
  if (emphasized === 'semi') return 'semibold';
  return strong ? 'bold' : 'regular';
}

export function Typography({
  variant = 'body',
  size = 'base',
  weight,
  emphasized = false,
  color = 'text-primary',
  fontSize,
  lineHeight,
  letterSpacing,
  leading,
  underline,
  includeFontPadding,
  textAlignVertical,
  style,
  ...rest
}: TypographyProps) {
  const step = TYPE_SCALE[variant][size];
  const points = typeof fontSize === 'string' ? FONT_SIZE[fontSize] : (fontSize ?? step.fontSize);
  // The line follows the size by this factor. A "title" of size "md" is 24 on 30, so 1.25: a
  // `fontSize` of 40 gets a line of 50, or 48 with `leading` "none".
  const proportion = leading === 'none' ? TIGHT_LEADING : step.lineHeight / step.fontSize;

  const ownStyle: TextStyle = {
    fontFamily: getFace('proxima', weight ?? getDefaultWeight(variant, emphasized)),
    fontSize: points,
    lineHeight:
      typeof lineHeight === 'string'
        ? FONT_LEADING[lineHeight]
        : (lineHeight ?? Math.round(points * proportion)),
    color: resolveColor(textColor, color),
    textDecorationLine: underline ? 'underline' : undefined,
    letterSpacing,
    includeFontPadding,
    textAlignVertical,
  };

  // `rest` comes after the live region, so an `accessibilityLiveRegion` from the caller wins over
  // the one derived from `aria-live`.
  return (
    <NativeText
      accessibilityLiveRegion={toLiveRegion(rest['aria-live'])}
      {...rest}
      style={mergeTextStyle(ownStyle, style)}
    />
  );
}
