import { isWeekend } from 'date-fns';
import { MIN_TARGET } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type CalendarDay, getWeeks, type MarkedDates, toDateString, toLocalDate } from './calendarDays';
import { DayCell, type DaySize } from './DayCell';

export type MonthWeeksProps = {
  /** Any date in it. */
  month: Date;
  markedDates: MarkedDates;
  minDate?: Date;
  maxDate?: Date;
  /** Monday to Friday look disabled, but still report presses. */
  mutesWeekdays?: boolean;
  daySize?: DaySize;
  onDayPress(day: CalendarDay): void;
};

/** A month's days, a row a week. The rows share what height there is, and are never lower than a fingertip. */
export function MonthWeeks({
  month,
  markedDates,
  minDate,
  maxDate,
  mutesWeekdays = false,
  daySize,
  onDayPress,
}: MonthWeeksProps) {
  const first = minDate && toDateString(minDate);
  const last = maxDate && toDateString(maxDate);
  const isOutOfRange = ({ dateString }: CalendarDay) =>
    (!!first && dateString < first) || (!!last && dateString > last);
  const isSelected = (day?: CalendarDay) => day && markedDates[day.dateString]?.selected;

  return (
    <View style={styles.weeks}>
      {getWeeks(month).map((week, row) => (
        <View key={week[0]?.dateString} style={[styles.week, row === 0 && styles.firstWeek]}>
          {week.map((day, place) => (
            <DayCell
              key={day.dateString}
              {...markedDates[day.dateString]}
              day={day}
              isOutOfRange={isOutOfRange(day)}
              isMuted={mutesWeekdays && !isWeekend(toLocalDate(day))}
              joinsLeft={isSelected(week[place - 1])}
              joinsRight={isSelected(week[place + 1])}
              size={daySize}
              onPress={onDayPress}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  weeks: { flexGrow: 1 },
  week: { flexGrow: 1, flexDirection: 'row', minHeight: MIN_TARGET },
  firstWeek: { justifyContent: 'flex-end' },
});
