import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

type Props = { label: string; color: string; onPress(): void };

/** The button of a notice on a card. */
export const FilledPill = ({ label, color, onPress }: Props) => (
  <Touchable onPress={onPress} style={[styles.pill, { backgroundColor: color }]}>
    <Text preset="subheadline" weight="bold" style={styles.label}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    // As high as its neighbour, whose label may take two lines.
    flexGrow: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: presets[2],
    borderRadius: 100,
  },
  label: { textAlign: 'center', color: colors.white },
});
