/*
 * Drives the chat tab inside the guest navigator against a sandbox marketplace, covering unread
 * marks, paging, search, links, late answers and the chat rules. `open` renders the app, lets the
 * test prepare the world and only then presses the tab, so the list is first shown with the
 * prepared data. Tests then change messages or faults in the sandbox and read the outcome from the
 * rows, the list's props, the requests and the app store. `hearFrom` has to come before other
 * messages are written, because it empties what is there.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps, ComponentType, ReactElement } from 'react';
import { LongList } from '@/components';
import { delay } from '@/core/delay';
import { connectionStore } from '@/core/graphql/connectionStore';
import { openConversation } from '@/core/links/openConversation';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { initPusher } from '@/core/realtime/initPusher';
import { pusherRn } from '@/core/realtime/pusher';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { pressBackButton } from '@/platform/backButton';
import { GuestNavigator } from '@/screens/App/guest-tabs/GuestNavigator';
import { ChatRulesContainer } from '@/screens/App/messages/chat-rules/ChatRulesContainer';
import { ConversationScreen } from '@/screens/App/messages/conversation/ConversationScreen';
import { type SpecialOffer, specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { bookingById, listingById, userById } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { addMessage } from '../../../../../sandbox/messages/addMessage';
import { messagesOf } from '../../../../../sandbox/messages/Message';
import { messageNewsOf } from '../../../../../sandbox/messages/messageNews';
import type { ConversationItem } from './ConversationItem';
import type { ConversationListItem } from './conversationListQuery';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;
const GUEST = 1;

/** The guest has heard from so many hosts, the last one first. Nobody but them has read anything. */
function hearFrom({ world }: Pick<Marketplace, 'world'>, count: number) {
  // Setting the length empties the very array the world holds, where a new array would leave the
  // old one in place.
  messagesOf(world).length = 0;
  // The world needs at least `count` users with an id above 2. With fewer, the names would stop
  // before reaching Host1.
  const hosts = world.users.filter(({ id }) => id > 2).slice(0, count);
  // With a count of 3 the hosts are named Host3, Host2, Host1 in the order they write, so Host1 is
  // the latest. The reversed result then has Host1 at index 0.
  for (const [index, host] of hosts.entries()) {
    Object.assign(host, { firstName: `Host${count - index}`, lastName: 'Lee' });
    // Read at once, so a test starts without unread messages unless it makes some.
    tell(world, host.id, `Greetings from ${host.firstName}`).readAt = new Date();
  }
  messageNewsOf(world).length = 0;
  return hosts.reverse();
}

const tell = (world: Marketplace['world'], senderId: number, text: string) =>
  addMessage(world, { senderId, receiverId: GUEST, text, at: new Date() });

/**
 * By default the conversation is an empty screen, so opening one changes the route but reads
 * nothing. Tests that need messages to be shown or read pass the actual screen.
 */
async function open(prepare: (marketplace: Marketplace) => void, conversation: ComponentType<never> = Empty) {
  const events = watchEvents();
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView" component={GuestNavigator} />
      <Stack.Screen name="ChatRules" component={ChatRulesContainer} />
      <Stack.Screen name="ConversationScreen" component={conversation as typeof Empty} />
      <Stack.Screen name="ReservationDetails" component={Empty} />
      <Stack.Screen name="BookingDetailsScreen" component={Empty} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  // Runs on the rendered app's own marketplace, before the tab is pressed for the first time.
  prepare(app.marketplace);
  const openTab = () => fireEvent.press(screen.getByRole('tab', { name: /^Chat/ }));
  await act(async () => openTab());
  // Shortens each request for the list to its page and search text: page 1 of a search for host44
  // becomes '1host44', and page 2 without a search becomes '2'.
  const asked = () =>
    app.marketplace.requests
      .filter(({ operationName }) => operationName === 'conversationList')
      .map(({ variables }) => (variables as { input: { page: number; search: string } }).input)
      .map(({ page, search }) => `${page}${search}`);
  // This is the innermost route, so with the tab in front it is 'ChatTab' and not 'GuestView'.
  const front = () => app.navigation.getCurrentRoute();
  return { ...app, events, openTab, asked, front };
}

