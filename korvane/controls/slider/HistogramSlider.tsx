/*
 * Draws a histogram above a slider and lights the bars whose values lie within the chosen range.
 * Bars are laid out from `items`, each gets a value from its index, and flags worked out from
 * `value` set the colours. The other slider props pass through, so a drag is reported to the
 * caller, and the bars change only when the caller hands back a new `value`. Without items, the
 * histogram and its overlap are left out and the slider stands by itself.
 */
import { memo, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../tokens/colors';
import { MIN_TARGET } from '../PressTarget';
import {
  getBarValueAtIndex,
  HISTOGRAM_HEIGHT,
  type HistogramItem,
  isBarActive,
  layOutBars,
} from './histogramBars';
import { Slider, type SliderProps } from './Slider';
import type { Range } from './sliderValues';
import { THUMB_SIZE } from './useSliderDrag';

const BAR_WIDTH = 6;
/**
 * The top of a thumb stands this many points above the foot of the bars.
 */
const OVERLAP = 16;
/** The slider's target reaches this far above what it draws. */
const REACH = (MIN_TARGET - THUMB_SIZE) / 2;

/**
 * Overlap isn't the caller's choice: the slider below is always told to keep its thumbs from
 * passing.
 */
export type HistogramSliderProps<Value extends number | Range = number | Range> = Omit<
  SliderProps<Value>,
  'preventOverlap'
> & {
  /**
   * Keep the same array between drawings where possible, since a new one lays out all bars again.
   */
  items: readonly HistogramItem[];
  /** Called once for a drawing in which any bar has turned on or off: the moment for a haptic tick. */
  onBarActiveChange?: () => void;
};

export function HistogramSlider<Value extends number | Range = number>({
  items,
  minimumValue = 0,
  maximumValue = 100,
  value,
  thumbVariant = 'shadow',
  onBarActiveChange,
  style,
  testID,
  ...sliderProps
}: HistogramSliderProps<Value>) {
  // A single number lights everything from the minimum up to it. Without a value both bounds are
  // undefined, and no bar is lit.
  const [low, high] = typeof value === 'number' ? [minimumValue, value] : (value ?? []);
  // The compiler leaves these two unmemoised, and a drag draws at every move.
  const bars = useMemo(() => layOutBars(items), [items]);
  // On bounds of 100 to 200, the second of four bars stands for 100 + 0.375 * 100 = 137.5, which a
  // value of [130, 170] lights.
  const flags = useMemo(
    () =>
      bars.map((_, index) =>
        isBarActive(getBarValueAtIndex(index, bars.length, minimumValue, maximumValue), low, high),
      ),
    [bars, minimumValue, maximumValue, low, high],
  );

  // Starts out as the first drawing's flags, so mounting reports no change.
  const drawnFlags = useRef(flags);
  // Runs after every drawing and compares with the one before. The new flags are stored before the
  // callback runs, so a flip isn't reported a second time by the next drawing.
  useEffect(() => {
    const changed = flags.some((active, index) => active !== drawnFlags.current[index]);
    drawnFlags.current = flags;
    if (changed) onBarActiveChange?.();
  });

  return (
    <View style={[styles.container, style]} testID={testID}>
      {bars.length > 0 && (
        <View style={styles.histogram} testID={testID && `${testID}-histogram`}>
          <View style={styles.travel}>
            {bars.map(({ key, height, position }, index) => (
              <HistogramBar
                key={key}
                height={height}
                position={position}
                active={flags[index] === true}
                testID={testID && `${testID}-bar-${flags[index] ? 'active' : 'inactive'}`}
              />
            ))}
          </View>
        </View>
      )}
      <Slider
        {...sliderProps}
        minimumValue={minimumValue}
        maximumValue={maximumValue}
        value={value}
        thumbVariant={thumbVariant}
        preventOverlap
        style={bars.length > 0 && styles.overlap}
        testID={testID && `${testID}-slider`}
      />
    </View>
  );
}

type HistogramBarProps = {
  height: number;
  /** Of its middle, in percent. */
  position: number;
  active: boolean;
  testID?: string;
};

/**
 * The props are plain numbers, strings and booleans, so the memo's shallow comparison is enough to
 * spare bars that did not flip during a drag.
 */
const HistogramBar = memo(function HistogramBar({ height, position, active, testID }: HistogramBarProps) {
  return (
    <View
      style={[styles.bar, active && styles.activeBar, { height, left: `${position}%` }]}
      testID={testID}
    />
  );
});

const styles = StyleSheet.create({
  container: { width: '100%' },
  histogram: { height: HISTOGRAM_HEIGHT },
  // As wide as a thumb's middle travels, so that a bar turns on just where the thumb passes it.
  travel: { flex: 1, marginHorizontal: THUMB_SIZE / 2 },
  overlap: { marginTop: -(OVERLAP + REACH) },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: BAR_WIDTH,
    marginLeft: -BAR_WIDTH / 2,
    borderRadius: BAR_WIDTH / 2,
    backgroundColor: colors['neutralLight-400'],
  },
  activeBar: { backgroundColor: colors['background-accent'] },
});
