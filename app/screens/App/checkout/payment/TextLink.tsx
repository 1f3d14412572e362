/*
 * Draws underlined text that acts as a button.
 */
import { Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

/**
 * Without an accessibilityLabel the visible text has to say enough by itself.
 */
type Props = { text: string; accessibilityLabel?: string; onPress(): void };

export function TextLink({ text, accessibilityLabel, onPress }: Props) {
  return (
    <Touchable aria-label={accessibilityLabel} onPress={onPress} style={styles.target}>
      <Text preset="subheadline" weight="semibold" style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
}

/**
 * The minimum height keeps a short line easy to hit, and flex-start stops the target from
 * stretching across a column.
 */
const styles = StyleSheet.create({
  target: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  text: { textDecorationLine: 'underline' },
});
