import type { KeyboardEvent } from 'react';

const ARROWS: Record<string, number> = { ArrowRight: 1, ArrowLeft: -1 };

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const cards = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="button"]:not(:disabled)')];
  const focused = cards.indexOf(event.target as HTMLElement);
  if (focused < 0) return;

  const distance = ARROWS[event.key];
  if (distance) {
    event.preventDefault();
    cards[focused + distance]?.focus();
  }
  // From the row's end, the browser itself goes on to what comes after it.
  if (event.key === 'Tab') cards.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
}

/** For a long row of buttons: the arrow keys go through it, and the tab key past it. */
export const rowKeyProps: object = { onKeyDown };
