/*
 * Shows one month under a heading with its name, with arrows to turn the pages unless they are
 * hidden. Turning changes only the month in view, while a press on a day is passed to the caller
 * as text. The month is worked out on each render from initialDate and the pages turned since.
 */
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { IconButton, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WEEK_MARGIN } from '@/components/calendar/Month';
import { MonthWeeks, type MonthWeeksProps } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';

export type MonthCalendarProps = Pick<MonthWeeksProps, 'markedDates'> & {
  /** "yyyy-MM-dd": its month is shown. */
  initialDate: string;
  minDate?: string;
  maxDate?: string;
  hideArrows?: boolean;
  onDayPress(day: string): void;
};

/**
 * A missing or empty limit stays undefined instead of becoming an invalid date.
 */
const readDay = (day?: string) => (day ? parseISO(day) : undefined);

export function MonthCalendar({
  initialDate,
  minDate,
  maxDate,
  hideArrows = false,
  markedDates,
  onDayPress,
}: MonthCalendarProps) {
  // Turned pages count from the date that they were turned at.
  const [turned, setTurned] = useState({ from: initialDate, months: 0 });
  // A new initialDate voids the count in the same render, with no effect to reset it: two pages on
  // from July shows September, but once initialDate is 2024-08-10, August shows.
  const months = turned.from === initialDate ? turned.months : 0;
  // Counting from initialDate, not from the last page, keeps short months from wearing the day
  // down: 2024-01-31 plus 1 is 2024-02-29, and plus 2 is 2024-03-31.
  const month = addMonths(parseISO(initialDate), months);
  const turn = (by: number) => setTurned({ from: initialDate, months: months + by });

  return (
    <View style={styles.calendar}>
      <View style={styles.heading}>
        {!hideArrows && (
          <IconButton
            size="xs"
            icon="caret-left"
            accessibilityLabel="Previous month"
            onPress={() => turn(-1)}
          />
        )}
        <Text role="heading" aria-live="polite" preset="headline" weight="bold" style={styles.title}>
          {format(month, 'LLLL yyyy')}
        </Text>
        {!hideArrows && (
          <IconButton size="xs" icon="caret-right" accessibilityLabel="Next month" onPress={() => turn(1)} />
        )}
      </View>
      <Weekdays />
      <MonthWeeks
        month={month}
        markedDates={markedDates}
        minDate={readDay(minDate)}
        maxDate={readDay(maxDate)}
        daySize="large"
        onDayPress={({ dateString }) => onDayPress(dateString)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: WEEK_MARGIN },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    marginTop: presets[2],
    paddingHorizontal: presets[2],
  },
  title: { flex: 1, textAlign: 'center' },
});
