import type { BottomSheetProps } from './BottomSheetProps';
import { InlineSheet } from './InlineSheet';
import { ModalSheet } from './ModalSheet';

/** The panel that slides up from the bottom edge: above everything when `isModal`, else within its screen. */
export function BottomSheet({ isModal = false, ...props }: BottomSheetProps) {
  return isModal ? <ModalSheet {...props} /> : <InlineSheet {...props} />;
}
