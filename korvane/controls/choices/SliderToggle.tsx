/*
 * Draws a row of options on a track, with a pill behind the chosen one. The choice belongs to the
 * owner: a press calls `onValueChange`, and the pill and the checked state follow when
 * `selectedValue` comes back changed. Where the pill stands is worked out from the track's
 * measured width, so the first render has no pill and the layout event brings it in. From then on
 * a new choice or a new width gives `SlidingPill` a new offset to slide to.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { Touchable } from '../Touchable';
import { SlidingPill } from './SlidingPill';

const HEIGHT = 48;
const BORDER = 1;
const PADDING = 4;
const GAP = 2;
/**
 * The pill keeps `PADDING` from the track's outer edge, so it is 48 - 2 * 4 = 40 high. The options
 * share this height.
 */
const PILL_HEIGHT = HEIGHT - 2 * PADDING;

/**
 * Values must differ within one toggle: they serve as React keys, and of two equal ones just the
 * first could be checked.
 */
type SliderToggleOption<Value extends string | number = string> = { label: string; value: Value };

type SliderToggleProps<Value extends string | number = string> = {
  options: readonly SliderToggleOption<Value>[];
  selectedValue: Value | null | undefined;
  /** Also called for the option that is chosen already. */
  onValueChange(value: Value): void;
  /** The track then spans the full width, up to this. */
  maxWidth?: number;
  /** What the choice is about. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function SliderToggle<Value extends string | number>({
  options,
  selectedValue,
  onValueChange,
  maxWidth,
  accessibilityLabel,
  style,
  testID,
}: SliderToggleProps<Value>) {
  // 0 means not measured yet. The pill waits for a real width because it takes its first offset
  // without sliding; an offset worked out from 0 would be wrong for a later option, and the pill
  // would then slide into place.
  const [trackWidth, setTrackWidth] = useState(0);
  // This is -1 when nothing matches, as with null. Then no option is checked, and `Math.max` below
  // keeps the pill at offset 0.
  const chosenIndex = options.findIndex((option) => option.value === selectedValue);
  // Two options on a track of 310 give (310 - 8 - 2) / 2 = 150, and the second offset is 1 * (150
  // + 2) = 152. An empty list would divide by zero, which is why the pill also depends on
  // `options.length`.
  const pillWidth = (trackWidth - 2 * PADDING - GAP * (options.length - 1)) / options.length;

  // This runs again when the track changes size: the pill takes its new width at once, while its
  // offset slides.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setTrackWidth(layout.width);
  }

  return (
    <View
      role="radiogroup"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onLayout={measure}
      style={[styles.track, maxWidth !== undefined && { width: '100%', maxWidth }, style]}
    >
      {trackWidth > 0 && options.length > 0 && (
        <SlidingPill
          offset={Math.max(chosenIndex, 0) * (pillWidth + GAP)}
          style={[styles.pill, { width: pillWidth }]}
        />
      )}
      {options.map(({ label, value }, index) => (
        <Touchable
          key={value}
          role="radio"
          aria-checked={index === chosenIndex}
          drawnHeight={PILL_HEIGHT}
          testID={testID && `${testID}-${value}`}
          onPress={() => onValueChange(value)}
          style={styles.option}
        >
          <View style={styles.labelRoom}>
            <Typography
              weight="semibold"
              fontSize={16}
              letterSpacing={0.16}
              color={index === chosenIndex ? 'text-primary' : 'text-secondary'}
              numberOfLines={1}
              style={styles.label}
            >
              {label}
            </Typography>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    height: HEIGHT,
    padding: PADDING,
    borderWidth: BORDER,
    borderRadius: 999,
    borderColor: colors['border-tertiary'],
    backgroundColor: colors['neutralLight-200'],
    overflow: 'hidden',
  },
  // The measured width includes the border, but these insets start inside it.
  pill: {
    position: 'absolute',
    top: PADDING - BORDER,
    bottom: PADDING - BORDER,
    left: PADDING - BORDER,
    borderWidth: 1,
    borderRadius: 999,
    borderColor: colors['border-secondary'],
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
  option: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: PILL_HEIGHT,
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 999,
    // The track would cut a focus ring that lay outside.
    outlineOffset: -2,
  },
  // A long label on a small phone, or a large system font, runs into the padding before it is cut.
  labelRoom: { alignSelf: 'stretch', marginHorizontal: -16, marginVertical: -8 },
  label: { textAlign: 'center' },
});
