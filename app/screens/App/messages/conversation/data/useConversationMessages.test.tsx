/*
 * Runs the conversation hooks in a bare chat screen against a sandbox marketplace, and compares
 * what shows with what that marketplace holds. `openChat` draws the app, opens one conversation
 * and resolves once realtime is subscribed and the first load is over. The tests then write as the
 * other person, press the buttons or bring on faults. Most end by matching `shown()` with the tail
 * of `held()`, which a gap, a double or a wrong order would break. The realtime connection is
 * shared by the whole file: it starts before the first test and stops after the last.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { TIME_SHOW_ALERT } from '@/core/constants';
import { delay } from '@/core/delay';
import { connectionStore } from '@/core/graphql/connectionStore';
import { initPusher } from '@/core/realtime/initPusher';
import { pusherRn } from '@/core/realtime/pusher';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { simulator } from '@/platform/simulator';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import type { DemoRole } from '../../../../../../sandbox/demoAccounts';
import type { Faults } from '../../../../../../sandbox/engine/Faults';
import type { Marketplace } from '../../../../../../sandbox/marketplace';
import { addMessage } from '../../../../../../sandbox/messages/addMessage';
import { messagesOf } from '../../../../../../sandbox/messages/Message';
import { publishMessageNews } from '../../../../../../sandbox/messages/messageNews';
import { isPending } from './reconcileMessages';
import { useConversationMessages } from './useConversationMessages';
import { useSendMessage } from './useSendMessage';

type Routes = { Chat: { personId: number }; Other: undefined };

const Stack = createNativeStackNavigator<Routes>();

const Button = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Text role="button" onPress={onPress}>
    {title}
  </Text>
);

/** The least that makes a conversation: what was written, oldest first, and a way to write. */
function Chat({ route }: { route: { params: Routes['Chat'] } }) {
  const otherParticipantId = String(route.params.personId);
  const conversation = useConversationMessages({ otherParticipantId });
  useRealtimeResync(conversation.resyncConversation);
  const { send, retry, failedIds, isSending } = useSendMessage({ otherParticipantId });
  const { setShouldLoadMoreOnEndReached, onEndReached } = conversation;
  // The hook gives the newest message first, so the flattened days are turned round to match the
  // order of `held()`.
  const messages = conversation.messagesByDay.flatMap(({ data }) => data).reverse();

  // Arming comes first: `onEndReached` returns without loading unless a drag has been noted since
  // the last load.
  const drag = () => {
    setShouldLoadMoreOnEndReached(true);
    onEndReached();
  };
  return (
    <>
      <Text accessibilityLabel="Messages">{JSON.stringify(messages.map(({ message }) => message))}</Text>
      <Text>
        {conversation.loadingConversation || isSending || messages.some(isPending) ? 'Busy' : 'Quiet'}
      </Text>
      <Button title="Say ok" onPress={() => send(' ok ')} />
      <Button title="See older" onPress={drag} />
      {failedIds.map((id) => (
        <Button key={id} title="Send again" onPress={() => retry(id)} />
      ))}
    </>
  );
}

async function openChat(
  as: DemoRole,
  findPerson: (marketplace: Marketplace) => number,
  options?: { isTerse: boolean },
) {
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="Other">{() => null}</Stack.Screen>
      <Stack.Screen name="Chat" component={Chat} />
    </Stack.Navigator>,
    { as, ...options },
  );
  const { marketplace } = app;
  const user = demoUser(marketplace.world, as);
  const personId = findPerson(marketplace);
  const navigation = app.navigation as unknown as { navigate(name: string, params?: object): void };
  const open = (id = personId) => act(() => navigation.navigate('Chat', { personId: id }));

  // Both ends have to be one of the two people. With user 7 and person 3, a message from 3 to 7 or
  // from 7 to 3 stays, and one from 3 to 9 is dropped.
  const held = (id = personId) =>
    messagesOf(marketplace.world).filter(({ senderId, receiverId }) =>
      [senderId, receiverId].every((each) => each === id || each === user.id),
    );
  // Stores the message before it is published, as a server would, so a load that starts afterwards
  // finds it too. While realtime is disconnected the message is just stored, and has to be fetched
  // later.
  const write = (text: string, senderId = personId) => {
    addMessage(marketplace.world, { senderId, receiverId: user.id, text, at: new Date() });
    act(() =>
      publishMessageNews(marketplace.world, '', (channel, event, data) =>
        marketplace.channels.publish(channel, event, data),
      ),
    );
  };
  await open();
  // A message published before the subscription stands would not be heard, so no test may write
  // until then.
  await waitFor(() =>
    expect(simulator.calls('realtime', 'subscribed').map(({ details }) => details)).toContain(
      `private-chat.${user.id}`,
    ),
  );
  // 'Quiet' means that nothing loads, nothing is being sent and no message is pending. Later waits
  // for it rely on the same three conditions.
  await screen.findByText('Quiet');
  return { ...app, open, held, write, leave: () => act(() => navigation.navigate('Other')) };
}