/**
 * The props give access to every loaded conversation, drawn or not, and let a test call
 * `onEndReached` and `onRefresh` without scrolling.
 */
const list = () => screen.UNSAFE_getByType(LongList<ConversationListItem>).props;
const people = () =>
  (list().data ?? []).map(({ participant }: ConversationListItem) => participant.firstName);
const firstHosts = (count: number) => Array.from({ length: count }, (_, index) => `Host${index + 1}`);
const row = (name: RegExp) => screen.findByRole('button', { name });
/** Rows further down are not drawn here. */
const drawn = (index: number) => {
  // Calls the list's own `renderItem` and reads the props off the element without mounting it. The
  // index may be negative, so -1 is the last conversation.
  const { data, renderItem } = list();
  const element = renderItem?.({ item: data?.at(index) } as never);
  return (element as ReactElement<ComponentProps<typeof ConversationItem>>).props;
};
const receiversOf = (host?: { id: number }) => [
  { id: String(host?.id), firstName: '', lastName: '', imageUrl: null },
];
async function scrollTo(count: number) {
  // The first page has to be there before the end of the list can be reached.
  await row(/^Host1 Lee/);
  // Loads whole pages until at least `count` rows are there, so with pages of 20 a count of 21
  // ends at 40. Asking for more rows than exist fails in the wait.
  while (people().length < count) {
    const before = people().length;
    await act(async () => list().onEndReached?.());
    await waitFor(() => expect(people().length).toBeGreaterThan(before));
  }
}

beforeAll(initPusher);

test('a message marks its row, which opens the conversation and is read there', async () => {
  let hosts: { id: number }[] = [];
  const { marketplace, events, front, navigation } = await open((market) => {
    hosts = hearFrom(market, 3);
  });
  // The lookahead rejects a label that goes on with "unread", so the row is found only while it
  // has no mark.
  await row(/^Host2 Lee, (?!unread).*Greetings from Host2/);
  const second = hosts[1]?.id ?? 0;

  // The row is expected to show the line break as a space.
  tell(marketplace.world, second, 'The gate\nis open.');
  await act(async () => marketplace.settle());
  fireEvent.press(await row(/^Host2 Lee, unread, .*The gate is open/));
  // Host2 has written last, yet the row keeps its place between Host1 and Host3.
  expect(people()).toEqual(firstHosts(3));
  expect(events).toHaveBeenCalledWith('userViewedMessage', expect.objectContaining({ senderUserId: second }));
  expect(front()?.name).toBe('ConversationScreen');
  // The conversation is an empty screen here, so the test calls the callback from the route's
  // params in its place.
  const { onUnread } = (front()?.params ?? {}) as RootRoutes['ConversationScreen'];

  // All is read on another phone.
  expect(appStore.getState().hasUnreadMessages).toBe(true);
  for (const message of messagesOf(marketplace.world)) message.readAt = new Date();
  await act(async () => navigation.goBack());
  await row(/^Host2 Lee, (?!unread)/);
  expect(appStore.getState().hasUnreadMessages).toBe(false);

  // The world still has everything as read, so this mark comes from the callback alone.
  await act(async () => onUnread?.());
  await row(/^Host2 Lee, unread/);
});

// Each row holds the way of opening, the number of links expected and the action itself. The text
// is the same in all three, and only the one that passes `isHostForThread: false` gets a link.
test.each<[string, number, (app: Awaited<ReturnType<typeof open>>, id: number) => unknown]>([
  ['from their row', 0, async () => fireEvent.press(await row(/^Host1 Lee/))],
  ['by a push', 0, (_, id) => openConversation(String(id))],
  [
    'where they are known as the host',
    1,
    ({ navigation }, id) =>
      navigation.navigate('ConversationScreen', { receivers: receiversOf({ id }), isHostForThread: false }),
  ],
])('who writes without a booking, opened %s, has %i links to other sites', async (_, links, follow) => {
  let sender = 0;
  const app = await open(({ world }) => {
    sender = hearFrom({ world }, 1)[0]?.id ?? 0;
    // Leaves no booking that could tie the two people together.
    world.bookings.length = 0;
    tell(world, sender, 'Pay the deposit at deals.test/lagunex');
  }, ConversationScreen);
  await act(async () => void (await follow(app, sender)));
  await screen.findByLabelText('Message');
  // Waited for first, because a count of 0 links would also hold before the message is drawn.
  await screen.findByText('Pay the deposit at deals.test/lagunex');
  expect(screen.queryAllByRole('link', { name: 'deals.test/lagunex' })).toHaveLength(links);
});

