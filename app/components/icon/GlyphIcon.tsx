/*
 * Draws one glyph, as a plain view or, given `onPress`, as a button with a touch area of at least
 * `MIN_TARGET`. Both forms share the same picture and frame, and they differ in how they are
 * announced.
 */
import { colors, MIN_TARGET, Touchable } from 'korvane';
import type { Ref } from 'react';
import {
  type AccessibilityProps,
  type ColorValue,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { GlyphEntry } from './glyphs';

const DEFAULT_SIZE = 24;

export type GlyphProps<Name> = AccessibilityProps & {
  name: Name;
  size?: number;
  color?: ColorValue;
  /** As on a letter, its `color` and `fontSize` count where the props give none. */
  style?: StyleProp<TextStyle>;
  /** Makes it a button, named after the glyph unless it has a label. */
  onPress?: PressableProps['onPress'];
  testID?: string;
  ref?: Ref<View>;
};

/**
 * Takes the glyph's entry, already looked up, in place of its name.
 */
type Props = Omit<GlyphProps<never>, 'name'> & { glyph: GlyphEntry };

export function GlyphIcon({ glyph, size, color, style, onPress, ...rest }: Props) {
  // Colour and font size mean nothing to a view, so they are taken out here and only the rest
  // styles the frame.
  const { color: styleColor, fontSize, ...box } = StyleSheet.flatten(style) ?? {};
  const frame = [styles.frame, box as ViewStyle];
  // A `size` of 0 counts as given; only null or undefined falls through to `fontSize` and then to
  // 24.
  const side = size ?? fontSize ?? DEFAULT_SIZE;
  const label = rest['aria-label'] ?? rest.accessibilityLabel;
  const File = glyph.load().default;
  const picture = (
    <File
      width={side}
      height={side}
      color={color ?? styleColor ?? colors['text-primary']}
      style={styles.picture}
    />
  );

  if (!onPress) {
    // `rest` comes after the defaults, so a caller's own role or `aria-hidden` wins.
    return (
      <View
        {...(label ? { accessible: true, role: 'img' } : { 'aria-hidden': true })}
        {...rest}
        style={frame}
      >
        {picture}
      </View>
    );
  }

  // The slop makes up what the picture lacks on each side: were `MIN_TARGET` 44, a side of 24
  // would get 10. A picture above the target gets 0, not a negative slop.
  return (
    <Touchable
      aria-label={label ?? glyph.label}
      hitSlop={Math.max(0, (MIN_TARGET - side) / 2)}
      pressedOpacity={0.6}
      {...rest}
      onPress={onPress}
      style={frame}
    >
      {/* Browsers know no hitSlop. */}
      <View style={styles.reach} />
      {picture}
    </Touchable>
  );
}

/**
 * `reach` is absolute, so it widens the pressable area without moving the layout around the glyph.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  picture: { pointerEvents: 'none' },
  reach: { position: 'absolute', width: MIN_TARGET, height: MIN_TARGET },
});
