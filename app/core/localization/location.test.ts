/*
 * Follows the position that requests carry through refusal, failure and return to the app. The
 * position lives in `appStore`, and the simulator decides what the phone answers. Whether the
 * phone is asked again depends on what is stored, so several tests count calls or change the
 * phone's answer between two requests.
 */
import { comeToFront } from '@testing/comeToFront';
import { appStore } from '@/core/stores/appStore';
import { geolocation } from '@/platform/geolocation';
import { simulator } from '@/platform/simulator';
import { getUserLocation } from './getUserLocation';
import { askForPermission, checkLocationPermissions } from './locationPermissions';

const NOWHERE = { 'x-geo-lat': null, 'x-geo-long': null };

// A position left in the store would be served without asking the phone, and the next test would
// never reach its own case.
beforeEach(() => {
  simulator.reset();
  appStore.setState({ userLocation: undefined });
});

test.each([
  ['asked', askForPermission],
  ['sent to the settings', checkLocationPermissions],
])('a refusal is remembered, without a log entry, until who is %s agrees', async (_how, look) => {
  expect(await getUserLocation()).toEqual(NOWHERE);
  expect(simulator.calls('monitoring', 'log')).toEqual([]);

  // The spy starts after the first refusal, so it counts only the later requests.
  const ask = jest.spyOn(geolocation, 'getCurrentPosition');
  simulator.set({ locationPermission: 'blocked' });
  await look();
  expect(await getUserLocation()).toEqual(NOWHERE);
  // A refusal is stored as a location with null coordinates. That is still a stored value, so the
  // request is answered without the phone.
  expect(ask).not.toHaveBeenCalled();

  simulator.set({ locationPermission: 'granted' });
  await look();
  const found = { 'x-geo-lat': expect.any(Number), 'x-geo-long': expect.any(Number) };
  expect(await getUserLocation()).toEqual(found);
  // A second look with the permission granted must not throw away the position just found, hence
  // one call in all.
  await look();
  expect(await getUserLocation()).toEqual(found);
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockRestore();
});

test('a fix that never comes ends as a logged failure', async () => {
  // The fake clock has to be in place before the request, which sets its timer at once. Microtasks
  // stay real.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  simulator.set({ position: 'no-fix' });
  const position = getUserLocation();
  await jest.runAllTimersAsync();
  jest.useRealTimers();

  expect(await position).toEqual(NOWHERE);
  expect(appStore.getState().userLocation).toEqual({ ...NOWHERE, error: true });
  // The one entry comes from the error callback; running out of waiting time alone logs nothing.
  expect(simulator.calls('monitoring', 'log')).toHaveLength(1);
});

test('at a return the phone is asked anew, and the former position serves until it answers, or if it never does', async () => {
  const told = async () => Object.values(await getUserLocation());
  simulator.set({ position: { latitude: 34, longitude: -118 } });
  expect(await told()).toEqual([34, -118]);

  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  simulator.set({ position: 'no-fix' });
  await comeToFront();
  // No timer has been run yet: with a position in the store, the request doesn't wait for the new
  // answer.
  expect(await told()).toEqual([34, -118]);
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  // The failed attempt has ended by now, and an error doesn't replace a good position.
  expect(await told()).toEqual([34, -118]);

  simulator.set({ position: { latitude: 32, longitude: -117 } });
  await comeToFront();
  expect(await told()).toEqual([32, -117]);
});

test('a blocked permission is not asked for again', async () => {
  simulator.set({ locationAnswer: 'blocked' });
  expect(await askForPermission()).toBe(false);

  // The simulated person would now agree, but the earlier block stands, so the answer is still no.
  simulator.set({ locationAnswer: 'granted' });
  expect(await askForPermission()).toBe(false);
  expect(await checkLocationPermissions()).toBe('blocked');
});
