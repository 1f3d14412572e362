/*
 * Draws the filters as a scrolling list of sections, each with the widget that sets its value. A
 * section reads that value from the filter store and sends a change up as key and value through
 * `onFilterChange`; the new value comes back by way of the store. The list keeps only refs: the
 * scroll handle, the measured place of the space types' section and the space type last handled,
 * which together let it scroll when the space type changes. The generation decides on banners,
 * haptics, text styles and how a checkbox is set.
 */
import { colors, presets, radius, Text, Touchable, Typography } from 'korvane';
import { useDeferredValue, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, type ScreenScrollHandle, verticalSpacing } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { TIC_OPTIONS } from '@/core/constants';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';
import { SpaceTypeColorMap } from '@/domain/search/filters/filterConstants';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import type { SearchFilter, SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import { sanitizeSearchFilterValue } from '@/domain/search/filters/sanitizeSearchFilterValue';
import { useSearchFilterStore } from '@/domain/search/filters/searchFilterStore';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { isValidIcon } from '@/domain/search/widgets/isValidIcon';
import { haptics } from '@/platform/haptics';
import type { FilterEdits } from './createFilterEdits';
import type { FiltersParams } from './FiltersParams';
import { FilterWidget, type FilterWidgetProps } from './FilterWidget';
import { isTinted } from './generations';
import { FilterScrollBanner } from './widgets/FilterScrollBanner';

/** As many as a tall phone shows. */
const FIRST_SECTIONS = 3;
const SCROLL_DELAY_MS = 150;

type Props = Pick<FiltersParams, 'location' | 'histogramData'> & {
  generation: SearchGeneration;
  filters: SearchFilter[];
  spaceType?: string;
  onFilterChange: FilterEdits['change'];
};

/**
 * Sections are keyed by `filter_key`, so one that the old and the new space type share stays
 * mounted and keeps its widget's state, such as a price not yet reported. The sections drawn may
 * lag behind `filters`, which each of them still gets in full.
 */
export function FiltersList({ generation, filters, spaceType, onFilterChange, ...widgetProps }: Props) {
  const scroll = useRef<ScreenScrollHandle>(null);
  // A ref, since measuring need not draw the list again. It is `undefined` until the section has
  // been laid out, and then there is no scrolling.
  const spaceTypeTop = useRef<number>(undefined);
  // The rest follows in the background, so that the screen opens at once.
  const drawn = useDeferredValue(filters, filters.slice(0, FIRST_SECTIONS));

  // Starts as the space type that the list opens with, so the effect's first run returns early and
  // the list does not scroll on opening.
  const handledSpaceType = useRef(spaceType);
  useEffect(() => {
    if (spaceType === handledSpaceType.current) return;
    // Noted before the check for a missing one, so that going from `pool` to none and back to
    // `pool` counts as a change again.
    handledSpaceType.current = spaceType;
    if (!spaceType) return;
    // Scrolls to the new space type's own filters, which stand below its section.
    const timer = setTimeout(() => {
      // The place is read when the timer fires, so a layout made during the wait is taken into
      // account.
      if (spaceTypeTop.current !== undefined) scroll.current?.scrollToPosition(0, spaceTypeTop.current);
    }, SCROLL_DELAY_MS);
    // A newer space type, or leaving the screen, cancels the scroll that is still waiting.
    return () => clearTimeout(timer);
  }, [spaceType]);

  return (
    <ScrollBody
      handleRef={scroll}
      extraScrollHeight={SEARCH_FOOTER_HEIGHT}
      contentContainerStyle={{ paddingBottom: SEARCH_FOOTER_HEIGHT }}
    >
      {drawn.map((filter, index) => (
        <CategoriesFilterSection
          {...widgetProps}
          key={filter.filter_key}
          generation={generation}
          filter={filter}
          filters={filters}
          spaceType={spaceType}
          previousFilter={drawn[index - 1]}
          tintIcons={isTinted(generation, filters, index, spaceType)}
          onFilterChange={onFilterChange}
          onSpaceTypeSectionLayout={(top) => {
            spaceTypeTop.current = top;
          }}
        />
      ))}
    </ScrollBody>
  );
}

type CategoriesFilterSectionProps = Omit<
  FilterWidgetProps,
  'stored' | 'onChange' | 'onHistogramValueUpdated'
> & {
  /** Absent for the first section. */
  previousFilter?: SearchFilter;
  tintIcons: boolean;
  /**
   * Takes the key as well, so that one function can serve all sections.
   */
  onFilterChange(key: string, value: SelectedFilterValue): void;
  /** Gets the distance of the space types' section from the top of the list. */
  onSpaceTypeSectionLayout(top: number): void;
};

/** One filter. It reads its own value, so that a change draws this section and no other. */
function CategoriesFilterSection({
  previousFilter,
  tintIcons,
  onFilterChange,
  onSpaceTypeSectionLayout,
  ...widget
}: CategoriesFilterSectionProps) {
  const { generation, filter, spaceType } = widget;
  const stored = useSearchFilterStore((state) => state.selectedFilters[filter.filter_key]);
  const { width } = useWindowDimensions();
  // Such a checkbox goes without header, divider and top padding. In `v1` it is drawn like any
  // other section.
  const isCheckbox = generation === 'v2' && filter.type === 'CHECKBOX';
  // A banner takes the place of the divider, so a section never has both.
  const hasBanner = generation === 'v1' && !!filter.display_scroll_banner;

  // The histogram and "Select all" call this directly and so give no tick; the other widgets go
  // through `report`.
  const change = (value: SelectedFilterValue) => onFilterChange(filter.filter_key, value);
  const report = (value: SelectedFilterValue) => {
    change(value);
    if (generation === 'v2') haptics.trigger('impactLight', TIC_OPTIONS);
  };

  return (
    <View
      onLayout={({ nativeEvent }) => {
        // Without the section's divider, which would double the header's line.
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
 * The plain icon fills this size. On the tinted disc the icon measures 18, which leaves 3 on each
 * side.
 */
const DISC_SIZE = 24;

type SectionHeaderProps = {
  generation: SearchGeneration;
  filter: SearchFilter;
  spaceType?: string;
  isTinted: boolean;
  stored: SelectedFilterValue;
  /**
   * Gets the keys of all choices, not only of those still missing, as the filter's new value.
   */
  onSelectAll(keys: string[]): void;
};

/**
 * The icon has two places: plain beside the label, or white on a coloured disc at the end of the
 * row. `isTinted` picks the place, and the plain icon is drawn only if `isValidIcon` accepts it.
 */
function SectionHeader({
  generation,
  filter,
  spaceType = '',
  isTinted,
  stored,
  onSelectAll,
}: SectionHeaderProps) {
  const { label, icon, choices, display_select_all } = filter;
  // Only the stored value is looked at, so choices that are on by default do not count as selected
  // here. For a filter without choices `every` is true, and "Select all" stays away.
  const selected = sanitizeSearchFilterValue(stored);
  // A missing space type, or one without a colour of its own, gets the accent colour.
  const tint = SpaceTypeColorMap[generation][spaceType] ?? colors['accent-500'];

  return (
    <View style={styles.header}>
      <View style={styles.labelAndIcon}>
        {generation === 'v2' ? (
          <Typography role="heading" size="lg" emphasized style={styles.label}>
            {label}
          </Typography>
        ) : (
          <Text role="heading" preset="headline" weight="bold" style={styles.label}>
            {label}
          </Text>
        )}
        {!isTinted && isValidIcon(icon) && (
          <LagunexSvg icon={icon} width={DISC_SIZE} height={DISC_SIZE} color={colors['blackAlpha-full']} />
        )}
      </View>
      {display_select_all && !choices.every(({ key }) => selected.includes(key)) && (
        <Touchable
          aria-label={`Select all: ${label}`}
          drawnHeight={22}
          onPress={() => onSelectAll(choices.map(({ key }) => key))}
        >
          <Text preset="subheadline" weight="bold">
            Select all
          </Text>
        </Touchable>
      )}
      {isTinted && !!icon && (
        <View style={[styles.disc, { backgroundColor: tint }]}>
          <LagunexSvg icon={icon} width={18} height={18} color={colors.white} />
        </View>
      )}
    </View>
  );
}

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
  // A checkbox continues the section above.
  joined: { paddingTop: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  labelAndIcon: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  label: { flexShrink: 1 },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
