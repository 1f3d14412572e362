import { IconButton, presets, Slider, SliderToggle, type TimeFilterValue, Typography } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { SWIM_LENGTH, TIME_BOUNDARIES } from '@/core/constants';
import {
  minutesToTimeString,
  type TimeRangeValue,
  timeFilterSliderMax,
  timeFilterSliderMin,
} from './timeFilterModel';

type Mode = TimeFilterValue['mode'];

const MODES = [
  { value: 'flexible', label: 'Flexible' },
  { value: 'specific', label: 'Specific time' },
] as const;

const ENDS = {
  flexible: ['Earliest', 'Latest'],
  specific: ['Check in', 'Check out'],
} as const;

const ANY_TIME: TimeFilterValue = {
  mode: 'flexible',
  checkInMinutes: TIME_BOUNDARIES.defaultFlexibleStart * 60,
  checkOutMinutes: TIME_BOUNDARIES.defaultFlexibleEnd * 60,
  tolerance: 'exact',
  hours: SWIM_LENGTH.default,
  timeWindow: null,
};

type Props = {
  value: TimeRangeValue;
  onChange(value: TimeRangeValue): void;
  /** What is offered first for a specific time. */
  suggestHours(): TimeFilterValue;
};

/** A range of the day: the booking itself, or the hours within which a booking of some length may lie. */
export function TimeRangeFilter({ value, onChange, suggestHours }: Props) {
  const { mode, checkInMinutes, checkOutMinutes, hours } = value;
  const range = [checkInMinutes, checkOutMinutes] as const;
  const leastMinutes = (mode === 'flexible' ? hours : TIME_BOUNDARIES.step) * 60;

  function chooseMode(next: Mode) {
    if (next === mode) return;
    const { other, ...shown } = value;
    const usual = next === 'flexible' ? ANY_TIME : suggestHours();
    onChange({ ...(other ?? usual), other: shown });
  }

  // A longer booking pushes the ends of its range apart.
  function chooseLength(length: number) {
    const start = Math.min(checkInMinutes, timeFilterSliderMax - length * 60);
    const end = Math.max(checkOutMinutes, start + length * 60);
    onChange({ ...value, hours: length, checkInMinutes: start, checkOutMinutes: end });
  }

  return (
    <View style={styles.filter}>
      <SliderToggle
        options={MODES}
        selectedValue={mode}
        onValueChange={chooseMode}
        accessibilityLabel="Time"
        style={styles.toggle}
      />
      <View style={styles.range}>
        <View style={styles.ends}>
          {ENDS[mode].map((name, end) => (
            <View key={name} accessible style={styles.end}>
              <Typography size="sm" weight="medium" color="text-secondary">
                {name}
              </Typography>
              <Typography variant="title" weight="bold" fontSize={24} style={styles.time}>
                {minutesToTimeString(range[end] ?? 0)}
              </Typography>
            </View>
          ))}
        </View>
        <Slider
          minimumValue={timeFilterSliderMin}
          maximumValue={timeFilterSliderMax}
          step={TIME_BOUNDARIES.step * 60}
          minimumDistance={leastMinutes}
          value={[checkInMinutes, checkOutMinutes]}
          onValueChange={([start, end]) =>
            onChange({ ...value, checkInMinutes: start, checkOutMinutes: end })
          }
          thumbVariant="shadow"
          accessibilityLabel="Time"
          describeValue={(minutes) => minutesToTimeString(minutes) ?? ''}
        />
      </View>
      {mode === 'flexible' && <LengthStepper hours={hours} onChange={chooseLength} />}
    </View>
  );
}

const { min, max, step } = SWIM_LENGTH;

type LengthStepperProps = { hours: number; onChange(hours: number): void };

function LengthStepper({ hours, onChange }: LengthStepperProps) {
  return (
    <View style={styles.row}>
      <Typography weight="bold" style={styles.label}>
        How long?
      </Typography>
      <IconButton
        icon="minus"
        size="sm"
        accessibilityLabel="Shorter"
        disabled={hours <= min}
        onPress={() => onChange(Math.max(min, hours - step))}
      />
      <Typography weight="bold" aria-live="polite" style={styles.hours}>
        {pluralize('hour', hours, true)}
      </Typography>
      <IconButton
        icon="plus"
        size="sm"
        accessibilityLabel="Longer"
        disabled={hours >= max}
        onPress={() => onChange(Math.min(max, hours + step))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { gap: presets[4] },
  toggle: { width: '100%' },
  range: { gap: presets[2] },
  ends: { flexDirection: 'row' },
  end: { flex: 1, alignItems: 'center', gap: presets[1] },
  // A large system font breaks it over two lines.
  time: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  label: { flex: 1 },
  hours: { minWidth: 80, textAlign: 'center' },
});
