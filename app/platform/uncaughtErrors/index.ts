/*
 * Listens on the page for uncaught errors and unhandled rejections, and leaves the browser's own
 * handling in place.
 */
import type { UncaughtErrors } from './types';

export const uncaughtErrors: UncaughtErrors = {
  // An error event may come without its error object, as from a script of another origin, and then
  // its message is passed on.
  listen(listener) {
    // Tests run without a page.
    globalThis.addEventListener?.('error', (event) => listener(event.error ?? event.message, 'exception'));
    globalThis.addEventListener?.('unhandledrejection', (event) => listener(event.reason, 'rejection'));
  },
};
