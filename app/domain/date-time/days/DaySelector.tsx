/*
 * Lets a day of a listing be chosen in a scrolling strip or in a month calendar, with one pair of
 * arrows for both. The choice lives in the select-date-time store: a press writes to it, and the
 * day to show comes in as the selectedDate prop. In the strip the arrows only scroll, through the
 * WeekStrip handle, while in the month view they change the chosen day itself. The strip reports
 * its ends through onEdges, which merely dims an arrow. Until loading is over and a day is chosen,
 * placeholders stand in and both arrows are disabled.
 */
import { addMonths } from 'date-fns/addMonths';
import { clamp } from 'date-fns/clamp';
import { parseISO } from 'date-fns/parseISO';
import { colors, IconButton, presets, radius, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type MarkedDates, SkeletonLoader } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { dayAfter, toDayText } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { getCheckoutId } from '@/core/session/storedValues';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { DaySummary } from '@/domain/availability/useDaysAvailability';
import type { PickerListing } from '@/domain/date-time/PickerListing';
import { haptics } from '@/platform/haptics';
import { DateSelectionSheet } from './DateSelectionSheet';
import { BADGE_RISE } from './DayCard';
import { DAY_GAP, DAY_HEIGHT, DAY_LOOKS, type DayGeneration } from './dayLooks';
import { WeekStrip, type WeekStripHandle } from './WeekStrip';

type Props = {
  days: readonly DaySummary[];
  /** The day to show as chosen, "yyyy-MM-dd". */
  selectedDate?: string;
  loading: boolean;
  listing: PickerListing;
  disabledDays: MarkedDates;
  isPartnershipListing?: boolean;
  generation?: DayGeneration;
};

type DaysView = 'week' | 'month';

/**
 * A newly mounted strip counts as being at its start until its first scroll event says otherwise.
 */
const AT_START = { isAtStart: true, isAtEnd: false };

const tap = () => haptics.trigger('impactLight', TIC_OPTIONS);
const choose = (day: string) => useSelectDateTimeStore.getState().setSelectedDate(day);

/**
 * "2024-07-04" gives "2024-07". With the year first and the month padded to two digits, these
 * texts compare in calendar order as plain strings, which the arrows' month limits rely on.
 */
const monthOf = (day: string) => day.slice(0, 7);

/** The days of a listing, as a strip or by the month. */
export function DaySelector({
  days,
  selectedDate,
  loading,
  listing,
  disabledDays,
  isPartnershipListing = false,
  generation = 'regular',
}: Props) {
  const today = useToday(listing.time_zone);
  const strip = useRef<WeekStripHandle>(null);
  const [view, setView] = useState<DaysView>('week');
  const [edges, setEdges] = useState(AT_START);

  // Wherever isReady or isMonth is true, selectedDate is set and the list has at least one day;
  // the code below counts on both.
  const isReady = !loading && !!selectedDate && days.length > 0;
  const isMonth = isReady && view === 'month';
  const firstDay = days[0]?.day ?? today;
  // Today is the first day of the window, hence the minus 1: a window of 10 from 2024-07-04 ends
  // on 2024-07-13. With no window, or one of 0, the last listed day is the limit, or today if the
  // list is empty.
  const lastDay = listing.availability_window
    ? dayAfter(today, listing.availability_window - 1)
    : (days.at(-1)?.day ?? today);

  function step(direction: 1 | -1) {
    tap();
    if (!isMonth) strip.current?.page(direction);
    else {
      const offered = { start: parseISO(firstDay), end: parseISO(lastDay) };
      // The clamp keeps a month's step within the offered days: one month back from 2024-08-02 is
      // 2024-07-02, which becomes 2024-07-04 if that is the first day.
      choose(toDayText(clamp(addMonths(parseISO(selectedDate), direction), offered)));
    }
  }

  // Pressing the active tab again leaves the strip mounted where it was, so its known edges must
  // stay. The press is still felt and tracked.
  function changeView(next: DaysView) {
    tap();
    setView(next);
    // The strip is mounted anew, and reports its edges once it scrolls.
    if (next !== view) setEdges(AT_START);
    // Not awaited, so the view changes without waiting for the checkout id to be read.
    void trackView(next);
  }

  // Reports come in throughout a scroll. Handing back the known object when neither end has
  // changed lets React skip the render.
  const handleEdges = (isAtStart: boolean, isAtEnd: boolean) =>
    setEdges((known) =>
      known.isAtStart === isAtStart && known.isAtEnd === isAtEnd ? known : { isAtStart, isAtEnd },
    );

  // One of three bodies shows below the header: placeholders, month or strip. In the month's marks
  // disabledDays is spread last, so for a day in both, the disabled entry replaces the selected
  // one.
  return (
    <View>
      <View style={styles.header}>
        {isPartnershipListing ? (
          <Text role="heading" preset="headline" weight="bold">
            Available dates
          </Text>
        ) : (
          <ViewTabs view={view} onPress={changeView} />
        )}
        <ListingAvailabilitySelectArrows
          generation={generation}
          left={{
            label: isMonth ? 'Previous month' : 'Earlier days',
            isDisabled: !isReady || (isMonth && monthOf(selectedDate) <= monthOf(firstDay)),
            isIdle: !isMonth && edges.isAtStart,
            onPress: () => step(-1),
          }}
          right={{
            label: isMonth ? 'Next month' : 'Later days',
            isDisabled: !isReady || (isMonth && monthOf(selectedDate) >= monthOf(lastDay)),
            isIdle: !isMonth && edges.isAtEnd,
            onPress: () => step(1),
          }}
        />
      </View>
      {!isReady && <LoadingDays generation={generation} />}
      {isMonth && (
        <DateSelectionSheet
          doNotRenderInSheet
          hideArrows
          initialDate={selectedDate}
          markedDates={{ [selectedDate]: { selected: true }, ...disabledDays }}
          minDate={firstDay}
          maxDate={lastDay}
          onDayPress={chooseWithTap}
        />
      )}
      {isReady && !isMonth && (
        <WeekStrip
          ref={strip}
          days={days}
          selectedDate={selectedDate}
          generation={generation}
          onDaySelect={chooseWithTap}
          onEdges={handleEdges}
        />
      )}
    </View>
  );
}