/**
 * Reads the texts back from the JSON that `Chat` draws, so doubles and order survive. It throws
 * when no conversation is on the screen.
 */
const shown = (): string[] => JSON.parse(String(screen.getByLabelText('Messages').props.children));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const textsOf = (messages: { text: string }[]) => messages.map(({ text }) => text);

const host = ({ world }: Marketplace) => demoUser(world, 'host').id;

/** Of 2,000 messages. */
function oldFriend({ world }: Marketplace) {
  // Counts the messages by sender and picks whoever wrote the most. With counts of 900 for the
  // host, 40 for person 4 and 6 for person 5, the host is taken out and 4 is the answer. Without
  // any other sender it is 0.
  const written = new Map<number, number>();
  for (const { senderId } of messagesOf(world)) written.set(senderId, (written.get(senderId) ?? 0) + 1);
  // The host writes too, and must not be chosen as the person to talk to.
  written.delete(host({ world } as Marketplace));
  return [...written].sort(([, one], [, other]) => other - one)[0]?.[0] ?? 0;
}

// Alone: another file's channels would be taken for its own.
beforeAll(() => {
  // The read receipt looks at this value: under 'background' it would be held back as owed.
  AppState.currentState = 'active';
  initPusher();
  pusherConnection.start();
});
afterAll(() => pusherConnection.stop());

test('what both write, in quick turns, shows once and in order', async () => {
  const { held, write } = await openChat('guest', host);
  // A first page holds 20 messages.
  expect(shown()).toEqual(textsOf(held()).slice(-20));

  press('Say ok');
  press('Say ok');
  // No wait comes before this: both texts have to show at once, ahead of any answer from the
  // server.
  expect(shown().slice(-2)).toEqual(['ok', 'ok']);
  write('Is it?');
  await screen.findByText('Quiet');

  // Sorted, since the reply may be stored before, between or after the two others. The next check
  // settles the order, by comparing with the marketplace.
  expect(shown().slice(-3).sort()).toEqual(['Is it?', 'ok', 'ok']);
  expect(shown()).toEqual(textsOf(held()).slice(-shown().length));
});

test('a message that the server gives back is sent, although it does not call that a success', async () => {
  const { held, marketplace } = await openChat('guest', host, { isTerse: true });
  // Its echo does not come.
  jest.spyOn(marketplace.channels, 'publish').mockImplementation(() => {});
  press('Say ok');
  await screen.findByText('Quiet');
  // With the echo silenced, the answer to the mutation alone can settle the message. Taking it for
  // a failure would bring up this button.
  expect(screen.queryByRole('button', { name: 'Send again' })).toBeNull();
  expect(shown().slice(-1)).toEqual(textsOf(held()).slice(-1));
});

test('after a lost connection, what was missed is put in its place, however much it is', async () => {
  const { held, write } = await openChat('guest', host);
  pusherConnection.handleNetworkChange(false);
  await act(() => pusherRn.disconnect());
  // 45 is more than two pages of 20, so catching up with just the newest page would leave a gap
  // below what was known before.
  for (let n = 1; n <= 45; n++) write(`Missed ${n}`);
  expect(shown()).not.toContain('Missed 1');

  act(() => pusherConnection.handleNetworkChange(true));
  // Written while the connection is coming back, so it may arrive both live and with the catch-up.
  // It still has to show once.
  write('Back?');

  await waitFor(() => expect(shown()).toContain('Missed 1'));
  expect(shown()).toEqual(textsOf(held()).slice(-shown().length));
  // The outage accounts for 45 messages and 'Back?' for one more. Anything above 46 shows that
  // messages known from before are still there.
  expect(shown().length).toBeGreaterThan(46);
});

test('what was missed counts as read once it shows', async () => {
  const { held, write } = await openChat('guest', host);
  pusherConnection.handleNetworkChange(false);
  await act(() => pusherRn.disconnect());
  write('Missed');
  // Nothing has been received yet, so no receipt can have gone out.
  expect(held().at(-1)?.readAt).toBeNull();

  act(() => pusherConnection.handleNetworkChange(true));
  // No live event brings this message. The receipt has to come from the resync, which finds the
  // newest message of the other person unread.
  await waitFor(() => expect(held().at(-1)?.readAt).not.toBeNull());
  expect(shown().at(-1)).toBe('Missed');
});

