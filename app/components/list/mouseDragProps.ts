import type { PointerEvent } from 'react';

const DRAG_START = 6;

function onPointerDown({ currentTarget: row, pointerType, button, clientX }: PointerEvent<HTMLElement>) {
  if (pointerType !== 'mouse' || button !== 0 || getComputedStyle(row).overflowX === 'hidden') return;
  const offset = row.scrollLeft;
  const held = new AbortController();
  const { signal } = held;

  window.addEventListener(
    'pointermove',
    (move) => {
      const pull = clientX - move.clientX;
      if (!row.hasPointerCapture(move.pointerId) && Math.abs(pull) < DRAG_START) return;
      // The click that ends the drag now goes to the row, and presses nothing in it.
      row.setPointerCapture(move.pointerId);
      row.scrollLeft = offset + pull;
    },
    { signal },
  );
  for (const name of ['selectstart', 'dragstart'])
    row.addEventListener(name, (event) => event.preventDefault(), { signal });
  for (const name of ['pointerup', 'pointercancel'])
    window.addEventListener(name, () => held.abort(), { signal });
}

/** For a row that scrolls sideways without a bar: a mouse could not reach its far end. */
export const mouseDragProps: object = { onPointerDown };
