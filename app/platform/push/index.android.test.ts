/*
 * Checks the Android push module against one pretend phone, `mockPhone`, which the mocked Firebase
 * and Expo modules read at each call. Tests steer it by changing its fields, and nothing puts them
 * back, so their order matters.
 */
import { push } from './index.android';

/**
 * The name must begin with "mock": Jest lifts the mock factories above this line and lets them
 * refer only to such outer variables.
 */
const mockPhone = {
  isSetUp: true,
  permission: { granted: false, canAskAgain: true },
  answer: { granted: true, canAskAgain: true },
  token: 'phone' as string | undefined,
};

jest.mock('@react-native-firebase/app', () => ({ getApps: () => (mockPhone.isSetUp ? [{}] : []) }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging() {
    // This throws so that the last test fails if the module asks for messaging without first
    // looking for an app.
    if (!mockPhone.isSetUp) throw new Error("No Firebase App '[DEFAULT]' has been created");
    return mockPhone;
  },
  getToken: async (phone: typeof mockPhone) => phone.token,
  async deleteToken(phone: typeof mockPhone) {
    phone.token = undefined;
  },
  setBackgroundMessageHandler() {},
}));
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => mockPhone.permission,
  requestPermissionsAsync: async () => mockPhone.answer,
}));

test.each([
  [{ granted: true, canAskAgain: true }, 'authorized'],
  [{ granted: true, canAskAgain: false }, 'authorized'],
  [{ granted: false, canAskAgain: true }, 'not-determined'],
  [{ granted: false, canAskAgain: false }, 'denied'],
])('the permission %j counts as %s', async (permission, expected) => {
  mockPhone.permission = permission;
  expect(await push.checkPermission()).toBe(expected);
  mockPhone.answer = permission;
  expect(await push.requestPermission()).toBe(expected);
});

test('the phone gives its token until that is deleted', async () => {
  expect(await push.getToken()).toBe('phone');
  await push.deleteToken();
  expect(mockPhone.token).toBeUndefined();
});

// `isSetUp` stays false from here on, so a test that needs Firebase belongs above this one.
test('a build without Firebase has no token, and nothing to delete', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  mockPhone.isSetUp = false;
  expect(await push.getToken()).toBeNull();
  await push.deleteToken();
  push.ignoreBackgroundMessages();
});
