/*
 * Draws records as bars, with three value ticks on the left and category labels below. Each value
 * is first read as a finite number, the largest sets the scale, and each record becomes a bar that
 * is also a button. Until the layout event brings a real width, the `width` prop or the window's
 * width serves as an estimate, so the chart may draw twice. The functions after the component hold
 * the arithmetic and share its size constants.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { type LayoutChangeEvent, PixelRatio, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from './theme/spacing';

/**
 * `X` is a type parameter of its own so that `xTickFormat` receives the type of the chosen field,
 * not of all fields.
 */
export type BarChartProps<Datum, X extends keyof Datum = keyof Datum> = {
  data: readonly Datum[];
  /** The field that holds a record's category. */
  x: X;
  /** The field that holds its value. */
  y: keyof Datum;
  /** Labels included; 200 by default. */
  height?: number;
  /** Used only until the chart has measured itself. */
  width?: number;
  /**
   * Called only for strings and numbers; any other category is shown as plain text.
   */
  xTickFormat?(category: Datum[X] & (string | number)): string;
  /** For the ticks, and for what a screen reader says of a bar. */
  yTickFormat?(value: number): string | null | undefined;
  /**
   * Compared with the category as text, so '2' selects a record whose field is the number 2.
   */
  selectedX?: string | null;
  /**
   * Gets the record as it was passed in, not the value read from it. Without this the bars are
   * disabled.
   */
  onPress?(record: Datum): void;
};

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
  const defaultWidth = useWindowDimensions().width - 2 * horizontalSpacing.midLarge;
  // Must stay below the hooks, which have to run in the same order on each render, with or without
  // records.
  if (data.length === 0) return null;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A width of 0 is ignored, so that the chart keeps the last real one.
    if (layout.width > 0) setMeasuredWidth(layout.width);
  };

  const { chartHeight, plotHeight } = getHeights(height);
  const { plotWidth, slotWidth, barWidth } = getWidths(measuredWidth ?? width, defaultWidth, data.length);
  // The floor of 1 avoids dividing by zero when all values are 0.
  const maximum = Math.max(1, ...data.map((record) => readValue(record[y])));

  const bars = data.map((record, position) => {
    const field = record[x];
    const value = readValue(record[y]);
    // A null or undefined field falls back to the record's position, counted from 0.
    const category = String(field ?? position);
    const label =
      xTickFormat && (typeof field === 'string' || typeof field === 'number') ? xTickFormat(field) : category;
    // A value of 0 or an empty formatted text is left out: 'Week 2' with 80 gives 'Week 2, $80',
    // and 'Week 1' with 0 gives just 'Week 1'. If nothing remains, the category is spoken.
    const spokenLabel = [label, value > 0 && yTickFormat?.(value)].filter(Boolean).join(', ') || category;
    return { record, position, value, label, spokenLabel, isSelected: category === selectedX };
  });

  const labelStep = getLabelStep(
    bars.map(({ label }) => label),
    slotWidth,
  );
  // Labels are counted back from the last bar, so that one always has its label: ten bars with a
  // step of 3 label positions 9, 6, 3 and 0.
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

/**
 * Numeric strings count, so '100' is 100. Null, unreadable text and infinite numbers become 0,
 * which keeps NaN out of the maximum. Negative numbers pass through and get no bar later.
 */
function readValue(field: unknown) {
  const value = Number(field);
  return Number.isFinite(value) ? value : 0;
}

/**
 * Both the width of the tick column's style and what `getWidths` takes off the plot; the two must
 * agree.
 */
const TICK_COLUMN_WIDTH = 44;
const LABEL_ROW_HEIGHT = 28;
/** The chart keeps its size, and its labels grow only as far as there is room for them. */
const LARGEST_TYPE = 1.2;
/**
 * An estimate of one letter's width at the labels' font size, between 6 and 7.2 for font scales
 * from 1 to 1.2 and above. It is worked out once, when the module loads.
 */
const LETTER_WIDTH = 6 * Math.min(PixelRatio.getFontScale(), LARGEST_TYPE);

const DEFAULT_HEIGHT = 200;

/**
 * Undefined, NaN, infinite, zero and negative sizes all give the fallback.
 */
const positiveOr = (size: number | undefined, fallback: number) =>
  size !== undefined && Number.isFinite(size) && size > 0 ? size : fallback;

/**
 * The default of 200 leaves a plot of 172. A height of 100 would leave 72, so the plot gets its
 * floor of 80, while the chart itself stays at 100 and clips what sticks out.
 */
function getHeights(height: number | undefined) {
  const chartHeight = positiveOr(height, DEFAULT_HEIGHT);
  return { chartHeight, plotHeight: Math.max(80, chartHeight - LABEL_ROW_HEIGHT) };
}

function getWidths(width: number | undefined, defaultWidth: number, barCount: number) {
  const plotWidth = Math.max(1, positiveOr(width, defaultWidth) - TICK_COLUMN_WIDTH);
  const slotWidth = plotWidth / barCount;
  // The order of the limits matters: at least 4, then at most 24 and at most the slot. With 200
  // bars on 331 the slot is 1.655, and the bar takes that instead of 4, so neighbours never
  // overlap.
  const barWidth = Math.min(Math.max(4, 0.55 * slotWidth), 24, slotWidth);
  return { plotWidth, slotWidth, barWidth };
}

/** Every how many bars there is room for a label. */
function getLabelStep(labels: readonly string[], slotWidth: number) {
  const longest = Math.max(...labels.map(({ length }) => length));
  // Seven letters at 6 each need 42; on slots of 8.275 that is 5.08 slots, so every sixth bar gets
  // a label. The floor of 1 keeps the step usable as a divisor when all labels are blank.
  return Math.max(1, Math.ceil((LETTER_WIDTH * longest) / slotWidth));
}

function getBarHeight(value: number, maximum: number, plotHeight: number) {
  // A small positive value still shows as 2, which tells it apart from 0.
  return value > 0 ? Math.max(2, (value / maximum) * plotHeight) : 0;
}

/**
 * `flexShrink` lets the plot give way while its width is only an estimate, and `flex-end` stands
 * the bars on the baseline.
 */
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
