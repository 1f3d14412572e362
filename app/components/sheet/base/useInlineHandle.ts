import { type Ref, useImperativeHandle, useRef } from 'react';
import type { SheetHandle, SheetMoves } from '@/components/sheet/SheetHandle';
import { forwardMoves } from './forwardMoves';

/** Gives the owner of an inline sheet the handle of a modal one. Returns the reference for the sheet. */
export function useInlineHandle(ownersRef: Ref<SheetHandle>, openIndex = 0) {
  const sheet = useRef<SheetMoves>(null);

  useImperativeHandle(ownersRef, () => ({
    ...forwardMoves(sheet),
    present: () => sheet.current?.snapToIndex(openIndex),
    dismiss: () => sheet.current?.close(),
  }));

  return sheet;
}
