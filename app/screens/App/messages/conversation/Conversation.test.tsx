/*
 * Drives the whole conversation screen as a demo guest or host against a sandbox marketplace, from
 * loading and writing to blocks, outages and booking steps. openConversation renders a small
 * stack, goes to the conversation and returns the means to act for the other side. `tell` writes a
 * message into the sandbox's world, and `hear` publishes the news of it to the app. Data and
 * faults that the first load must meet belong in the `before` callback, as the screen is opened
 * right after it. One realtime connection serves all the tests.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { inquire } from '@testing/inquire';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createElement as mockCreateElement } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ConnectionBanner } from '@/components/ConnectionBanner';
import { TIME_SHOW_ALERT } from '@/core/constants';
import { delay } from '@/core/delay';
import { connectionStore } from '@/core/graphql/connectionStore';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { initPusher } from '@/core/realtime/initPusher';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { type SpecialOffer, specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { DAY, HOUR } from '../../../../../sandbox/data/time';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { addMessage } from '../../../../../sandbox/messages/addMessage';
import { messagesOf } from '../../../../../sandbox/messages/Message';
import { messageNewsOf, publishMessageNews } from '../../../../../sandbox/messages/messageNews';
import { tellStep } from '../../../../../sandbox/messages/systemMessages';
import { ConversationScreen } from './ConversationScreen';

/**
 * Jest lifts jest.mock above the imports, and its factory may refer to outer variables only if
 * their names begin with "mock". The alias of createElement is there for the same reason.
 */
const mockDrawn = jest.fn<void, [text: string]>();
jest.mock('./views/UserMessageView', () => {
  const { UserMessageView } = jest.requireActual('./views/UserMessageView');
  return {
    UserMessageView(props: { message: { message: string } }) {
      // The text of each bubble is noted as it is drawn, and the real view is rendered after that,
      // so tests can tell which bubbles were drawn anew and still find them on the screen.
      mockDrawn(props.message.message);
      return mockCreateElement(UserMessageView, props);
    },
  };
});

const Stack = createNativeStackNavigator<RootStackParamList>();

/** The demo guest writes to the demo host, or the host to the guest. */
async function openConversation(
  before?: (marketplace: Marketplace) => unknown,
  as: 'guest' | 'host' = 'guest',
) {
  // The other screens draw nothing. They are registered so that navigating to them works and a
  // test can read the name of the route.
  const app = await renderWithApp(
    <>
      <ConnectionBanner />
      <Stack.Navigator {...stackDefaults}>
        <Stack.Screen name="SplashScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="ConversationScreen" component={ConversationScreen} />
        <Stack.Screen name="BookingDetailsScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="ReservationDetails">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </>,
    { as },
  );
  const { marketplace } = app;
  const { world } = marketplace;
  const [guest, host] = [demoUser(world, 'guest'), demoUser(world, 'host')];
  // The app is already rendered here but the conversation is not yet open, so a fault set in the
  // callback meets its first requests.
  await before?.(marketplace);

  const onUnread = jest.fn();
  const write = (id: number) => {
    // The names are left blank, so a heading with the host's name has to come from loaded data.
    // Tests wait for it as the sign that the conversation is there.
    const receivers = [{ id: String(id), firstName: '', lastName: '', imageUrl: '' }];
    // The booking knows better who is the host.
    const params = { receivers, isHostForThread: true, onUnread };
    return act(() => app.navigation.navigate('ConversationScreen', params));
  };
  await write(as === 'guest' ? host.id : guest.id);

  // This is written by the host to the guest, whichever of the two is using the app.
  const receive = (text: string) => tell(marketplace, host.id, guest.id, text);
  /** Another host whom the guest knows. */
  const findOther = () =>
    world.rooms
      .flatMap(({ userIds }) => (userIds.includes(guest.id) ? userIds : []))
      .find((id) => id !== guest.id && id !== host.id) ?? NaN;
  return { ...app, guest, host, write, receive, findOther, onUnread };
}

/** Somebody writes on another phone. */
function tell(marketplace: Marketplace, senderId: number, receiverId: number, text: string) {
  // This changes the sandbox's world alone. The app learns of it from the news published on the
  // next line.
  addMessage(marketplace.world, { senderId, receiverId, text, at: new Date() });
  hear(marketplace);
}

