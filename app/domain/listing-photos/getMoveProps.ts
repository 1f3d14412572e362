import type { KeyboardEvent } from 'react';

const ARROWS = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 } as const;

const isArrow = (key: string): key is keyof typeof ARROWS => Object.hasOwn(ARROWS, key);

/** Lets a photo's button move it by one place, for who can't drag. */
export const getMoveProps = (onMove: (places: 1 | -1) => void): object => ({
  'aria-keyshortcuts': 'ArrowLeft ArrowRight',
  onKeyDown(event: KeyboardEvent) {
    if (!isArrow(event.key)) return;
    event.preventDefault();
    onMove(ARROWS[event.key]);
  },
});
