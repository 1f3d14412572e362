/*
 * Binds a two-button selector to the calendar store: it shows the mode held there and writes the
 * pressed one back. `pressDay` reads that mode on the next press of a day and hands it to
 * `selectDay`.
 */
import { colors, HorizontalButtonSelector } from 'korvane';
import { StyleSheet } from 'react-native';
import { DateSelectionType, useCalendarStore } from '@/screens/App/host/calendar/calendarStore';

const OPTIONS = [
  { label: 'Dates', value: DateSelectionType.MULTIPLE },
  { label: 'Range', value: DateSelectionType.RANGE },
];

/** Switches between single dates and a range. Each press clears the selection. */
export function DateSelectionTypePicker() {
  const type = useCalendarStore(({ dateSelectionType }) => dateSelectionType);
  const setType = useCalendarStore(({ setDateSelectionType }) => setDateSelectionType);
  const resetDays = useCalendarStore((calendar) => calendar.resetDays);

  return (
    <HorizontalButtonSelector
      variant="capsule"
      size="sm"
      accessibilityLabel="Select"
      options={OPTIONS}
      selectedValue={type}
      onValueChange={(next) => {
        // Days picked in one mode needn't fit the other: June 3 and June 9 can stand alone as
        // single dates, but a range would hold the days between them too.
        setType(next);
        resetDays();
      }}
      style={styles.track}
      buttonStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  track: { width: 170, backgroundColor: colors['background-tertiary'] },
  button: { paddingHorizontal: 12 },
});
