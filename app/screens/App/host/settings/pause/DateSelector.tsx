/*
 * Shows a day in a field and lets the user replace it through a calendar in a modal. The field
 * holds no day of its own: `date` comes from the parent, and a pick goes back through `onConfirm`,
 * so the text changes only once the parent passes the new day. Within the modal, the pressed day
 * and the visible month are drafts that reach the parent only on confirmation.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { clamp } from 'date-fns/clamp';
import { isAfter } from 'date-fns/isAfter';
import { isSameMonth } from 'date-fns/isSameMonth';
import { parseISO } from 'date-fns/parseISO';
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toLocalDate } from '@/components/calendar/calendarDays';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { useOpeningState } from '@/components/modal/useOpeningState';
import { PickerCard } from '@/components/picker/PickerCard';
import { PickerModal } from '@/components/picker/PickerModal';
import { moderateScale } from '@/components/theme/scaling';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';

type Props = {
  label: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onConfirm(date: Date): void;
  disabled?: boolean;
  /** The date belongs to an existing pause. Once that has begun, it can't end before tomorrow. */
  isListingDate?: boolean;
  /** The listing's time zone. */
  timeZone?: Zone;
};

/** A field with a day, which opens a calendar to pick another. */
export function DateSelector({
  label,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  disabled = false,
  isListingDate = false,
  timeZone,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Today as the listing's zone has it, turned into midnight in the phone's zone, so that it
  // compares with the other local dates by day.
  const today = parseISO(useToday(timeZone));
  // A pause that starts today counts as begun too. With today on July 2, a minimum of June 20 or
  // July 2 gives true, and the calendar of an existing pause then starts at July 3. A minimum of
  // July 5 gives false and stays the limit.
  const hasBegun = !isAfter(minimumDate, today);
  const day = writeDay(date, 'July 4, 2024');

  return (
    <View style={disabled && styles.disabled}>
      <Text aria-hidden preset="headline" weight="bold">
        {label}
      </Text>
      <Touchable
        aria-label={`${label} ${day}`}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <StrokeGlyphIcon name="calendar" size={moderateScale(18)} color={colors['text-secondary']} />
        <Text style={styles.day}>{day}</Text>
        <StrokeGlyphIcon name="chevron-down" size={moderateScale(18)} color={colors['text-secondary']} />
      </Touchable>
      <DayPickerModal
        open={isOpen}
        title={label}
        date={date}
        minimumDate={isListingDate && hasBegun ? addDays(today, 1) : minimumDate}
        maximumDate={maximumDate}
        onConfirm={(picked) => {
          // Closes before the parent hears of the pick, so the modal doesn't depend on what the
          // parent does with it.
          setIsOpen(false);
          onConfirm(picked);
        }}
        onCancel={() => setIsOpen(false)}
      />
    </View>
  );
}

type DayPickerProps = {
  title: string;
  /** Selected at first, or the closest day within the limits. */
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onConfirm(date: Date): void;
  onCancel(): void;
};

/**
 * The most rows a month can take: 31 days that begin in the last column fill 1 + 28 + 2 days,
 * which is six weeks. The grid reserves that height, so the buttons don't move between months.
 */
const MAX_WEEKS = 6;

function DayPickerModal({ open, ...picker }: DayPickerProps & { open: boolean }) {
  const { title, date, minimumDate, maximumDate, onCancel } = picker;
  // Moves a day outside the limits to the nearer one. A date of July 2 with a minimum of July 3
  // begins at July 3, so confirming at once can't return a day before the minimum.
  const begin = () => clamp(date, { start: minimumDate, end: maximumDate });
  const [chosen, setChosen] = useOpeningState(open, begin);
  // Begins with the same clamped day as `chosen`, so the selection is in view at first. After that
  // the two are independent: turning the page leaves the selection alone, and only the month of
  // this value matters.
  const [month, setMonth] = useOpeningState(open, begin);

  return (
    <PickerModal open={open} {...picker}>
      {(confirm) => (
        <PickerCard title={title} onConfirm={() => confirm(chosen)} onCancel={onCancel} style={styles.card}>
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
      )}
    </PickerModal>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: 52,
    marginTop: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  day: { flex: 1 },
  card: { gap: presets[2], paddingHorizontal: presets[3] },
  weeks: { height: MAX_WEEKS * MIN_TARGET, marginBottom: presets[2] },
});