/**
 * Publishing runs inside `act` because the app's listeners may set state while it goes on.
 */
const hear = ({ world, channels }: Marketplace) =>
  act(() => publishMessageNews(world, '', (channel, event, data) => channels.publish(channel, event, data)));

/** Without a layout, sheets stay below the screen. */
const HIDDEN = { includeHiddenElements: true };

/**
 * The field is looked up anew at each use, as the tests move between conversations and a found
 * element would belong to the former screen.
 */
const field = () => screen.getByLabelText('Message');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeAll(() => {
  // The app has to count as active, since messages that come while it is in the background are not
  // marked as read.
  AppState.currentState = 'active';
  initPusher();
  pusherConnection.start();
});
afterAll(() => pusherConnection.stop());

test('one reads, writes and hears, and only what has changed is drawn anew', async () => {
  const { marketplace, receive } = await openConversation();
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  // The channel must be open before the host writes below, or the news would go out with nobody
  // listening.
  await waitFor(() => expect(simulator.calls('realtime', 'subscribed').length).toBeGreaterThan(0));
  // Drops the draws of the first load, so that only those caused by typing are counted.
  mockDrawn.mockClear();

  fireEvent.changeText(field(), 'Is the gate');
  fireEvent.changeText(field(), 'Is the gate open?');
  expect(mockDrawn).not.toHaveBeenCalled();

  // A busy phone handles two taps before it draws.
  act(() => {
    press('Send');
    press('Send');
  });
  // getByText throws if it finds two, so this also shows that the double tap made one bubble.
  expect(screen.getByText('Is the gate open?')).toBeOnTheScreen();
  expect(field().props.value).toBe('');
  await waitFor(() => expect(messagesOf(marketplace.world).at(-1)?.text).toBe('Is the gate open?'));
  // Lets the work that follows the sending settle, as the checks for something absent would
  // otherwise pass too early.
  await act(async () => {});
  expect(screen.queryByText('Read')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Quick replies' })).toBeNull();

  mockDrawn.mockClear();
  receive('It is!');
  await screen.findByText('It is!');
  // A bubble may be drawn more than once, so the set keeps which ones were drawn, in the order of
  // their first draw.
  const drawn = new Set(mockDrawn.mock.calls.map(([text]) => text));
  // And the bubble that has passed its tail on.
  expect([...drawn]).toEqual(['It is!', expect.stringMatching(/^So happy you liked it!/)]);
});

test('messages that did not come can be asked for again, and one that did not go can be sent again', async () => {
  const { marketplace } = await openConversation(({ faults }) =>
    faults.fail({ operation: 'conversation', times: 1 }),
  );
  // The fault holds for one request, so the next attempt goes through.
  await screen.findByText("We couldn't load your messages");
  press('Try again');
  await screen.findByRole('heading', { name: 'Daniel Okafor' });

  marketplace.faults.fail({ operation: 'sendMessage', times: 1 });
  fireEvent.changeText(field(), 'Hello?');
  press('Send');
  fireEvent.press(await screen.findByRole('button', { name: 'Not sent. Send again' }));
  await waitFor(() => expect(messagesOf(marketplace.world).at(-1)?.text).toBe('Hello?'));
  // The message sent again takes the place of the failed one and does not stand beside it.
  expect(screen.getAllByText('Hello?')).toHaveLength(1);

  // The same failure is made once more, because a second button offers to send again as well.
  marketplace.faults.fail({ operation: 'sendMessage', times: 1 });
  fireEvent.changeText(field(), 'Anybody?');
  press('Send');
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await waitFor(() => expect(messagesOf(marketplace.world).at(-1)?.text).toBe('Anybody?'));
});

test('the booking above them can be asked for again', async () => {
  const { marketplace } = await openConversation(({ faults }) =>
    faults.fail({ operation: 'getBookingForChat' }),
  );
  const retry = await screen.findByRole('button', { name: 'The booking did not load. Try again' });
  // This fault was set without a number of times, so it has to be cleared before the press or the
  // retry would fail too.
  marketplace.faults.clear();
  fireEvent.press(retry);
  await screen.findByRole('button', { name: /^Jasmine Terrace Pickleball, / });
  expect(screen.queryByText(/^The booking did not load/)).toBeNull();
});

// Each row names where the link is pressed, what has become of the offer, and the route on which
// the guest ends up.
test.each<['bar' | 'details', SpecialOffer['state'], string]>([
  ['bar', 'open', 'BookingDetailsScreen'],
  ['bar', 'booked', 'ReservationDetails'],
  ['details', 'withdrawn', 'ConversationScreen'],
])('from the %s, a guest follows a special offer that is %s by now', async (place, state, route) => {
  const { marketplace, write, navigation } = await openConversation();
  const { world } = marketplace;
  // From the offer the way leads to its inquiry, then to the listing and to that listing's host,
  // who is the person to write to.
  const [offer] = specialOffersOf(world);
  const inquiry = world.bookings.find(({ id }) => id === offer?.bookingId);
  await write(listingById(world, inquiry?.listingId ?? 0).hostId);
  await screen.findByText('View special offer');
  // The state changes after the link is on the screen, so the phone still shows the offer as open
  // and has to find out on the press.
  Object.assign(offer ?? {}, { state });

  if (place === 'details') {
    press('Details');
    await screen.findByText('Mark as unread', { includeHiddenElements: true });
  }
  // With the details open the link is there twice, and the last one is the sheet's. Otherwise the
  // bar's is the only one.
  const ways = screen.getAllByText('View special offer', { includeHiddenElements: true });
  expect(ways).toHaveLength(place === 'details' ? 2 : 1);
  fireEvent.press(ways.at(-1) as ReactTestInstance);
  if (state === 'withdrawn') {
    await screen.findByText('Special offer is no longer available');
    await waitFor(() => expect(screen.queryByText('View special offer')).toBeNull());
  }
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));
});

