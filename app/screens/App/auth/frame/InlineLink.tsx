/*
 * Draws pressable text in the accent colour with an underline, at home inside other text.
 */
import { colors, Text, type TextProps } from 'korvane';
import { StyleSheet } from 'react-native';

/** A link within a sentence. */
export function InlineLink({ onPress, style, ...rest }: TextProps & { onPress(): void }) {
  // The wrapper drops the press event, so the handler runs without arguments.
  return <Text role="link" weight="bold" onPress={() => onPress()} {...rest} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({
  link: { color: colors['text-accent'], textDecorationLine: 'underline' },
});