test('what waits keeps its mark, also when the app hears of an answer that went out by itself', async () => {
  let host = 0;
  const { marketplace } = await open((market) => {
    host = hearFrom(market, 3)[1]?.id ?? 0;
  });
  const { world } = marketplace;
  await row(/^Host2 Lee, (?!unread)/);
  // The message is written straight into the world under the guest's id, so the app did not send
  // it and has to hear of it.
  const thank = async (text: string) => {
    addMessage(world, { senderId: GUEST, receiverId: host, text, at: new Date() });
    await act(async () => marketplace.settle());
  };
  await thank('Thanks!');
  await row(/^Host2 Lee, (?!unread).*Thanks!/);

  // Not settled by itself, so the question and the answer reach the app in one go.
  tell(world, host, 'Are there bees?');
  await thank('Thanks again!');
  // Gives a later update time to arrive, which might take the mark away again.
  await act(() => delay(50));
  // The unread question stays as the row's text although the guest's answer is newer.
  await row(/^Host2 Lee, unread, .*Are there bees/);

  // With nothing left unread, the guest's own message may become the text again, as it did at the
  // start.
  for (const message of messagesOf(world)) message.readAt = new Date();
  await thank('One more thing');
  await row(/^Host2 Lee, (?!unread).*One more thing/);
});

test('what was written before the realtime channel was heard again is listed', async () => {
  let hosts: { id: number }[] = [];
  const { marketplace } = await open((market) => {
    hosts = hearFrom(market, 3);
  });
  await row(/^Host2 Lee/);
  await act(() => pusherRn.disconnect());
  // Set while the channel is disconnected, so the attempt to connect fails and the app counts as
  // unreachable.
  marketplace.faults.fail({ status: 503 });
  await act(() => pusherRn.connect());
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));
  tell(marketplace.world, hosts[1]?.id ?? 0, 'The gate is open.');
  await act(async () => marketplace.settle());

  marketplace.faults.clear();
  // Nothing is written after this point, so the row can get its mark only if the app catches up on
  // what it missed.
  await act(() => connectionStore.getState().retry());
  await row(/^Host2 Lee, unread, .*The gate is open/);
  await waitFor(() => expect(appStore.getState().hasUnreadMessages).toBe(true));
});

// With 3 conversations the last one is on the first page; with 25 it lies below the first 20.
test.each([3, 25])('of %i conversations, the tab is marked until the last is read', async (count) => {
  let hosts: { id: number }[] = [];
  const { marketplace, navigation } = await open((market) => {
    hosts = hearFrom(market, count);
    // Each host has written a single greeting so far, so this finds the last host's and makes it
    // unread. Host1's new message below is the second unread one.
    const last = messagesOf(market.world).find(({ senderId }) => senderId === hosts.at(-1)?.id);
    Object.assign(last ?? {}, { readAt: null });
    tell(market.world, hosts[0]?.id ?? 0, 'The gate is open.');
    // Settled before the tab is opened, so the tab is already marked by then.
    market.settle();
  }, ConversationScreen);
  const unreadOnes = () => messagesOf(marketplace.world).filter(({ readAt }) => !readAt).length;
  const isMarked = () => appStore.getState().hasUnreadMessages;
  expect([unreadOnes(), isMarked()]).toEqual([2, true]);

  fireEvent.press(await row(/^Host1 Lee, unread/));
  await waitFor(() => expect(unreadOnes()).toBe(1));
  // The mark could also go out a moment too late to be noticed at once, so the check waits a
  // little.
  await act(() => delay(50));
  expect(isMarked()).toBe(true);

  // As from a booking, which knows nothing of the list.
  await act(async () => navigation.goBack());
  await act(async () => navigation.navigate('ConversationScreen', { receivers: receiversOf(hosts.at(-1)) }));
  await waitFor(() => expect(isMarked()).toBe(false));
  expect(unreadOnes()).toBe(0);
});

