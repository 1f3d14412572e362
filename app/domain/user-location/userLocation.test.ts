/*
 * Runs the location functions against a sandbox server and a simulated phone, then reads two
 * results: the place in the Today store and the createProfile mutations sent. Much of the work
 * goes on after the called function has resolved, so the tests poll with waitFor for what should
 * happen and pause with settle before checking that something did not. Stalled or failing geocoder
 * calls bring about the late and missing answers.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { waitFor } from '@testing-library/react-native';
import { setGhostUserStatus } from '@/core/session/ghostUser';
import { handleLogout } from '@/core/session/handleLogout';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { geolocation } from '@/platform/geolocation';
import type { LocationPermission } from '@/platform/geolocation/types';
import { simulator } from '@/platform/simulator';
import { checkUserLocationStatus } from './checkUserLocationStatus';
import { getCurrentPosition } from './getCurrentPosition';
import { settleForPostalCode } from './settleForPostalCode';
import { storePostalCode } from './storePostalCode';

const SANTA_MONICA = { latitude: 34.03, longitude: -118.49 };
const AUSTIN = { latitude: 30.27, longitude: -97.74, address: 'Austin, TX' };

const place = () => useTodayTabStore.getState().location;
/**
 * Real time for work that nobody awaits. Without it, an assertion that nothing was sent could pass
 * too early.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 100));

type Start = { zipcode?: string; permission: LocationPermission; position?: 'no-fix' };

/**
 * Signs in and sets up the phone before the code under test runs. Without a zipcode the profile's
 * is cleared to null, and without a position the phone is in Santa Monica.
 */
async function start({ zipcode, permission, position }: Start) {
  const sandbox = await connectToSandbox({ as: 'guest' });
  userStore.getState().updateUser({ zipcode: zipcode ?? null });
  simulator.set({ locationPermission: permission, position: position ?? SANTA_MONICA });
  return sandbox;
}

// With the permission, the phone's position wins over the postal code 90026. The code 00000 is
// refused by the geocoder, so the guest is asked although the permission is there.
test.each([
  ['a postal code and the permission', '90026', 'granted', false, 'Santa Monica, CA'],
  ['a postal code alone', '90026', 'denied', true, undefined],
  ['a postal code that does not exist', '00000', 'granted', true, undefined],
  ['nothing', undefined, 'blocked', true, undefined],
  ['the permission alone', undefined, 'granted', false, 'Santa Monica, CA'],
] as const)('with %s', async (_what, zipcode, permission, promptUser, address) => {
  const { sent } = await start({ zipcode, permission });
  expect(await checkUserLocationStatus()).toEqual({ promptUser, locationPermission: permission });
  await settle();
  await waitFor(() => expect(place()?.address).toBe(address));
  // Only the last row sends a mutation: a profile that has a postal code gets no source, and so
  // keeps its own.
  await waitFor(() => expect(sent('createProfile')).toHaveLength(address && !zipcode ? 1 : 0));
});

// The stored position ends the check before the permission is read, which is why the answer says
// "granted" on a blocked phone.
test('a known place is enough, whatever the permission', async () => {
  const { fetch } = await start({ permission: 'blocked' });
  // Forgets the calls made during the start, so that only those of the check count.
  fetch.mockClear();
  useTodayTabStore.getState().setLocation(AUSTIN);
  expect(await checkUserLocationStatus()).toEqual({ promptUser: false, locationPermission: 'granted' });
  expect(fetch).not.toHaveBeenCalled();
});

// Both addresses fail hasHomePlace: one is empty, the other names a city far more than 60 miles
// from Austin. The position itself is kept and only its name is looked up.
test.each([
  ['without a name', ''],
  ['that an earlier version named', 'Los Angeles, CA'],
])('a place %s is looked up again, and nobody is asked for it', async (_what, address) => {
  const { sent } = await start({ permission: 'denied', zipcode: '94110' });
  useTodayTabStore.getState().setLocation({ ...AUSTIN, address });
  expect(await checkUserLocationStatus()).toMatchObject({ promptUser: false });
  await waitFor(() => expect(place()).toEqual(AUSTIN));
  expect(sent('createProfile')).toEqual([]);
});

// The check starts settleForPostalCode without awaiting it and throws the error on, so the
// rejection and the new place are both expected.
test('where the phone cannot tell its permission, the postal code gives the place', async () => {
  await start({ zipcode: '94110', permission: 'granted' });
  jest.spyOn(geolocation, 'checkPermission').mockRejectedValueOnce(new Error('No such permission'));
  await expect(checkUserLocationStatus()).rejects.toThrow('No such permission');
  await waitFor(() => expect(place()?.address).toBe('San Francisco, CA'));
});

