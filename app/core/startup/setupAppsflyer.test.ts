/*
 * Runs setupAppsflyer in a fresh set of modules for each test and reads from the simulator what
 * analytics was sent. The cases are a first launch, an attribution that fails, and a user and a
 * consent that come before the setup.
 */
import type { User } from '@/core/stores/userStore';

// The analytics client is made once per process, so each test gets a process of its own.
function launch() {
  // The modules are required after this reset, so that the test and setupAppsflyer share one new
  // simulator and one new store. Imported at the top, they would be older copies that the code
  // under test no longer uses.
  jest.resetModules();
  const { simulator }: typeof import('@/platform/simulator') = require('@/platform/simulator');
  const { userStore }: typeof import('@/core/stores/userStore') = require('@/core/stores/userStore');
  const { setupAppsflyer }: typeof import('./setupAppsflyer') = require('./setupAppsflyer');
  const {
    askForTrackingConsent,
  }: typeof import('@/core/analytics/askForTrackingConsent') = require('@/core/analytics/askForTrackingConsent');
  const sent = (action: string) => simulator.calls('analytics', action).map(({ details }) => details);
  return { simulator, userStore, setupAppsflyer, askForTrackingConsent, sent };
}

const maya = { id: '7', firstname: 'Maya', lastname: 'Lopez', role: 'Swimmer' } as User;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['true', 1],
  [true, 1],
  ['false', 0],
])('with attribution running, a first launch of %p is tracked %i times', async (is_first_launch, times) => {
  const { simulator, setupAppsflyer, sent } = launch();
  simulator.set({ installConversion: { is_first_launch, campaign: 'summer' } });

  await setupAppsflyer();
  // Empties the timers before counting, so that zero calls means none at all and not merely none
  // yet.
  await jest.runAllTimersAsync();

  const install = {
    event: 'Install Attributed',
    properties: { is_first_launch, campaign: 'summer', once: true },
  };
  expect(sent('add')).toEqual(['appsFlyer']);
  expect(sent('track')).toEqual(Array(times).fill(install));
});

test('when attribution fails, it is reported and analytics still follow the user', async () => {
  const { simulator, userStore, setupAppsflyer, sent } = launch();
  simulator.set({ attributionFailure: 'Invalid dev key' });

  await setupAppsflyer();
  userStore.setState({ user: maya });
  // This change leaves the user as it was, so it must not identify anyone: three changes to the
  // store give two calls below.
  userStore.setState({ paymentMethods: [] });
  userStore.setState({ user: { ...maya, role: 'Host' } });

  expect(simulator.calls('monitoring', 'reportError')).toMatchObject([
    { details: { message: 'Invalid dev key' } },
  ]);
  // AppsFlyer is added only after a successful start, while the user listener is set up either
  // way.
  expect(sent('add')).toEqual([]);
  // The role "Swimmer" goes out as "Guest"; only the later change to "Host" is sent as "Host".
  expect(sent('identify')).toMatchObject([
    { userId: '7', traits: { name: 'Maya Lopez', role: 'Guest' } },
    { userId: '7', traits: { role: 'Host' } },
  ]);
});

test('a user and a consent that came before attribution had settled are not lost', async () => {
  const { userStore, setupAppsflyer, askForTrackingConsent, sent } = launch();
  // Both come before setupAppsflyer has called init, so they have to be kept until then.
  userStore.setState({ user: maya });
  await askForTrackingConsent();

  await setupAppsflyer();

  expect(sent('identify')).toMatchObject([{ userId: '7' }]);
  expect(sent('add')).toEqual(['advertisingId', 'appsFlyer']);
});
