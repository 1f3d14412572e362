/*
 * Shows the days of one month under a heading with two arrows, and passes day presses on to the
 * caller. Its own state is the shown month, held as a date somewhere within it, from which both
 * the heading and the weeks are drawn. Marks are the caller's: a press shows nothing here until
 * new `markedDates` arrive.
 */
import { addMonths, endOfMonth, parseISO } from 'date-fns';
import { IconButton, MIN_TARGET, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CalendarDay, MarkedDates } from '@/components/calendar/calendarDays';
import { WEEK_MARGIN } from '@/components/calendar/Month';
import { MOST_WEEKS } from '@/components/calendar/MonthGrid';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useToday } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';

export type FormCalendarComponentProps = {
  /** An ISO date or time in the month to begin with, by default the current one. */
  initialCalendarDate?: string;
  /** Today by default. */
  minDate?: Date;
  markedDates?: MarkedDates;
  onDayPress(day: CalendarDay): void;
};

/** One month at a time, from the current one on. */
export function FormCalendarComponent({
  initialCalendarDate,
  minDate,
  markedDates = {},
  onDayPress,
}: FormCalendarComponentProps) {
  // `parseISO` reads a bare date as local midnight, where `new Date` would read it as UTC and
  // could land on the day before.
  const today = parseISO(useToday(DEVICE_ZONE));
  // The initial date counts on the first render only; a later one does not move the month.
  // `addMonths` keeps within the next month when it is shorter, so 31 January leads to the end of
  // February and skips nothing.
  const [month, setMonth] = useState(() => (initialCalendarDate ? parseISO(initialCalendarDate) : today));

  // The back arrow is off up to the end of today's month: with today on 10 July, it is off at 31
  // July and on at 1 August. An earlier `minDate` does not change that.
  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" aria-live="polite" preset="headline" weight="bold" style={styles.title}>
          {writeDay(month, 'July 2024')}
        </Text>
        <IconButton
          size="xs"
          icon="caret-left"
          accessibilityLabel="Previous month"
          disabled={month <= endOfMonth(today)}
          onPress={() => setMonth(addMonths(month, -1))}
        />
        <IconButton
          size="xs"
          icon="caret-right"
          accessibilityLabel="Next month"
          onPress={() => setMonth(addMonths(month, 1))}
        />
      </View>
      <View style={styles.month}>
        <Weekdays />
        <View style={styles.weeks}>
          <View>
            <MonthWeeks
              month={month}
              minDate={minDate ?? today}
              markedDates={markedDates}
              daySize="large"
              onDayPress={onDayPress}
            />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: MIN_TARGET,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
  month: { paddingHorizontal: WEEK_MARGIN },
  // As high as the longest month, so that none moves what stands below it.
  weeks: { minHeight: MOST_WEEKS * MIN_TARGET },
});
