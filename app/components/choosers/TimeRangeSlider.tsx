import { Slider, type SliderRange } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';
import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { TIME_BOUNDARIES } from '@/core/constants';
import { watchHold } from './watchHold';

/** The slider keeps half a thumb free beyond each end of its rail. */
const THUMB_OVERHANG = 14;

type Props = {
  value: SliderRange;
  onStart?(): void;
  onChange?(times: SliderRange): void;
  onFinish?(times: SliderRange): void;
};

/** Tells where a slide begins and ends. A tap, a key or a screen reader's step is a whole slide by itself. */
export function TimeRangeSlider({ value, onStart, onChange, onFinish }: Props) {
  const railLength = useWindowDimensions().width - 2 * horizontalSpacing.huge + 4;
  const [isHeld, setIsHeld] = useState(false);
  const slidTo = useRef<SliderRange>(undefined);

  function finish() {
    const times = slidTo.current;
    slidTo.current = undefined;
    if (times) onFinish?.(times);
  }

  function slide(times: SliderRange) {
    if (!slidTo.current) onStart?.();
    slidTo.current = times;
    onChange?.(times);
    if (!isHeld) finish();
  }

  // Not in the release handler, which in a browser is as old as the press and would tell a stale owner.
  useEffect(() => {
    if (!isHeld) finish();
  });

  return (
    <View
      {...watchHold(
        () => setIsHeld(true),
        () => setIsHeld(false),
      )}
      style={[styles.centred, { width: railLength + 2 * THUMB_OVERHANG }]}
    >
      <Slider
        value={value}
        minimumValue={TIME_BOUNDARIES.min}
        maximumValue={TIME_BOUNDARIES.max}
        step={TIME_BOUNDARIES.step}
        minimumDistance={TIME_BOUNDARIES.step}
        accessibilityLabel="Time of day"
        describeValue={convertDecimalToTime}
        onValueChange={slide}
        testID="time-range-slider"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
});
