/*
 * Shows one month at a time for choosing a day between firstDay and lastDay. The month on view is
 * the component's own state, while the chosen day belongs to the parent: a press only reports a
 * day through onChoose, and the mark moves once the parent passes that day back.
 */
import { addMonths } from 'date-fns/addMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { MIN_TARGET } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { writeDay } from '@/components/utils/time/writeTime';

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
/**
 * With weeks that start on Sunday, a month of 31 days that begins on a Saturday needs six rows: 1
 * + 7 + 7 + 7 + 7 + 2.
 */
const MAX_WEEKS = 6;

/** All days are "yyyy-MM-dd". */
type Props = {
  day: string;
  firstDay: string;
  lastDay: string;
  onChoose(day: string): void;
};

export function StartDateCalendar({ day, firstDay, lastDay, onChoose }: Props) {
  // Only the first day passed sets the month. A later change of day moves the mark but doesn't
  // turn the page.
  const [month, setMonth] = useState(() => parseISO(day));
  // parseISO reads a bare date as local midnight, so these can be compared with the local bounds
  // of the month, where new Date would read UTC.
  const [first, last] = [parseISO(firstDay), parseISO(lastDay)];

  return (
    <View>
      <MonthHeading
        hasFilledArrows
        title={writeDay(month, 'Jul 2024')}
        isFirst={startOfMonth(month) <= first}
        isLast={endOfMonth(month) >= last}
        onTurn={(by) => setMonth(addMonths(month, by))}
      />
      <Weekdays initials={WEEKDAYS} />
      <View style={styles.weeks}>
        <View>
          <MonthWeeks
            month={month}
            markedDates={{ [day]: { selected: true } }}
            minDate={first}
            maxDate={last}
            daySize="large"
            onDayPress={({ dateString }) => onChoose(dateString)}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // What stands below keeps its place as the months are turned.
  weeks: { minHeight: MAX_WEEKS * MIN_TARGET },
});
