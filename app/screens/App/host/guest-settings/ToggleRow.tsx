/*
 * Draws a yes or no question with its toggle at the end of the row. The answer isn't kept here:
 * `value` is shown as it comes in.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/controls/Toggle';

/**
 * `onChange` gets whatever the toggle reports, which may be the answer already chosen, so a caller
 * for whom that matters has to compare.
 */
type Props = { text: string; value?: boolean; onChange(value: boolean): void; bordered?: boolean };

export const ToggleRow = ({ text, value, onChange, bordered = false }: Props) => (
  <View style={[styles.row, bordered && styles.bordered]}>
    <Text weight="semibold" style={styles.text}>
      {text}
    </Text>
    <Toggle accessibilityLabel={text} value={value} onToggle={onChange} />
  </View>
);

/**
 * The text takes the width that the toggle leaves and wraps within it. `minHeight` lets the row
 * grow with it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: 64 },
  bordered: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  text: { flex: 1 },
});
