import type { ComponentType, ReactNode } from 'react';

/**
 * A place in the kit for a piece that the kit must not import: a feature's, or one too heavy for the browser's
 * first script. `root/fillSlots` names the piece, which loads when it is first drawn.
 */
export function createSlot<Props extends object>(drawUnfilled: (props: Props) => ReactNode = () => null) {
  let load: (() => ComponentType<Props>) | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when a module loads
  function Slot(props: Props) {
    'use no memo';
    const Piece = load?.();
    return Piece ? <Piece {...props} /> : drawUnfilled(props);
  }

  Slot.fill = (loadPiece: () => ComponentType<Props>) => {
    load = loadPiece;
  };
  return Slot;
}
