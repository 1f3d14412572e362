/*
 * Shows the two ends of a date range as pills, each with a date picker of its own. The range is
 * held by the parent: a confirmed day goes up through onChange and comes back down in range. The
 * days a picker offers come from getLimits, while the pill keeps no more than whether its picker
 * is open.
 */
import { isSameDay } from 'date-fns';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DatePickerModal, type DatePickerModalProps, SystemGlyphIcon } from '@/components';
import { writeDay } from '@/components/utils/time/writeTime';
import type { TransactionType } from './transactionDocuments';
import { getLimits, type RangeEnd } from './transactionRange';

type Props = {
  type: TransactionType;
  today: Date;
  range: Record<RangeEnd, Date>;
  /** Called when the host opens the picker of that end. */
  onEditing(end: RangeEnd): void;
  onChange(end: RangeEnd, day: Date): void;
};

export function DateRangeSelector({ type, today, range, onEditing, onChange }: Props) {
  // Worked out anew on each render, so the limits move with today. With completed and a today of
  // July 2, the start may be at most July 1 and the end July 2.
  const limits = getLimits(type, today);

  return (
    <View role="group" aria-label="Dates" style={styles.row}>
      <SystemGlyphIcon name="calendar-outline" size={24} />
      {ENDS.map(({ end, ...words }) => (
        <DatePill
          key={end}
          {...words}
          {...limits[end]}
          date={range[end]}
          today={today}
          onOpen={() => onEditing(end)}
          onConfirm={(day) => onChange(end, day)}
        />
      ))}
    </View>
  );
}

/**
 * The const assertion keeps 'start' and 'end' as literal types, which is what lets them index
 * limits and range. What is left beside end is spread onto the pill as props.
 */
const ENDS = [
  { end: 'start', prefix: 'from', title: 'Start date' },
  { end: 'end', prefix: 'to', title: 'End date' },
] as const;

type DatePillProps = Omit<DatePickerModalProps, 'open' | 'onCancel'> & {
  prefix: string;
  today: Date;
  onOpen(): void;
};

function DatePill({ prefix, today, onOpen, onConfirm, ...picker }: DatePillProps) {
  const [isOpen, setIsOpen] = useState(false);

  // The parent hears of the opening itself, whether or not a day is confirmed afterwards.
  const open = () => {
    onOpen();
    setIsOpen(true);
  };
  const confirm = (day: Date) => {
    setIsOpen(false);
    onConfirm(day);
  };

  return (
    <>
      <Touchable aria-expanded={isOpen} drawnHeight={HEIGHT} onPress={open} style={styles.pill}>
        <Text preset="subheadline-small" weight="semibold">
          {prefix} {isSameDay(picker.date, today) ? 'Today' : writeDay(picker.date, 'Jul 4, 2024')}
        </Text>
      </Touchable>
      <DatePickerModal {...picker} open={isOpen} onConfirm={confirm} onCancel={() => setIsOpen(false)} />
    </>
  );
}

const HEIGHT = 36;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  pill: {
    justifyContent: 'center',
    minHeight: HEIGHT,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors['gray-2'],
  },
});
