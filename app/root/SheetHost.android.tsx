import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';

/** Draws the modal sheets of its children above them. */
export const SheetHost = BottomSheetModalProvider;
