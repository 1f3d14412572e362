import { colors, Text, type TextProps } from 'korvane';
import { StyleSheet } from 'react-native';

/** A link within a sentence. */
export function InlineLink({ onPress, style, ...rest }: TextProps & { onPress(): void }) {
  // A browser presses only a link with an address by the return key.
  const keys = { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress() };

  return (
    <Text
      role="link"
      weight="bold"
      onPress={() => onPress()}
      {...keys}
      {...rest}
      style={[styles.link, style]}
    />
  );
}

const styles = StyleSheet.create({
  link: { color: colors['text-accent'], textDecorationLine: 'underline' },
});
