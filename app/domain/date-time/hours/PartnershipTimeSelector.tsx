/*
 * Offers free times as a list of radio rows, where one press chooses start and end together. Slots
 * are filtered, merged and turned into clock hours of the listing's zone, and those numbers are
 * both compared with the choice and handed to onSelect. Placeholders show while loading, and
 * NoTimes if no range is left.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Checkbox, SkeletonLoader } from '@/components';
import { readClockText } from '@/components/utils/time/clockTimes';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import type { TimeSlot } from '@/domain/availability/spanSlots';
import type { HoursChoice } from './chooseHour';
import { MIDNIGHT } from './generateTimeSlots';
import { mergeTimeSlots } from './mergeTimeSlots';
import { NoTimes } from './NoTimes';

type Props = {
  data: readonly TimeSlot[];
  isLoading: boolean;
  choice: HoursChoice;
  listingTz: Zone;
  onSelect(start: number, end: number): void;
};

const PLACEHOLDERS = Array.from({ length: 10 }, (_, row) => row);
const ROW_HEIGHT = 60;

/** A partner's free times, each booked whole. */
export function PartnershipTimeSelector({ data, isLoading, choice, listingTz, onSelect }: Props) {
  // Comes before the data is looked at, so that a list still empty from loading isn't shown as a
  // day without times.
  if (isLoading) {
    return (
      <View accessible role="progressbar" aria-label="Loading times" style={styles.rows}>
        {PLACEHOLDERS.map((row) => (
          <SkeletonLoader key={row} height={ROW_HEIGHT} style={styles.placeholder} />
        ))}
      </View>
    );
  }

  const clock = (instant: string) => writeInstant(instant, '09:05', listingTz);
  // Goes through the written clock text, so the number is the hour in the listing's zone, not the
  // device's, and agrees with the words on the row.
  const readHour = (instant: string) => readClockText(clock(instant));
  // Elsewhere, a start at 0 counts as no choice, so what is free from midnight on is offered from 00:30.
  const offered = data.filter(({ start }) => readHour(start) > 0);
  // Merging comes after the filter; a range already joined from midnight on would be dropped
  // whole. An end at midnight reads as 0, which would lie before its start, so MIDNIGHT takes its
  // place, while the words keep the clock's own text.
  const ranges = mergeTimeSlots(offered).map(({ start, end }) => ({
    words: `${clock(start)} - ${clock(end)}`,
    start: readHour(start),
    end: readHour(end) || MIDNIGHT,
  }));
  if (ranges.length === 0) return <NoTimes />;

  return (
    <View role="radiogroup" aria-label="Available times" style={styles.rows}>
      {ranges.map(({ words, start, end }) => {
        // Both ends must match, so a choice that covers only part of a range marks no row.
        const isSelected = start === choice.start && end === choice.end;
        return (
          <Touchable
            key={words}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(start, end)}
            style={[styles.row, isSelected && styles.selected]}
          >
            <Text weight={isSelected ? 'bold' : 'semibold'} color={isSelected ? 'blue' : 'text-primary'}>
              {words}
            </Text>
            <Checkbox selected={isSelected} />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Rows and placeholders share ROW_HEIGHT, but for a row it is a minimum, so larger text can make
 * it grow.
 */
const styles = StyleSheet.create({
  rows: { gap: presets[2], marginTop: presets[2] },
  placeholder: { borderRadius: radius.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: ROW_HEIGHT,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
});
