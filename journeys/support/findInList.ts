import type { Locator } from 'playwright-core';
import { drawFrames } from './drawFrames';

/** Scrolls a long list to something in it. The list draws only what is near, and some frames after a move. */
export async function findInList(list: Locator, wanted: Locator) {
  while (!(await wanted.isVisible())) {
    await list.evaluate((element) => element.scrollBy(0, 600));
    await drawFrames(list.page(), 3);
  }
}
