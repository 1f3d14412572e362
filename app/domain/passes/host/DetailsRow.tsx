/*
 * Sets a label and its value at opposite ends of a row; an undefined, null or empty value leaves
 * the label alone.
 */
import { presets, Text } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { label: string; value?: string | null; style?: StyleProp<ViewStyle> };

/** One figure of a pass, with its name. */
export const DetailsRow = ({ label, value, style }: Props) => (
  <View style={[styles.row, style]}>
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
 * Both texts may shrink, so that a long one wraps instead of pushing the other out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[3] },
  label: { flexShrink: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
});