async function trackView(view: DaysView) {
  const checkoutId = await getCheckoutId();
  // Without a client nothing is sent, and the flag goes out as the text "true" or "false", not as
  // a boolean.
  SegmentService.client?.userPressedWeekMonthView({ checkoutId, isMonthView: String(view === 'month') });
}

/**
 * Stays outside the component so that it is the same function on every render: WeekStrip passes it
 * straight to the memoized DayCard, and a new one would draw every card again.
 */
const chooseWithTap = (day: string) => {
  tap();
  choose(day);
};

const TABS: readonly { view: DaysView; title: string }[] = [
  { view: 'week', title: 'Week' },
  { view: 'month', title: 'Month' },
];

const ViewTabs = ({ view, onPress }: { view: DaysView; onPress(view: DaysView): void }) => (
  <View role="tablist" style={styles.tabs}>
    {TABS.map((tab) => {
      const isActive = tab.view === view;
      return (
        <Touchable
          key={tab.view}
          role="tab"
          aria-selected={isActive}
          onPress={() => onPress(tab.view)}
          style={styles.tab}
        >
          <View style={[styles.line, isActive && styles.active]}>
            <Text preset="headline" weight="semibold" color={isActive ? 'blue' : 'secondary'}>
              {tab.title}
            </Text>
          </View>
        </Touchable>
      );
    })}
  </View>
);

const PLACES = Array.from({ length: 10 }, (_, place) => place);

const DayLoadingCard = ({ generation }: { generation: DayGeneration }) => (
  <SkeletonLoader width={DAY_LOOKS[generation].width} height={DAY_HEIGHT} style={styles.card} />
);

/**
 * Cuts off what doesn't fit instead of scrolling. Gap and padding are those of WeekStrip, with the
 * room for month badges, so the cards keep their place when the days arrive.
 */
const LoadingDays = ({ generation }: { generation: DayGeneration }) => (
  <View aria-busy aria-label="Loading days" style={styles.days}>
    {PLACES.map((place) => (
      <DayLoadingCard key={place} generation={generation} />
    ))}
  </View>
);

type Arrow = {
  label: string;
  /** Takes no press. */
  isDisabled: boolean;
  /** Only looks disabled: a list stops at its end by itself. */
  isIdle: boolean;
  onPress(): void;
};

type ListingAvailabilitySelectArrowsProps = { generation: DayGeneration; left: Arrow; right: Arrow };

function ListingAvailabilitySelectArrows({ generation, left, right }: ListingAvailabilitySelectArrowsProps) {
  // The generation's look is spread first, so the props after it win if both set the same one.
  const draw = ({ label, isDisabled, isIdle, onPress }: Arrow, icon: 'caret-left' | 'caret-right') => (
    <IconButton
      {...DAY_LOOKS[generation].arrows}
      size="xs"
      icon={icon}
      accessibilityLabel={label}
      disabled={isDisabled}
      onPress={onPress}
      style={isIdle && styles.idle}
    />
  );

  return (
    <View style={styles.arrows}>
      {draw(left, 'caret-left')}
      {draw(right, 'caret-right')}
    </View>
  );
}

/**
 * A tab's line has its 2 points of border even when inactive, only transparent, so changing tabs
 * shifts nothing.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  tabs: { flexDirection: 'row', gap: presets[3] },
  tab: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  line: { paddingVertical: 2, borderBottomWidth: 2, borderColor: colors.transparent },
  active: { borderColor: colors['border-accent'] },
  card: { borderRadius: radius.md },
  days: {
    flexDirection: 'row',
    gap: DAY_GAP,
    overflow: 'hidden',
    paddingTop: BADGE_RISE,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  arrows: { flexDirection: 'row', gap: presets[3] },
  idle: { opacity: 0.4 },
});
