/*
 * Lets the host choose a single day from a month calendar in a modal. PickerModal passes its own
 * onConfirm to Card, which holds the chosen day and the month on view, and hands the day back as a
 * Date only on confirmation.
 */
import { addMonths } from 'date-fns/addMonths';
import { isSameMonth } from 'date-fns/isSameMonth';
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import { View } from 'react-native';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { PickerCard } from '@/components/picker/PickerCard';
import { PickerModal } from '@/components/picker/PickerModal';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';

const TITLE = 'Opening date';

type CardProps = {
  /** Chosen before. */
  date?: Date;
  onConfirm(date: Date): void;
  onCancel(): void;
};

/** One day from today on. */
export const OpeningDatePicker = ({ open, ...card }: CardProps & { open: boolean }) => (
  <PickerModal open={open} title={TITLE} {...card}>
    {(onConfirm) => <Card {...card} onConfirm={onConfirm} />}
  </PickerModal>
);

function Card({ date, onConfirm, onCancel }: CardProps) {
  // Read once, so that the earliest day does not shift between renders if midnight passes while
  // the card is open.
  const [today] = useState(() => readDeviceClock());
  // Kept as text, the form in which the calendar reports and marks days. On confirmation parseISO
  // turns 2031-04-10 into local midnight of that day.
  const [day, setDay] = useState(() => toDayText(date ?? today));
  // Separate from the day: turning the month leaves the choice alone, even when it is out of view.
  const [month, setMonth] = useState(date ?? today);

  return (
    <PickerCard title={TITLE} onConfirm={() => onConfirm(parseISO(day))} onCancel={onCancel}>
      <View>
        <MonthHeading
          title={writeDay(month, 'July 2024')}
          isFirst={isSameMonth(month, today)}
          onTurn={(by) => setMonth(addMonths(month, by))}
        />
        <Weekdays />
        <MonthWeeks
          month={month}
          minDate={today}
          markedDates={{ [day]: { selected: true } }}
          daySize="large"
          onDayPress={({ dateString }) => setDay(dateString)}
        />
      </View>
    </PickerCard>
  );
}
