import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SliderToggle } from '../../controls/choices/SliderToggle';
import { Slider } from '../../controls/slider/Slider';
import { timeFilter } from '../../copy/filters/timeFilter';
import { HorizontalScroll } from '../../layout/HorizontalScroll';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { ModePanels } from '../ModePanels';
import type { PanelProps } from '../PanelProps';
import { FlexibleTimePanel } from './FlexibleTimePanel';
import { formatMinutesToTimeLabel } from './formatMinutesToTimeLabel';
import { TimeToleranceChip } from './TimeToleranceChip';
import { MINUTES_A_DAY, type TimeFilterLayout, type TimeFilterValue } from './timeFilterValue';
import { TIME_LAYOUTS } from './timeLayouts';
import { MODE_OPTIONS, TOLERANCE_OPTIONS } from './timeOptions';

export type TimeFilterProps = {
  value: TimeFilterValue;
  /** Always given a whole new record. */
  onChange(value: TimeFilterValue): void;
  /** A phone has room only for "mobile". */
  layoutVariant?: TimeFilterLayout;
  /** In minutes after midnight. */
  specificTimeSliderMin?: number;
  specificTimeSliderMax?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function TimeFilter({
  value,
  onChange,
  layoutVariant = 'desktop',
  specificTimeSliderMin = 0,
  specificTimeSliderMax = MINUTES_A_DAY,
  style,
  testID,
}: TimeFilterProps) {
  const { toggleGap, toggleMaxWidth } = TIME_LAYOUTS[layoutVariant];
  const report = (change: Partial<TimeFilterValue>) => onChange({ ...value, ...change });
  const panel = { value, onChange: report, layoutVariant, testID };

  return (
    <View testID={testID} style={[styles.filter, { gap: toggleGap }, style]}>
      <SliderToggle
        options={MODE_OPTIONS}
        selectedValue={value.mode}
        onValueChange={(mode) => report({ mode })}
        maxWidth={toggleMaxWidth}
        accessibilityLabel="Time"
        style={styles.toggle}
        testID={testID && `${testID}-toggle`}
      />
      <ModePanels
        // Heights measured in one layout say nothing about the other.
        key={layoutVariant}
        mode={value.mode}
        panels={{
          specific: (
            <SpecificTimePanel {...panel} earliest={specificTimeSliderMin} latest={specificTimeSliderMax} />
          ),
          flexible: <FlexibleTimePanel {...panel} />,
        }}
      />
    </View>
  );
}

const STEP_MINUTES = 30;

type SpecificTimePanelProps = PanelProps<TimeFilterValue> & {
  layoutVariant: TimeFilterLayout;
  earliest: number;
  latest: number;
};

function SpecificTimePanel({
  value,
  onChange,
  layoutVariant,
  earliest,
  latest,
  testID,
}: SpecificTimePanelProps) {
  return (
    <View style={styles.panel}>
      <ClockRange from={value.checkInMinutes} to={value.checkOutMinutes} layoutVariant={layoutVariant} />
      <Slider
        minimumValue={earliest}
        maximumValue={latest}
        step={STEP_MINUTES}
        minimumDistance={1}
        value={[value.checkInMinutes, value.checkOutMinutes]}
        onValueChange={([checkInMinutes, checkOutMinutes]) => onChange({ checkInMinutes, checkOutMinutes })}
        thumbVariant="shadow"
        accessibilityLabel="Time"
        describeValue={formatMinutesToTimeLabel}
        testID={testID && `${testID}-range-slider`}
      />
      <HorizontalScroll
        role="radiogroup"
        accessibilityLabel="How far the start may move"
        style={styles.scroll}
        contentContainerStyle={styles.chips}
        testID={testID && `${testID}-tolerance-scroll`}
      >
        {TOLERANCE_OPTIONS.map(({ value: tolerance, label }) => (
          <TimeToleranceChip
            key={tolerance}
            label={label}
            selected={tolerance === value.tolerance}
            onPress={() => onChange({ tolerance })}
            testID={testID && `${testID}-tolerance-${tolerance}`}
          />
        ))}
      </HorizontalScroll>
    </View>
  );
}

type ClockRangeProps = { from: number; to: number; layoutVariant: TimeFilterLayout };

function ClockRange({ from, to, layoutVariant }: ClockRangeProps) {
  const { caption, clockSize } = TIME_LAYOUTS[layoutVariant];
  const clock = { variant: 'title', weight: 'bold', fontSize: clockSize } as const;

  const drawEnd = (name: string, minutes: number) => (
    <View accessible style={styles.end}>
      <Typography {...caption} color="text-secondary">
        {name}
      </Typography>
      <Typography {...clock}>{formatMinutesToTimeLabel(minutes)}</Typography>
    </View>
  );

  return (
    <View style={styles.row}>
      {drawEnd(timeFilter.specific.checkIn, from)}
      <Typography {...clock}>{timeFilter.specific.to}</Typography>
      {drawEnd(timeFilter.specific.checkOut, to)}
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { width: '100%' },
  toggle: { width: '100%', alignSelf: 'center' },
  panel: { gap: presets[4], paddingTop: presets[2] },
  scroll: { margin: -presets[1] },
  chips: { flexGrow: 1, gap: 8, padding: presets[1] },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  end: { flex: 1, alignItems: 'center', gap: presets[1] },
});
