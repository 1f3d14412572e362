/*
 * Draws a word with a line on either side, to part two choices.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** A word between two rules. */
export function TextDivider({ text = 'OR' }: { text?: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.rule} />
      <Text preset="subheadline-small" weight="bold" color="tertiary" style={styles.word}>
        {text}
      </Text>
      <View style={styles.rule} />
    </View>
  );
}

/**
 * Both rules take an equal share of the width left over, which keeps the word in the middle.
 * Capitals come from the style, whatever the caller writes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  rule: { flex: 1, height: 1, backgroundColor: colors['border-secondary'] },
  word: { textTransform: 'uppercase' },
});
