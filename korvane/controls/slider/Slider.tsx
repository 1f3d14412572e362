/*
 * Draws a rail, a fill and one or two thumbs, and reports the values chosen by touch, keys or a
 * screen reader. `useSliderDrag` holds the drag in progress: its `shown` values place the thumbs
 * and the fill, and its `moveTo` serves keys and accessibility actions under the same rules as a
 * finger. The owner keeps the value. When the finger lifts, the slider goes back to drawing
 * `value`, so an owner that doesn't store what was reported sees the thumb return.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { shadows } from '../../tokens/shadows';
import { MIN_TARGET } from '../PressTarget';
import { getThumbInputProps, TRACK_IS_INPUT, trackInputStyle } from './sliderInput';
import { clamp, type Range, type SliderRules } from './sliderValues';
import { THUMB_SIZE, useSliderDrag } from './useSliderDrag';

const RAIL_HEIGHT = 6;
/**
 * Without a step, a key press moves the thumb by the span divided by this: 2 on a track of 0 to
 * 200.
 */
const FREE_STRIDES = 100;
const RANGE_ENDS = ['Minimum', 'Maximum'];

/**
 * Widens literal types: `value={50}` infers 50, yet the callbacks must be able to receive any
 * number.
 */
type Reported<Value> = Value extends number ? number : Range;

export type SliderProps<Value extends number | Range = number | Range> = Partial<SliderRules> & {
  /** A number draws one thumb, a pair two. */
  value?: Value;
  onValueChange?: (value: Reported<Value>) => void;
  /** A tap, a key or a screen reader's step is a whole slide by itself. */
  onSlidingStart?: () => void;
  onSlidingComplete?: (value: Reported<Value>) => void;
  /**
   * These override the built-in styles, but the fill's ends and the rail's margins are applied
   * after them and win.
   */
  partStyles?: Partial<Record<'rail' | 'fill' | 'thumb', ViewStyle>>;
  thumbVariant?: 'shadow';
  /** A thumb of the caller's own, which may say its value. */
  thumb?: { width: number; render(value: number): ReactNode };
  accessibilityLabel?: string;
  /** What a screen reader says in place of the bare number: "2:30 PM", "$45". */
  describeValue?: (value: number) => string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Slider<Value extends number | Range = number>({
  value,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  partStyles,
  minimumValue = 0,
  maximumValue = 1,
  step = 0,
  minimumDistance = 0,
  preventOverlap = false,
  thumbVariant,
  thumb: ownThumb,
  accessibilityLabel,
  describeValue,
  style,
  testID,
}: SliderProps<Value>) {
  const isRange = Array.isArray(value);
  const span = maximumValue - minimumValue;
  // The drag hook deals in lists. A caller who gave a single number, or nothing, gets a number
  // back and not a list of one.
  const toValue = (values: number[]) => (isRange ? values : values[0]) as Reported<Value>;
  const thumbWidth = ownThumb?.width ?? THUMB_SIZE;
  // A missing value becomes the minimum, a lone number a list of one, and values beyond the bounds
  // are pulled in: on 0 to 100, 130 is drawn at 100. That correction by itself isn't reported to
  // the owner.
  const { shown, activeThumb, trackProps, moveTo } = useSliderDrag(
    [value ?? minimumValue].flat().map((each) => clamp(each, minimumValue, maximumValue)),
    { minimumValue, maximumValue, step, minimumDistance, preventOverlap },
    {
      start: onSlidingStart,
      change: (values) => onValueChange?.(toValue(values)),
      finish: (values) => onSlidingComplete?.(toValue(values)),
    },
    thumbWidth,
  );

  // On 0 to 200, 50 stands at 25%. When the bounds leave no span, everything stands at 0% instead
  // of dividing by zero.
  const toPercent = (each = minimumValue) => (span > 0 ? ((each - minimumValue) / span) * 100 : 0);
  // A lone thumb fills from the start of the rail, a pair only the stretch between them. For [50,
  // 100] on 0 to 200, `left` is 25% and `right`, counted from the far edge, is 100 - 50 = 50%.
  const fillStart = isRange ? toPercent(shown[0]) : 0;
  const fillEnd = toPercent(shown.at(-1));
  // One entry for each thumb, in the order of `shown`, so the index here is also the one `moveTo`
  // expects. A lone thumb has no end to name.
  const ends = isRange ? RANGE_ENDS : [undefined];
  // A small thumb still gets the least target size, and a wider one stretches the target to its
  // own width.
  const targetWidth = Math.max(MIN_TARGET, thumbWidth);
  /** Under a wide thumb the rail goes on, or it would seem to end before the thumb does. */
  const overhang = (THUMB_SIZE - thumbWidth) / 2;

  // The label joins what there is: "Price" and "Minimum" give "Price, Minimum". With neither, it
  // is undefined and not an empty string.
  const getInputProps = (thumb: number, end?: string) => ({
    ...getThumbInputProps({
      value: shown[thumb] ?? minimumValue,
      text: describeValue?.(shown[thumb] ?? minimumValue),
      minimumValue,
      maximumValue,
      stride: step || span / FREE_STRIDES,
      held: thumb === activeThumb,
      moveTo: (target) => moveTo(thumb, target),
    }),
    accessibilityLabel: [accessibilityLabel, end].filter(Boolean).join(', ') || undefined,
  });
  // Two thumbs need a control each, so a pair keeps the input props on its thumbs even where a
  // lone thumb hands them to the track.
  const isTrackInput = TRACK_IS_INPUT && !isRange;

  return (
    <View
      {...trackProps}
      {...(isTrackInput && getInputProps(0))}
      testID={testID}
      style={[styles.track, trackInputStyle, style]}
    >
      <View style={[styles.travel, { marginHorizontal: thumbWidth / 2 }]}>
        <View style={[styles.rail, partStyles?.rail, { marginHorizontal: overhang }]} />
        <View
          style={[
            styles.fill,
            partStyles?.fill,
            { left: `${fillStart}%`, right: `${100 - fillEnd}%`, marginLeft: isRange ? 0 : overhang },
          ]}
        />
        {ends.map((end, thumb) => (
          <View
            key={end ?? 'only'}
            {...(!isTrackInput && getInputProps(thumb, end))}
            style={[
              styles.target,
              { left: `${toPercent(shown[thumb])}%`, width: targetWidth, marginLeft: -targetWidth / 2 },
              thumb === activeThumb && !ownThumb && styles.held,
            ]}
          >
            {ownThumb ? (
              ownThumb.render(shown[thumb] ?? minimumValue)
            ) : (
              <View
                style={[
                  styles.thumb,
                  thumbVariant === 'shadow' ? styles.raised : styles.ringed,
                  partStyles?.thumb,
                ]}
              />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: MIN_TARGET, alignSelf: 'stretch' },
  // Touches all land on the track, so that their place is measured from its edge.
  travel: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  rail: { height: RAIL_HEIGHT, borderRadius: radius.full, backgroundColor: colors['neutralLight-400'] },
  fill: {
    position: 'absolute',
    height: RAIL_HEIGHT,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  target: {
    position: 'absolute',
    height: MIN_TARGET,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
  },
  held: { backgroundColor: `${colors['accent-400']}33` },
  thumb: { width: THUMB_SIZE, height: THUMB_SIZE, borderRadius: radius.full, backgroundColor: colors.white },
  ringed: { borderWidth: 3, borderColor: colors['border-accent'] },
  raised: { borderWidth: 1, borderColor: colors['border-primary'], boxShadow: shadows.control },
});
