import type { Page } from 'playwright-core';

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

/**
 * Runs in the page, so it can use nothing from outside itself. Sets the page's clock `shift` ms from the machine's.
 *
 * Playwright's own clock would fire every timer at a jump, and so time out whatever request is on its way.
 * Here only long waits follow the clock; frames, toasts and time-outs keep their real length.
 */
function shiftPageClock(shift: number) {
  const LONG_WAIT_MS = 30_000;
  const LOOK_EVERY_MS = 50;

  const page = window as Window & { journeyClock?: { shift: number } };
  if (page.journeyClock) {
    // A reload runs this once for every move so far, in no promised order.
    page.journeyClock.shift = Math.max(page.journeyClock.shift, shift);
    return;
  }
  const clock = { shift };
  page.journeyClock = clock;

  const machineNow = Date.now;
  const now = () => machineNow() + clock.shift;
  Date.now = now;
  window.Date = new Proxy(Date, {
    construct: (target, args, newTarget) =>
      Reflect.construct(target, args.length ? args : [now()], newTarget),
  });

  const realInterval = page.setInterval.bind(page);
  const followingTheClock =
    (real: Window['setTimeout'], repeats: boolean): Window['setTimeout'] =>
    (handler, ms = 0, ...args) => {
      if (!(ms >= LONG_WAIT_MS) || typeof handler !== 'function') return real(handler, ms, ...args);
      let due = now() + ms;
      // Timeouts and intervals share their ids, so the app clears this one as it would its own.
      const id = realInterval(() => {
        if (now() < due) return;
        if (repeats) due = now() + ms;
        else clearInterval(id);
        handler(...args);
      }, LOOK_EVERY_MS);
      return id;
    };
  page.setTimeout = followingTheClock(page.setTimeout.bind(page), false);
  page.setInterval = followingTheClock(realInterval, true);
}
