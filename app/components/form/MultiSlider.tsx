import { colors, presets, Slider, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/components/frames/outOfReach';
import { moderateScale } from '@/components/theme/scaling';

const THUMB = moderateScale(30);

export type MultiSliderProps = {
  /** One for each marker: a single value, or the two ends of a range. */
  values: readonly number[];
  onValuesChange(values: number[]): void;
  min?: number;
  max: number;
  step?: number;
  /** The markers can be moved. */
  enabledOne?: boolean;
  /** By default, as long as there is room. */
  sliderLength?: number;
  /** Captions of the first and the second value, which stand over the track. */
  labelMin?: string;
  labelMax?: string;
  /** How a value is written and read out. */
  formatter?(value: number): string;
  hideLabel?: boolean;
  accessibilityLabel?: string;
};

/** A thin track with one or two markers, and over it the values at which they stand. */
export function MultiSlider({
  values,
  onValuesChange,
  min = 0,
  max,
  step = 1,
  enabledOne = true,
  sliderLength,
  labelMin,
  labelMax,
  formatter = String,
  hideLabel = false,
  accessibilityLabel,
}: MultiSliderProps) {
  const [first = min, second] = values;
  const shared = {
    minimumValue: min,
    maximumValue: max,
    step,
    accessibilityLabel: accessibilityLabel ?? labelMin,
    describeValue: formatter,
    thumb: { width: THUMB, render: () => <View style={styles.thumb} /> },
    partStyles: { rail: styles.rail, fill: styles.rail },
  };

  return (
    <View style={{ width: sliderLength }}>
      {!hideLabel && (
        <View style={styles.labels}>
          <ValueLabel caption={labelMin} value={formatter(first)} />
          {second !== undefined && <ValueLabel caption={labelMax} value={formatter(second)} isLast />}
        </View>
      )}
      <View {...outOfReach(!enabledOne)} style={!enabledOne && styles.locked}>
        {second === undefined ? (
          <Slider {...shared} value={first} onValueChange={(value) => onValuesChange([value])} />
        ) : (
          <Slider {...shared} value={[first, second]} onValueChange={onValuesChange} />
        )}
      </View>
    </View>
  );
}

const ValueLabel = ({ caption, value, isLast }: { caption?: string; value: string; isLast?: boolean }) => (
  <View style={isLast && styles.last}>
    {!!caption && (
      <Text preset="caption" color="secondary">
        {caption}
      </Text>
    )}
    <Text weight="bold">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[3] },
  last: { alignItems: 'flex-end' },
  locked: { opacity: 0.5, pointerEvents: 'none' },
  rail: { height: 3 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    borderColor: colors['border-accent'],
    backgroundColor: colors.white,
  },
});
