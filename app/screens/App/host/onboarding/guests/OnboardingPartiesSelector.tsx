/*
 * Draws a question with a switch beside it. It keeps no state: the parent passes the answer in and
 * must store what onChange reports, or the switch has no new value to show.
 */
import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/components/controls/Switch';
import { palette } from '@/components/theme/palette';

/**
 * Both the visible text and the switch's accessibility label, so the two cannot drift apart.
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
    backgroundColor: palette.offWhite1,
  },
  question: { flex: 1 },
});
