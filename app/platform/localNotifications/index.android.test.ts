import type { LocalNotificationEvent } from './types';

type Response = { notification: ReturnType<typeof notification> };
type Handler = { handleNotification(shown: object): Promise<{ shouldShowBanner: boolean }> };

const PUSH = { type: 'push' };

/**
 * Nothing empties this between tests or runs, so a press needs an identifier that no earlier test
 * has used, or it counts as already delivered.
 */
const mockSecureStore = new Map<string, string>();
/** The native half, which outlives a restart of the scripts. */
const mockKit = {
  lastPress: null as Response | null,
  shade: ['Daniel: See you at the pool'],
  importances: {} as Record<string, number>,
  press: (_response: Response) => {},
  receive: (_notification: object) => {},
  handler: undefined as Handler | undefined,
};

jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => mockSecureStore.get(key) ?? null,
  setItem: (key: string, value: string) => mockSecureStore.set(key, value),
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: { DEFAULT: 3, HIGH: 4 },
  addNotificationReceivedListener(listener: typeof mockKit.receive) {
    mockKit.receive = listener;
  },
  addNotificationResponseReceivedListener(listener: typeof mockKit.press) {
    mockKit.press = listener;
  },
  clearLastNotificationResponse() {
    mockKit.lastPress = null;
  },
  async dismissAllNotificationsAsync() {
    mockKit.shade = [];
  },
  getLastNotificationResponse: () => mockKit.lastPress,
  scheduleNotificationAsync: async () => {},
  async setNotificationChannelAsync(id: string, { importance }: { importance: number }) {
    mockKit.importances[id] = importance;
  },
  setNotificationHandler(handler: Handler) {
    mockKit.handler = handler;
  },
}));

function notification(identifier: string, trigger: object | null = null) {
  return { request: { identifier, trigger, content: { data: { url: `lagunex://${identifier}` } } } };
}

function press(pressed: ReturnType<typeof notification>) {
  // Stored before the listener is told, because a press that is heard gets cleared during that
  // call. In the other order it would be left behind and look unheard.
  mockKit.lastPress = { notification: pressed };
  mockKit.press(mockKit.lastPress);
}

/** A run of the app's scripts, and what it hears. */
function start() {
  const heard: string[] = [];
  const tell = ({ type, detail }: LocalNotificationEvent) =>
    heard.push(`${type} ${detail.notification?.data?.url}`);
  let kit = {} as typeof import('./index.android');
  // A registry of its own gives the module no listeners and no remembered presses, so what it
  // still knows must come from the secure store.
  jest.isolateModules(() => {
    kit = require('./index.android');
  });
  const { localNotifications } = kit;
  return { heard, localNotifications, listen: () => localNotifications.onForegroundEvent(tell) };
}

test.each([
  ['one of the app', null],
  ['a push', PUSH],
])(
  'the press on %s that opened the app comes once, also after the restart into an update',
  (name, trigger) => {
    const opening = { notification: notification(name, trigger) };
    mockKit.lastPress = opening;
    const first = start();
    first.listen();
    expect(first.heard).toEqual([`press lagunex://${name}`]);

    // The first run cleared the press, so it is put back as the kit would repeat it. The
    // identifier in the secure store is then what keeps it from being told again.
    mockKit.lastPress = opening;
    const second = start();
    second.listen();
    expect(second.heard).toEqual([]);
  },
);

test('a press that nobody hears waits for the next listener', () => {
  const { heard, listen } = start();
  const stop = listen();
  press(notification('heard'));
  stop();
  // With no listener left, the module returns before clearing, and the press stays in lastPress
  // until listen() asks for it.
  press(notification('waiting'));
  expect(heard).toEqual(['press lagunex://heard']);

  listen();
  expect(heard).toEqual(['press lagunex://heard', 'press lagunex://waiting']);
});

test('while the app is open, its own notifications are shown and reported, and pushes are not', async () => {
  const { heard, listen, localNotifications } = start();
  listen();
  // Displaying is what sets the notification handler. Without this call, handler would be
  // undefined and no banner could be asked about.
  await localNotifications.display({ title: 'Hi', body: 'There', data: {}, channelId: 'updates' });

  const shown = [];
  // A trigger that has a channel but no type counts as the app's own, while the type "push" rules
  // the other out.
  for (const arrived of [notification('own', { channelId: 'updates' }), notification('push', PUSH)]) {
    mockKit.receive(arrived);
    shown.push((await mockKit.handler?.handleNotification(arrived))?.shouldShowBanner);
  }
  expect(heard).toEqual(['delivered lagunex://own']);
  expect(shown).toEqual([true, false]);
});

test('only a channel of high importance shows a banner', async () => {
  const { localNotifications } = start();
  await localNotifications.createChannel({ id: 'chat', name: 'Chat', importance: 'high' });
  await localNotifications.createChannel({ id: 'updates', name: 'Updates', importance: 'default' });
  expect(mockKit.importances).toEqual({ chat: 4, updates: 3 });
});

test('dismissing leaves the shade empty', async () => {
  await start().localNotifications.dismissAll();
  expect(mockKit.shade).toEqual([]);
});
