/*
 * Draws one bar per record, with a column of three value ticks on the left and a row of category
 * labels underneath. Each record is first turned into a plain description of its bar, and the bar
 * row and the label row are both drawn from that list, so they stay aligned slot by slot. Sizes
 * come from the helpers in chartGeometry, fed with the measured width as soon as a layout has
 * reported one. The component holds no selection of its own: a press hands the record to the
 * owner, who answers with a new `selectedX`.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';
import {
  getBarHeight,
  getHeights,
  getLabelStep,
  getWidths,
  LABEL_ROW_HEIGHT,
  LARGEST_TYPE,
  TICK_COLUMN_WIDTH,
} from './chartGeometry';

/**
 * `X` is inferred from the `x` prop, which gives `xTickFormat` the type of exactly that field.
 */
export type BarChartProps<Datum, X extends keyof Datum = keyof Datum> = {
  /**
   * Drawn from left to right in this order. Bars are keyed by position, so two records may share a
   * category; both are then highlighted when it is selected.
   */
  data: readonly Datum[];
  /** The field that holds a record's category. */
  x: X;
  /** The field that holds its value. */
  y: keyof Datum;
  /** Labels included; 200 by default. */
  height?: number;
  /** Only until the chart has measured itself. */
  width?: number;
  xTickFormat?(category: Datum[X] & (string | number)): string;
  /** For the ticks, and for what a screen reader says of a bar. */
  yTickFormat?(value: number): string | null | undefined;
  /**
   * Compared with the category as text, not with the formatted label: a numeric field 7 is
   * selected by "7", whatever `xTickFormat` makes of it.
   */
  selectedX?: string | null;
  /**
   * Without it the bars are disabled.
   */
  onPress?(record: Datum): void;
};

/**
 * Numeric text counts as its number, while null, undefined, NaN and infinities all become 0, so
 * one bad record can't spoil the maximum. Negative numbers pass through and get a bar of height 0.
 */
function readValue(field: unknown) {
  const value = Number(field);
  return Number.isFinite(value) ? value : 0;
}

export function BarChart<Datum, X extends keyof Datum>({
  data,
  x,
  y,
  height,
  width,
  xTickFormat,
  yTickFormat,
  selectedX,
  onPress,
}: BarChartProps<Datum, X>) {
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  // Both hooks stand before the early return below, since React needs the same hooks on every
  // render, with or without data.
  const defaultWidth = useWindowDimensions().width - 2 * horizontalSpacing.midLarge;
  // The geometry divides the plot by the number of bars, so it must not run for an empty list.
  if (data.length === 0) return null;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A layout without width is ignored, and the last useful measurement stays in force.
    if (layout.width > 0) setMeasuredWidth(layout.width);
  };

  const { chartHeight, plotHeight } = getHeights(height);
  // The measured width wins over the prop, and the prop over the window's. For 344 and 10 bars the
  // plot is 300 wide, a slot 30 and a bar 16.5.
  const { plotWidth, slotWidth, barWidth } = getWidths(measuredWidth ?? width, defaultWidth, data.length);
  // At least 1, so that data of nothing but zeros neither divides by zero nor gives the three
  // ticks the same key.
  const maximum = Math.max(1, ...data.map((record) => readValue(record[y])));

  const bars = data.map((record, position) => {
    const field = record[x];
    const value = readValue(record[y]);
    // A record without a category goes by its position, which is then also what `selectedX` has to
    // name.
    const category = String(field ?? position);
    const label =
      xTickFormat && (typeof field === 'string' || typeof field === 'number') ? xTickFormat(field) : category;
    // Empty parts drop out: "Mon" and "3 h" are read as "Mon, 3 h", and a bar of value 0 as "Mon"
    // alone. If the label is empty too, the category is read instead.
    const spokenLabel = [label, value > 0 && yTickFormat?.(value)].filter(Boolean).join(', ') || category;
    return { record, position, value, label, spokenLabel, isSelected: category === selectedX };
  });

  // With slots 30 wide, letters 6 wide and a longest label of 10 letters, the step is 60 / 30 = 2,
  // so every second bar is labelled.
  const labelStep = getLabelStep(
    bars.map(({ label }) => label),
    slotWidth,
  );
  // Labels are counted back from the last bar, so that one keeps its label at any step: 8 bars
  // with a step of 3 show positions 7, 4 and 1.
  const latest = bars.length - 1;

  return (
    <View testID="barChart" onLayout={measure} style={[styles.chart, { height: chartHeight }]}>
      <View style={[styles.row, { height: plotHeight + LABEL_ROW_HEIGHT }]}>
        <View style={[styles.ticks, { height: plotHeight }]}>
          {[maximum, maximum / 2, 0].map((tick) => (
            <Text
              key={tick}
              preset="caption"
              color="secondary"
              maxFontSizeMultiplier={LARGEST_TYPE}
              style={styles.tick}
            >
              {yTickFormat?.(tick) ?? Math.round(tick)}
            </Text>
          ))}
        </View>
        <View style={[styles.plot, { width: plotWidth }]}>
          <View style={[styles.baseline, { top: plotHeight }]} />
          <View style={[styles.row, { height: plotHeight }]}>
            {bars.map(({ record, position, value, spokenLabel, isSelected }) => (
              <Touchable
                key={position}
                aria-label={spokenLabel}
                aria-selected={isSelected}
                // Browsers announce a button as pressed, not as selected.
                aria-pressed={isSelected}
                disabled={!onPress}
                onPress={() => onPress?.(record)}
                style={[styles.column, { width: slotWidth }]}
              >
                <View
                  testID="bar"
                  style={[
                    styles.bar,
                    isSelected && styles.selected,
                    { width: barWidth, height: getBarHeight(value, maximum, plotHeight) },
                  ]}
                />
              </Touchable>
            ))}
          </View>
          {/* The bars say their own labels. */}
          <View aria-hidden style={styles.row}>
            {bars.map(({ position, label }) => (
              <View key={position} style={[styles.slot, { width: slotWidth }]}>
                {(latest - position) % labelStep === 0 && (
                  <Text
                    preset="caption"
                    color="secondary"
                    numberOfLines={1}
                    maxFontSizeMultiplier={LARGEST_TYPE}
                    // Browsers keep a single line within its parent otherwise.
                    style={[styles.label, { width: labelStep * slotWidth, maxWidth: labelStep * slotWidth }]}
                  >
                    {label}
                  </Text>
                )}
              </View>
            ))}
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: '100%', overflow: 'hidden' },
  row: { flexDirection: 'row' },
  ticks: { width: TICK_COLUMN_WIDTH, justifyContent: 'space-between', paddingRight: presets[1] },
  tick: { fontSize: 10, textAlign: 'right' },
  plot: { flexShrink: 1 },
  baseline: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: colors['border-secondary'],
  },
  // The chart would clip a focus ring drawn outside.
  column: { alignItems: 'center', justifyContent: 'flex-end', outlineOffset: -2 },
  bar: { borderTopLeftRadius: 4, borderTopRightRadius: 4, backgroundColor: colors['dark-blue'] },
  selected: { backgroundColor: colors['background-accent'] },
  slot: { alignItems: 'center' },
  label: { marginTop: presets[1], fontSize: 10, textAlign: 'center' },
});