test('older pages join without a gap or a double while messages come in', async () => {
  const { held, write, marketplace } = await openChat('host', oldFriend);
  // They move all that is known down by more than a page.
  for (let n = 1; n <= 25; n++) write(`New ${n}`);
  // Holds the older page back for 50 ms, so that 'Late' comes in while it is on its way.
  marketplace.faults.stall({ operation: 'conversation', times: 1, ms: 50 });
  press('See older');
  write('Late');

  // 20 from the first page, 25 new ones and 'Late' make 46. More than that means that the older
  // page has arrived.
  await waitFor(() => expect(shown().length).toBeGreaterThan(20 + 26));
  expect(shown()).toEqual(textsOf(held()).slice(-shown().length));
});

test('who comes back to a conversation that does not load finds no gap once it does', async () => {
  const { navigation, open, held, write, marketplace } = await openChat('host', oldFriend);
  // Leaving trims the conversation to its newest page, and what is written from here on is not
  // heard by it.
  act(() => navigation.goBack());
  for (let n = 1; n <= 45; n++) write(`Missed ${n}`);
  marketplace.faults.fail({ operation: 'conversation', times: 1 });
  await open();
  await screen.findByText('Quiet');
  write('Live');
  // The 20 kept messages and 'Live'. The load failed, so the 45 missed ones are still absent
  // between them.
  expect(shown().length).toBe(21);

  // Dropping the connection and restoring it makes the channel subscribe again, which starts a
  // resync.
  act(() => pusherConnection.handleNetworkChange(false));
  await act(() => pusherRn.disconnect());
  act(() => pusherConnection.handleNetworkChange(true));
  await waitFor(() => expect(shown()).toContain('Missed 45'));
  press('See older');
  // 'Live' and 'Missed 45' down to 'Missed 27' fill the newest 20, so 'Missed 20' lies a page
  // further back. Finding it shows that paging goes on from the right place after the gap.
  await waitFor(() => expect(shown()).toContain('Missed 20'));
  expect(shown()).toEqual(textsOf(held()).slice(-shown().length));
});

test('a slow first page stays out of the conversation that was opened after it', async () => {
  const { open, held, marketplace } = await openChat('host', oldFriend);
  const guest = demoUser(marketplace.world, 'guest').id;
  // Slows only the first of the three loads below. Its answer comes after the user has gone to
  // another person and returned.
  marketplace.faults.stall({ operation: 'conversation', times: 1, ms: 50 });
  await open(guest);
  await open(oldFriend(marketplace));
  await open(guest);
  // Longer than the stall of 50 ms, so the slow answer has landed before the check.
  await act(() => delay(100));

  expect(shown()).toEqual(textsOf(held(guest)).slice(-20));
});

test('a message that comes while the first page is on its way shows below it', async () => {
  const { open, held, write, marketplace, fetch } = await openChat('host', oldFriend);
  const guest = demoUser(marketplace.world, 'guest').id;
  // The real answer is worked out at once but handed over only after `deliver()`. The page
  // therefore cannot contain a message written in the meantime.
  const answer = fetch.getMockImplementation();
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  fetch.mockImplementation(async (...request) => {
    const page = await answer?.(...request);
    await delivery;
    return page as never;
  });
  await open(guest);
  // Time for the page to be put together before 'Hello?' exists.
  await act(() => delay(50));
  // The room is not known yet, so the hook has to set this message aside and take it in once the
  // page is there.
  write('Hello?', guest);
  deliver();
  await waitFor(() => expect(shown().at(-1)).toBe('Hello?'));
  // A page of 20 and the one message that came live.
  expect(shown()).toEqual(textsOf(held(guest)).slice(-21));
});

test('a message is read when its reader looks, not behind another screen', async () => {
  const { navigation, leave, held, write } = await openChat('guest', host);
  // Only null counts as unread. With no message held, the value would be undefined and pass for
  // read, so each use comes after a `write`.
  const isRead = () => held().at(-1)?.readAt !== null;
  await leave();
  write('Are you there?');
  // Gives a receipt that should not be sent the time to show up.
  await act(() => delay(50));
  expect(isRead()).toBe(false);

  // Coming back gives the screen focus, which sends the receipt that was owed.
  act(() => navigation.goBack());
  await waitFor(() => expect(isRead()).toBe(true));
});

