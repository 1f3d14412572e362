/*
 * Lists the months from `pastScrollRange` before the current one to twelve after it, in a list
 * that scrolls inside a bottom sheet. One reading of the clock fixes the range. The months give
 * their heights, and the heights give the offsets by which the list can open at the current month
 * without measuring those above it.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { addMonths, startOfMonth } from 'date-fns';
import { colors, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { getMonthHeight, Month, WEEK_MARGIN } from './Month';
import type { MonthWeeksProps } from './MonthWeeks';
import { useSheetScrollHandlers } from './useSheetScrollHandlers';
import { Weekdays } from './Weekdays';

const MONTHS_AHEAD = 12;

export type MonthListProps = Omit<MonthWeeksProps, 'month'> & {
  /** How many months before the current one can be scrolled to. */
  pastScrollRange?: number;
};

/** Months under a row of weekdays, scrolling inside a sheet. It starts at today, which is also the default `minDate`. */
export function MonthList({ pastScrollRange = 0, minDate, ...days }: MonthListProps) {
  // Read once for each mount, so a list left open past midnight keeps its months and its default
  // `minDate`.
  const [today] = useState(() => readDeviceClock());
  // With a `pastScrollRange` of 2, the indexes 0 to 14 become -2 to 12 months from now. The
  // current month is then at index 2, which is why the range also serves as `initialScrollIndex`.
  const months = Array.from({ length: pastScrollRange + 1 + MONTHS_AHEAD }, (_, index) =>
    addMonths(startOfMonth(today), index - pastScrollRange),
  );
  const heights = months.map(getMonthHeight);

  // Has to agree with what is drawn, or the list opens at the wrong place. Nothing stands above
  // the first month inside the list, so its offset is 0.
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

const styles = StyleSheet.create({
  weekdays: { paddingHorizontal: WEEK_MARGIN, borderBottomWidth: 1, borderColor: colors['border-secondary'] },
  months: { paddingBottom: presets[3] },
});
