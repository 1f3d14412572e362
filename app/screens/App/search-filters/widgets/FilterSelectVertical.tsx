/*
 * Lists a filter's choices as radio rows, one below the other. It keeps no state: the row whose
 * key equals `value` is selected, and a press reports what `switchChoice` makes of the current and
 * the pressed key.
 */
import { View } from 'react-native';
import { switchChoice } from '@/domain/search/widgets/choiceRules';
import { FilterChoiceRow } from './FilterChoiceRow';
import type { SingleChoiceProps } from './SingleChoiceProps';

export const FilterSelectVertical = ({ filter, value, onValueUpdated }: SingleChoiceProps) => (
  <View role="radiogroup" aria-label={filter.label}>
    {filter.choices.map(({ key, label, icon }) => (
      <FilterChoiceRow
        key={key}
        role="radio"
        label={label}
        icon={icon}
        selected={key === value}
        onPress={() => onValueUpdated(switchChoice(value, key))}
      />
    ))}
  </View>
);
