/*
 * A calendar card for picking one day between two limits. Pressing a day only marks it, and the
 * confirm button hands the marked day to the parent. The visible month is kept apart from the
 * choice, so the host can leaf through months without changing it.
 */
import { addMonths } from 'date-fns/addMonths';
import { clamp } from 'date-fns/clamp';
import { isSameMonth } from 'date-fns/isSameMonth';
import { MIN_TARGET, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toLocalDate } from '@/components/calendar/calendarDays';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { PickerCard } from '@/components/picker/PickerCard';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';

export type DayPickerProps = {
  title: string;
  /** Chosen at first, or else the nearest day on offer. */
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onConfirm(date: Date): void;
  onCancel(): void;
};

/**
 * Six rows hold even a month of 31 days that begins in the last column of the week.
 */
const MAX_WEEKS = 6;

export function DayPicker({ title, date, minimumDate, maximumDate, onConfirm, onCancel }: DayPickerProps) {
  // Read once, on mounting. Later changes of `date` or the limits don't move the choice, so each
  // opening needs a new mount to start from the current date.
  const [chosen, setChosen] = useState(() => clamp(date, { start: minimumDate, end: maximumDate }));
  // Starts at the clamped day rather than at `date`, which may lie in a month that isn't on offer.
  const [month, setMonth] = useState(chosen);

  return (
    <PickerCard title={title} onConfirm={() => onConfirm(chosen)} onCancel={onCancel} style={styles.card}>
      <MonthHeading
        title={writeDay(month, 'July 2024')}
        isFirst={isSameMonth(month, minimumDate)}
        isLast={isSameMonth(month, maximumDate)}
        onTurn={(by) => setMonth(addMonths(month, by))}
      />
      <View>
        <Weekdays />
        <View style={styles.weeks}>
          <MonthWeeks
            month={month}
            markedDates={{ [toDayText(chosen)]: { selected: true } }}
            minDate={minimumDate}
            maxDate={maximumDate}
            daySize="large"
            onDayPress={(day) => setChosen(toLocalDate(day))}
          />
        </View>
      </View>
    </PickerCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: presets[2], paddingHorizontal: presets[3] },
  // The buttons stay in their place as the months are turned.
  weeks: { height: MAX_WEEKS * MIN_TARGET, marginBottom: presets[2] },
});