test('a geocoder that does not answer keeps nobody waiting, and asks nothing of who has agreed', async () => {
  await start({ zipcode: '90026', permission: 'granted' });
  // Faked before the check starts, so that its 4000 ms limit runs on this clock. Microtasks stay
  // real, or promises would not move on.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // Settles only when aborted, like a connection that stays open without an answer.
  const hangUp = (_address: string, { signal }: { signal: AbortSignal }) =>
    new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('aborted'))));
  Object.assign(globalThis, { fetch: hangUp });
  const status = checkUserLocationStatus();
  // 100 ms past the limit, where the race yields isRefused: false.
  await jest.advanceTimersByTimeAsync(4100);
  jest.useRealTimers();
  expect(await status).toEqual({ promptUser: false, locationPermission: 'granted' });
});

test('a geocoder that cannot be reached has refused no postal code', async () => {
  const { marketplace } = await start({ zipcode: '90026', permission: 'granted' });
  // One failure is enough for the postal code's check. It is a failure of the service, not a
  // refusal, so the guest isn't asked.
  marketplace.faults.fail({ operation: 'geocode', times: 1 });
  expect(await checkUserLocationStatus()).toEqual({ promptUser: false, locationPermission: 'granted' });
});

// With no position, findPhone falls back on settleForPostalCode, which does nothing for a profile
// without a postal code.
test.each([
  ["the postal code's place", '94110', 'San Francisco, CA'],
  ['no place', undefined, undefined],
])('a phone that is not found leaves Home %s', async (_what, zipcode, address) => {
  await start({ zipcode, permission: 'granted', position: 'no-fix' });
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  getCurrentPosition('GEOLOCATION');
  // Well past the 10 seconds that the phone is given to find itself.
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  await settle();
  await waitFor(() => expect(place()?.address).toBe(address));
});

// Three calls for one position: a failed lookup stores it unnamed and leaves the profile alone, a
// good one updates the profile, and a repeat finds the code unchanged.
test('the profile learns a new postal code, and only a found one', async () => {
  const { marketplace, sent } = await start({ zipcode: '94110', permission: 'granted' });
  const [user] = marketplace.world.users;
  const { latitude: lat, longitude: lng } = SANTA_MONICA;

  marketplace.faults.fail({ operation: 'geocode', times: 1 });
  await storePostalCode({ lat, lng }, 'GEOLOCATION');
  expect(place()).toEqual({ ...SANTA_MONICA, address: '' });
  expect(sent('createProfile')).toEqual([]);

  await storePostalCode({ lat, lng }, 'USER_INPUT');
  // The profile is updated in the background, so the new code may come after storePostalCode has
  // resolved.
  await waitFor(() => expect(userStore.getState().user?.zipcode).toMatch(/^904\d\d$/));
  expect(user).toMatchObject({
    postalCode: userStore.getState().user?.zipcode,
    postalCodeSource: 'USER_INPUT',
  });

  await storePostalCode({ lat, lng }, 'GEOLOCATION');
  await settle();
  // Still the one mutation from the second call.
  expect(sent('createProfile')).toHaveLength(1);
});

// The profile has no postal code, so the check passes a source and only the support status holds
// the mutation back.
test("in a support sign-in, Home follows the helper's phone, and the customer's profile doesn't", async () => {
  const { sent } = await start({ permission: 'granted' });
  await setGhostUserStatus(true);
  await checkUserLocationStatus();
  await waitFor(() => expect(place()?.address).toBe('Santa Monica, CA'));
  await settle();
  // Reset after the pause, since updateProfile reads the status late, and before the assertion, so
  // that a failure there leaves it off.
  await setGhostUserStatus(false);
  expect(sent('createProfile')).toEqual([]);
});

test('a position that comes after the guest has chosen a place changes nothing', async () => {
  await start({ permission: 'granted' });
  // The request begins within this call, so the place set on the next line already makes it late.
  getCurrentPosition('GEOLOCATION');
  useTodayTabStore.getState().setLocation(AUSTIN);
  await settle();
  expect(place()).toEqual(AUSTIN);
});

// The stall holds the lookup open while the guest acts; clearing it lets the answer in, too late
// to touch the place or the profile.
test.each([
  ['chosen a place', () => useTodayTabStore.getState().setLocation(AUSTIN), AUSTIN],
  ['signed out', handleLogout, undefined],
])('an address that comes after the guest has %s changes nothing', async (_what, change, expected) => {
  const { marketplace, sent } = await start({ permission: 'granted' });
  marketplace.faults.stall({ operation: 'geocode' });
  const storing = storePostalCode({ lat: SANTA_MONICA.latitude, lng: SANTA_MONICA.longitude }, 'GEOLOCATION');
  await settle();
  change();
  marketplace.faults.clear();
  await storing;
  await settle();
  expect(place()).toEqual(expected);
  expect(sent('createProfile')).toEqual([]);
});

// The same race for settleForPostalCode, whose own request also begins before it asks the
// geocoder.
test("a postal code's place that comes after the guest has chosen another changes nothing", async () => {
  const { marketplace } = await start({ zipcode: '94110', permission: 'granted' });
  marketplace.faults.stall({ operation: 'geocode' });
  const settling = settleForPostalCode();
  await settle();
  useTodayTabStore.getState().setLocation(AUSTIN);
  marketplace.faults.clear();
  await settling;
  expect(place()).toEqual(AUSTIN);
});
