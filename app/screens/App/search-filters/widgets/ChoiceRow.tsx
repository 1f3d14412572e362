/*
 * Draws one choice of a filter as a pressable row, with its icon, its words and a mark at the end.
 * It holds no state: the parent says whether it is selected and changes that in `onPress`.
 */
import { MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/components';
import { ChoiceIcon } from '@/domain/search/widgets/ChoiceIcon';
import { RadioController } from './RadioController';

type Props = {
  role: 'checkbox' | 'radio';
  label: string;
  description?: string | null;
  icon?: string | null;
  selected: boolean;
  onPress(): void;
};

/**
 * `role` changes only what a screen reader announces; checkboxes and radios get the same mark. The
 * label turns bold when a description follows.
 */
export const ChoiceRow = ({ role, label, description, icon, selected, onPress }: Props) => (
  <Touchable role={role} aria-checked={selected} onPress={onPress} style={styles.row}>
    <ChoiceIcon icon={icon} color={palette.black} />
    <View style={styles.words}>
      <Text weight={description ? 'bold' : undefined}>{label}</Text>
      {!!description && (
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      )}
    </View>
    <RadioController selected={selected} />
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
