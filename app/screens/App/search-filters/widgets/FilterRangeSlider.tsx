/*
 * Lets the guest set the low and the high end of a numeric filter with two thumbs. The slider
 * works in positions, the filter in values, and the scale from `createRangeScale` translates both
 * ways. `held.value` feeds the thumbs and the labels; each movement goes to `held.hold`, and the
 * end of a slide goes to `held.report`.
 */
import { Row, Slider, type SliderRange, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { FilterPriceKey } from '@/domain/search/filters/filterKeys';
import {
  formatRangeSliderLabel,
  normalizeRangeSliderForSubmit,
  resolveRangeSliderHigh,
} from '@/domain/search/filters/rangeSlider';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { useHeldValue } from '@/domain/search/widgets/useHeldValue';
import { createRangeScale } from './rangeScale';
import { sliderParts } from './sliderParts';

type Props = {
  filter: SearchFilter;
  /** A price range of `[low]` has no upper bound. */
  values: number[];
  onValueUpdated: (values: number[]) => void;
};

export function FilterRangeSlider({ filter, values, onValueUpdated }: Props) {
  // `max_value` stays as the filter gives it, since the labels and the price normalization get it
  // without the fallback of 100.
  const { display_template, display_template_placeholder, max_value } = filter;
  const isPrice = filter.filter_key === FilterPriceKey;
  const [min, max] = [filter.min_value ?? 1, max_value ?? 100];
  const scale = createRangeScale(min, max);

  const held = useHeldValue(values, onValueUpdated);
  // An empty list puts the low thumb at the minimum.
  const low = held.value[0] ?? min;
  const high = resolveRangeSliderHigh(held.value, max, isPrice);
  // These are also what `toValue` compares with to tell which thumb has moved.
  const positions: SliderRange = [scale.toPosition(low), scale.toPosition(high)];

  /** A thumb that stays keeps its exact value, which may lie between two positions. */
  function toValue(position: number) {
    // Were position 10 to stand for 50 and the held low to be 51, moving the other thumb would
    // turn 51 into 50 without this check.
    if (position === positions[0]) return low;
    return position === positions[1] ? high : scale.toValue(position);
  }
  function toValues([first, second]: SliderRange) {
    const [from, to] = [toValue(first), toValue(second)];
    // A price may come back as `[low]` alone, which means no upper bound. Other filters report
    // both ends.
    return isPrice ? normalizeRangeSliderForSubmit(from, to, max_value) : [from, to];
  }

  // An amount of 0 is labelled as 1. Of the two labels above the slider, only the high end of a
  // price asks for the plus.
  const toLabel = (amount: number, plusAtMax: boolean) =>
    formatRangeSliderLabel(amount || 1, max_value, display_template, display_template_placeholder, plusAtMax);

  return (
    <View>
      <Row style={styles.labels}>
        <Typography weight="semibold">{toLabel(low, false)}</Typography>
        <Typography weight="semibold">{toLabel(high, isPrice)}</Typography>
      </Row>
      <Slider<SliderRange>
        minimumValue={scale.first}
        maximumValue={scale.last}
        step={1}
        preventOverlap
        value={positions}
        onValueChange={(range) => held.hold(toValues(range))}
        onSlidingComplete={(range) => held.report(toValues(range))}
        accessibilityLabel={filter.label}
        describeValue={(position) => toLabel(toValue(position), isPrice)}
        partStyles={sliderParts}
        testID={`filter-${filter.filter_key}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ labels: { justifyContent: 'space-between' } });
