/*
 * Pins down the weekly limit of the notification prompt against a stopped clock. The table covers
 * the edge of the week and records that are missing or unreadable, and the last test covers saving
 * and a storage that fails.
 */
import { renderHook } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { useLimitedNotificationPermissionRequest } from './useLimitedNotificationPermissionRequest';

/**
 * Written out here on purpose of the test: a changed key would lose the records already on phones.
 */
const KEY = 'PostBookingNotificationPopupShownAt';
const NOW = Date.parse('2027-06-21T19:00:00.250Z');
/**
 * A record made the given number of milliseconds before now.
 */
const ago = (ms: number) => new Date(NOW - ms).toISOString();

const request = () => renderHook(useLimitedNotificationPermissionRequest).result.current;
const mayShow = () => request().canShownNotificationPermissionRequest();
const save = () => request().saveNotificationPermissionRequestShownTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));

// A week is 604,800,000 ms, and exactly that much is still too soon. "yesterday" parses to NaN,
// which is greater than nothing, so the prompt stays away.
test.each([
  ['never shown', undefined, true],
  ['shown exactly a week ago', ago(604_800_000), false],
  ['shown a moment more than a week ago', ago(604_800_001), true],
  ['an unreadable record', 'yesterday', false],
])('%s', async (_when, stored, expected) => {
  await (stored ? storage.setItem(KEY, stored) : storage.removeItem(KEY));
  expect(await mayShow()).toBe(expected);
});

test('a showing counts from now, and a store that fails keeps the prompt away', async () => {
  await save();
  expect(await storage.getItem(KEY)).toBe('2027-06-21T19:00:00.250Z');
  const failure = new Error('The disk is full');
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(failure);
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(failure);
  expect(await mayShow()).toBe(false);
  await expect(save()).resolves.toBeUndefined();
});
