// Alone: what it starts goes on for as long as the app lives.
import { connectToSandbox } from '@testing/connectToSandbox';
import { waitFor } from '@testing-library/react-native';
import { connectionStore } from '@/core/graphql/connectionStore';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { monitoring } from '@/platform/monitoring';
import { simulator } from '@/platform/simulator';
import type { Marketplace } from '../../../sandbox/marketplace';
import { messagesOf } from '../../../sandbox/messages/Message';
import { initPusher } from './initPusher';
import { pusherRn } from './pusher';
import { realtimeOptions } from './realtimeOptions';
import { refreshUnread } from './refreshUnread';

/**
 * Waits until the signed-in user's chat channel is among the recorded subscriptions, and returns
 * the user's id. The user must be in the store already: the id is read once, and without one the
 * wait would be for `private-chat.NaN`.
 */
async function awaitChatChannel() {
  const id = Number(userStore.getState().user?.id);
  const subscribed = () => simulator.calls('realtime', 'subscribed').map(({ details }) => details);
  await waitFor(() => expect(subscribed()).toContain(`private-chat.${id}`));
  return id;
}

/**
 * Publishes a message and tells whether it raised the flag. The flag is lowered first, so that an
 * earlier message cannot account for it, and read straight after, which needs the delivery to be
 * synchronous.
 */
function marksUnread({ channels }: Marketplace, to: number, from: number) {
  appStore.getState().setHasUnreadMessages(false);
  channels.publish(`private-chat.${to}`, 'message.created', { message: { user: { id: from } } });
  return appStore.getState().hasUnreadMessages;
}

// Once for all tests: it follows the user store from here on, so a change of user below reaches
// it, and another call would return at once.
beforeAll(initPusher);
afterEach(() => jest.restoreAllMocks());

test("only the other party's message raises the unread flag", async () => {
  const { marketplace } = await connectToSandbox({ as: 'guest' });
  const guest = await awaitChatChannel();

  expect(marksUnread(marketplace, guest, guest)).toBe(false);
  expect(marksUnread(marketplace, guest, 99)).toBe(true);
});

test('an answer from before the message leaves it unread, and the badge as it is', async () => {
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  const guest = await awaitChatChannel();
  // With all messages read, the marketplace has nothing unread to answer with.
  for (const message of messagesOf(marketplace.world)) message.readAt ??= message.at;
  await refreshUser(client);
  const cleared = simulator.calls('badge').length;
  // Without a badge call so far, the equal count at the end would prove little.
  expect(cleared).toBeGreaterThan(0);
  const query = client.query.bind(client);
  // The message comes in after the marketplace has answered and before the app gets that answer,
  // which knows nothing of it and must not lower the flag.
  jest.spyOn(client, 'query').mockImplementationOnce(async (options) => {
    const answer = await query(options);
    marksUnread(marketplace, guest, 99);
    return answer as never;
  });

  await refreshUser(client);

  expect(appStore.getState().hasUnreadMessages).toBe(true);
  expect(simulator.calls('badge')).toHaveLength(cleared);
});

test('after a failed first connect, messages arrive once the connection is up', async () => {
  // Only the first attempt fails. The failure is caught and the channel taken all the same, so the
  // later `connect` is enough to join it.
  jest.spyOn(pusherRn, 'connect').mockRejectedValueOnce(new Error('offline'));
  const { marketplace } = await connectToSandbox({ as: 'guest' });
  expect(pusherRn.connectionState).toBe('DISCONNECTED');

  await pusherRn.connect();

  expect(marksUnread(marketplace, await awaitChatChannel(), 99)).toBe(true);
});

test.each([
  ['connected', () => {}],
  ['disconnected', () => pusherRn.disconnect()],
])(
  "after signing out while %s, the next user hears their channel and not the former's",
  async (_, before) => {
    const { marketplace, client } = await connectToSandbox({ as: 'guest' });
    const guest = await awaitChatChannel();
    // Spied on only now, after the guest's connection has initialized the client; the host's has
    // to reuse that.
    const init = jest.spyOn(pusherRn, 'init');
    await before();

    handleLogout();
    await waitFor(() => expect(pusherRn.connectionState).toBe('DISCONNECTED'));
    await setAccessToken({ accessToken: marketplace.signIn('host') });
    await refreshUser(client);
    const host = await awaitChatChannel();

    expect(marksUnread(marketplace, guest, 99)).toBe(false);
    expect(marksUnread(marketplace, host, 99)).toBe(true);
    expect(init).not.toHaveBeenCalled();
  },
);

test('a channel that an outage kept from being signed is taken as soon as that is over', async () => {
  const { marketplace } = await connectToSandbox({ as: 'guest' });
  await awaitChatChannel();
  await pusherRn.disconnect();
  const before = simulator.calls('realtime', 'subscribed').length;
  marketplace.faults.fail({ status: 503 });
  // The connection can come up, but the channel's signature is asked of the marketplace, which is
  // failing.
  await pusherRn.connect();
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));

  marketplace.faults.clear();
  await connectionStore.getState().retry();
  // Exactly one more: the failed channel is taken again, while `connectAnew` leaves a standing
  // connection alone.
  const isTaken = () => expect(simulator.calls('realtime', 'subscribed')).toHaveLength(before + 1);
  await waitFor(isTaken);
});

test('what could not be asked during an outage is asked after it, though realtime has stayed connected', async () => {
  const { marketplace } = await connectToSandbox({ as: 'guest' });
  await awaitChatChannel();
  for (const message of messagesOf(marketplace.world)) message.readAt ??= message.at;
  // At odds with the messages, which are all read, so a new answer from the marketplace has to
  // lower it.
  appStore.getState().setHasUnreadMessages(true);
  marketplace.faults.fail({ status: 503 });
  await refreshUnread();
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));

  marketplace.faults.clear();
  // Realtime was not interrupted, so no new `subscribed` event asks again; the callback given to
  // `onReconnect` does.
  await connectionStore.getState().retry();
  await waitFor(() => expect(appStore.getState().hasUnreadMessages).toBe(false));
});

test('of twelve connection errors the first and the eleventh are sent', () => {
  const log = jest.spyOn(monitoring, 'log');
  for (let n = 0; n < 12; n++) realtimeOptions.onError('Lost', 1006, 'java.net.SocketException: reset');

  // Occurrences 2 to 10 and 12 must be absent, as the array has to have exactly these two entries.
  // The class is the text before the colon.
  expect(log.mock.calls.map(([, , attributes]) => attributes)).toMatchObject([
    { occurrence: 1, errorClass: 'java.net.SocketException' },
    { occurrence: 11 },
  ]);
});
