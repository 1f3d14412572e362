/*
 * Offers the times of one day for a booking of a given length, under tabs for the parts of the
 * day. Each render cuts the slots into spans of that length and finds the chosen one by the start
 * and end hours in the shared store. A press on a span writes both hours there, which brings the
 * selection back here. Once the times have loaded, an effect clears stored hours that match no
 * span. Only the tab that the guest turned to is kept in this component.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps, moderateScale, SkeletonLoader } from '@/components';
import { writeDay } from '@/components/utils/time/writeTime';
import { TIC_OPTIONS } from '@/core/constants';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { isEarly, type SlotSpan, spanSlots, type TimeSlot } from '@/domain/availability/spanSlots';
import { dropHours, storeHours } from '@/domain/date-time/storeHours';
import { haptics } from '@/platform/haptics';
import { SpannedSlot } from './SpannedSlot';
import { useIsLow } from './useIsLow';

type Props = {
  /** In hours. */
  bookingLength: number;
  timeSlots: readonly TimeSlot[];
  loading: boolean;
  /** Stands between the parts of the day and the times, so that the former stay where they are when it comes. */
  offer?: ReactNode;
};

type DayPeriod = SlotSpan['period'];

/**
 * In the order of the day, which both the row of tabs and the choice of the first one with times
 * follow.
 */
const PERIODS: readonly { period: DayPeriod; title: string; icon: LagunexSvgProps['icon'] }[] = [
  { period: 'morning', title: 'Morning', icon: 'Morning' },
  { period: 'afternoon', title: 'Afternoon', icon: 'Afternoon' },
  { period: 'night', title: 'Night', icon: 'NightTime' },
];
const ALL_PERIODS = PERIODS.map(({ period }) => period);
const PLACEHOLDERS = Array.from({ length: 10 }, (_, row) => row);

/** The times of a day at which a booking of this length fits, by the part of the day. */
export function ExperimentalDayTimes({ bookingLength, timeSlots, loading, offer }: Props) {
  const start = useSelectDateTimeStore((state) => state.startTime);
  const end = useSelectDateTimeStore((state) => state.endTime);
  const [turnedTo, setTurnedTo] = useState<DayPeriod>();
  const isLow = useIsLow();

  // Worked out at each render, so a new length or new slots show at once, and may leave the stored
  // hours without a span.
  const spans = spanSlots(timeSlots, bookingLength);
  // Both ends have to match. Hours stored as 9 to 11 are no longer chosen once the length is 3, as
  // the span from 9 then ends at 12.
  const isChosen = ({ startNumber, endNumber }: SlotSpan) => startNumber === start && endNumber === end;
  const chosen = spans.find(isChosen);
  // Until the times are known, each part of the day may have some, and the guest may turn to it already.
  const available = new Set(loading ? ALL_PERIODS : spans.map(({ period }) => period));
  // While loading nothing is known to be first, so no tab is marked unless the guest has turned to
  // one or a time is chosen.
  const first = loading ? undefined : ALL_PERIODS.find((period) => available.has(period));
  // The guest's own turn goes before the part that holds the chosen time, or looking through the
  // other tabs would be impossible after a choice.
  const wanted = turnedTo ?? chosen?.period;
  // The turn is kept even where it can't be followed: a guest who turned to the night sees the
  // morning on a day with times only then, and the night again on a day that has some.
  const shown = wanted && available.has(wanted) ? wanted : first;

  // Nobody may go on with hours that are not on offer here.
  const dropOthers = useEffectEvent(() => {
    if ((start || end) && !chosen) dropHours();
  });
  // The effect depends on this boolean and not on the span, which may be a new object at each
  // render and would run it each time.
  const isOffered = !!chosen;
  // biome-ignore lint/correctness/useExhaustiveDependencies: somebody else may take the chosen time meanwhile
  useEffect(() => {
    // Before the times have come a missing span proves nothing, and dropping the hours then could
    // lose a choice that is still on offer.
    if (!loading) dropOthers();
  }, [loading, isOffered]);

  const tap = () => haptics.trigger('impactLight', TIC_OPTIONS);

  // Comparing objects is enough for the selection, since `chosen` was found in the same array that
  // is drawn here.
  const drawSpan = (span: SlotSpan) => (
    <SpannedSlot
      key={`${span.start}-${span.end}`}
      item={span}
      isSelected={span === chosen}
      handleSpanSelect={({ startNumber, endNumber }) => {
        tap();
        storeHours({ start: startNumber, end: endNumber });
      }}
    />
  );

  function drawSpans() {
    // Goes before the check for no spans, or a day would be called full while its times are still
    // on their way.
    if (loading) {
      return PLACEHOLDERS.map((row) => (
        <SkeletonLoader key={row} height={moderateScale(60)} style={styles.placeholder} />
      ));
    }
    if (spans.length === 0) {
      return (
        <Text role="status" color="secondary" style={styles.none}>
          No booking slots of that length available
        </Text>
      );
    }
    // There are spans by now, so `shown` is a part of the day that has some and this list isn't
    // empty.
    const ofPeriod = spans.filter(({ period }) => period === shown);
    // Early spans go last, under a heading with their date. It is read from the first of them, as
    // the first ten characters of its ISO start.
    const early = ofPeriod.filter(isEarly);
    return (
      <>
        {ofPeriod.filter((span) => !isEarly(span)).map(drawSpan)}
        {early[0] && (
          <Text role="heading" preset="subheadline" weight="semibold" style={styles.early}>
            Early on {writeDay(early[0].start.slice(0, 10), 'Thu, Jul 4')}
          </Text>
        )}
        {early.map(drawSpan)}
      </>
    );
  }

  return (
    <View style={[styles.body, isLow && styles.lowBody]}>
      <PeriodTabs
        shown={shown}
        available={available}
        isLow={isLow}
        onPress={(period) => {
          tap();
          setTurnedTo(period);
        }}
      />
      {offer}
      <View role="radiogroup" aria-label="Available times" aria-busy={loading} style={styles.spans}>
        {drawSpans()}
      </View>
    </View>
  );
}