/** The demo guest asks the demo host about one of their spaces, for tomorrow. */
function askAbout(marketplace: Marketplace, listingId: number) {
  // The space is chosen through the host's record, since the call to `inquire` below names none.
  demoUser(marketplace.world, 'host').selectedListingId = listingId;
  const start = new Date(Date.now() + DAY);
  const party = { adults: 2, children: 0, infants: 0, pets: 0 };
  return inquire(marketplace, { start, end: new Date(start.getTime() + HOUR), party });
}

const askElsewhere = (marketplace: Marketplace) => askAbout(marketplace, 2);

async function requestToBook(marketplace: Marketplace, inquiry: Booking) {
  // Changing the booking tells the phone nothing by itself. The step is therefore written as a
  // message too, and `hear` then publishes it.
  inquiry.status = BookingStatus.Pending;
  tellStep(marketplace.world, inquiry, { kind: 'BookingRequestCreated', by: 'guest', at: new Date() });
  hear(marketplace);
}

// The last two columns are the name of the button by which the news shows and the booking's status
// at the end. In the last row the pre-approval is sent, but the status stays Pending, as the guest
// has already gone on to a request.
test.each([
  ['bar', 'asked about another space', askElsewhere, /^Jasmine/, BookingStatus.PreApproved],
  ['message', 'asked about another space', askElsewhere, /^Jasmine/, BookingStatus.PreApproved],
  ['bar', 'requested to book it', requestToBook, / Pending$/, BookingStatus.Pending],
])('an inquiry opened from the %s stays open after its guest has %s', async (...row) => {
  const [place, _, goOn, news, status] = row;
  // The inquiry is made in the callback, before the conversation is open, and the array carries it
  // out to the test.
  const inquiries: Booking[] = [];
  const { marketplace, sent } = await openConversation(
    async (market) => inquiries.push(await askAbout(market, 1)),
    'host',
  );
  const [inquiry] = inquiries as [Booking];
  // The same words stand in the bar, which comes first, and in the message, which comes last.
  const ways = await screen.findAllByText('Review inquiry');
  fireEvent.press(ways.at(place === 'bar' ? 0 : -1) as ReactTestInstance);
  await screen.findByText('Pre-approve this inquiry', HIDDEN);

  await act(async () => void (await goOn(marketplace, inquiry)));
  // The news must have reached the screen before the confirmation is pressed, or the test would
  // say nothing about the sheet outlasting it.
  await screen.findByRole('button', { name: news, ...HIDDEN });
  fireEvent.press(screen.getByText('Confirm pre-approval', HIDDEN));
  await waitFor(() => expect(sent('preApproveReservation')).toHaveLength(1));
  await waitFor(() => expect(inquiry.status).toBe(status));
});

