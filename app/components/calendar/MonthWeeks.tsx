import { isWeekend } from 'date-fns';
import { toDayText } from '@/components/utils/time/serverTimes';
import { type CalendarDay, type MarkedDates, toLocalDate } from './calendarDays';
import { DayCell, type DaySize } from './DayCell';
import { MonthGrid } from './MonthGrid';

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

/** A month in which days are chosen. */
export function MonthWeeks({
  month,
  markedDates,
  minDate,
  maxDate,
  mutesWeekdays = false,
  daySize,
  onDayPress,
}: MonthWeeksProps) {
  const first = minDate && toDayText(minDate);
  const last = maxDate && toDayText(maxDate);
  const isOutOfRange = ({ dateString }: CalendarDay) =>
    (!!first && dateString < first) || (!!last && dateString > last);
  const isSelected = (day?: CalendarDay) => day && markedDates[day.dateString]?.selected;

  return (
    <MonthGrid
      month={month}
      renderDay={(day, { left, right }) => (
        <DayCell
          {...markedDates[day.dateString]}
          day={day}
          isOutOfRange={isOutOfRange(day)}
          isMuted={mutesWeekdays && !isWeekend(toLocalDate(day))}
          joinsLeft={isSelected(left)}
          joinsRight={isSelected(right)}
          size={daySize}
          onPress={onDayPress}
        />
      )}
    />
  );
}
