/*
 * Shows a one-line hint above a selection that lives in the calendar store. The component has no
 * props or state; the hint follows from the selection type and the number of selected days.
 */
import { colors, presets, radius, Spacer, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { DateSelectionType, useCalendarStore } from '@/screens/App/host/calendar/calendarStore';

/**
 * The position is the number of days selected so far: none, one, and two or more.
 */
const RANGE_STEPS = [
  'Tap a start date to edit its price and availability',
  'Tap an end date to edit its price and availability',
  'Tap on a range to edit its price and availability',
];

/** Tells the host what the next press on a day will do. */
export function CalendarHowTo() {
  // The index is capped at 2, so a range of five days still gets the last hint and never reads
  // past the list.
  const howTo = useCalendarStore(({ dateSelectionType, selectedDays }) =>
    dateSelectionType === DateSelectionType.MULTIPLE
      ? 'Tap on a date to edit its price and availability'
      : RANGE_STEPS[Math.min(selectedDays.length, 2)],
  );

  // The polite live region lets a screen reader announce the new hint after a press without
  // cutting off what it is saying.
  return (
    <View style={styles.box}>
      <View style={styles.badge}>
        <LagunexSvg icon="CalendarWithDots" color={colors['blackAlpha-full']} width={18} height={18} />
      </View>
      <Spacer width={2} />
      <Text aria-live="polite" preset="caption" style={styles.text}>
        {howTo}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: presets[2],
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-secondary'],
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  text: { flex: 1 },
});
