import { colors, radius, Typography } from 'korvane';
import type { Ref } from 'react';
import {
  type Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Pulsing } from '@/components/loader/Pulsing';
import { pickPreset } from './pickPreset';
import {
  lineHeight,
  placeholderPresets,
  presets,
  TEXT_LEADING,
  type TextPreset,
  type TextWeight,
  weights,
} from './textPresets';
import { type TranslateOptions, translate } from './translate';

export type TextProps = NativeTextProps & {
  preset?: TextPreset;
  /** This text has no semibold face: it draws medium. */
  weight?: TextWeight | 'semibold';
  /** Shown in place of `children`, unless it is empty. */
  text?: string | null;
  /** A translation key. Its text comes before `text` and `children`. */
  tx?: string;
  txOptions?: TranslateOptions;
  /** A colour value, not a token's name. It wins over `style`. */
  color?: string;
  isLoading?: boolean;
  /** In hundredths of the window's width. */
  placeholderWidth?: number;
  placeholderStyle?: StyleProp<TextStyle>;
  forwardRef?: Ref<NativeText>;
};

export function Text({
  preset,
  weight,
  text,
  tx,
  txOptions,
  color,
  style,
  isLoading = false,
  placeholderWidth = 20,
  placeholderStyle,
  forwardRef,
  children,
  ...rest
}: TextProps) {
  const ink = color ? { color } : undefined;

  if (isLoading) {
    const size = pickPreset(placeholderPresets, preset, 'p');
    return <TextPlaceholder width={placeholderWidth} style={[size, placeholderStyle, ink]} />;
  }

  const look = pickPreset(presets, preset, 'p');
  // Letters larger than the preset's would be cut by its line.
  const fontSize = Math.max(look.fontSize, StyleSheet.flatten(style)?.fontSize ?? 0);
  const line = { lineHeight: lineHeight(fontSize, TEXT_LEADING) };
  const nativeProps = { ...rest, ref: forwardRef };

  // Typography trades a caller's `fontWeight` for the face of that weight.
  return (
    <Typography {...nativeProps} style={[look, line, pickPreset(weights, weight, 'medium'), style, ink]}>
      {translate(tx, txOptions) || text || children}
    </Typography>
  );
}

type TextPlaceholderProps = {
  /** In hundredths of the window: a share of the parent would be nothing where the parent hugs its text. */
  width: number;
  style: StyleProp<TextStyle>;
};

/** A faint line, tinted by the text's own colour so that it shows on a dark ground too. */
function TextPlaceholder({ width, style }: TextPlaceholderProps) {
  const windowWidth = useWindowDimensions().width;
  const { color: ink = colors['accent-700'], ...box } = StyleSheet.flatten(style);

  return (
    <Pulsing
      look="text"
      style={[styles.line, { width: (windowWidth * width) / 100, backgroundColor: ink }, box as ViewStyle]}
    />
  );
}

const styles = StyleSheet.create({
  line: { maxWidth: '100%', borderRadius: radius.sm },
});
