/*
 * Works out what the histogram slider draws: its bars, its bounds and the range between its
 * thumbs.
 */
import type { HistogramItem, SliderRange } from 'korvane';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { resolveRangeSliderHigh } from '@/domain/search/filters/rangeSlider';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';

export const buildPlaceholderHistogramItems = (data?: HistogramData | null): HistogramItem[] =>
  (data?.data_points ?? []).map(({ x_min, x_max, y }) => ({ xMin: x_min, xMax: x_max, yValue: y }));

/** Whole numbers, as the slider steps by one from its start. */
export function getHistogramBounds(
  { min_value, max_value }: Pick<SearchFilter, 'min_value' | 'max_value'>,
  data?: HistogramData | null,
): SliderRange {
  // Matches that all cost the same leave no way to slide.
  const { x_min, x_max } = data && data.x_max > data.x_min ? data : {};
  // Rounded outwards so that no match is cut off: 12.5 to 239.2 becomes 12 to 240. Without data or
  // the filter's own limits, the slider runs from 0 to 100.
  return [Math.floor(x_min ?? min_value ?? 0), Math.ceil(x_max ?? max_value ?? 100)];
}

/**
 * The ends before any fitting, so that the check for out of bounds still sees what
 * resolveHistogramRange hides.
 */
const endsOf = (values: number[], minimum: number, maximum: number, isPrice?: boolean): SliderRange => [
  values[0] ?? minimum,
  resolveRangeSliderHigh(values, maximum, isPrice),
];

export function resolveHistogramRange(
  values: number[],
  minimum: number,
  maximum: number,
  isPrice?: boolean,
): SliderRange {
  const [a, b] = endsOf(values, minimum, maximum, isPrice).map((end) =>
    Math.min(Math.max(end, minimum), maximum),
  ) as SliderRange;
  // Clamping keeps the order of the ends, so [120, 60] has to be swapped here.
  return a < b ? [a, b] : [b, a];
}

export function histogramRangeIsOutOfBounds(
  values: number[],
  minimum: number,
  maximum: number,
  isPrice?: boolean,
) {
  const [low, high] = endsOf(values, minimum, maximum, isPrice);
  // An empty list means nothing was chosen, which is never out of bounds.
  return values.length > 0 && (low < minimum || high > maximum || low > high);
}
