import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { addMonths, startOfMonth } from 'date-fns';
import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { color } from '@/components/theme/color';
import { palette } from '@/components/theme/palette';
import { toDateString } from './calendarDays';
import { getMonthHeight, Month, type MonthProps, WEEK_MARGIN } from './Month';
import { useSheetScrollHandlers } from './useSheetScrollHandlers';

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const MONTHS_AHEAD = 12;

export type MonthListProps = Omit<MonthProps, 'month'> & {
  /** How many months before the current one can be scrolled to. */
  pastScrollRange?: number;
};

/** Months under a row of weekdays, scrolling inside a sheet. It starts at today, which is also the default `minDate`. */
export function MonthList({ pastScrollRange = 0, minDate, ...days }: MonthListProps) {
  const [today] = useState(() => new Date());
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
      {/* Each day says its own weekday. */}
      <View aria-hidden style={styles.weekdays}>
        {WEEKDAYS.map((name) => (
          <Text
            key={name}
            preset="h6"
            weight="regular"
            color={palette.grayDark}
            text={name[0]}
            style={styles.initial}
          />
        ))}
      </View>
      <BottomSheetFlatList
        data={months}
        keyExtractor={toDateString}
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
  weekdays: {
    flexDirection: 'row',
    paddingHorizontal: WEEK_MARGIN,
    paddingVertical: presets[2],
    borderBottomWidth: 1,
    borderColor: color.line,
  },
  initial: { flex: 1, textAlign: 'center' },
  months: { paddingBottom: presets[3] },
});
