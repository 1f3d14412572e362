import { format, getWeeksInMonth, isWeekend } from 'date-fns';
import { MIN_TARGET, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { verticalScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { type CalendarDay, getWeeks, type MarkedDates, toDateString, toLocalDate } from './calendarDays';
import { DayCell } from './DayCell';

const HEADING_HEIGHT = 44;

export type MonthProps = {
  /** Any date in it. */
  month: Date;
  markedDates: MarkedDates;
  minDate?: Date;
  maxDate?: Date;
  /** Monday to Friday look disabled, but still report presses. */
  mutesWeekdays?: boolean;
  onDayPress(day: CalendarDay): void;
};

/** Grows where its weeks would be lower than a fingertip. */
export const getMonthHeight = (month: Date) =>
  Math.max(Math.round(verticalScale(230)), HEADING_HEIGHT + getWeeksInMonth(month) * MIN_TARGET);

export function Month({
  month,
  markedDates,
  minDate,
  maxDate,
  mutesWeekdays = false,
  onDayPress,
}: MonthProps) {
  const first = minDate && toDateString(minDate);
  const last = maxDate && toDateString(maxDate);
  const isOutOfRange = ({ dateString }: CalendarDay) =>
    (!!first && dateString < first) || (!!last && dateString > last);
  const isSelected = (day?: CalendarDay) => day && markedDates[day.dateString]?.selected;

  return (
    <View style={{ height: getMonthHeight(month) }}>
      <View style={styles.heading}>
        <Text role="heading" preset="h5" weight="medium" text={format(month, 'MMMM yyyy')} />
      </View>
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
              onPress={onDayPress}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/** Narrow, so that seven fingertips fit on the smallest phone. */
export const WEEK_MARGIN = 6;

const styles = StyleSheet.create({
  heading: {
    height: HEADING_HEIGHT,
    justifyContent: 'flex-end',
    paddingBottom: presets[1],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  week: { flex: 1, flexDirection: 'row', marginHorizontal: WEEK_MARGIN },
  firstWeek: { justifyContent: 'flex-end' },
});
