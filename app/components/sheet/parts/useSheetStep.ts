import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusDialog } from '@/components/sheet/dialog/focusDialog';

type SheetStart = {
  dialog: RefObject<View | null>;
  /** Of a sheet that scrolls as a whole. */
  scroll: RefObject<BottomSheetScrollViewMethods | null>;
};

/** Where the content of the surrounding sheet begins. */
export const SheetStartContext = createContext<SheetStart | undefined>(undefined);

/**
 * For a sheet that changes its content: each step is shown and read from its start. Else it would open as far down as
 * the last one was scrolled, and leave a screen reader on a button that has gone.
 */
export function useSheetStep(step: string | number) {
  const start = use(SheetStartContext);
  const lastStep = useRef(step);

  useEffect(() => {
    if (!start || step === lastStep.current) return;
    lastStep.current = step;
    start.scroll.current?.scrollTo({ y: 0, animated: false });
    focusDialog(start.dialog.current);
  }, [start, step]);
}
