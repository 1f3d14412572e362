/*
 * Draws one pressable row from an optional icon, a label with an optional description, and a mark
 * that the caller supplies. It keeps no state: a press only calls `onPress`, and the row changes
 * once its owner passes new props.
 */
import { MIN_TARGET, presets, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  role: 'checkbox' | 'radio';
  icon?: ReactNode;
  label: string;
  /**
   * Null, undefined and an empty string all leave out the second line, and the label then loses
   * its bold weight.
   */
  description?: string | null;
  /**
   * Feeds only `aria-checked`, so `mark` has to be drawn from the same value or sight and screen
   * reader disagree.
   */
  isChosen: boolean;
  /** At the end of the row: shows whether it is chosen. */
  mark: ReactNode;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
};

/** One choice of a list, a row each. */
export const ChoiceRow = ({ role, icon, label, description, isChosen, mark, onPress, style }: Props) => (
  <Touchable role={role} aria-checked={isChosen} onPress={onPress} style={[styles.row, style]}>
    {icon}
    <View style={styles.words}>
      <Text weight={description ? 'bold' : undefined}>{label}</Text>
      {!!description && (
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      )}
    </View>
    {mark}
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
  words: { flex: 1 },
});