test('messages arrive in the order of their writing, and none to somebody else shows', async () => {
  const { marketplace, guest, host, findOther } = await openConversation();
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  // The first message is held up for 100 ms. If the two were sent side by side, the second could
  // overtake it.
  marketplace.faults.stall({ operation: 'sendMessage', times: 1, ms: 100 });
  for (const text of ['Hello?', 'Is the gate open?']) {
    fireEvent.changeText(field(), text);
    press('Send');
  }
  // From another phone of the guest's.
  tell(marketplace, guest.id, findOther(), 'Wrong house');
  // Nothing on the screen marks the end of both sendings, so the test waits well beyond the 100
  // ms.
  await act(() => delay(300));
  // The message to the other host is in the same world and is left out here, so that the last two
  // are those typed above.
  const written = messagesOf(marketplace.world).filter(({ receiverId }) => receiverId === host.id);
  expect(written.slice(-2).map(({ text }) => text)).toEqual(['Hello?', 'Is the gate open?']);
  expect(screen.queryByText('Wrong house')).toBeNull();
});

test('what comes while the phone sleeps is read once it is looked at', async () => {
  const { marketplace, receive } = await openConversation();
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  const moveTo = (state: AppStateStatus) =>
    act(async () => {
      // The current state is set before the listeners are called, so that one that reads it finds
      // the new value. The listeners are taken from the mock's recorded calls because no real
      // change of state happens in a test.
      AppState.currentState = state;
      for (const [name, listener] of jest.mocked(AppState.addEventListener).mock.calls)
        if (name === 'change') listener(state);
    });
  await moveTo('background');
  receive('Are you there?');
  await screen.findByText('Are you there?');
  // That no read mark comes can't be waited for, so it is given 50 ms in which it could have come.
  await act(() => delay(50));
  expect(messagesOf(marketplace.world).at(-1)?.readAt).toBeNull();

  await moveTo('active');
  await waitFor(() => expect(messagesOf(marketplace.world).at(-1)?.readAt).not.toBeNull());
});

test('what is typed for one person waits for them alone, and goes once it is sent', async () => {
  const { write, findOther, host, navigation } = await openConversation();
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  fireEvent.changeText(field(), 'Is the gate open?');

  // The other conversation opens above the first, which stays in the stack with its text.
  await write(findOther());
  expect(field().props.value).toBe('');
  fireEvent.changeText(field(), 'Thank you!');
  press('Send');
  expect(field().props.value).toBe('');

  await act(async () => navigation.goBack());
  expect(field().props.value).toBe('Is the gate open?');
  await act(async () => navigation.goBack());
  // Going back has removed the first screen, so the text must have been kept somewhere that
  // outlives it.
  await write(host.id);
  expect(field().props.value).toBe('Is the gate open?');
});

test('a record that was asked for before the messages were read leaves no mark on the tab', async () => {
  const { marketplace, guest, write, findOther, sent } = await openConversation(({ world }) => {
    // All earlier messages count as read, so that only the one added below could leave a mark.
    // Those that were read already keep their time.
    for (const message of messagesOf(world)) message.readAt ??= message.at;
  });
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  await act(() => delay(50));
  const senderId = findOther();
  addMessage(marketplace.world, { senderId, receiverId: guest.id, text: 'Bring towels.', at: new Date() });
  // Not heard: it came while the app was asleep.
  messageNewsOf(marketplace.world).length = 0;
  // The answer takes 300 ms, so that the conversation opened below can be read before it arrives.
  marketplace.faults.delay({ operation: 'getMe', times: 1, ms: 300 });
  // Both follow the press on a push.
  const asked = sent('getMe').length;
  // This is not awaited yet, because the conversation has to be opened while the answer is on its
  // way.
  const refreshing = refreshUserCache();
  // The request must have left before the conversation opens, or it would not be the older of the
  // two. Looking every 5 ms leaves most of the delay for what follows.
  await waitFor(() => expect(sent('getMe').length).toBeGreaterThan(asked), { interval: 5 });
  await write(senderId);
  // The late answer has come by now, and it must not bring the mark back.
  await act(() => refreshing);
  expect(appStore.getState().hasUnreadMessages).toBe(false);
});

