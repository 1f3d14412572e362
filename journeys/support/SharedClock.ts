import type { Page } from 'playwright-core';
import { shiftPageClock } from './shiftPageClock';

/**
 * The time of one sandbox and its phones: the machine's, shifted. It runs on from where it is pinned,
 * because animations and presses measure by it and would never end on one that stands.
 */
export class SharedClock {
  private shift = 0;
  private readonly isPinned: boolean;
  private readonly pages: Page[] = [];

  constructor(start?: Date | string) {
    this.isPinned = start !== undefined;
    if (start !== undefined) this.shift = timeOf(start) - Date.now();
  }

  readonly now = () => new Date(Date.now() + this.shift);

  /** Call it before the page loads. */
  async govern(page: Page) {
    if (!this.isPinned) return;
    this.pages.push(page);
    await page.addInitScript(shiftPageClock, this.shift);
  }

  async advance(ms: number) {
    if (!this.isPinned) throw new Error('Only a pinned clock can be moved: give openApp a `now`.');
    if (!(ms >= 0)) throw new Error(`The clock moves only forward, and it is ${this.now().toISOString()}.`);
    this.shift += ms;
    for (const page of this.pages.filter((each) => !each.isClosed())) {
      await page.addInitScript(shiftPageClock, this.shift);
      await page.evaluate(shiftPageClock, this.shift);
    }
  }

  advanceTo(instant: Date | string) {
    return this.advance(timeOf(instant) - this.now().getTime());
  }
}

function timeOf(instant: Date | string) {
  const time = new Date(instant).getTime();
  // Without an offset, the text would be read in the machine's zone.
  const isZoned = typeof instant !== 'string' || /T.*(Z|[+-]\d\d:\d\d)$/.test(instant);
  if (Number.isNaN(time) || !isZoned) throw new Error(`Write "${instant}" like 2031-07-04T10:00-07:00.`);
  return time;
}
