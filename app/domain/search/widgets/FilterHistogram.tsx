/*
 * Draws one filter as a histogram with a two-ended slider, and the labels of both ends below it.
 * The bounds come from the histogram's data or else from the filter, and the held value is fitted
 * into them before it is drawn. Changes of the slider go to the held value's report, those of a
 * price being normalized first.
 */
import { HistogramSlider, presets, Row, type SliderRange, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { TIC_OPTIONS } from '@/core/constants';
import { FilterPriceKey } from '@/domain/search/filters/filterKeys';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import { formatRangeSliderLabel, normalizeRangeSliderForSubmit } from '@/domain/search/filters/rangeSlider';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { haptics } from '@/platform/haptics';
import { buildPlaceholderHistogramItems, getHistogramBounds, resolveHistogramRange } from './histogramRange';
import { useHeldValue } from './useHeldValue';

type Props = {
  filter: SearchFilter;
  /** Of a price, `[low]` has no upper bound. */
  values: number[];
  onValueUpdated: (values: number[]) => void;
  /** For a frame that keeps the widget off the edges itself. */
  omitContainerPadding?: boolean;
  histogramData?: HistogramData | null;
};

export function FilterHistogram({
  filter,
  values,
  onValueUpdated,
  omitContainerPadding = false,
  histogramData,
}: Props) {
  const isPrice = filter.filter_key === FilterPriceKey;
  // Fitting the range, labelling the ends and normalizing a price all use this maximum; they must
  // agree on it, or the top end of the slider would mean different things to them.
  const [minimum, maximum] = getHistogramBounds(filter, histogramData);
  const held = useHeldValue(values, onValueUpdated);
  // Fitted for drawing alone: [5, 400] between 20 and 300 is drawn as [20, 300], and nothing is
  // reported until the slider calls onValueChange.
  const range = resolveHistogramRange(held.value, minimum, maximum, isPrice);

  const items = buildPlaceholderHistogramItems(histogramData);
  const { display_template, display_template_placeholder } = filter;
  // Of the two labels below the slider, only the upper one of a price asks for the plus, as its
  // top end can stand for no upper bound. The spoken description asks for it at either end of a
  // price.
  const toLabel = (amount: number, plusAtMax: boolean) =>
    formatRangeSliderLabel(amount, maximum, display_template, display_template_placeholder, plusAtMax);

  return (
    <View style={!omitContainerPadding && styles.padded}>
      <HistogramSlider<SliderRange>
        items={items}
        minimumValue={minimum}
        maximumValue={maximum}
        step={1}
        value={range}
        onValueChange={([low, high]) =>
          held.report(isPrice ? normalizeRangeSliderForSubmit(low, high, maximum) : [low, high])
        }
        onBarActiveChange={() => haptics.trigger('impactLight', TIC_OPTIONS)}
        accessibilityLabel={filter.label}
        describeValue={(amount) => toLabel(amount, isPrice)}
        testID={`filter-${filter.filter_key}`}
      />
      <Row style={styles.labels}>
        {range.map((end, index) => (
          <Typography
            key={index === 0 ? 'low' : 'high'}
            variant="body"
            size="lg"
            emphasized
            color="text-primary"
            style={styles.label}
          >
            {toLabel(end, isPrice && index === 1)}
          </Typography>
        ))}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  padded: { paddingHorizontal: presets[3] },
  labels: { justifyContent: 'space-between' },
  label: { opacity: 0.7 },
});
