import type { FocusEvent, KeyboardEvent } from 'react';

const ARROWS: Record<string, number> = { ArrowRight: 1, ArrowLeft: -1 };

/** The tab key comes in at the chosen button, from either side. */
function onFocus({ currentTarget: row, target, relatedTarget }: FocusEvent<HTMLElement>) {
  if (row.contains(relatedTarget) || !target.matches(':focus-visible')) return;
  row.querySelector<HTMLElement>('[aria-pressed="true"]')?.focus();
}

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const buttons = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="button"]:not(:disabled)')];
  const focused = buttons.indexOf(event.target as HTMLElement);
  if (focused < 0) return;

  const distance = ARROWS[event.key];
  if (distance) {
    event.preventDefault();
    buttons[focused + distance]?.focus();
  }
  // At the end of the row, the browser itself moves the focus on.
  if (event.key === 'Tab') buttons.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
}

/** For a long row of buttons: the arrow keys go through it, and the tab key past it. */
export const rowKeyProps: object = { onFocus, onKeyDown };
