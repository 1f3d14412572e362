import type { RefObject } from 'react';
import type { SheetMoves } from '@/components/sheet/SheetHandle';

/** Passes no arguments on: the library would take the event of `onPress={sheet.close}` for an animation. */
export function forwardMoves(sheet: RefObject<SheetMoves | null>): SheetMoves {
  return {
    close: () => sheet.current?.close(),
    forceClose: () => sheet.current?.forceClose(),
    expand: () => sheet.current?.expand(),
    collapse: () => sheet.current?.collapse(),
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
    snapToPosition: (height) => sheet.current?.snapToPosition(height),
  };
}
