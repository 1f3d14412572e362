/*
 * Exercises two debounced calls in a chain: the widget waits 100 ms and hands its text to the
 * screen's call, which waits another 300 ms. Both register in one set of pending calls, through
 * the context. Fake timers let a case step to the exact millisecond, and the list of heard texts
 * shows what got through.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { createPendingCalls } from './debounce';
import { PendingCallsContext, useDebouncedCall } from './useDebouncedCall';

/**
 * Shared by the cases, because the table below takes its flush and cancel while the file loads.
 */
const pending = createPendingCalls();
const wrapper = ({ children }: PropsWithChildren) => (
  <PendingCallsContext value={pending}>{children}</PendingCallsContext>
);

/** A widget that reports to its screen, which waits in its turn. */
function setUp() {
  const heard: string[] = [];
  const { result, rerender, unmount } = renderHook(
    (name: string) => {
      // The name comes from the render, so the heard text tells which render's callback was
      // called.
      const store = useDebouncedCall((text: string) => heard.push(`${name} ${text}`), 300);
      return useDebouncedCall(store, 100);
    },
    { initialProps: 'first', wrapper },
  );
  return { heard, report: (text: string) => act(() => result.current(text)), rerender, unmount };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only the last of several calls is made, after a pause, by the latest drawing', () => {
  const { heard, report, rerender } = setUp();
  report('a');
  jest.advanceTimersByTime(99);
  report('b');
  rerender('second');
  // The second report starts the 100 ms again, and the 300 ms begin when those end. That makes 400
  // ms after "b", so at 399 nothing may be heard yet.
  jest.advanceTimersByTime(399);
  expect(heard).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(heard).toEqual(['second b']);
});

test.each([
  ['a flush makes it at once, through every wait', pending.flush, ['first a']],
  ['a cancel drops it', pending.cancel, []],
])('%s', (_, settle, expected) => {
  const { heard, report } = setUp();
  report('a');
  settle();
  expect(heard).toEqual(expected);
  // Lets leftover timers run, to show that a flushed call is not made twice and a cancelled one
  // does not come late.
  jest.runAllTimers();
  expect(heard).toEqual(expected);
});

test('without a pause, a call is made when flushed and not before', () => {
  const heard = jest.fn();
  const { result } = renderHook(() => useDebouncedCall(heard), { wrapper });
  result.current('a');
  jest.runAllTimers();
  expect(heard).not.toHaveBeenCalled();
  pending.flush();
  expect(heard.mock.calls).toEqual([['a']]);
});

test('what waits goes with its component', () => {
  const { heard, report, unmount } = setUp();
  report('a');
  unmount();
  pending.flush();
  jest.runAllTimers();
  expect(heard).toEqual([]);
});