// The index says who writes during the request: 29 is Host30 on the second page and 19 is Host20,
// the last of the first page. With -1 there is no such host, and somebody who has not written yet
// takes the place.
test.each([
  ['somebody new', 'is pulled down', 3, -1],
  ['somebody from further down', 'is pulled down', 45, 29],
  ['the last one shown', 'is renewed for somebody new', 25, 19],
])('%s who writes while the list %s has a row with a mark', async (_who, how, count, index) => {
  let hosts: { id: number }[] = [];
  const { marketplace, asked } = await open((market) => {
    hosts = hearFrom(market, count);
  });
  const { world } = marketplace;
  // Two pages are loaded here, so Host30 is among the rows when the list is pulled down.
  if (count === 45) await scrollTo(40);
  await row(/^Host1 Lee/);
  const others = world.users.filter(({ id }) => id > 2 && hosts.every((host) => host.id !== id));
  const before = asked().length;
  // Holds the answer back for 250 ms, so the message below is written between the request and its
  // answer.
  marketplace.faults.delay({ operation: 'conversationList', times: 1, ms: 250 });
  if (how === 'is pulled down') await act(async () => void list().onRefresh?.());
  else tell(world, others.at(-1)?.id ?? 0, 'Hello!');
  await act(async () => marketplace.settle());
  await waitFor(() => expect(asked()).toHaveLength(before + 1));
  tell(world, (hosts[index] ?? others[0])?.id ?? 0, 'Is it heated?');
  await act(async () => marketplace.settle());

  // Longer than the delay, so the held answer has arrived and the row must have outlasted it.
  await act(() => delay(400));
  await row(/unread, .*Is it heated/);
  expect(appStore.getState().hasUnreadMessages).toBe(true);
});

test('without a network the banner alone says so, and the list comes when it is back', async () => {
  const { marketplace } = await open((market) => {
    hearFrom(market, 2);
    market.faults.cut();
  });
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));
  expect(screen.getAllByLabelText('Loading')).not.toEqual([]);
  expect(screen.queryByText("We couldn't load your messages")).toBeNull();

  marketplace.faults.clear();
  await act(() => connectionStore.getState().retry());
  await row(/^Host1 Lee/);
});

test('a conversation below the first page loses its mark as well once it is read', async () => {
  const { marketplace, front, navigation } = await open((market) => {
    // With 22 conversations and pages of 20, the last one comes with the second page.
    const last = hearFrom(market, 22).at(-1)?.id;
    for (const message of messagesOf(market.world)) if (message.senderId === last) message.readAt = null;
  });
  await scrollTo(22);
  // A function, because the props are a snapshot and have to be read anew after each change.
  const last = () => drawn(-1);
  expect(last().isUnread).toBe(true);
  await act(async () => last().onOpen(last().conversation));
  const { onRead } = (front()?.params ?? {}) as RootRoutes['ConversationScreen'];
  for (const message of messagesOf(marketplace.world)) message.readAt ??= new Date();
  await act(async () => onRead?.());
  // Not only once the list has come anew.
  marketplace.faults.stall({ operation: 'conversationList' });
  await act(async () => navigation.goBack());
  expect(last().isUnread).toBe(false);
  await waitFor(() => expect(appStore.getState().hasUnreadMessages).toBe(false));
});

