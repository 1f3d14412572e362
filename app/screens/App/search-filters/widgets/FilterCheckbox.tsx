import { CheckboxWithIcon, presets } from 'korvane';
import { StyleSheet } from 'react-native';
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
    style={styles.row}
  />
);

// The box itself stands in line with the other filters, not the edge of its row.
const styles = StyleSheet.create({ row: { margin: -presets[2] } });