// In the first case the marketplace never stores the message, so sending again has to add it. In
// the second it was stored and only the answer got lost, so sending again must not add another.
// Both end at one more than before.
test.each<[string, RegExp, (faults: Faults) => void]>([
  ['never left', /server responded/, (faults) => faults.fail({ operation: 'sendMessage', times: 1 })],
  ['arrived without an answer', /may not/, (faults) => faults.lose({ operation: 'sendMessage', times: 1 })],
])('a message that %s is there once after "Send again"', async (_, words, goWrong) => {
  const { held, marketplace } = await openChat('guest', host);
  const before = held().length;
  // Nor does its echo come.
  jest.spyOn(marketplace.channels, 'publish').mockImplementation(() => {});
  goWrong(marketplace.faults);
  press('Say ok');

  const again = await screen.findByRole('button', { name: 'Send again' });
  expect(shown().slice(-1)).toEqual(['ok']);
  // Waits twice `TIME_SHOW_ALERT`, so that an alert held back for that long is still found.
  await screen.findByText(words, {}, { timeout: 2 * TIME_SHOW_ALERT });
  fireEvent.press(again);
  await screen.findByText('Quiet');

  expect(held()).toHaveLength(before + 1);
  expect(shown()).toEqual(textsOf(held()).slice(-shown().length));
});

test('what is written during an outage goes out by itself once it is over', async () => {
  const { held, marketplace } = await openChat('guest', host);
  const before = held().length;
  marketplace.faults.fail({ status: 503 });
  press('Say ok');
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));
  // The first message was sent before the outage was known, this one after. Both have to wait
  // rather than be marked as failed.
  press('Say ok');
  expect(screen.queryByRole('button', { name: 'Send again' })).toBeNull();

  marketplace.faults.clear();
  await act(() => connectionStore.getState().retry());
  await screen.findByText('Quiet');
  expect(textsOf(held()).slice(before)).toEqual(['ok', 'ok']);
  expect(shown()).toEqual(textsOf(held()).slice(-shown().length));
});

test('a message that got through as the connection broke is there once after the outage', async () => {
  const { held, marketplace } = await openChat('guest', host);
  const before = held().length;
  jest.spyOn(marketplace.channels, 'publish').mockImplementation(() => {});
  marketplace.faults.lose({ operation: 'sendMessage', times: 1, hangUp: true });
  // With the ping failing as well, the marketplace counts as unreachable until the faults are
  // cleared.
  marketplace.faults.fail({ operation: 'ping', status: 503 });
  press('Say ok');
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));

  marketplace.faults.clear();
  await act(() => connectionStore.getState().retry());
  await screen.findByText('Quiet');
  // The message was stored before the connection broke. Sending it blindly after the outage would
  // make this two.
  expect(textsOf(held()).slice(before)).toEqual(['ok']);
});

test('what waits for the end of an outage goes out although its conversation is opened again just then', async () => {
  const { navigation, open, held, marketplace } = await openChat('guest', host);
  const before = held().length;
  marketplace.faults.fail({ status: 503 });
  press('Say ok');
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));
  act(() => navigation.goBack());

  marketplace.faults.clear();
  // Keeps the reopened conversation loading while the waiting message goes out, so the page and
  // the message overlap.
  marketplace.faults.stall({ operation: 'conversation', times: 1, ms: 50 });
  await act(() => connectionStore.getState().retry());
  await open();
  await screen.findByText('Quiet');
  expect(textsOf(held()).slice(before)).toEqual(['ok']);
});

test('"Send again" doubles nothing when its conversation is opened again before it has loaded', async () => {
  const { navigation, open, held, marketplace } = await openChat('guest', host);
  const before = held().length;
  jest.spyOn(marketplace.channels, 'publish').mockImplementation(() => {});
  act(() => navigation.goBack());
  // The reopened conversation has no fresh page, so what it shows says nothing about whether the
  // lost message was stored.
  marketplace.faults.fail({ operation: 'conversation', times: 1 });
  await open();
  await screen.findByText('Quiet');
  marketplace.faults.lose({ operation: 'sendMessage', times: 1 });
  press('Say ok');

  marketplace.faults.stall({ operation: 'conversation', times: 2, ms: 100 });
  fireEvent.press(await screen.findByRole('button', { name: 'Send again' }));
  // Half of the 100 ms stall: the user leaves and comes back while 'Send again' is still under
  // way.
  await act(() => delay(50));
  act(() => navigation.goBack());
  await open();
  await screen.findByText('Quiet');
  expect(textsOf(held()).slice(before)).toEqual(['ok']);
});

test('a conversation that was opened during an outage loads once it is over', async () => {
  const { navigation, open, held, marketplace } = await openChat('guest', host);
  act(() => navigation.goBack());
  // Stored without being published, so only a load can bring it to the screen.
  addMessage(marketplace.world, {
    senderId: host(marketplace),
    receiverId: demoUser(marketplace.world, 'guest').id,
    text: 'Missed',
    at: new Date(),
  });
  marketplace.faults.fail({ status: 503 });
  await open();
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));

  marketplace.faults.clear();
  await act(() => connectionStore.getState().retry());
  await waitFor(() => expect(shown()).toEqual(textsOf(held()).slice(-20)));
});
