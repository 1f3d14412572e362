import { appStore } from '@/core/stores/appStore';
import { simulator } from '@/platform/simulator';
import { getUserLocation } from './getUserLocation';
import { askForPermission, checkLocationPermissions } from './locationPermissions';

const NOWHERE = { 'x-geo-lat': null, 'x-geo-long': null };

beforeEach(() => {
  simulator.reset();
  appStore.setState({ userLocation: undefined });
});

test('a refusal is remembered, without a log entry, until the app store is reset', async () => {
  expect(await getUserLocation()).toEqual(NOWHERE);
  expect(simulator.calls('monitoring', 'log')).toEqual([]);

  expect(await askForPermission()).toBe(true);
  expect(await getUserLocation()).toEqual(NOWHERE);

  appStore.getState().reset();
  expect(await getUserLocation()).toEqual({
    'x-geo-lat': expect.any(Number),
    'x-geo-long': expect.any(Number),
  });
});

test('a fix that never comes ends as a logged failure', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  simulator.set({ position: 'no-fix' });
  const position = getUserLocation();
  await jest.runAllTimersAsync();
  jest.useRealTimers();

  expect(await position).toEqual(NOWHERE);
  expect(appStore.getState().userLocation).toEqual({ ...NOWHERE, error: true });
  expect(simulator.calls('monitoring', 'log')).toHaveLength(1);
});

test('a blocked permission is not asked for again', async () => {
  simulator.set({ locationAnswer: 'blocked' });
  expect(await askForPermission()).toBe(false);

  simulator.set({ locationAnswer: 'granted' });
  expect(await askForPermission()).toBe(false);
  expect(await checkLocationPermissions()).toBe('blocked');
});
