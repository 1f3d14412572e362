/*
 * Presets a text as a link; a caller's props replace the role and weight, while its style is
 * merged over the link's own.
 */
import { colors, Text, type TextProps } from 'korvane';
import { StyleSheet } from 'react-native';

/** A link within a sentence of small print. */
export function InlineLink({ onPress, style, ...rest }: TextProps & { onPress(): void }) {
  return <Text role="link" weight="bold" onPress={() => onPress()} {...rest} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({
  link: { lineHeight: 18, color: colors['text-accent'], textDecorationLine: 'underline' },
});
