/*
 * A pill that shows a day and opens a date picker when pressed. Whether the picker is open is held
 * here, while the day itself comes from the parent and changes only when the parent acts on
 * onConfirm.
 */
import { isSameDay } from 'date-fns';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DatePickerModal, type DatePickerModalProps } from '@/components';
import { writeDay } from '@/components/utils/time/writeTime';

/**
 * The pill sets open and onCancel itself, so a parent cannot pass them.
 */
type Props = Omit<DatePickerModalProps, 'open' | 'onCancel'> & {
  prefix: string;
  today: Date;
  onOpen(): void;
};

export function DatePill({ prefix, today, onOpen, onConfirm, ...picker }: Props) {
  const [isOpen, setIsOpen] = useState(false);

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

/**
 * Must stay above the styles, which read it as the module loads. The Touchable is given the same
 * figure.
 */
const HEIGHT = 36;

const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    minHeight: HEIGHT,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors['gray-2'],
  },
});
