/*
 * Shows one month to choose a day from, in a bottom sheet or directly where it is placed.
 * `DateSelectionSheet` decides on the frame and hands the other props on to `MonthCalendar`. That
 * one works out its month from `initialDate` and the pages turned since, and reports a pressed day
 * to the caller without keeping it.
 */
import { addMonths } from 'date-fns/addMonths';
import { parseISO } from 'date-fns/parseISO';
import { MIN_TARGET, presets } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import { WEEK_MARGIN } from '@/components/calendar/Month';
import { MOST_WEEKS } from '@/components/calendar/MonthGrid';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { MonthWeeks, type MonthWeeksProps } from '@/components/calendar/MonthWeeks';
import { Weekdays } from '@/components/calendar/Weekdays';
import { writeDay } from '@/components/utils/time/writeTime';

type Props = MonthCalendarProps & {
  forwardRef?: Ref<SheetHandle>;
  isModal?: boolean;
  onDismiss?(): void;
  /** Draws the month where it is placed, without a sheet. */
  doNotRenderInSheet?: boolean;
};

/**
 * Stands outside the component, so that every render passes the same array.
 */
const SNAP_POINTS = ['50%', '90%'];

/** A month to choose a day from. */
export function DateSelectionSheet({
  forwardRef = null,
  isModal = false,
  onDismiss,
  doNotRenderInSheet = false,
  ...calendar
}: Props) {
  const month = <MonthCalendar {...calendar} />;
  // The ref, `isModal` and `onDismiss` have no effect in this case, as they belong to the sheet.
  if (doNotRenderInSheet) return month;
  return (
    <BottomSheet
      forwardRef={forwardRef}
      isModal={isModal}
      snapPoints={SNAP_POINTS}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      onDismiss={onDismiss}
    >
      {month}
    </BottomSheet>
  );
}

type MonthCalendarProps = Pick<MonthWeeksProps, 'markedDates'> & {
  /** "yyyy-MM-dd": its month is shown. */
  initialDate: string;
  /**
   * Written like `initialDate`. Without it there is no limit on this side, and the same goes for
   * `maxDate`.
   */
  minDate?: string;
  maxDate?: string;
  hideArrows?: boolean;
  onDayPress(day: string): void;
};

/**
 * `parseISO` reads a bare date as local midnight. `new Date` would take it as UTC, which is still
 * the day before in zones west of it.
 */
const readDay = (day?: string) => (day ? parseISO(day) : undefined);

function MonthCalendar({
  initialDate,
  minDate,
  maxDate,
  hideArrows = false,
  markedDates,
  onDayPress,
}: MonthCalendarProps) {
  // Turned pages count from the date that they were turned at.
  const [turned, setTurned] = useState({ from: initialDate, months: 0 });
  // Two pages turned from 2031-07-05 show September. If `initialDate` then becomes 2031-10-01,
  // `from` no longer matches and October is shown in the same render, without an effect.
  const months = turned.from === initialDate ? turned.months : 0;
  // Counts from `initialDate` and not from the month last shown, so short months don't add up:
  // January 31 gives February 28 and then March 31.
  const month = addMonths(parseISO(initialDate), months);
  // Adds to `months` and not to `turned.months`, which may still belong to an earlier date.
  const turn = (by: number) => setTurned({ from: initialDate, months: months + by });

  return (
    <View style={styles.calendar}>
      <MonthHeading title={writeDay(month, 'July 2024')} onTurn={hideArrows ? undefined : turn} />
      <Weekdays />
      <View style={styles.weeks}>
        <MonthWeeks
          month={month}
          markedDates={markedDates}
          minDate={readDay(minDate)}
          maxDate={readDay(maxDate)}
          daySize="large"
          onDayPress={({ dateString }) => onDayPress(dateString)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: WEEK_MARGIN, paddingTop: presets[2] },
  // The same height for every month, so that what stands below doesn't move.
  weeks: { minHeight: MOST_WEEKS * MIN_TARGET },
});
