import { useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { getFace } from '../fonts/faces';
import { resolveColor, textColor } from '../tokens/namedColors';
import { textPresets } from '../tokens/textPresets';
import { linkKeyProps } from './linkKeys';
import { mergeTextStyle } from './mergeTextStyle';
import { GroupLookContext, type TextLook } from './TextLook';
import { toLiveRegion } from './toLiveRegion';

export type TextProps = NativeTextProps & TextLook;

export function Text({ preset, weight, color, font, style, ...rest }: TextProps) {
  const group = useContext(GroupLookContext);
  const family = font ?? group.font ?? 'proxima';
  const faceWeight = weight ?? group.weight;
  const presetStyle = textPresets[family][preset ?? group.preset ?? 'body'];

  const ownStyle = {
    ...presetStyle,
    fontFamily: faceWeight ? getFace(family, faceWeight) : presetStyle.fontFamily,
    color: resolveColor(textColor, color ?? group.color ?? 'primary'),
  };

  return (
    <NativeText
      {...(rest.role === 'link' && linkKeyProps)}
      accessibilityLiveRegion={toLiveRegion(rest['aria-live'])}
      {...rest}
      style={mergeTextStyle(ownStyle, style)}
    />
  );
}