type PeriodTabsProps = {
  shown?: DayPeriod;
  /** The parts of the day that have times. */
  available: ReadonlySet<DayPeriod>;
  /** Leaves out the icons, so that more of the times show below. */
  isLow: boolean;
  onPress(period: DayPeriod): void;
};

/**
 * A part of the day without times keeps its tab, faded and disabled, so that the others don't
 * shift from day to day.
 */
const PeriodTabs = ({ shown, available, isLow, onPress }: PeriodTabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {PERIODS.map(({ period, title, icon }) => {
      const isShown = period === shown;
      const ink = isShown ? colors['accent-500'] : colors['text-primary'];
      return (
        <Touchable
          key={period}
          role="tab"
          aria-selected={isShown}
          disabled={!available.has(period)}
          onPress={() => onPress(period)}
          style={[
            styles.tab,
            isLow && styles.lowTab,
            isShown && styles.shown,
            !available.has(period) && styles.empty,
          ]}
        >
          {!isLow && <LagunexSvg icon={icon} width={24} height={24} color={ink} />}
          <Text
            preset="subheadline-small"
            weight="semibold"
            color={ink}
            maxFontSizeMultiplier={1.3}
            numberOfLines={1}
          >
            {title}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * A low tab loses its icon and padding, so a least height of `MIN_TARGET` keeps it large enough to
 * press.
 */
const styles = StyleSheet.create({
  body: { gap: presets[3] },
  lowBody: { gap: presets[2] },
  spans: { gap: presets[2] },
  placeholder: { borderRadius: radius.sm },
  early: { marginTop: presets[2] },
  none: { paddingVertical: presets[4], textAlign: 'center' },
  tabs: { flexDirection: 'row', gap: presets[2] },
  tab: {
    flex: 1,
    alignItems: 'center',
    gap: presets[1],
    paddingVertical: presets[2] + presets[1],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.md,
  },
  lowTab: { minHeight: MIN_TARGET, justifyContent: 'center', paddingVertical: 0 },
  shown: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  empty: { opacity: 0.5 },
});
