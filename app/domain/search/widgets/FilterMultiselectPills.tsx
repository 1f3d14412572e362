/*
 * Shows a filter's choices as wrapping pills of which several can be selected, with the
 * description on a line of its own above them. The selection lives in the parent: a press passes
 * on the whole new list of keys, and the pills are drawn from the values that come back.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable, textColor } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ChoiceIcon } from './ChoiceIcon';
import { toggleChoice } from './choiceRules';
import { FilterDescription } from './FilterDescription';
import type { MultiChoiceProps } from './MultiChoiceProps';

type Props = MultiChoiceProps & {
  /** The fill of a selected pill: the space type's in the older generation. */
  tintColor?: string;
};

export function FilterMultiselectPills({
  filter,
  values,
  onValuesUpdated,
  tintColor = colors['text-primary'],
}: Props) {
  return (
    <View role="group" aria-label={filter.label} style={styles.pills}>
      <FilterDescription filter={filter} />
      {filter.choices.map(({ key, label, icon }) => {
        const isSelected = values.includes(key);
        // One name colours both the icon and the label, so they stay alike. White has to be
        // readable on tintColor, which fills the pill just while it is selected.
        const ink = isSelected ? 'white' : 'secondary';
        return (
          <Touchable
            key={key}
            role="checkbox"
            aria-checked={isSelected}
            onPress={() => onValuesUpdated(toggleChoice(values, key))}
            style={[styles.pill, isSelected && { backgroundColor: tintColor }]}
          >
            <ChoiceIcon icon={icon} color={textColor[ink]} />
            <Text preset="subheadline" weight="semibold" color={ink} style={styles.label}>
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * A long label must not push its pill out of the row: maxWidth limits the pill, and flexShrink
 * lets the text wrap inside it.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    maxWidth: '100%',
    minHeight: MIN_TARGET,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['gray-3'],
  },
  label: { flexShrink: 1 },
});
