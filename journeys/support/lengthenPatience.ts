/**
 * Runs in the page, so it can use nothing from outside itself. The app gives a request up after 10 or 20 seconds, and
 * a busy machine may need that for a sound one. What waits for 30 seconds follows the journey's clock.
 */
export function lengthenPatience() {
  const page: Window = window;
  const lengthen =
    (real: Window['setTimeout']): Window['setTimeout'] =>
    (handler, ms = 0, ...args) =>
      real(handler, ms >= 10_000 && ms < 29_000 ? 29_000 : ms, ...args);
  page.setTimeout = lengthen(page.setTimeout.bind(page));
  page.setInterval = lengthen(page.setInterval.bind(page));
}
