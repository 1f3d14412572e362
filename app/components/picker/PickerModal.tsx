import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ModalView } from '@/components/modal/ModalView';

type Props = {
  open: boolean;
  title: string;
  onConfirm(date: Date): void;
  onCancel(): void;
  /** Draws the card, a `PickerCard`, which begins anew at each opening. */
  children(onConfirm: (date: Date) => void): ReactNode;
};

/** Slides in at the foot of the screen. Its owner closes it, in `onConfirm` and in `onCancel`. */
export const PickerModal = ({ open, title, onConfirm, onCancel, children }: Props) => (
  <ModalView
    isVisible={open}
    animation="slideUp"
    accessibilityLabel={title}
    onBackdropPress={onCancel}
    style={styles.frame}
  >
    {/* While the card slides out, a key can still reach the button that has the focus. */}
    {children((date) => open && onConfirm(date))}
  </ModalView>
);

const styles = StyleSheet.create({ frame: { alignItems: 'stretch', justifyContent: 'flex-end' } });