async function markUnread() {
  press('Details');
  // Without a layout the sheet stays below the screen.
  fireEvent.press(await screen.findByText('Mark as unread', { includeHiddenElements: true }));
}

test('a conversation is left for later only once the server has marked it', async () => {
  const { navigation, receive, onUnread } = await openConversation(({ world }) => {
    // With everything read beforehand, the only messages that could be marked are those written in
    // the test.
    for (const message of messagesOf(world)) message.readAt ??= message.at;
  });
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  fireEvent.changeText(field(), 'Is the gate open?');
  press('Send');
  await screen.findByText('Is the gate open?');
  // Gives the sending time to finish, so that the guest's own message is the last one on the
  // server too.
  await act(() => delay(50));

  // The last word is the guest's own.
  await markUnread();
  await screen.findByText("There's nothing new to mark as unread");
  // A refusal must neither change the row in the list nor close the conversation.
  expect(onUnread).not.toHaveBeenCalled();
  expect(navigation.getCurrentRoute()?.name).toBe('ConversationScreen');

  receive('It is!');
  await screen.findByText('It is!');
  // The mark has to be gone first, or its being there at the end could be left over from the
  // message's arrival.
  await waitFor(() => expect(appStore.getState().hasUnreadMessages).toBe(false));
  await markUnread();
  await waitFor(() => expect(onUnread).toHaveBeenCalledTimes(1));
  expect(appStore.getState().hasUnreadMessages).toBe(true);
  expect(navigation.getCurrentRoute()?.name).toBe('SplashScreen');
});

test('without a network one notice says so, and the messages come when it is back', async () => {
  // The network is cut before the conversation opens, so that even the first request fails.
  const { marketplace } = await openConversation(({ faults }) => faults.cut());
  await waitFor(() => expect(connectionStore.getState().status).toBe('unreachable'));
  // The banner holds back for TIME_SHOW_ALERT, so the test waits a little longer than that.
  await act(() => delay(TIME_SHOW_ALERT + 100));
  expect(screen.getByText("We can't reach Lagunex right now. Trying again…")).toBeOnTheScreen();
  // The banner is to be the one notice: neither the screen's own error nor a system alert may come
  // with it.
  expect(screen.queryByText("We couldn't load your messages")).toBeNull();
  expect(simulator.calls('systemAlert')).toEqual([]);

  marketplace.faults.clear();
  // Trying at once spares the test the wait for the next attempt of the app's own.
  await act(() => connectionStore.getState().retry());
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
});

/**
 * Each case gets all that openConversation returns and brings the block about in its own way.
 */
type Blocking = (people: Awaited<ReturnType<typeof openConversation>>) => void;

test.each<[string, RegExp, Blocking]>([
  [
    'the server alone knows of a block',
    /^Daniel can't receive messages/,
    ({ host, guest }) => {
      // This changes the server's record and not the user held on the phone, so the app learns of
      // the block when it tries to send.
      host.blockedUserIds.push(guest.id);
      fireEvent.changeText(field(), 'Hello?');
      press('Send');
    },
  ],
  [
    'the guest has blocked the host',
    /^You've blocked Daniel/,
    ({ host }) => act(() => userStore.getState().updateUser({ blocked_user_ids: [host.id] })),
  ],
  [
    'the host has blocked the guest',
    /^You can no longer write to Daniel/,
    ({ host }) => act(() => userStore.getState().updateUser({ blocked_by_user_ids: [host.id] })),
  ],
])('where %s, a sentence stands in for the composer', async (_, sentence, block) => {
  const conversation = await openConversation();
  await screen.findByRole('heading', { name: 'Daniel Okafor' });
  // One message fails before the block, so that the test can see its offer to send again
  // disappear.
  conversation.marketplace.faults.fail({ operation: 'sendMessage', times: 1 });
  fireEvent.changeText(field(), 'Anybody?');
  press('Send');
  await screen.findByRole('button', { name: 'Not sent. Send again' });
  block(conversation);

  expect(await screen.findByText(sentence)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Message')).toBeNull();
  // In the first case a second message has been refused by now, so the number of these labels is
  // left open.
  expect(screen.getAllByText('Not delivered').length).toBeGreaterThan(0);
  // A message that can't reach the other person any more must not offer another attempt.
  expect(screen.queryByRole('button', { name: /Send again/ })).toBeNull();
});
