import type { Locator } from 'playwright-core';
import { drawFrames } from './drawFrames';

/**
 * Scrolls a long list to something in it. The list draws only what is near, and can be late: then it is gone through
 * anew.
 */
export async function findInList(list: Locator, wanted: Locator) {
  while (!(await wanted.isVisible())) {
    await list.evaluate((element) => {
      const before = element.scrollTop;
      element.scrollBy(0, 600);
      if (element.scrollTop === before) element.scrollTop = 0;
    });
    await drawFrames(list.page(), 3);
  }
  // A click on what lies outside the screen would scroll there itself, and meet the card that is then drawn in its place.
  await wanted.scrollIntoViewIfNeeded();
  await drawFrames(list.page(), 3);
}
