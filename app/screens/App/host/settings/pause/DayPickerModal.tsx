import { StyleSheet } from 'react-native';
import { ModalView } from '@/components/modal/ModalView';
import { DayPicker, type DayPickerProps } from './DayPicker';

/** One day of a calendar. Its owner closes it, in `onConfirm` and in `onCancel`. */
export function DayPickerModal({ open, onConfirm, ...picker }: DayPickerProps & { open: boolean }) {
  return (
    <ModalView
      isVisible={open}
      animation="slideUp"
      accessibilityLabel={picker.title}
      onBackdropPress={picker.onCancel}
      style={styles.frame}
    >
      {/* While the card slides out, a key can still reach the button that has the focus. */}
      <DayPicker {...picker} onConfirm={(date) => open && onConfirm(date)} />
    </ModalView>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'stretch', justifyContent: 'flex-end' } });
