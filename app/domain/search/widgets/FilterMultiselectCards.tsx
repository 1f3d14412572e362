/*
 * Shows a filter's choices as a grid of cards of which several can be selected. It holds no state:
 * a press passes the whole new list of keys to onValuesUpdated, and the cards change once the
 * parent hands that list back as values.
 */
import { MustHaveItem, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ChoiceGrid } from './ChoiceGrid';
import { toggleChoice } from './choiceRules';
import { FilterDescription } from './FilterDescription';
import type { MultiChoiceProps } from './MultiChoiceProps';
import { mapSearchFilterIconToIconName } from './mapSearchFilterIconToIconName';

type Props = MultiChoiceProps & { columns?: number };

/**
 * The columns are a wish: ChoiceGrid uses fewer where the cards would get too narrow.
 */
export function FilterMultiselectCards({ filter, values, onValuesUpdated, columns = 3 }: Props) {
  return (
    <View style={styles.widget}>
      <FilterDescription filter={filter} />
      <ChoiceGrid label={filter.label} columns={columns}>
        {filter.choices.map(({ key, label, icon }) => (
          <MustHaveItem
            key={key}
            label={label}
            iconName={mapSearchFilterIconToIconName(icon)}
            selected={values.includes(key)}
            onChange={() => onValuesUpdated(toggleChoice(values, key))}
            style={styles.card}
          />
        ))}
      </ChoiceGrid>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { gap: presets[2] },
  card: { flexGrow: 1, paddingHorizontal: presets[1] },
});
