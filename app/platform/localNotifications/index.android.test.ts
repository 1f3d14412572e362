const mockSecureStore = new Map<string, string>();
let mockOpeningPress = 'first';

jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => mockSecureStore.get(key) ?? null,
  setItem: (key: string, value: string) => mockSecureStore.set(key, value),
}));
jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener() {},
  addNotificationResponseReceivedListener() {},
  clearLastNotificationResponse() {},
  getLastNotificationResponse: () => ({
    notification: { request: { identifier: mockOpeningPress, trigger: null, content: {} } },
  }),
}));

function pressesAtStart() {
  const listener = jest.fn();
  jest.isolateModules(() => require('./index.android').localNotifications.onForegroundEvent(listener));
  return listener.mock.calls.length;
}

test('the press that opened the app does not come again after the restart into an update', () => {
  expect(pressesAtStart()).toBe(1);
  expect(pressesAtStart()).toBe(0);

  mockOpeningPress = 'second';
  expect(pressesAtStart()).toBe(1);
});
