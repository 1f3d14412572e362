/*
 * Drives the event queue with fake timers and notes only the size of each batch it sends.
 */
import { AppState } from 'react-native';
import { createEventQueue } from './createEventQueue';

test('events leave at the limit, after the interval, and when the app goes to the background', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const batches: number[] = [];
  const queue = createEventQueue({ flushAt: 10, flushInterval: 60 }, (batch) => batches.push(batch.length));
  const push = (count: number) => {
    for (let n = 0; n < count; n++) queue.push({ type: 'track', event: 'MapLoaded' });
  };

  push(12);
  // Ten of the twelve left at the limit; the eleventh started the 60-second timer, which is now 1
  // ms short.
  jest.advanceTimersByTime(59_999);
  expect(batches).toEqual([10]);

  jest.advanceTimersByTime(1);
  push(3);
  listen.mock.lastCall?.[1]('background');
  // No empty batch may follow from a leftover timer.
  jest.runAllTimers();
  expect(batches).toEqual([10, 2, 3]);
});
