import { View } from 'react-native';
import type { SearchFilter } from '@/domain/search/SearchFilter';
import { toggleChoice } from '@/domain/search/widgets/choiceRules';
import { FilterDescription } from '@/domain/search/widgets/FilterDescription';
import { ChoiceRow } from './ChoiceRow';

type Props = {
  filter: SearchFilter;
  values: readonly string[];
  onValuesUpdated(values: string[]): void;
};

export const FilterMultiselectVertical = ({ filter, values, onValuesUpdated }: Props) => (
  <View role="group" aria-label={filter.label}>
    <FilterDescription filter={filter} />
    {filter.choices.map(({ key, label, description, icon }) => (
      <ChoiceRow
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
