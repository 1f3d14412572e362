/*
 * Lets the guest choose between any time and a range of hours, which the store keeps as two clock
 * times. The panel turns them into decimal hours for the slider and back again on the way out.
 * "Anytime" is the absence of both times, so no separate mode is stored. When the day is today,
 * the range is kept to the hours that getTimeBounds still offers.
 */
import { presets, Slider, type SliderRange, Text } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedSwitch, type CollapsiblePanelHandle, horizontalSpacing } from '@/components';
import { convertDecimalToTime, convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { TIC_OPTIONS, TIME_BOUNDARIES } from '@/core/constants';
import { Panels, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import { haptics } from '@/platform/haptics';
import { getTimeBounds } from './getTimeBounds';
import type { PanelProps } from './PanelProps';

const MODES = ['Anytime', 'Specific time'] as const;
/**
 * Decimal hours, so 14:00 to 16:00. It is the range that "Specific time" starts from while the
 * store has none.
 */
const RESTING: SliderRange = [14, 16];
/** The form's margins, and the panel's. */
const AROUND = 4 * horizontalSpacing.medium;

export function TimePanel({ active, setActive, next }: PanelProps) {
  const day = useFindSpaceStore((state) => state.selectedDate);
  const { startTime, endTime } = useFindSpaceStore((state) => state.selectedTimes);
  const isToday = day === useToday(DEVICE_ZONE);
  // One time alone does not make a range: without both, the panel shows "Anytime" and the resting
  // range is used.
  const isSpecific = !!startTime && !!endTime;
  const times: SliderRange = isSpecific
    ? [convertTimeToDecimal(startTime), convertTimeToDecimal(endTime)]
    : RESTING;
  const panel = useRef<CollapsiblePanelHandle>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the modes differ in height
  useEffect(() => panel.current?.resize(), [isSpecific]);

  // Reads the newest times and day although the effect below runs only for a new day. It also runs
  // once when the panel mounts, which catches times that passed since they were chosen.
  const leavePast = useEffectEvent(() => {
    // Nothing is stored under "Anytime", since that would turn the mode into a specific time.
    if (isSpecific && isToday) store(stillToCome(times));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the day changes
  useEffect(() => leavePast(), [day]);

  function chooseMode(mode: (typeof MODES)[number]) {
    if (mode === 'Anytime') {
      // An empty object drops both times, which is what makes the mode "Anytime".
      useFindSpaceStore.getState().setSelectedTimes({});
      // There is nothing more to choose here, so the next panel opens; without one, all of them
      // close.
      setActive(next);
    } else if (!isSpecific) {
      // Reached only from "Anytime", so pressing "Specific time" again leaves a chosen range
      // alone.
      store(isToday ? stillToCome(times) : times);
    }
  }

  return (
    <SearchPanel
      open={active}
      onPress={() => setActive(Panels.timePanel)}
      question="What time works best?"
      label="What time?"
      value={isSpecific ? `${startTime} – ${endTime}` : undefined}
      placeholder="Anytime"
      panelRef={panel}
    >
      <View style={styles.body}>
        <AnimatedSwitch
          values={MODES}
          active={isSpecific ? 'Specific time' : 'Anytime'}
          width={useWindowDimensions().width - AROUND}
          height={44}
          onChange={chooseMode}
          accessibilityLabel="Time"
        />
        {isSpecific && <TimeRange times={times} isToday={isToday} />}
      </View>
    </SearchPanel>
  );
}

/**
 * Both ends are written in one call, so the store does not pass through a state with only one of
 * them changed.
 */
function store([start, end]: SliderRange) {
  const selectedTimes = { startTime: convertDecimalToTime(start), endTime: convertDecimalToTime(end) };
  useFindSpaceStore.getState().setSelectedTimes(selectedTimes);
}

/**
 * Moves a time that has passed to the earliest one that today still allows, and keeps its length. All that is
 * left of the day would suit no listing.
 */
function stillToCome([start, end]: SliderRange): SliderRange {
  // At 14:40 the bounds are 15 and 23.5, so 13 to 16 becomes 15 to 18. At 22:40 they are 23 and
  // 23.5, so 14 to 16 is cut to 23 to 23.5.
  const [first, last] = getTimeBounds(true);
  return start >= first ? [start, end] : [first, Math.min(first + end - start, last)];
}

function TimeRange({ times, isToday }: { times: SliderRange; isToday: boolean }) {
  /** The range while a thumb is held. */
  const [held, setHeld] = useState<SliderRange>();
  // The clock is read on each render, so the lower bound for today can move up while the panel is
  // open.
  const [minimumValue, maximumValue] = getTimeBounds(isToday);
  const [start, end] = held ?? times;

  return (
    <View>
      <View style={styles.ends}>
        <End label="From" time={start} />
        <Text preset="headline" color="secondary">
          –
        </Text>
        <End label="To" time={end} />
      </View>
      <Slider
        value={[start, end]}
        minimumValue={minimumValue}
        maximumValue={maximumValue}
        step={TIME_BOUNDARIES.step}
        minimumDistance={TIME_BOUNDARIES.step}
        onValueChange={(range) => {
          haptics.trigger('impactLight', TIC_OPTIONS);
          // Kept here and not in the store, so a drag redraws this range without changing the
          // choice at every step.
          setHeld(range);
        }}
        onSlidingComplete={(range) => {
          // From here on the range comes from the store again, which gets the final one in the
          // next line.
          setHeld(undefined);
          store(range);
        }}
        thumbVariant="shadow"
        accessibilityLabel="Time"
        describeValue={convertDecimalToTime}
      />
    </View>
  );
}

const End = ({ label, time }: { label: string; time: number }) => (
  <View accessible style={styles.end}>
    <Text preset="subheadline" color="secondary">
      {label}
    </Text>
    <Text preset="title-3" weight="bold" style={styles.time}>
      {convertDecimalToTime(time)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: presets[4] },
  ends: { flexDirection: 'row', alignItems: 'center', marginBottom: presets[2] },
  end: { flex: 1, alignItems: 'center' },
  // A large system font breaks it over two lines.
  time: { textAlign: 'center' },
});
