/*
 * Picks the widget for a filter by its `type` and hands it a value in the shape that it takes. The
 * stored value passes through one of the `read` helpers, which fall back to the filter's default
 * and convert to text, numbers or a boolean. Nothing is kept here: a change goes up through a
 * callback, and the caller passes the new value in again as `stored`. The price histogram differs:
 * without a stored value it shows a range worked out from all filters and the histogram data, and
 * it reports through a debounced callback.
 */
import { colors } from 'korvane';
import type { ComponentType } from 'react';
import type { SearchFilterType } from '@/core/graphql/generated';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { FilterSearchDebounceMilliseconds, SpaceTypeColorMap } from '@/domain/search/filters/filterConstants';
import { getPriceFilterDisplayValues } from '@/domain/search/filters/filterDefaults';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { SearchFilter, SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import type { SearchPlace } from '@/domain/search/searchPlace';
import { FilterHistogram } from '@/domain/search/widgets/FilterHistogram';
import { FilterMap } from '@/domain/search/widgets/FilterMap';
import { FilterMultiselectCards } from '@/domain/search/widgets/FilterMultiselectCards';
import { FilterMultiselectPills } from '@/domain/search/widgets/FilterMultiselectPills';
import { FilterCardSelectVertical } from './widgets/FilterCardSelectVertical';
import { FilterCheckbox } from './widgets/FilterCheckbox';
import { FilterMultiselectVertical } from './widgets/FilterMultiselectVertical';
import { FilterRadioIcon } from './widgets/FilterRadioIcon';
import { FilterRadioPills } from './widgets/FilterRadioPills';
import { FilterRangeSlider } from './widgets/FilterRangeSlider';
import { FilterSelectVertical } from './widgets/FilterSelectVertical';
import { FilterSlider } from './widgets/FilterSlider';
import { FilterSliderOptions } from './widgets/FilterSliderOptions';
import { FilterTextSearch } from './widgets/FilterTextSearch';
import { FilterToggle } from './widgets/FilterToggle';

export type FilterWidgetProps = {
  generation: SearchGeneration;
  filter: SearchFilter;
  /** Nothing while the filter has its default. */
  stored: SelectedFilterValue;
  onChange(value: SelectedFilterValue): void;
  /**
   * Called when the slider is released. The phone has ticked at each bar on the way, so it keeps still now.
   */
  onHistogramValueUpdated(values: number[]): void;
  /** All that the space type has. */
  filters: SearchFilter[];
  spaceType?: string;
  location: SearchPlace;
  histogramData?: HistogramData | null;
};

/** Nothing for a kind that a newer server may send. */
export function FilterWidget(props: FilterWidgetProps) {
  // The table's type promises an entry for each known kind, so `undefined` is written out here: at
  // run time the lookup can miss.
  const Widget: ComponentType<FilterWidgetProps> | undefined = WIDGETS[props.filter.type];
  return Widget && <Widget {...props} />;
}

/** How each kind of filter is set. */
const WIDGETS: Record<SearchFilterType, ComponentType<FilterWidgetProps>> = {
  HISTOGRAM_RANGE_SLIDER: PriceHistogram,
  // The entries are components made once with the module, so a widget keeps its identity between
  // renders. Made inside `FilterWidget`, they would be mounted anew at each render and lose their
  // state.
  MAP: ({ filter, stored, location, onChange }) => (
    <FilterMap
      filter={filter}
      value={readChoice(filter, stored)}
      location={location}
      onValueUpdated={onChange}
    />
  ),
  CHECKBOX: ({ filter, stored, onChange }) => (
    <FilterCheckbox filter={filter} value={readSwitch(filter, stored)} onValueUpdated={onChange} />
  ),
  TOGGLE: ({ generation, filter, stored, onChange }) => (
    <FilterToggle
      generation={generation}
      filter={filter}
      value={readSwitch(filter, stored)}
      onValueUpdated={onChange}
    />
  ),
  MULTISELECT_CARDS: ({ filter, stored, onChange }) => (
    <FilterMultiselectCards filter={filter} values={readList(filter, stored)} onValuesUpdated={onChange} />
  ),
  // Only `v1` tints the pills, in the colour of the space type or, where the map has none, in the
  // accent colour. The empty default lets a missing `spaceType` serve as a key.
  MULTISELECT_PILLS: ({ generation, filter, stored, spaceType = '', onChange }) => (
    <FilterMultiselectPills
      filter={filter}
      values={readList(filter, stored)}
      tintColor={generation === 'v1' ? (SpaceTypeColorMap.v1[spaceType] ?? colors['accent-500']) : undefined}
      onValuesUpdated={onChange}
    />
  ),
  MULTISELECT_VERTICAL: ({ filter, stored, onChange }) => (
    <FilterMultiselectVertical filter={filter} values={readList(filter, stored)} onValuesUpdated={onChange} />
  ),
  CARD_SELECT_VERTICAL: ({ filter, stored, onChange }) => (
    <FilterCardSelectVertical filter={filter} value={readChoice(filter, stored)} onValueUpdated={onChange} />
  ),
  SELECT_VERTICAL: ({ filter, stored, onChange }) => (
    <FilterSelectVertical filter={filter} value={readChoice(filter, stored)} onValueUpdated={onChange} />
  ),
  RADIO_ICON: ({ generation, filter, stored, onChange }) => (
    <FilterRadioIcon
      generation={generation}
      filter={filter}
      value={readChoice(filter, stored)}
      onValueUpdated={onChange}
    />
  ),
  // `readChoice` gives `undefined` when nothing is chosen; the empty string stands in for it, so
  // that this widget gets a string in either case.
  RADIO_PILLS: ({ generation, filter, stored, onChange }) => (
    <FilterRadioPills
      generation={generation}
      filter={filter}
      value={readChoice(filter, stored) ?? ''}
      onValueUpdated={onChange}
    />
  ),
  RANGE_SLIDER: ({ filter, stored, onChange }) => (
    <FilterRangeSlider filter={filter} values={readNumbers(filter, stored)} onValueUpdated={onChange} />
  ),
  SLIDER: ({ filter, stored, onChange }) => (
    <FilterSlider filter={filter} value={readNumber(filter, stored)} onValueUpdated={onChange} />
  ),
  SLIDER_OPTIONS: ({ filter, stored, onChange }) => (
    <FilterSliderOptions filter={filter} value={readChoice(filter, stored) ?? ''} onValueUpdated={onChange} />
  ),
  KEYWORD_PILLS: ({ filter, stored, onChange }) => (
    <FilterTextSearch filter={filter} value={readList(filter, stored)} onValueUpdated={onChange} />
  ),
};

/** Reports late: prices are dragged to and fro, and each stop would be stored, tracked and counted. */
function PriceHistogram({
  filter,
  stored,
  filters,
  histogramData,
  onHistogramValueUpdated,
}: FilterWidgetProps) {
  // Until the delayed call runs, `stored` still holds the earlier price, so whoever applies or
  // leaves has to settle the waiting call first.
  const changeLater = useDebouncedCall(onHistogramValueUpdated, FilterSearchDebounceMilliseconds);
  const values =
    stored == null ? getPriceFilterDisplayValues(filters, histogramData) : readNumbers(filter, stored);
  return (
    <FilterHistogram
      omitContainerPadding
      filter={filter}
      values={values}
      histogramData={histogramData}
      onValueUpdated={changeLater}
    />
  );
}

// What a widget shows: the stored value or, without one, the filter's default.

type Read<Value> = (filter: SearchFilter, stored: SelectedFilterValue) => Value;

/**
 * Splits the default at commas and drops empty parts: `a,,b` gives `a` and `b`, and a missing
 * default gives an empty list.
 */
const defaultsOf = ({ default_value }: SearchFilter) => default_value?.split(',').filter(Boolean) ?? [];

/**
 * An array wins even when it is empty, so a list that was emptied does not spring back to the
 * default. Anything else that is stored, such as a single string, is passed over for the default.
 */
const readList: Read<string[]> = (filter, stored) =>
  Array.isArray(stored) ? stored.map(String) : defaultsOf(filter);

/**
 * A stored `['40', '90']` and a default of `40,90` both give 40 and 90. With neither the list is
 * empty, so a widget can't count on two numbers.
 */
const readNumbers: Read<number[]> = (filter, stored) => readList(filter, stored).map(Number);

/**
 * Only null and undefined give way to the default: a stored `false` becomes `'false'` and beats a
 * default of `true`, and 0 is kept as `'0'`. A stored empty string does not fall back to the
 * default but comes out as `undefined`.
 */
const readChoice: Read<string | undefined> = ({ default_value }, stored) =>
  String(stored ?? default_value ?? '') || undefined;

/**
 * Tries the stored value, the default, the filter's minimum and then 0. With neither value nor
 * default, a `min_value` of 5 puts the slider at 5.
 */
const readNumber: Read<number> = (filter, stored) =>
  Number(readChoice(filter, stored) ?? filter.min_value ?? 0);

/**
 * Compares as text, so that a stored boolean and a written default are read alike: `true` and
 * `'true'` are on, all else is off.
 */
const readSwitch: Read<boolean> = (filter, stored) => readChoice(filter, stored) === 'true';
