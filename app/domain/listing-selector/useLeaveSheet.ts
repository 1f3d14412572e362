import { type RefObject, useRef } from 'react';
import type { BottomSheetProps } from '@/components/sheet/BottomSheetProps';
import type { SheetHandle } from '@/components/sheet/SheetHandle';

/** Closes a sheet for what lies behind it: a screen or another sheet, which it would cover until it has gone. */
export function useLeaveSheet(sheet: RefObject<SheetHandle | null>, onDismiss?: () => void) {
  const next = useRef<() => void>(undefined);

  const events: Pick<BottomSheetProps, 'onAnimate' | 'onClose'> = {
    // If the sheet is opened again while it closes, what was to follow is dropped.
    onAnimate: (_from, to) => {
      if (to >= 0) next.current = undefined;
    },
    onClose() {
      const action = next.current ?? onDismiss;
      next.current = undefined;
      action?.();
    },
  };

  function leaveFor(action: () => void) {
    next.current = action;
    sheet.current?.dismiss();
  }

  return { leaveFor, events };
}
