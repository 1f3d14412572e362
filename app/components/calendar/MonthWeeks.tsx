/*
 * Turns the owner's marks and limits into the look of each day in a month and into whether it can
 * be pressed. `MonthWeeks` looks up the marking of a day and of its neighbours, and `DayCell`
 * draws the result. No selection is kept here: a press goes out through `onDayPress`, and the day
 * looks selected once the owner passes new `markedDates`.
 */
import { isWeekend } from 'date-fns';
import { colors, presets, radius, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { type CalendarDay, type DayMarking, type MarkedDates, toLocalDate } from './calendarDays';
import { MonthGrid } from './MonthGrid';

export type MonthWeeksProps = {
  /** Any date in the month. */
  month: Date;
  markedDates: MarkedDates;
  /**
   * The day itself can still be chosen, whatever the hour in this date. The same holds for
   * `maxDate`.
   */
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
  // Texts of the form "yyyy-MM-dd" sort as their dates do: "2026-07-09" comes before "2026-07-10".
  // Comparing the dates themselves would let a `minDate` of this afternoon block today.
  const first = minDate && toDayText(minDate);
  const last = maxDate && toDayText(maxDate);
  const isOutOfRange = ({ dateString }: CalendarDay) =>
    (!!first && dateString < first) || (!!last && dateString > last);
  // A day at the end of a row has no neighbour there, so this gives undefined and the band stops,
  // even if the selection goes on in the next row.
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

const SMALL = moderateScale(24);

/** The circle of a selected day, and the band that joins it to its neighbours. */
const SIZES = {
  small: { circle: SMALL, band: SMALL + presets[3] - presets[1], weight: 'regular' },
  large: { circle: moderateScale(36), band: moderateScale(36), weight: 'semibold' },
} as const;

type DaySize = keyof typeof SIZES;

type DayCellProps = DayMarking & {
  day: CalendarDay;
  /**
   * Blocks the press just as `disabled` does, but also changes the weight of the number.
   */
  isOutOfRange: boolean;
  /** Looks disabled, but takes presses. */
  isMuted: boolean;
  /** Whether the neighbour at that side is selected too. */
  joinsLeft?: boolean;
  joinsRight?: boolean;
  size?: DaySize;
  onPress(day: CalendarDay): void;
};

/**
 * A selected day is drawn from back to front: a half band towards each selected neighbour, a round
 * cap as high as the bands, then the circle with the number. Of three selected days in a row, the
 * first has only the right half, the second both and the third only the left, so they read as one
 * strip with round ends.
 */
function DayCell({
  day,
  selected = false,
  disabled = false,
  isOutOfRange,
  isMuted,
  joinsLeft,
  joinsRight,
  size = 'small',
  onPress,
}: DayCellProps) {
  const { circle, band, weight } = SIZES[size];
  const disc = { width: circle, height: circle, borderRadius: circle / 2 };
  // Muting is left out on purpose of this condition: a muted day shares the pale ink, but its
  // press must still reach the owner.
  const isBlocked = disabled || isOutOfRange;
  const ink = isBlocked || isMuted ? colors['border-secondary'] : colors['text-secondary'];
  // The cell shows only a number and the row of weekdays is hidden from screen readers, so the
  // label has to carry the whole date.
  const name = writeDay(toLocalDate(day), 'Thursday, July 4, 2024');

  return (
    <Touchable
      aria-label={isMuted && !isBlocked ? `${name}, unavailable` : name}
      aria-selected={selected}
      // Browsers announce a button as pressed, not as selected.
      aria-pressed={selected}
      disabled={isBlocked}
      pressedOpacity={0.5}
      onPress={() => onPress(day)}
      style={styles.cell}
    >
      {selected && joinsLeft && <View style={[styles.band, styles.left, { height: band }]} />}
      {selected && joinsRight && <View style={[styles.band, styles.right, { height: band }]} />}
      {selected && <View style={[styles.band, { width: band, height: band, borderRadius: band / 2 }]} />}
      <View style={[styles.circle, disc, selected && styles.selected]}>
        <Text
          preset="p"
          weight={isOutOfRange ? 'medium' : weight}
          color={selected ? colors.white : ink}
          maxFontSizeMultiplier={1.2}
          text={String(day.day)}
        />
      </View>
    </Touchable>
  );
}

/**
 * The bands are positioned absolutely, so they do not push the circle off the centre. `left` and
 * `right` each cover half of the cell and meet under the cap.
 */
const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    outlineOffset: -2,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  selected: { backgroundColor: colors['background-accent'] },
  band: { position: 'absolute', backgroundColor: colors['accent-100'] },
  left: { left: 0, right: '50%' },
  right: { left: '50%', right: 0 },
});
