/*
 * Shows one month at a time, with arrows to turn it and pills that widen a pressed day into a
 * range. The chosen days live in the interpreter; the local state holds just the pill and the
 * visible month. A press goes to the interpreter as an update, and the changed days come back
 * through the selector, from which the marks are drawn and the local state is brought up to date.
 */
import { shallowEqual, useSelector } from '@xstate/react';
import { addMonths } from 'date-fns/addMonths';
import { startOfMonth } from 'date-fns/startOfMonth';
import { IconButton, presets, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CalendarOption, horizontalSpacing } from '@/components';
import { MonthWeeks } from '@/components/calendar/MonthWeeks';
import { OptionBar } from '@/components/calendar/OptionBar';
import { Weekdays } from '@/components/calendar/Weekdays';
import { useToday } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { isWeekendDay, readDay } from '@/domain/search/searchDates';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import {
  type CalendarState,
  deriveInlineDatesCalendarStateFromMachine,
  getMarkedDates,
} from './calendarState';
import { applyDateSelection, clearDateSelection } from './dateSelection';
import { selectSearchDays } from './searchDays';

/**
 * Overrides the default of applyDateSelection, which would send the guest on to the next panel
 * after each press.
 */
const STAY = { advance: false };
const ARROW = { variant: 'tertiary', size: 'xs', shadow: true } as const;

/** A month whose every press is searched at once, while the panel stays open. */
export function InlineDatesCalendar() {
  const { interpreter } = useFindASpace();
  // With shallowEqual the object stays the same until a field changes. The comparison by reference
  // with followed relies on this.
  const days = useSelector(interpreter, selectSearchDays, shallowEqual);
  const today = readDay(useToday(DEVICE_ZONE));
  // The days that the local state was last matched to.
  const [followed, setFollowed] = useState(days);
  // The first month is that of the searched day, or the current one if the search has no single
  // day.
  const [calendar, setCalendar] = useState<CalendarState>(
    () =>
      deriveInlineDatesCalendarStateFromMachine(days) ?? { selectedPill: 'Exact date', currentMonth: today },
  );
  const { selectedPill, currentMonth } = calendar;

  // State is set during the render, so React renders again before anything outdated is shown.
  // Recording the new days first ends this after one extra pass; without it the condition would
  // hold again and again.
  if (followed !== days) {
    setFollowed(days);
    // When the day has been cleared there is nothing to derive, so the pill and the month stay as
    // the guest left them.
    const next = deriveInlineDatesCalendarStateFromMachine(days) ?? calendar;
    // A pill only widens the same day, and the guest may have turned to another month to choose the next one
    // there.
    setCalendar(days.date === followed.date ? { ...next, currentMonth } : next);
  }

  const shiftCalendarMonth = (by: 1 | -1) =>
    setCalendar({ selectedPill, currentMonth: addMonths(currentMonth, by) });

  // Changes the pill and, if a day is already searched, searches that day again under the new
  // pill. Sunday, July 27, 2031 becomes July 26 to 27 under "Weekend Only", while Friday, August 1
  // is cleared because it belongs to no weekend.
  function handleCalendarPillPress(pill: CalendarOption) {
    setCalendar({ selectedPill: pill, currentMonth });
    // With no day to widen, the pill waits for the next press on the calendar.
    if (!days.date) return;
    if (pill === 'Weekend Only' && !isWeekendDay(days.date)) clearDateSelection(interpreter);
    else applyDateSelection(interpreter, days.date, pill, STAY);
  }

  return (
    <View style={styles.calendar}>
      <View style={styles.heading}>
        <IconButton
          {...ARROW}
          icon="caret-left"
          accessibilityLabel="Previous month"
          disabled={startOfMonth(currentMonth) <= startOfMonth(today)}
          onPress={() => shiftCalendarMonth(-1)}
        />
        <Typography role="heading" aria-live="polite" size="lg" weight="bold">
          {writeDay(currentMonth, 'July 2024')}
        </Typography>
        <IconButton
          {...ARROW}
          icon="caret-right"
          accessibilityLabel="Next month"
          onPress={() => shiftCalendarMonth(1)}
        />
      </View>
      <Weekdays initials="SMTWRFS" />
      <MonthWeeks
        month={currentMonth}
        markedDates={getMarkedDates(days, calendar)}
        minDate={today}
        daySize="large"
        onDayPress={({ dateString }) => applyDateSelection(interpreter, dateString, selectedPill, STAY)}
      />
      <OptionBar chosen={selectedPill} onChoose={handleCalendarPillPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Up to the panel's edges, so that a fingertip fits on each day.
  calendar: { marginHorizontal: -horizontalSpacing.medium, marginBottom: -presets[3] },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: presets[2],
  },
});
