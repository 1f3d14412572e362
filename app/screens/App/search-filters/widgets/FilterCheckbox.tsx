import { CheckboxWithIcon } from 'korvane';
import { mapSearchFilterIconToIconName } from '@/domain/search/widgets/mapSearchFilterIconToIconName';
import type { OnOffFilterProps } from './OnOffFilterProps';

export const FilterCheckbox = ({ filter, value, onValueUpdated }: OnOffFilterProps) => (
  <CheckboxWithIcon
    label={filter.label}
    sublabel={filter.description}
    icon={mapSearchFilterIconToIconName(filter.icon)}
    iconColor="text-accent"
    checked={value}
    onChange={onValueUpdated}
  />
);
