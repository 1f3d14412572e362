/**
 * Runs in the page, so it can use nothing from outside itself. Sets the page's clock `shift` ms from the machine's.
 *
 * Playwright's own clock would fire every timer at a jump, and so time out whatever request is on its way.
 * Here only long waits follow the clock; frames, toasts and time-outs keep their real length.
 */
export function shiftPageClock(shift: number) {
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
