import { MustHaveItem, presets } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SearchFilter } from '@/domain/search/SearchFilter';
import { CARD_GAP, getFittingColumns } from './cardGrid';
import { toggleChoice } from './choiceRules';
import { FilterDescription } from './FilterDescription';
import { mapSearchFilterIconToIconName } from './mapSearchFilterIconToIconName';

export type FilterMultiselectCardsProps = {
  filter: SearchFilter;
  values: readonly string[];
  onValuesUpdated(values: string[]): void;
  columns?: number;
};

export function FilterMultiselectCards({
  filter,
  values,
  onValuesUpdated,
  columns = 3,
}: FilterMultiselectCardsProps) {
  const { width, fontScale } = useWindowDimensions();
  // A share of the row, whatever padding surrounds it; rounded down, or a full row might wrap.
  const share = Math.floor(10_000 / getFittingColumns(columns, width, fontScale)) / 100;

  return (
    <View style={styles.widget}>
      <FilterDescription filter={filter} />
      <View role="group" aria-label={filter.label} style={styles.grid}>
        {filter.choices.map(({ key, label, icon }) => (
          <View key={key} style={[styles.cell, { width: `${share}%` }]}>
            <MustHaveItem
              label={label}
              iconName={mapSearchFilterIconToIconName(icon)}
              selected={values.includes(key)}
              onChange={() => onValuesUpdated(toggleChoice(values, key))}
              style={styles.card}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { gap: presets[2] },
  // The cells carry the gaps, so that a share of the row is a share of its cards.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -CARD_GAP / 2, rowGap: CARD_GAP },
  cell: { paddingHorizontal: CARD_GAP / 2 },
  card: { flexGrow: 1, paddingHorizontal: presets[1] },
});
