import type { Page } from 'playwright-core';

/** Lets the page draw so many frames: where nothing tells that a move has begun, or that none is coming. */
export const drawFrames = (page: Page, count: number) =>
  page.evaluate(
    (frames) =>
      new Promise<void>((resolve) => {
        const next = (left: number) => (left ? requestAnimationFrame(() => next(left - 1)) : resolve());
        next(frames);
      }),
    count,
  );
