import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { subYears } from 'date-fns/subYears';
import { Text, Touchable } from 'korvane';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { color, DatePickerModal, DateTimeFormats, LagunexSvg } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { useLocaleStore } from '@/core/localization/localeStore';
import { fieldBox } from './fieldBox';

/** Both days are written yyyy-MM-dd. */
type Props = { birthday?: string | null; onChange(birthday: string): void };

export function BirthdayRow({ birthday, onChange }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  const region = useLocaleStore((state) => state.region);
  const { minAge, numericDate } = Localization(region).getValuesFromRegion();
  const maximumDate = subYears(new Date(), minAge);
  const date = birthday ? parseISO(birthday) : undefined;
  const text = date && format(date, numericDate);

  function openPicker() {
    Keyboard.dismiss();
    setIsPicking(true);
  }

  function confirm(picked: Date) {
    onChange(format(picked, DateTimeFormats.DATE));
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
        <LagunexSvg icon="ChevronDown" color={color.textLight} />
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
