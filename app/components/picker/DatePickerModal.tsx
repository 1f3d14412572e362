import { StyleSheet } from 'react-native';
import { ModalView } from '@/components/modal/ModalView';
import { DatePickerCard, type DatePickerCardProps } from './DatePickerCard';

export type DatePickerModalProps = DatePickerCardProps & { open: boolean };

/** One day on three wheels. Its owner closes it, in `onConfirm` and in `onCancel`. */
export function DatePickerModal({ open, onConfirm, ...card }: DatePickerModalProps) {
  return (
    <ModalView
      isVisible={open}
      animation="slideUp"
      accessibilityLabel={card.title}
      onBackdropPress={card.onCancel}
      style={styles.frame}
    >
      {/* While the card slides out, a key can still reach the button that has the focus. */}
      <DatePickerCard {...card} onConfirm={(date) => open && onConfirm(date)} />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'stretch', justifyContent: 'flex-end' },
});
