import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { parseISO } from 'date-fns/parseISO';
import { Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, type MarkedDates } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { getCheckoutId } from '@/core/session/storedValues';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { DaySummary } from '@/domain/availability/useDaysAvailability';
import type { PickerListing } from '@/domain/date-time/PickerListing';
import { haptics } from '@/platform/haptics';
import { DateSelectionSheet } from './DateSelectionSheet';
import type { DayGeneration } from './dayLooks';
import { ListingAvailabilitySelectArrows } from './ListingAvailabilitySelectArrows';
import { LoadingDays } from './LoadingDays';
import { type DaysView, ViewTabs } from './ViewTabs';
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

const AT_START = { isAtStart: true, isAtEnd: false };

const tap = () => haptics.trigger('impactLight', TIC_OPTIONS);
const choose = (day: string) => useSelectDateTimeStore.getState().setSelectedDate(day);
const chooseWithTap = (day: string) => {
  tap();
  choose(day);
};
const isSameMonth = (day: string, other?: string) => day.slice(0, 7) === other?.slice(0, 7);

async function trackView(view: DaysView) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userPressedWeekMonthView({ checkoutId, isMonthView: String(view === 'month') });
}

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
  const today = useToday();
  const strip = useRef<WeekStripHandle>(null);
  const [view, setView] = useState<DaysView>('week');
  const [edges, setEdges] = useState(AT_START);

  const isReady = !loading && !!selectedDate && days.length > 0;
  const isMonth = isReady && view === 'month';
  const firstDay = days[0]?.day;
  const lastDay = listing.availability_window
    ? toDayText(addDays(parseISO(today), listing.availability_window - 1))
    : days.at(-1)?.day;

  function step(direction: 1 | -1) {
    tap();
    if (!isMonth) strip.current?.page(direction);
    else if (direction === 1 || selectedDate > today)
      choose(toDayText(addMonths(parseISO(selectedDate), direction)));
  }

  function changeView(next: DaysView) {
    tap();
    setView(next);
    // The strip is drawn anew, and speaks up once it scrolls.
    if (next !== view) setEdges(AT_START);
    void trackView(next);
  }

  const handleEdges = (isAtStart: boolean, isAtEnd: boolean) =>
    setEdges((known) =>
      known.isAtStart === isAtStart && known.isAtEnd === isAtEnd ? known : { isAtStart, isAtEnd },
    );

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
            isDisabled: !isReady || (isMonth && isSameMonth(selectedDate, firstDay)),
            isIdle: !isMonth && edges.isAtStart,
            onPress: () => step(-1),
          }}
          right={{
            label: isMonth ? 'Next month' : 'Later days',
            isDisabled: !isReady || (isMonth && isSameMonth(selectedDate, lastDay)),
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

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
