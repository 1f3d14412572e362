import type { KeyboardEvent, WheelEvent } from 'react';

/** Lets those open the collapsed sheet who cannot drag it: by a key, or by the wheel. */
export const openSheetProps = (open: () => void): object => ({
  role: 'button',
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    if (!['Enter', ' ', 'ArrowUp'].includes(event.key)) return;
    event.preventDefault();
    open();
  },
  onWheel: ({ deltaY }: WheelEvent) => deltaY > 0 && open(),
});
