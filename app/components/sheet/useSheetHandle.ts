import { type Ref, useImperativeHandle, useRef } from 'react';
import { forwardMoves } from './base/forwardMoves';
import type { SheetHandle } from './SheetHandle';

/** A reference for a component that moves its sheet itself, and also hands the moves to its owner. */
export function useSheetHandle(ownersRef: Ref<SheetHandle>) {
  const sheet = useRef<SheetHandle>(null);

  useImperativeHandle(
    ownersRef,
    () => ({
      ...forwardMoves(sheet),
      present: () => sheet.current?.present(),
      dismiss: () => sheet.current?.dismiss(),
    }),
    [],
  );

  return sheet;
}
