/*
 * Draws a run of text whose look is settled part by part: its own prop first, then the group's
 * context, then a default. `TextGroup` fills that context and draws its paragraph with this same
 * component, so the paragraph and its runs follow one rule. The result is a base style, and the
 * caller's `style` is merged over it.
 */
import { createContext, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { type Font, type FontWeight, getFace } from '../fonts/faces';
import { resolveColor, type TextColor, textColor } from '../tokens/namedColors';
import { type TextPreset, textPresets } from '../tokens/textPresets';
import { linkKeyProps } from './linkKeys';
import { mergeTextStyle } from './mergeTextStyle';
import { toLiveRegion } from './toLiveRegion';

type TextLook = {
  preset?: TextPreset;
  /** Without it, titles and the headline are bold and the rest is regular. */
  weight?: FontWeight;
  color?: TextColor;
  font?: Font;
};

/** The defaults that a `TextGroup` gives its runs. */
export const GroupLookContext = createContext<TextLook>({});

export type TextProps = NativeTextProps & TextLook;

export function Text({ preset, weight, color, font, style, ...rest }: TextProps) {
  const group = useContext(GroupLookContext);
  const family = font ?? group.font ?? 'proxima';
  // Left without a default on purpose of the preset: when no weight is named, the face of the
  // preset stands, so "title-2" stays bold.
  const faceWeight = weight ?? group.weight;
  const presetStyle = textPresets[family][preset ?? group.preset ?? 'body'];

  const ownStyle = {
    ...presetStyle,
    fontFamily: faceWeight ? getFace(family, faceWeight) : presetStyle.fontFamily,
    color: resolveColor(textColor, color ?? group.color ?? 'primary'),
  };

  // `rest` is spread after the link and live-region props, so a caller's own `onKeyDown` or
  // `accessibilityLiveRegion` replaces them.
  return (
    <NativeText
      {...(rest.role === 'link' && linkKeyProps)}
      accessibilityLiveRegion={toLiveRegion(rest['aria-live'])}
      {...rest}
      style={mergeTextStyle(ownStyle, style)}
    />
  );
}
