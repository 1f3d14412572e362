/*
 * Plays through closing and reopening the app with messages still unsent, against the sandbox
 * marketplace and its faults. `openApp` writes with the modules imported here, while `restart`
 * loads a second set of them, so that what the new app knows of unsent messages has to come from
 * storage. The tests then compare three things: the new app's conversation, the text in storage,
 * and what the marketplace really received.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { restartApp } from '@testing/restartApp';
import { waitFor } from '@testing-library/react-native';
import { connectionStore } from '@/core/graphql/connectionStore';
import { markSessionEnded } from '@/core/lateAnswers/watchSession';
import { handleLogout } from '@/core/session/handleLogout';
import { storage } from '@/platform/storage';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import type { DemoRole } from '../../../../../../sandbox/demoAccounts';
import { addMessage } from '../../../../../../sandbox/messages/addMessage';
import { messagesOf } from '../../../../../../sandbox/messages/Message';
import { addPending, sendPendingMessage } from './sendMessage';

/** The demo guest writes to the demo host. */
async function openApp() {
  const { marketplace, client, fetch } = await connectToSandbox({ as: 'guest' });
  const { world, faults } = marketplace;
  const [guest, host] = [demoUser(world, 'guest'), demoUser(world, 'host')];
  const personId = String(host.id);
  // The sandbox may have messages from the start; `written` leaves out this many and returns those
  // added since.
  const before = messagesOf(world).length;

  // Returns as soon as the message is queued. A test must wait for a visible effect, such as the
  // outage or the stored text, before it goes on.
  const write = (text: string) =>
    sendPendingMessage({ client, personId, onSent() {} }, addPending(personId, text));
  const receive = (text: string) =>
    addMessage(world, { senderId: host.id, receiverId: guest.id, text, at: new Date() });

  /** The app is closed, whatever it was about to do, and opened again. */
  async function restart(as: DemoRole = 'guest') {
    // The old app's sends check whether their session has ended before each further step. Without
    // this they could go on beside the new app's and deliver a text twice.
    markSessionEnded();
    // These are required inside the callback because the imports above belong to the app that was
    // closed and still hold its state.
    const run = restartApp(() => ({
      ...(require('@/core/session/accessToken') as typeof import('@/core/session/accessToken')),
      ...(require('@/core/graphql/connectionStore') as typeof import('@/core/graphql/connectionStore')),
      ...(require('@/core/graphql/GraphQLService') as typeof import('@/core/graphql/GraphQLService')),
      ...(require('@/core/stores/userStore') as typeof import('@/core/stores/userStore')),
      // Loaded later than the rest: unsent messages are kept only if their sender is the user in
      // the store, so that user has to be set first.
      load: () => ({
        ...(require('./conversationStore') as typeof import('./conversationStore')),
        ...(require('./sendUnsentMessages') as typeof import('./sendUnsentMessages')),
      }),
    }));
    await run.setAccessToken({ accessToken: marketplace.signIn(as) });
    await run.userSnapshot.restored;
    // The id must be a string, since it is compared with `senderId` by `===`.
    run.userStore.getState().updateUser({ id: String(demoUser(world, as).id) });
    const newClient = await run.GraphQLService.createGraphQLClient({ region: 'US' });
    const { sendUnsentMessages, getConversation } = run.load();
    // React Native has put its own in place.
    Object.assign(globalThis, { fetch });
    // Resolves when the messages are queued, not when they are delivered, which is why the tests
    // wait for `sendingIds` to empty.
    await sendUnsentMessages(newClient);
    return { connection: run.connectionStore, conversation: () => getConversation(personId) };
  }

  const written = () =>
    messagesOf(world)
      .slice(before)
      .map(({ text }) => text);
  return { faults, write, receive, restart, written };
}

const outage = () => waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));

test('what waits for a connection goes out after a restart, in its order, once there is one', async () => {
  const { faults, write, restart, written } = await openApp();
  faults.cut();
  // 'Hello' is tried and waits for the connection; both 'ok' queue behind it. Two equal texts show
  // that neither is taken for a copy of the other.
  for (const text of ['Hello', 'ok', 'ok']) write(text);
  await outage();

  const { connection, conversation } = await restart();
  // The conversation holds the newest first, the reverse of the order in which they must arrive.
  expect(conversation().messages.map(({ message }) => message)).toEqual(['ok', 'ok', 'Hello']);
  await waitFor(() => expect(connection.getState().status).toBe('unreachable'));
  faults.clear();
  await connection.getState().retry();

  await waitFor(() => expect(conversation().sendingIds).toEqual([]));
  expect(written()).toEqual(['Hello', 'ok', 'ok']);
  // Once nothing is pending, the entry is removed rather than left as an empty object.
  expect(await storage.getItem('unsent-messages')).toBeNull();
});

// The new app first fetches what it missed since the message was written. With 45 newer messages,
// that search has to reach further back to find the 'ok'.
test.each([0, 45])(
  'what got through before the restart is not sent again, %i messages later',
  async (later) => {
    const { faults, write, receive, restart, written } = await openApp();
    // The marketplace stores the message but its answer is lost, so to the phone it looks unsent.
    faults.lose({ operation: 'sendMessage', hangUp: true });
    faults.fail({ operation: 'ping', status: 503 });
    write('ok');
    await outage();
    for (let n = 1; n <= later; n++) receive(`Later ${n}`);

    faults.clear();
    const { conversation } = await restart();
    await waitFor(() => expect(conversation().sendingIds).toEqual([]));
    expect(written().filter((text) => text === 'ok')).toHaveLength(1);
    expect(conversation().failedIds).toEqual([]);
  },
);

test('what the marketplace refused still waits for its writer after a restart', async () => {
  const { faults, write, restart, written } = await openApp();
  faults.fail({ operation: 'sendMessage', times: 1 });
  write('ok');
  // Waits until the failure itself is stored. A restart before that would find a message that
  // merely waits, and would send it.
  await waitFor(async () => expect(await storage.getItem('unsent-messages')).toMatch(/"failedIds":\["/));

  const { conversation } = await restart();
  // The failed id must still name the message that is held, or its writer could not send it again.
  expect(conversation()).toMatchObject({ sendingIds: [], failedIds: [conversation().messages[0]?.id] });
  expect(written()).toEqual([]);
});

test('nothing unsent reaches the next user of the phone, even when a sign-out was cut short', async () => {
  const { faults, write, restart, written } = await openApp();
  faults.cut();
  write('ok');
  await outage();
  const copy = (await storage.getItem('unsent-messages')) ?? '';
  expect(copy).toContain('ok');
  handleLogout();
  await waitFor(async () => expect(await storage.getItem('unsent-messages')).toBeNull());

  // Puts the guest's copy back after the sign-out removed it, as if the app had stopped before the
  // removal.
  await storage.setItem('unsent-messages', copy);
  faults.clear();
  // The host signs in with a working connection, so only the check of the sender keeps the guest's
  // text from being shown and sent.
  const { conversation } = await restart('host');
  expect(conversation().messages).toEqual([]);
  expect(written()).toEqual([]);
});
