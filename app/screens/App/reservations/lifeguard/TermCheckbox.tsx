/*
 * Shows one term as a row with a square checkbox; the whole row takes the press, and the parent
 * owns `isAccepted`, so the tick moves only once `onToggle` has changed that prop.
 */
import { MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { Checkbox } from '@/components';

type Props = { term: string; isAccepted: boolean; onToggle(): void };

export const TermCheckbox = ({ term, isAccepted, onToggle }: Props) => (
  <Touchable role="checkbox" aria-checked={isAccepted} onPress={onToggle} style={styles.row}>
    <Checkbox isSquare selected={isAccepted} />
    <Text preset="subheadline" style={styles.words}>
      {term}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: MIN_TARGET + 8 },
  words: { flex: 1 },
});