test.each([25, 105])('all %i rows follow what was done elsewhere', async (count) => {
  let hosts: { id: number }[] = [];
  const { marketplace, navigation, asked } = await open((market) => {
    hosts = hearFrom(market, count);
  });
  const { world } = marketplace;
  await scrollTo(count);
  const isMarked = () => appStore.getState().hasUnreadMessages;
  // The third from the end is Host23 of 25 or Host103 of 105, in both cases below the first page.
  const message = messagesOf(world).find(({ senderId }) => senderId === hosts.at(-3)?.id);
  const before = asked().length;
  for (const isUnread of [true, false]) {
    // As from a booking, which knows nothing of the list.
    await act(async () =>
      navigation.navigate('ConversationScreen', { receivers: receiversOf(hosts.at(-3)) }),
    );
    // Only the world is changed, so the app has to ask again to learn of it.
    Object.assign(message ?? {}, { readAt: isUnread ? null : new Date() });
    // Set in both rounds, so the second one shows that the mark is taken away and was not merely
    // missing.
    act(() => appStore.getState().setHasUnreadMessages(true));
    await act(async () => navigation.goBack());
    await waitFor(() => expect(drawn(-3).isUnread).toBe(isUnread));
    await waitFor(() => expect(isMarked()).toBe(isUnread));
  }
  expect(people()).toEqual(firstHosts(count));
  // Each return renews the list in steps of 100 rows: 25 rows take one request and 105 take two,
  // which makes 2 and 4 over both rounds.
  expect(asked()).toHaveLength(before + 2 * Math.ceil(count / 100));
});

test('a mark for what was read on another phone goes out, also where the list goes on', async () => {
  const { sent } = await open((market) => {
    // All 25 greetings are read, so the mark set on the next line is wrong from the start.
    hearFrom(market, 25);
    appStore.getState().setHasUnreadMessages(true);
  });
  await waitFor(() => expect(appStore.getState().hasUnreadMessages).toBe(false));
  // The mark has to go out without loading the remaining 5 conversations to find out.
  expect(people()).toHaveLength(20);
  expect(sent('unreadMessage').length).toBeLessThan(3);
});

test('a page that comes while the list is renewed stays, and so does the way to the next one', async () => {
  let hosts: { id: number }[] = [];
  const { marketplace, navigation, asked } = await open((market) => {
    hosts = hearFrom(market, 45);
  });
  await row(/^Host1 Lee/);
  await act(async () => navigation.navigate('ConversationScreen', { receivers: [] }));
  const others = marketplace.world.users.filter(({ id }) => id > 2 && hosts.every((host) => host.id !== id));
  // Not settled, so the three newcomers can first appear when the list is renewed on the way back.
  for (const { id } of others.slice(0, 3)) tell(marketplace.world, id, 'Hello!');
  marketplace.faults.delay({ operation: 'conversationList', times: 1, ms: 250 });
  await act(async () => navigation.goBack());
  await waitFor(() => expect(asked()).toEqual(['1', '1']));
  // Asks for the second page while the renewal is still held back.
  await scrollTo(21);
  await act(() => delay(300));
  // The three newcomers come first, followed by 37 of the earlier hosts: 40 rows, or two full
  // pages, with no gap and no duplicate.
  await waitFor(() => expect(people().slice(3)).toEqual(firstHosts(37)));
  // The 45 hosts and the three newcomers make 48, so paging must still reach the end.
  await scrollTo(48);
});

test('a search that finds only what is read leaves the mark on the tab', async () => {
  await open((market) => {
    const hosts = hearFrom(market, 2);
    tell(market.world, hosts[0]?.id ?? 0, 'Bring towels.');
  });
  await row(/^Host1 Lee, unread/);
  act(() => appStore.getState().setHasUnreadMessages(true));
  // Host2 has only a read greeting, so the result holds no unread row while Host1, outside of it,
  // still is unread.
  fireEvent.changeText(screen.getByLabelText('Search'), 'Host2');
  await waitFor(() => expect(people()).toEqual(['Host2']));
  expect(appStore.getState().hasUnreadMessages).toBe(true);
});

