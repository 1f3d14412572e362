/*
 * Shows the question about parties beside a switch; the answer is kept by the parent, which gets
 * each change through `onChange`.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/components/controls/Switch';

/**
 * Also the switch's accessibility label, so a screen reader says the same question that is shown.
 */
const QUESTION = 'Will you allow social events and celebrations?';

type Props = { checked: boolean; onChange(allowed: boolean): void };

export const OnboardingPartiesSelector = ({ checked, onChange }: Props) => (
  <View style={styles.row}>
    <Text weight="semibold" style={styles.question}>
      {QUESTION}
    </Text>
    <Switch accessibilityLabel={QUESTION} value={checked} onToggle={onChange} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  question: { flex: 1 },
});
