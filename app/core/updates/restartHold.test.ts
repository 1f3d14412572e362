/*
 * Drives both waits of `restartHold` by calling the listeners that were given to `AppState`. The
 * first test combines holds and returns; the second moves a fake clock to vary how long an absence
 * lasts and what ends it. `restarted` stands for the restart and runs once the wait resolves.
 */
import { AppState } from 'react-native';
import { simulator } from '@/platform/simulator';
import { holdRestart, restartAllowed, returnAfterLongAbsence } from './restartHold';

test('a restart waits for the last hold, and then for the next return to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const change = async (state: 'active' | 'background') => {
    for (const [, listener] of listen.mock.calls) listener(state);
    await new Promise(setImmediate);
  };
  const restarted = jest.fn();
  await restartAllowed();

  const releases = [holdRestart(), holdRestart()];
  void restartAllowed().then(restarted);
  releases[0]?.();
  // Does not count: one hold is left, and the wait for a return begins only after the last
  // release.
  await change('active');
  releases[1]?.();
  await change('background');
  expect(restarted).not.toHaveBeenCalled();

  await change('active');
  expect(restarted).toHaveBeenCalledTimes(1);
});

test('a restart that nobody asked for waits for a return after long, by nothing but the icon', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-07-20T12:00:00Z') });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const tell = (state: 'active' | 'background') => {
    for (const [, listener] of listen.mock.calls) listener(state);
  };
  const restarted = jest.fn();
  void returnAfterLongAbsence().then(restarted);

  async function comeBackAfter(minutes: number, { press }: { press?: 'before' | 'after' } = {}) {
    const notificationPress = () => simulator.emit('notificationPress', {});
    tell('background');
    await jest.advanceTimersByTimeAsync(minutes * 60_000);
    if (press === 'before') notificationPress();
    tell('active');
    if (press === 'after') notificationPress();
    await jest.advanceTimersByTimeAsync(1000);
    return restarted.mock.calls.length;
  }

  await jest.advanceTimersByTimeAsync(60 * 60_000);
  expect(await comeBackAfter(9.9)).toBe(0);
  // At the decision the press is 1000 ms old, under the limit of 3000, so it counts as what
  // brought the person back.
  expect(await comeBackAfter(10, { press: 'before' })).toBe(0);
  expect(await comeBackAfter(10, { press: 'after' })).toBe(0);

  simulator.set({ initialLink: 'lagunex://lagunex.test/pooldetails/7' });
  expect(await comeBackAfter(10)).toBe(0);
  simulator.reset();

  const release = holdRestart();
  expect(await comeBackAfter(10)).toBe(0);
  release();
  // The release alone restarts nothing; it takes another absence of ten minutes.
  expect(await comeBackAfter(10)).toBe(1);
});
