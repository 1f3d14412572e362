import { MIN_TARGET } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CalendarDay, getWeeks } from './calendarDays';

type Props = {
  /** Any date in the month. */
  month: Date;
  /** Draws a cell that fills its seventh of the row. Its neighbours are those of the same row. */
  renderDay(day: CalendarDay, neighbours: { left?: CalendarDay; right?: CalendarDay }): ReactNode;
};

/** As many weeks as a month can touch, whatever day it begins on. */
export const MOST_WEEKS = 6;

/** A month's days, a row a week. The rows share what height there is, and are never lower than a fingertip. */
export const MonthGrid = ({ month, renderDay }: Props) => (
  <View style={styles.weeks}>
    {getWeeks(month).map((week, row) => (
      <View key={week[0]?.dateString} style={[styles.week, row === 0 && styles.firstWeek]}>
        {week.map((day, place) => (
          <View key={day.dateString} style={styles.day}>
            {renderDay(day, { left: week[place - 1], right: week[place + 1] })}
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  weeks: { flexGrow: 1 },
  week: { flexGrow: 1, flexDirection: 'row', minHeight: MIN_TARGET },
  firstWeek: { justifyContent: 'flex-end' },
  day: { width: `${100 / 7}%` },
});