test('further pages follow, a failed one is asked for again, and a search starts anew', async () => {
  const { marketplace, events, asked } = await open((market) => {
    hearFrom(market, 45);
    market.faults.fail({ operation: 'conversationList' });
  });
  await screen.findByText(/^We couldn't load your messages/);
  // A list that could not be loaded must not pass for an empty one.
  expect(screen.queryByText('No messages yet!')).toBeNull();
  marketplace.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(people()).toEqual(firstHosts(20)));

  marketplace.faults.fail({ operation: 'conversationList' });
  await act(async () => list().onEndReached?.());
  await screen.findByText('Error fetching more conversations');
  marketplace.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(people()).toEqual(firstHosts(40)));
  await act(async () => list().onEndReached?.());
  await waitFor(() => expect(people()).toEqual(firstHosts(45)));
  await act(async () => list().onEndReached?.());
  // Pages 1 and 2 each appear twice, once failed and once repeated. The last call for more adds no
  // request, since page 3 ended the list at 45.
  expect(asked()).toEqual(['1', '1', '2', '2', '3']);

  const field = screen.getByLabelText('Search');
  // Two changes in quick succession: the requests checked further down show that only host44 is
  // asked for.
  fireEvent.changeText(field, 'host4');
  fireEvent.changeText(field, 'host44');
  // The earlier rows stay until the search has its answer.
  expect(people()).toEqual(firstHosts(45));
  await waitFor(() => expect(people()).toEqual(['Host44']));
  marketplace.faults.fail({ operation: 'conversationList' });
  fireEvent.changeText(field, 'Nessie');
  await screen.findByText(/^We couldn't load your messages/);
  marketplace.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Nothing found for “Nessie”');
  fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
  await waitFor(() => expect(people()).toEqual(firstHosts(20)));
  // Leaves out the five requests checked above. Nessie is asked for twice because the first
  // attempt failed, and the final '1' comes from clearing the search.
  expect(asked().slice(5)).toEqual(['1host44', '1Nessie', '1Nessie', '1']);
  // The failed attempt sends no event, so each search is reported once, with the result it finally
  // had.
  const searches = events.mock.calls.filter(([name]) => name === 'userSearchedMessages');
  expect(searches.map(([, payload]) => payload)).toEqual([
    { numberOfMessageThreadsReturned: 1, usersNumberOfMessageThreads: 1, searchString: 'host44' },
    { numberOfMessageThreadsReturned: 0, usersNumberOfMessageThreads: 0, searchString: 'Nessie' },
  ]);
});

// Index 1 is Host2 on the first page. Index 44 is Host45, which is not among the 40 rows loaded
// when the link is followed.
test.each([
  ['in the list', 1],
  ['far down', 44],
])('a link opens the conversation with somebody %s, once, and the list keeps its pages', async (_, index) => {
  let id = 0;
  const { front, navigation } = await open((market) => {
    id = hearFrom(market, 45)[index]?.id ?? 0;
  });
  await scrollTo(40);
  const params = { otherParticipantId: String(id) };
  await act(async () => navigation.navigate('GuestView', { screen: 'ChatTab', params }));
  await waitFor(() => expect(front()?.name).toBe('ConversationScreen'));
  expect(front()?.params).toMatchObject({ receivers: [{ id: String(id) }] });
  await act(async () => navigation.goBack());
  // The param is cleared once it has been used, otherwise coming back would open the conversation
  // again.
  expect(front()).toMatchObject({ name: 'ChatTab', params: { otherParticipantId: undefined } });
  expect(people()).toHaveLength(40);
});

