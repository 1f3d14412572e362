import { useBottomSheetInternal } from '@gorhom/bottom-sheet';

/** A sheet keeps clear of the safe area and of the keyboard by itself, so a frame inside it must not. */
export function useEnclosingSheet() {
  const sheet = useBottomSheetInternal(true);
  return { isInSheet: !!sheet, sheetFitsContent: !!sheet?.enableDynamicSizing };
}
