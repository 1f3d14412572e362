/*
 * Runs the hook on fake timers and counts its reloads through four stages: no account, a new
 * account, a changed account and a closed step. The counts build on each other, so the stages
 * depend on their order.
 */
import { act, renderHook } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { usePaymentsCheck } from './usePaymentsCheck';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('looks a few times for a payout account that the server has not seen yet, and again when it changes', () => {
  const reload = jest.fn();
  const { rerender } = renderHook(({ isOpen }: { isOpen: boolean }) => usePaymentsCheck(isOpen, reload), {
    initialProps: { isOpen: true },
  });
  // A day outlasts the longest delay of 60 seconds, so whatever was scheduled has fired.
  const wait = () => act(() => jest.advanceTimersByTime(24 * 60 * 60_000));
  wait();
  expect(reload).not.toHaveBeenCalled();

  act(() => userStore.getState().updateUser({ stripe_id: 'acct_7', stripe_account_onboard: false }));
  wait();
  const tries = reload.mock.calls.length;
  expect(tries).toBeGreaterThan(1);
  expect(tries).toBeLessThan(10);

  act(() => userStore.getState().updateUser({ stripe_account_onboard: true }));
  // Two seconds reach only the first delay of the new round, at 1000 ms, hence exactly one more
  // call.
  act(() => jest.advanceTimersByTime(2000));
  expect(reload).toHaveBeenCalledTimes(tries + 1);

  // Closing the step clears the three timers still waiting.
  rerender({ isOpen: false });
  wait();
  expect(reload).toHaveBeenCalledTimes(tries + 1);
});
