import {
  BottomSheetFlatList,
  type ScrollEventsHandlersHookType,
  useScrollEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { addMonths, startOfMonth } from 'date-fns';
import { colors, presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { BottomSheetProps } from '@/components/sheet/BottomSheetProps';
import { SheetHeading } from '@/components/sheet/parts/SheetHeading';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import type { CalendarDay, DayMarking, MarkedDates } from './calendarDays';
import { getMonthHeight, Month, WEEK_MARGIN } from './Month';
import type { MonthWeeksProps } from './MonthWeeks';
import { OptionBar } from './OptionBar';
import { Weekdays } from './Weekdays';
import { type CalendarOption, widenDay } from './widenDay';

const TITLE = 'Select a date';
const SNAP_POINTS = ['95%'];

export type CalendarSheetProps = Omit<BottomSheetProps, 'children' | 'onDismiss'> &
  Pick<MonthListProps, 'minDate' | 'maxDate' | 'pastScrollRange'> & {
    /** As "yyyy-MM-dd". A press replaces them on screen until another list is passed. */
    selectedDays: readonly string[];
    disabledDays?: MarkedDates;
    /** Shows the options that widen a press to a weekend or to the days around it. */
    isPill?: boolean;
    /** The sheet stays open: dismissing it is up to the owner. */
    dayPress?(day: CalendarDay, option: CalendarOption): void;
    /** Once for each opening, however it ends. */
    onDismiss?(): void;
  };

export function CalendarSheet({
  forwardRef,
  selectedDays,
  disabledDays,
  minDate,
  maxDate,
  pastScrollRange,
  isModal = true,
  isPill = true,
  dayPress,
  onChange,
  onDismiss,
  onClose,
  ...rest
}: CalendarSheetProps) {
  const sheet = useSheetHandle(forwardRef);
  const insets = useSafeAreaInsets();
  const { markedDates, select } = useMarkedDates(selectedDays, disabledDays);
  const [pill, setPill] = useState<CalendarOption>('Exact date');
  const option = isPill ? pill : 'Exact date';
  const hasReported = useRef(false);

  const handleDayPress = (day: CalendarDay) => {
    const dates = widenDay(day, option);
    if (dates.length === 0) return;
    select(dates);
    dayPress?.(day, option);
  };

  const reportDismissal = () => {
    if (hasReported.current) return;
    hasReported.current = true;
    onDismiss?.();
  };

  const handleClosePress = () => {
    sheet.current?.dismiss();
    reportDismissal();
  };

  const handleChange: BottomSheetProps['onChange'] = (index, ...position) => {
    if (index >= 0) hasReported.current = false;
    // An inline sheet has no other way to say that it was dragged shut.
    else if (!isModal) reportDismissal();
    onChange?.(index, ...position);
  };

  const handleGone = () => {
    hasReported.current = false;
    onClose?.();
  };

  return (
    <BottomSheet
      snapPoints={SNAP_POINTS}
      accessibilityLabel={TITLE}
      rawContent
      {...rest}
      forwardRef={sheet}
      isModal={isModal}
      onChange={handleChange}
      onDismiss={reportDismissal}
      onClose={handleGone}
    >
      {/* The frame of an inline sheet keeps clear of the safe area by itself. */}
      <View style={[styles.content, isModal && { paddingBottom: insets.bottom }]}>
        <SheetHeading title={TITLE} onClose={handleClosePress} />
        <MonthList
          markedDates={markedDates}
          minDate={minDate}
          maxDate={maxDate}
          pastScrollRange={pastScrollRange}
          mutesWeekdays={option === 'Weekend Only'}
          onDayPress={handleDayPress}
        />
        {isPill && <OptionBar chosen={option} onChoose={setPill} />}
      </View>
    </BottomSheet>
  );
}

const MONTHS_AHEAD = 12;

type MonthListProps = Omit<MonthWeeksProps, 'month'> & {
  /** How many months before the current one can be scrolled to. */
  pastScrollRange?: number;
};

/**
 * Months under a row of weekdays, scrolling inside a sheet. It starts at today, which is also the default `minDate`.
 */
function MonthList({ pastScrollRange = 0, minDate, ...days }: MonthListProps) {
  const [today] = useState(() => readDeviceClock());
  const months = Array.from({ length: pastScrollRange + 1 + MONTHS_AHEAD }, (_, index) =>
    addMonths(startOfMonth(today), index - pastScrollRange),
  );
  const heights = months.map(getMonthHeight);

  const getItemLayout = (_: unknown, index: number) => ({
    index,
    length: heights[index] ?? 0,
    offset: heights.slice(0, index).reduce((sum, height) => sum + height, 0),
  });

  return (
    <>
      <Weekdays style={styles.weekdays} />
      <BottomSheetFlatList
        data={months}
        keyExtractor={toDayText}
        renderItem={({ item }) => <Month {...days} month={item} minDate={minDate ?? today} />}
        getItemLayout={getItemLayout}
        initialScrollIndex={pastScrollRange}
        initialNumToRender={3}
        maxToRenderPerBatch={1}
        windowSize={5}
        scrollEventsHandlersHook={useSheetScrollHandlers}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.months}
      />
    </>
  );
}

/** A rising sheet pins its list to the top. This lets the list start further down, until it is first dragged. */
const useSheetScrollHandlers: ScrollEventsHandlersHookType = (...scrollable) => {
  const { handleOnBeginDrag, handleOnScroll, ...others } = useScrollEventsHandlersDefault(...scrollable);
  const wasDragged = useSharedValue(false);

  return {
    ...others,
    handleOnBeginDrag: (event, context) => {
      'worklet';
      wasDragged.set(true);
      handleOnBeginDrag?.(event, context);
    },
    handleOnScroll: (event, context) => {
      'worklet';
      if (wasDragged.get()) handleOnScroll?.(event, context);
    },
  };
};

/** The owner's marks, until `select` replaces its selection; and the owner's again when it passes new ones. */
function useMarkedDates(selectedDays: readonly string[], disabledDays?: MarkedDates) {
  const [press, setPress] = useState<{
    dates: string[];
    selectedDays: readonly string[];
    disabledDays?: MarkedDates;
  }>();
  if (press && (press.selectedDays !== selectedDays || press.disabledDays !== disabledDays))
    setPress(undefined);

  const markedDates: Record<string, DayMarking> = {};
  for (const [date, marking] of Object.entries(disabledDays ?? {})) {
    markedDates[date] = { disabled: marking?.disabled, selected: !press && marking?.selected };
  }
  // A blocked day stays blocked, even inside a selected range.
  for (const date of press?.dates ?? selectedDays)
    markedDates[date] = { ...markedDates[date], selected: true };

  return { markedDates, select: (dates: string[]) => setPress({ dates, selectedDays, disabledDays }) };
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  weekdays: { paddingHorizontal: WEEK_MARGIN, borderBottomWidth: 1, borderColor: colors['border-secondary'] },
  months: { paddingBottom: presets[3] },
});
