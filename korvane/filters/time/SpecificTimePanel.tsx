/*
 * Lets someone pick a start and an end time on a two-thumb slider, and how far the start may move.
 * The chosen times are shown as large clocks above the slider, drawn from the same record, so they
 * follow each change once the parent passes it back. Slider and chips report only their own
 * fields, and the parent merges them into the full record. The panel keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TARGET } from '../../controls/PressTarget';
import { Slider } from '../../controls/slider/Slider';
import { Touchable } from '../../controls/Touchable';
import { timeFilter } from '../../copy/filters/timeFilter';
import { HorizontalScroll } from '../../layout/HorizontalScroll';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import type { PanelProps } from '../ModePanels';
import { formatMinutesToTimeLabel } from './formatMinutesToTimeLabel';
import type { TimeFilterLayout, TimeFilterValue } from './timeFilterValue';
import { TIME_LAYOUTS } from './timeLayouts';

/**
 * In the same unit as the slider's values and bounds, so a thumb goes from 300 to 330, or 5:00 to
 * 5:30.
 */
const STEP_MINUTES = 30;

const { tolerance: toleranceCopy } = timeFilter.specific;
/**
 * The values are stored in the record and used in test IDs; only the labels come from the copy.
 */
const TOLERANCES = [
  { value: 'exact', label: toleranceCopy.exact },
  { value: '1_hour', label: toleranceCopy.oneHour },
  { value: '2_hours', label: toleranceCopy.twoHours },
  { value: '3_hours', label: toleranceCopy.threeHours },
] as const;

type Props = PanelProps<TimeFilterValue> & {
  layoutVariant: TimeFilterLayout;
  /**
   * The bounds of the slider, in minutes like the times themselves. They limit what can be picked
   * here, but the clocks show the record's times as they are.
   */
  earliest: number;
  latest: number;
};

/**
 * The slider reports both times together, even if one thumb moved, so the pair arrives in a single
 * change. Its minimum distance keeps the thumbs from meeting: with half-hour steps the closest
 * pair is one step apart, such as 300 and 330. The same formatter serves the clocks and the
 * slider's spoken values, so both name a time alike.
 */
export function SpecificTimePanel({ value, onChange, layoutVariant, earliest, latest, testID }: Props) {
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
        {TOLERANCES.map(({ value: tolerance, label }) => (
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

/**
 * Stateless, so it can only show what the record holds. Minutes turn into a label at the last
 * moment, and nothing here parses a label back.
 */
function ClockRange({ from, to, layoutVariant }: ClockRangeProps) {
  const { caption, clockSize } = TIME_LAYOUTS[layoutVariant];
  const clock = { variant: 'title', weight: 'bold', fontSize: clockSize } as const;

  // Grouped as one accessible element, so that a time is never read without its caption.
  const drawEnd = (name: string, minutes: number) => (
    <View accessible style={styles.clock}>
      <Typography {...caption} color="text-secondary">
        {name}
      </Typography>
      <Typography {...clock}>{formatMinutesToTimeLabel(minutes)}</Typography>
    </View>
  );

  return (
    <View style={styles.clocks}>
      {drawEnd(timeFilter.specific.checkIn, from)}
      <Typography {...clock}>{timeFilter.specific.to}</Typography>
      {drawEnd(timeFilter.specific.checkOut, to)}
    </View>
  );
}

type TimeToleranceChipProps = { label: string; selected: boolean; onPress(): void; testID?: string };

/**
 * One option of the radio group around it. Selection is decided by the parent, which compares each
 * value with the record, so exactly the matching chip is marked. Pressing the marked chip reports
 * the same tolerance again and does not clear it.
 */
function TimeToleranceChip({ label, selected, onPress, testID }: TimeToleranceChipProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.chip, selected && styles.chosenChip]}
      testID={testID}
    >
      <Typography size="sm" weight="semibold" color={selected ? 'text-primary' : 'text-secondary'}>
        {label}
      </Typography>
    </Touchable>
  );
}

/**
 * The scroll area's negative margin cancels the padding of its content: the chips line up with the
 * rows above while keeping some room inside the clipped edge. Content and chips both grow, so they
 * fill the width when there is space to spare and scroll when there is not.
 */
const styles = StyleSheet.create({
  panel: { gap: presets[4], paddingTop: presets[2] },
  clocks: { flexDirection: 'row', alignItems: 'flex-end' },
  clock: { flex: 1, alignItems: 'center', gap: presets[1] },
  scroll: { margin: -presets[1] },
  chips: { flexGrow: 1, gap: 8, padding: presets[1] },
  chip: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_TARGET,
    // Just narrow enough for all four to show on a common phone.
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors['border-primary'],
  },
  chosenChip: { borderColor: colors['border-accent'], backgroundColor: colors['accent-100'] },
});
