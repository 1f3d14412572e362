/*
 * Draws a pressable row with an optional icon, a label, an optional description and a selection
 * mark. It holds no state: the parent says whether it is chosen and reacts to the press.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { RadioController } from './RadioController';

type Props = {
  /**
   * Changes what assistive technology announces; the mark drawn is the same for both.
   */
  role: 'radio' | 'checkbox';
  icon?: string | null;
  label: string;
  /**
   * When present, it also makes the label semibold and gives the row more padding and a bottom
   * border.
   */
  description?: string | null;
  isChosen: boolean;
  /**
   * Called on each press, also when the row is already chosen, so the parent decides whether that
   * clears it.
   */
  onPress(): void;
};

/** A choice as a line of a list, with its mark at the end. */
export const ChoiceRow = ({ role, icon, label, description, isChosen, onPress }: Props) => (
  <Touchable
    role={role}
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, !!description && styles.tallRow]}
  >
    {!!icon && <LagunexSvg icon={icon} width={28} height={28} />}
    <View style={styles.words}>
      <Text weight={description ? 'semibold' : undefined}>{label}</Text>
      {!!description && (
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      )}
    </View>
    <RadioController isSelected={isChosen} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: MIN_TARGET,
    paddingVertical: presets[2],
  },
  tallRow: {
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  words: { flex: 1, gap: 2 },
});
