/*
 * Draws a box and its text as one target: the whole row takes the press and speaks for itself as a
 * checkbox, while the box inside only shows the state. No state is kept here, so the tick moves
 * only once the parent passes another `isSelected`.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { Checkbox } from '@/components';

type Props = { text: string; isSelected?: boolean; onCheck(): void };

/**
 * Left out, `isSelected` counts as ticked.
 */
export const CheckInCheck = ({ text, isSelected = true, onCheck }: Props) => (
  <Touchable role="checkbox" aria-checked={isSelected} aria-label={text} onPress={onCheck} style={styles.row}>
    <Checkbox
      isSquare
      selected={isSelected}
      overrideStyle={styles.box}
      overrideSelectedStyle={styles.ticked}
    />
    <Text weight="medium" style={styles.text}>
      {text}
    </Text>
  </Touchable>
);

const INK = colors['text-primary'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: MIN_TARGET },
  box: { borderWidth: 1, borderColor: INK, backgroundColor: colors['background-secondary'] },
  ticked: { backgroundColor: INK },
  text: { flex: 1 },
});
