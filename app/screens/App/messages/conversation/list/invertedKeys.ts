import type { KeyboardEvent } from 'react';

const LINE = 60;

const STEPS: Record<string, (page: number) => number> = {
  ArrowUp: () => -LINE,
  ArrowDown: () => LINE,
  PageUp: (page) => -page,
  PageDown: (page) => page,
  Home: () => Number.NEGATIVE_INFINITY,
  End: () => Number.POSITIVE_INFINITY,
};

/** A browser turns an inverted list upside down, and its keys with it. `scroll` takes points, downwards. */
export const invertedKeys = (scroll: (distance: number) => void): object => ({
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = STEPS[event.key];
    if (!step || event.defaultPrevented) return;
    event.preventDefault();
    scroll(step(event.currentTarget.clientHeight * 0.9));
  },
});