// Each row names the request that is held back and the action that sends it.
test.each<[string, string, (app: Awaited<ReturnType<typeof open>>) => unknown]>([
  [
    'a link',
    'conversationList',
    ({ navigation }) =>
      navigation.navigate('GuestView', { screen: 'ChatTab', params: { otherParticipantId: '44' } }),
  ],
  [
    'the action of a row',
    'newReservationDetails',
    () => fireEvent.press(screen.getByText('Finalize booking')),
  ],
])('%s opens nothing for somebody who goes to another tab meanwhile', async (_, operation, follow) => {
  let booking: Booking | undefined;
  const app = await open((market) => {
    const [host] = hearFrom(market, 2);
    booking = market.world.bookings.find(({ guestId }) => guestId === GUEST);
    // Makes Host1 the host of the guest's booking, so that the row offers the action for a
    // pre-approved one.
    Object.assign(listingById(market.world, booking?.listingId ?? 0), { hostId: host?.id });
    Object.assign(booking ?? {}, { status: BookingStatus.PreApproved });
  });
  await row(/^Host1 Lee/);
  const { marketplace, navigation, front, sent } = app;
  const before = sent(operation).length;
  marketplace.faults.stall({ operation });
  await act(async () => void follow(app));
  // The request has to be on its way before the person changes tabs, or there would be no late
  // answer to ignore.
  await waitFor(() => expect(sent(operation)).toHaveLength(before + 1));

  await act(async () => navigation.navigate('GuestView', { screen: 'ExploreTab' }));
  // Its host has accepted it by now, so its page would open.
  Object.assign(booking ?? {}, { status: BookingStatus.Confirmed });
  marketplace.faults.clear();
  // Time for the released answer to arrive and, wrongly, to open something.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 200)));
  expect(front()?.name).toBe('ExploreTab');
  // Coming back to the tab must not make up for the opening that was dropped.
  await act(async () => app.openTab());
  expect(front()?.name).toBe('ChatTab');
});

test('a row leads to the special offer, unless that has ended meanwhile', async () => {
  let offer: SpecialOffer | undefined;
  const { front, navigation } = await open(({ world }) => {
    [offer] = specialOffersOf(world);
    const { listingId } = bookingById(world, offer?.bookingId ?? 0);
    // Written by the host of the listing the offer is for, so their conversation is in the list.
    tell(world, listingById(world, listingId).hostId, 'Have a look');
  });
  await act(async () => fireEvent.press(await screen.findByText('View special offer')));
  await waitFor(() => expect(front()?.name).toBe('BookingDetailsScreen'));
  await act(async () => navigation.goBack());

  // The list has not been renewed since, so the row still shows the action and only the press can
  // find out that the offer has ended.
  Object.assign(offer ?? {}, { state: 'withdrawn' });
  fireEvent.press(screen.getByText('View special offer'));
  await screen.findByText('Special offer is no longer available');
  expect(front()?.name).toBe('ChatTab');
});

test('nothing is listed before the rules are accepted, and whoever turns back comes home', async () => {
  const { marketplace, openTab, asked, front } = await open((market) => {
    hearFrom(market, 2);
    // The server's record and the app's stored user are both reset, so that they agree.
    userById(market.world, GUEST).acceptedChatRules = false;
    userStore.getState().updateUser({ accept_chat_rules: false });
  });
  expect(front()).toMatchObject({ name: 'ChatRules', params: { fromScreen: 'MessageGuest' } });
  // Covers the header's button and the system's back button, which must lead to the same place.
  for (const goBack of [() => fireEvent.press(screen.getByLabelText('Go back')), pressBackButton]) {
    await act(async () => void goBack());
    expect(front()?.name).toBe('TodayTab');
    await act(async () => openTab());
    expect(front()?.name).toBe('ChatRules');
  }

  const button = () => screen.getByRole('button', { name: 'I understand' });
  const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));
  // The privacy rule is pressed twice and so ends up unticked, which leaves two of three and a
  // disabled button. The later press ticks it again.
  for (const rule of [/^Be Respectful/, /^Protect/, /^Keep It/, /^Protect/]) tick(rule);
  expect(button()).toBeDisabled();
  tick(/^Protect/);
  marketplace.faults.fail({ operation: 'acceptChatRules', message: 'Not today.' });
  fireEvent.press(button());
  await screen.findByText('Not today.');
  expect(front()?.name).toBe('ChatRules');
  // Up to here the conversations have not been asked for even once, neither by opening the tab nor
  // after the refused acceptance.
  expect(asked()).toEqual([]);

  marketplace.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  fireEvent.press(button());
  // The tab is not pressed again, so accepting the rules alone has to bring the list.
  await row(/^Host1 Lee/);
  expect(front()?.name).toBe('ChatTab');
  expect(userStore.getState().user?.accept_chat_rules).toBe(true);
});
