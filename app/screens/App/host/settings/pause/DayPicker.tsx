import { addMonths } from 'date-fns/addMonths';
import { clamp } from 'date-fns/clamp';
import { format } from 'date-fns/format';
import { isSameMonth } from 'date-fns/isSameMonth';
import { colors, MIN_TARGET, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { toDateString, toLocalDate } from '@/components/calendar/calendarDays';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';

export type DayPickerProps = {
  title: string;
  /** Chosen at first, or else the nearest day on offer. */
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onConfirm(date: Date): void;
  onCancel(): void;
};

const MAX_WEEKS = 6;

export function DayPicker({ title, date, minimumDate, maximumDate, onConfirm, onCancel }: DayPickerProps) {
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState(() => clamp(date, { start: minimumDate, end: maximumDate }));
  const [month, setMonth] = useState(chosen);

  return (
    <View style={[styles.card, { paddingBottom: bottom + presets[4] }]}>
      <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
        {title}
      </Text>
      <MonthHeading
        title={format(month, 'MMMM yyyy')}
        isFirst={isSameMonth(month, minimumDate)}
        isLast={isSameMonth(month, maximumDate)}
        onTurn={(by) => setMonth(addMonths(month, by))}
      />
      <View>
        <Weekdays />
        <View style={styles.weeks}>
          <MonthWeeks
            month={month}
            markedDates={{ [toDateString(chosen)]: { selected: true } }}
            minDate={minimumDate}
            maxDate={maximumDate}
            daySize="large"
            onDayPress={(day) => setChosen(toLocalDate(day))}
          />
        </View>
      </View>
      <View style={styles.buttons}>
        <Button preset="halfWidthInverse" text="Cancel" onPress={onCancel} />
        <Button preset="halfWidthPrimary" text="Confirm" onPress={() => onConfirm(chosen)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    paddingTop: presets[4],
    paddingHorizontal: presets[3],
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.white,
  },
  title: { textAlign: 'center' },
  // The buttons stay in their place as the months are turned.
  weeks: { height: MAX_WEEKS * MIN_TARGET },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: presets[2] },
});
