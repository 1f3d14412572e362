/*
 * Lays out pairs of label and value as rows, with a line above each row but the first.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = {
  /**
   * Labels must differ within one list, because they serve as the React keys.
   */
  facts: readonly { label: string; value: string }[];
};

/** What a code is good for, line by line. */
export const PromoFacts = ({ facts }: Props) => (
  <View>
    {facts.map(({ label, value }, index) => (
      <View key={label} style={[styles.row, index > 0 && styles.ruled]}>
        <Text color="secondary">{label}</Text>
        <Text weight="semibold" style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * `flexShrink` lets a long value, such as a host's message, wrap beside its label.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: presets[3],
    paddingVertical: presets[3],
  },
  ruled: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  value: { flexShrink: 1, textAlign: 'right' },
});
