/*
 * Collects events and hands them to `send` in batches. Reaching the limit, the timer and the app's
 * move to the background all end in the same `flush`, which sends nothing when the queue is empty.
 */
import { AppState } from 'react-native';
import type { AnalyticsEvent, AnalyticsSettings } from './types';

export function createEventQueue(
  { flushAt, flushInterval }: Pick<AnalyticsSettings, 'flushAt' | 'flushInterval'>,
  send: (batch: AnalyticsEvent[]) => void,
) {
  const events: AnalyticsEvent[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  function flush() {
    clearTimeout(timer);
    // `splice(0)` empties the queue and gives the batch an array of its own.
    if (events.length > 0) send(events.splice(0));
  }

  function push(event: AnalyticsEvent) {
    events.push(event);
    if (events.length >= flushAt) return flush();
    // Only the first waiting event starts the timer, so later ones cannot put it off.
    if (events.length > 1) return;
    timer = setTimeout(flush, flushInterval * 1000);
    // On Node, waiting events must not keep a finished test run alive.
    (timer as { unref?(): void }).unref?.();
  }

  AppState.addEventListener('change', (state) => state === 'background' && flush());

  return { push, flush };
}
