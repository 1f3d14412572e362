/*
 * Draws one filter of the search: what parts it from the filter before, its header and its widget.
 * The value comes from the search filter store by the filter's key, and changes go up through
 * `onFilterChange` under the same key, not into the store from here. `generation` decides on the
 * banner, the header of checkboxes and the haptics.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { TIC_OPTIONS } from '@/core/constants';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import type { SearchFilter, SelectedFilterValue } from '@/domain/search/SearchFilter';
import { useSearchFilterStore } from '@/domain/search/searchFilterStore';
import { haptics } from '@/platform/haptics';
import { FilterWidget, type FilterWidgetProps } from './FilterWidget';
import { SectionHeader } from './SectionHeader';
import { FilterScrollBanner } from './widgets/FilterScrollBanner';

/**
 * The three omitted props are the section's own to supply; the rest pass through to the widget
 * untouched.
 */
type Props = Omit<FilterWidgetProps, 'stored' | 'onChange' | 'onHistogramValueUpdated'> & {
  /** None for the first section. */
  previousFilter?: SearchFilter;
  tintIcons: boolean;
  onFilterChange(key: string, value: SelectedFilterValue): void;
  /** Hears how far down the list it begins. */
  onSpaceTypeSectionLayout(top: number): void;
};

/** One filter. It reads its own value, so that a change draws this section and no other. */
export function CategoriesFilterSection({
  previousFilter,
  tintIcons,
  onFilterChange,
  onSpaceTypeSectionLayout,
  ...widget
}: Props) {
  const { generation, filter, spaceType } = widget;
  // Selects a single key, as a selector for the whole record would redraw every section on each
  // change.
  const stored = useSearchFilterStore((state) => state.selectedFilters[filter.filter_key]);
  const { width } = useWindowDimensions();
  // A v2 checkbox goes without divider, header and top padding, so that it reads as part of the
  // section above.
  const isCheckbox = generation === 'v2' && filter.type === 'CHECKBOX';
  // In v1 a banner takes the divider's place.
  const hasBanner = generation === 'v1' && !!filter.display_scroll_banner;

  // The silent way, for 'select all' and for the values that the histogram updates.
  const change = (value: SelectedFilterValue) => onFilterChange(filter.filter_key, value);
  // For what the user changes in the widget itself: the same change, and in v2 a light tap as
  // well.
  const report = (value: SelectedFilterValue) => {
    change(value);
    if (generation === 'v2') haptics.trigger('impactLight', TIC_OPTIONS);
  };

  return (
    <View
      onLayout={({ nativeEvent }) => {
        // Without its divider, which would double the header's.
        if (filter.filter_key === FilterSpaceTypeKey) onSpaceTypeSectionLayout(nativeEvent.layout.y + 1);
      }}
    >
      {hasBanner && <FilterScrollBanner filter={previousFilter} selectedSpace={spaceType} width={width} />}
      {!!previousFilter && !isCheckbox && !hasBanner && <View style={styles.divider} />}
      <View style={[styles.section, isCheckbox && styles.joined]}>
        {!isCheckbox && (
          <SectionHeader
            generation={generation}
            filter={filter}
            spaceType={spaceType}
            isTinted={tintIcons}
            stored={stored}
            onSelectAll={change}
          />
        )}
        <FilterWidget {...widget} stored={stored} onChange={report} onHistogramValueUpdated={change} />
      </View>
    </View>
  );
}

/**
 * `joined` comes after `section` in the style array, so its zero wins over the vertical padding at
 * the top, while the bottom keeps its own.
 */
const styles = StyleSheet.create({
  divider: {
    height: 1,
    marginHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['border-secondary'],
  },
  section: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: verticalSpacing.large,
  },
  // It continues the section above.
  joined: { paddingTop: 0 },
});
