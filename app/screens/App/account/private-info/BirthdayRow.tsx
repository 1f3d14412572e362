/*
 * Shows the birthday as a row that looks like an idle input and opens a date picker. The parent
 * owns the value: it comes in as day text, becomes a Date for the picker, and goes back out as day
 * text on confirmation. The row itself remembers only whether the picker is open.
 */
import { parseISO } from 'date-fns/parseISO';
import { subYears } from 'date-fns/subYears';
import { colors, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { DatePickerModal, LagunexSvg } from '@/components';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { Localization } from '@/core/localization/Localization';
import { useLocaleStore } from '@/core/localization/localeStore';
import { fieldBox } from './fieldBox';

/** Both days are written yyyy-MM-dd. */
type Props = { birthday?: string | null; onChange(birthday: string): void };

export function BirthdayRow({ birthday, onChange }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  const region = useLocaleStore((state) => state.region);
  const { minAge } = Localization(region).getValuesFromRegion();
  // The latest birthday that meets the region's minimum age. With a minimum of 18, on 10 June 2025
  // it is 10 June 2007. It also serves as the picker's starting day while no birthday is set.
  const maximumDate = subYears(new Date(), minAge);
  // `parseISO` reads a bare day as local midnight. `new Date` would read it as UTC and show the
  // day before in zones behind UTC.
  const date = birthday ? parseISO(birthday) : undefined;
  const text = date && writeDay(date, '07/04/2024', region);

  function openPicker() {
    Keyboard.dismiss();
    setIsPicking(true);
  }

  function confirm(picked: Date) {
    onChange(toDayText(picked));
    setIsPicking(false);
  }

  return (
    <>
      <Touchable
        aria-label={text ? `Birthday ${text}` : 'Birthday'}
        aria-expanded={isPicking}
        onPress={openPicker}
        style={[fieldBox.idle, styles.row]}
      >
        <Text>{text}</Text>
        <LagunexSvg icon="ChevronDown" color={colors['text-secondary']} />
      </Touchable>
      <DatePickerModal
        open={isPicking}
        title="Birthday"
        date={date ?? maximumDate}
        maximumDate={maximumDate}
        onConfirm={confirm}
        onCancel={() => setIsPicking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
