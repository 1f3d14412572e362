import { addDays } from 'date-fns/addDays';
import { isAfter } from 'date-fns/isAfter';
import { parseISO } from 'date-fns/parseISO';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { useToday } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { DayPickerModal } from './DayPickerModal';

type Props = {
  label: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onConfirm(date: Date): void;
  disabled?: boolean;
  /** Of a pause that the listing has: once it has begun, it can't end before tomorrow. */
  isListingDate?: boolean;
  /** Of the listing, whose day it is. */
  timeZone?: Zone;
};

/** A day, and the calendar in which another one is picked. */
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
  const today = parseISO(useToday(timeZone));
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
          setIsOpen(false);
          onConfirm(picked);
        }}
        onCancel={() => setIsOpen(false)}
      />
    </View>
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
});
