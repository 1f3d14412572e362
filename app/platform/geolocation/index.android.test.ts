/*
 * Checks that one and the same refusal reads as "denied" when it is merely looked up, and as
 * "blocked" after a request.
 */
import { geolocation } from './index.android';

const mockPermission = { granted: false, canAskAgain: false };

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => mockPermission,
  requestForegroundPermissionsAsync: async () => mockPermission,
}));

test('only who has just been asked can turn out to have blocked the question', async () => {
  expect(await geolocation.checkPermission()).toBe('denied');
  expect(await geolocation.requestPermission()).toBe('blocked');
});
