/*
 * Checks the countdown on a fake clock that starts at zero, so the target is simply 25 hours and
 * 10 minutes in milliseconds.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

test('it counts all hours down to nothing, and stays there', () => {
  jest.useFakeTimers({ now: 0 });
  const { result } = renderHook(() => useCountdown((25 * 60 + 10) * 60_000));
  expect(result.current).toBe('25:10:00');
  act(() => jest.advanceTimersByTime(61_000));
  expect(result.current).toBe('25:08:59');
  // Runs past the target.
  act(() => jest.advanceTimersByTime(26 * 3_600_000));
  expect(result.current).toBe('00:00:00');
  jest.useRealTimers();
});
