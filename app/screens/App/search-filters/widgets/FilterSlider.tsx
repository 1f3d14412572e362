/*
 * Sets a single number with a slider whose thumb carries the formatted value. Movements go to
 * `held.hold` and the end of a slide to `held.report`, while `held.value` places the thumb.
 */
import { Slider } from 'korvane';
import { moderateScale } from '@/components/theme/scaling';
import { formatRangeSliderLabel } from '@/domain/search/filters/rangeSlider';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { useHeldValue } from '@/domain/search/widgets/useHeldValue';
import { FilterSliderMarker } from './FilterSliderMarker';
import { sliderParts } from './sliderParts';

/**
 * The slider and the marker both get this width, so the room kept for the thumb matches what is
 * drawn.
 */
const MARKER_WIDTH = moderateScale(75);

type Props = { filter: SearchFilter; value: number; onValueUpdated: (value: number) => void };

export function FilterSlider({ filter, value, onValueUpdated }: Props) {
  // It is the left end of the track and also the start for a `value` that is not a finite number,
  // such as `NaN`.
  const min = filter.min_value ?? 0;
  // A filter without a default has no number to start from.
  const held = useHeldValue(Number.isFinite(value) ? value : min, onValueUpdated);
  // The same text serves the marker and the spoken value. `null` stands where the range slider
  // passes its maximum.
  const toLabel = (amount: number) =>
    formatRangeSliderLabel(amount, null, filter.display_template, filter.display_template_placeholder);

  return (
    <Slider<number>
      minimumValue={min}
      maximumValue={filter.max_value ?? 100}
      step={1}
      value={held.value}
      onValueChange={held.hold}
      onSlidingComplete={held.report}
      accessibilityLabel={filter.label}
      describeValue={toLabel}
      thumb={{
        width: MARKER_WIDTH,
        render: (amount) => <FilterSliderMarker text={toLabel(amount)} width={MARKER_WIDTH} />,
      }}
      partStyles={sliderParts}
      testID={`filter-${filter.filter_key}`}
    />
  );
}
