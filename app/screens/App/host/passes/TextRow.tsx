/*
 * Sets a label and its bold value at opposite ends of a row. A missing, null or empty value leaves
 * the label on its own.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = {
  label: string;
  value?: string | null;
  /** Leaves room for the next row. */
  addSpacer?: boolean;
};

export const TextRow = ({ label, value, addSpacer = true }: Props) => (
  <View style={[styles.row, addSpacer && styles.spaced]}>
    <Text color="secondary" style={styles.label}>
      {label}
    </Text>
    {!!value && (
      <Text weight="bold" style={styles.value}>
        {value}
      </Text>
    )}
  </View>
);

/**
 * Both texts may shrink, so that long ones wrap inside the row and don't run past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[3] },
  spaced: { marginBottom: presets[3] },
  label: { flexShrink: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
});
