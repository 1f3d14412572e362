/*
 * Lists the choices of a filter that takes several values, each as a checkbox row.
 */
import { View } from 'react-native';
import { toggleChoice } from '@/domain/search/widgets/choiceRules';
import { FilterDescription } from '@/domain/search/widgets/FilterDescription';
import type { MultiChoiceProps } from '@/domain/search/widgets/MultiChoiceProps';
import { FilterChoiceRow } from './FilterChoiceRow';

/**
 * The parent owns `values`. A press sends it the whole list that `toggleChoice` makes, not just
 * the pressed key; `values` holds the keys that are checked.
 */
export const FilterMultiselectVertical = ({ filter, values, onValuesUpdated }: MultiChoiceProps) => (
  <View role="group" aria-label={filter.label}>
    <FilterDescription filter={filter} />
    {filter.choices.map(({ key, label, description, icon }) => (
      <FilterChoiceRow
        key={key}
        role="checkbox"
        label={label}
        description={description}
        icon={icon}
        selected={values.includes(key)}
        onPress={() => onValuesUpdated(toggleChoice(values, key))}
      />
    ))}
  </View>
);
