import { colors, presets, radius, Slider, type SliderRange, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { TIME_BOUNDARIES } from '@/core/constants';
import { formatSliderTime } from './formatSliderTime';

type HourSliderProps = {
  /** Decimal hours of a day: 13.5 is 1:30 PM. */
  timeRange: SliderRange;
  /** Hears every move of a thumb, while it moves. */
  handleTimeRange(range: SliderRange): void;
  min: number;
  max: number;
};

/** Two times of a day, half an hour apart at least. */
export function HourSlider({ timeRange, handleTimeRange, min, max }: HourSliderProps) {
  const [from, to] = timeRange;
  // Hours beyond the ends of the track are shown as they are, and kept until their own thumb is moved.
  const toHour = (value: number) =>
    timeRange.find((hour) => Math.min(Math.max(hour, min), max) === value) ?? value;

  return (
    <View style={styles.block}>
      <View style={styles.times}>
        <Time caption="Between" hour={from} />
        <View style={styles.dash} />
        <Time caption="And" hour={to} />
      </View>
      <Slider
        value={timeRange}
        onValueChange={([start, end]) => handleTimeRange([toHour(start), toHour(end)])}
        minimumValue={min}
        maximumValue={max}
        step={TIME_BOUNDARIES.step}
        minimumDistance={TIME_BOUNDARIES.step}
        accessibilityLabel="Hours"
        describeValue={(value) => formatSliderTime(toHour(value))}
      />
    </View>
  );
}

const Time = ({ caption, hour }: { caption: string; hour: number }) => (
  <View style={styles.time}>
    <Text preset="subheadline-small" color="secondary">
      {caption}
    </Text>
    <Text preset="headline" weight="bold">
      {formatSliderTime(hour)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  times: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  time: { flex: 1, alignItems: 'center' },
  dash: { width: 16, height: 2, borderRadius: 1, backgroundColor: colors['border-primary'] },
});
