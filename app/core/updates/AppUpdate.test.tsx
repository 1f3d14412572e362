/*
 * Tests when update checks begin and under which policy, how versions compare, and that the
 * blocking alert comes back. The checks themselves are replaced by a spy, and the app's move to
 * the front is played by calling the listener that the component registered.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { hideSplashAfterPaint, splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import { simulator } from '@/platform/simulator';
import type { ShownAlert } from '@/platform/systemAlert/types';
import { AppUpdate } from './AppUpdate';
import { AppUpdateAlert } from './AppUpdateAlert';
import { isVersionBelow } from './isVersionBelow';
import { UpdateChecker } from './UpdateChecker';

// A delay of 0 is a real answer and must not fall back to the default, while "soon" parses to no
// number and gives 7.
test.each([
  ['0', { daysDelay: 0, daysDelaySource: 'backend' }],
  ['soon', { daysDelay: 7, daysDelaySource: 'default_fallback' }],
])('with a days delay of "%s", checks run at the start and in the foreground', async (value, policy) => {
  const check = jest.spyOn(UpdateChecker.prototype, 'check').mockResolvedValue();
  const listen = jest.spyOn(AppState, 'addEventListener');
  // Spying on a method that is already spied on returns the same spy, with its earlier calls.
  check.mockClear();
  hideSplashAfterPaint();
  await renderWithApp(<AppUpdate />, {
    answers: { getAppMinimumVersionV2: { days_delay_optional_ota_install: { value } } },
  });
  await waitFor(() => expect(check).toHaveBeenLastCalledWith('mount', policy));

  check.mockClear();
  // The effect listens anew when its values change, so the last listener holds the current policy.
  const changeState = listen.mock.lastCall?.[1];
  changeState?.('background');
  changeState?.('active');
  expect(check.mock.calls).toEqual([['foreground', policy]]);
});

test('no check begins before the server could say how long an update may wait', async () => {
  const check = jest.spyOn(UpdateChecker.prototype, 'check').mockResolvedValue();
  const listen = jest.spyOn(AppState, 'addEventListener');
  check.mockClear();
  hideSplashAfterPaint();
  // Filled in by the promise below, so that the test chooses when the first question fails.
  let lose = (_: Error) => {};
  const answers = [
    new Promise((_, reject) => {
      lose = reject;
    }),
    { days_delay_optional_ota_install: { value: '30' } },
  ];
  const { sent } = await renderWithApp(<AppUpdate />, {
    answers: { getAppMinimumVersionV2: () => answers.shift() },
  });
  // One answer left means that the first question has been sent and is still open.
  await waitFor(() => expect(answers).toHaveLength(1));
  await act(() => splashHidden);
  expect(check).not.toHaveBeenCalled();

  lose(new Error('Too busy'));
  await waitFor(() =>
    expect(check.mock.calls).toEqual([['mount', { daysDelay: 7, daysDelaySource: 'default_fallback' }]]),
  );

  // Without an answer, the return to the front asks again instead of checking. The new delay then
  // reruns the effect, which is why this check is called "mount".
  act(() => listen.mock.lastCall?.[1]('active'));
  await waitFor(() =>
    expect(check).toHaveBeenLastCalledWith('mount', { daysDelay: 30, daysDelaySource: 'backend' }),
  );
  expect(sent('GetOtaDaysDelay')).toHaveLength(2);
});

// Parts compare as numbers, so 9 is below 10. A missing part equals 0, and a minimum that is no
// version blocks nobody.
test.each([
  ['5.9.0', '5.10.0', true],
  ['5.10', '5.10.1', true],
  ['5.10.0', '5.10.0', false],
  ['5.10', '5.10.0', false],
  ['6.0.0', '5.10.3', false],
  ['5.9.0', 'latest', false],
])('%s below a minimum of %s: %s', (version, minimum, expected) => {
  expect(isVersionBelow(version, minimum)).toBe(expected);
});

test('the block returns after another alert has taken its place', async () => {
  const alerts = () => simulator.calls('systemAlert', 'show').map(({ details }) => details as ShownAlert);
  simulator.set({ appVersion: '1.0.0' });
  await renderWithApp(<AppUpdateAlert />);
  await waitFor(() => expect(alerts()).toHaveLength(1));

  // Plays the dismissal by another alert; the block is raised again after a short timer.
  alerts()[0]?.options.onDismiss?.();
  await waitFor(() => expect(alerts()[1]?.title).toBe('Update Required'));
});
