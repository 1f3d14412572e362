/*
 * Runs the guest list and its details against a sandbox marketplace, with the screen in a small
 * navigator and the host signed in. The tests press controls by role and name, let requests and
 * sheets settle, and then check the rows, the texts and the requests sent. Delays and failures are
 * set through the marketplace's faults. Timers are fake, so whatever waits on a timer needs the
 * clock to be advanced.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { RootRoutes } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { bookingsOfHost, demoUser } from '../../../../../sandbox/data/lookups';
import { ask } from '../../../../../sandbox/engine/ask';
import { listGuests } from '../../../../../sandbox/hosting/listGuests';
import { ManageGuestsScreen } from './ManageGuestsScreen';

// The clock is moved by hand, while queueMicrotask and nextTick stay real, so work queued through
// them runs without advancing it.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<Pick<RootRoutes, 'ConversationScreen' | 'ManageGuests'>>();

/**
 * Stands in for the chat, of which only the route and its params are checked.
 */
const Empty = () => null;

async function open(params?: RootRoutes['ManageGuests']) {
  const app = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ManageGuests" component={ManageGuestsScreen} initialParams={params} />
      <Stack.Screen name="ConversationScreen" component={Empty} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  await settleSheets();
  return app;
}

/**
 * A row is counted by its actions button. The query returns an empty array where there are none,
 * so zero rows can be checked.
 */
const rows = () => screen.queryAllByRole('button', { name: /^More actions: / });
/**
 * The label may sit under either prop name, so both are tried.
 */
const names = () => rows().map((row) => String(row.props['aria-label'] ?? row.props.accessibilityLabel));
/** Somebody who is no favourite yet, unlike the first two. */
const newFriend = () => String(names()[9]);
/**
 * A text that occurs twice makes queryByText throw, so this suits texts that are on screen once at
 * most.
 */
const sees = (text: string | RegExp) => !!screen.queryByText(text);

/** Lays out the list at a height of 40, and scrolls. */
async function scrollToEnd() {
  const [body] = screen.UNSAFE_getAllByType(ScrollView);
  fireEvent(body as never, 'layout', { nativeEvent: { layout: { height: 40 } } });
  const last = rows().at(-1) as never;
  // The list now ends at 60 + 640 = 700.
  fireEvent(last, 'layout', { nativeEvent: { layout: { y: 60, height: 640 } } });
  // At this offset 700 - 40 - 500 = 160 points are left, which is just within the THRESHOLD of
  // ManageGuestsTab.
  fireEvent.scroll(last, { nativeEvent: { contentOffset: { y: 500 } } });
  await settleSheets();
}

async function press(name: string | RegExp, role: 'button' | 'radio' | 'tab' = 'button') {
  // Of several controls with one name the last in the tree is pressed. If there is none,
  // getAllByRole throws, so each press also checks that its control exists.
  const control = screen.getAllByRole(role, { name }).at(-1);
  fireEvent.press(control as never);
  await settleSheets();
}

test('guests load page by page, in the order and under the filter of choice', async () => {
  const { sent } = await open();
  expect(rows()).toHaveLength(10);
  const [first] = names();

  const [body] = screen.UNSAFE_getAllByType(ScrollView);
  fireEvent(body as never, 'layout', { nativeEvent: { layout: { height: 40 } } });
  const last = rows().at(-1) as never;
  fireEvent(last, 'layout', { nativeEvent: { layout: { y: 60, height: 640 } } });
  expect(sent('getManageGuests')).toHaveLength(1);
  fireEvent.scroll(last, { nativeEvent: { contentOffset: { y: 500 } } });
  // Comes while a page is still in flight, so it must not lead to a request of its own: the total
  // below stays at two.
  fireEvent.scroll(last, { nativeEvent: { contentOffset: { y: 510 } } });
  await settleSheets();
  expect(names()).toHaveLength(20);
  // No guest may appear on both pages.
  expect(new Set(names()).size).toBe(20);
  expect(sent('getManageGuests')).toHaveLength(2);

  // A new favourite leaves the list at its length.
  await press(String(names().at(-1)));
  await press('Add to favorites');
  await press('Close');
  expect(names()).toHaveLength(20);

  await press('Sort by');
  await press('Least spent', 'radio');
  // Another order is another list, which starts again at its first ten.
  expect(names()).toHaveLength(10);
  expect(names()).not.toContain(first);
  await press('Repeat guests', 'tab');
  // The tab changes the filter but keeps the order chosen before.
  expect(sent('getManageGuests').at(-1)?.variables).toMatchObject({
    input: { sort: 'LeastSpent', filter: 'RepeatGuests', skip: 0 },
  });
});

test('the list is renewed whenever it opens, and the old one stays in sight until then', async () => {
  const { marketplace, navigation } = await open();
  const { world, faults } = marketplace;
  const before = names();
  const newcomer = demoUser(world, 'guest');
  newcomer.firstName = 'Newcomer';
  // With all bookings moved to one guest, a renewed list must begin with the newcomer, so old and
  // new rows can't be confused.
  for (const booking of bookingsOfHost(world, demoUser(world, 'host').id)) booking.guestId = newcomer.id;
  // Holds the answer back until the faults are cleared, which gives time to look at the old rows.
  faults.stall({ operation: 'getManageGuests' });
  // Mounts the screen anew while the client keeps its cache.
  await settleAfter(() => navigation.resetRoot({ routes: [{ name: 'ManageGuests' }] }));
  expect(names()).toEqual(before);
  await settleAfter(() => faults.clear());
  expect(names()[0]).toMatch(/^More actions: Newcomer/);
});

test('a guest without a first name is a guest all the same', async () => {
  const { cache } = (await open()).client;
  const people = Object.keys(cache.extract() as object).filter((id) => id.startsWith('UserPublic:'));
  await settleAfter(() => {
    // Changes the cached people directly, so the rows render again without a request.
    for (const id of people) cache.modify({ id, fields: { firstname: () => null } });
  });
  expect(names()[9]).toMatch(/^More actions: Guest, /);
});

test('a favourite shows under a filter that was open before, and two quick presses are one', async () => {
  const { sent } = await open();
  await press('Favorites', 'tab');
  const before = rows().length;
  await press('All guests', 'tab');

  await press(newFriend());
  fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
  // Asks for the busy state, so this press is sure to fall while the first is still under way.
  fireEvent.press(screen.getByRole('button', { name: 'Add to favorites', busy: true }));
  await settleSheets();
  expect(sent('addGuestAsFavorite')).toHaveLength(1);
  expect(sees('Favorited guest')).toBe(true);
  await press('Close');
  await press('Favorites', 'tab');
  // The favourites were loaded before the change, so this shows that the list already held has
  // taken in the new one.
  expect(rows()).toHaveLength(before + 1);

  // Taking off the last favourite leaves the details open, where it can be undone.
  for (const name of names()) {
    await press(name);
    await press('Favorited guest');
    // Once the last row has gone the details stay open, and the checks below need them so.
    if (rows().length > 0) await press('Close');
  }
  expect(sees('You currently have no favorites')).toBe(true);
  expect(sees('Add to favorites')).toBe(true);
});

test('taking off one of many favourites leaves the others in place, and it can be undone', async () => {
  const { marketplace, navigation } = await open();
  const { world } = marketplace;
  const token = marketplace.signIn('host');
  // Thirty-five favourites make four pages. Three of them are loaded below, so there is still a
  // further page when one guest is taken off.
  const guests = listGuests(world, demoUser(world, 'host').id, new Date()).slice(0, 35);
  const favor = `mutation ($id: ID!) { addGuestAsFavorite(input: { guestId: $id }) { success } }`;
  // Sent straight to the marketplace, not through the app, whose cache learns of these favourites
  // only by loading the list.
  for (const { user } of guests) await ask(marketplace, favor, { token, variables: { id: user.id } });
  await settleAfter(() => navigation.navigate('ManageGuests', { initialFilter: 'Favorites' }));
  expect(names()).toHaveLength(10);
  await scrollToEnd();
  await scrollToEnd();
  const before = names();
  expect(before).toHaveLength(30);

  // Index 24 lies on the third page, so a list that fell back to its first page would be noticed.
  const taken = String(before[24]);
  await press(taken);
  await press('Favorited guest');
  // The others keep their order and none is lost.
  expect(names()).toEqual(before.filter((name) => name !== taken));
  await press('Add to favorites');
  // The guest is back at the old place. The slice allows for rows beyond the first thirty.
  expect(names().slice(0, 30)).toEqual(before);
});

test('a note that could not be saved is there at the next edit', async () => {
  const { marketplace } = await open();
  await press(newFriend());
  await press('Add a private note');
  // The first save is held for 2000 ms and then refused, which leaves time to open the note again
  // before the answer. Both faults are used up by one request, so the later save succeeds.
  marketplace.faults.stall({ operation: 'saveGuestNote', times: 1, ms: 2000 });
  marketplace.faults.fail({ operation: 'saveGuestNote', times: 1, message: 'Not now.' });
  fireEvent.changeText(screen.getByPlaceholderText('The guest likes...'), 'Likes the shade');
  await press('Save note');
  // Opening the note again before the answer discards nothing.
  await press('Add a private note');
  await press('Close');
  await settleSheets();
  // The reason is shown, but the refused text must not pass for a saved note.
  expect([sees('Not now.'), sees('Likes the shade')]).toEqual([true, false]);

  await press('Add a private note');
  expect(screen.getByDisplayValue('Likes the shade')).toBeOnTheScreen();
  await press('Save note');
  expect(sees('Likes the shade')).toBe(true);

  // The note is kept also where the details are closed before the answer comes.
  marketplace.faults.stall({ operation: 'saveGuestNote' });
  await press('Edit note');
  fireEvent.changeText(screen.getByDisplayValue('Likes the shade'), 'Likes the sun');
  await press('Save note');
  await press('Close');
  marketplace.faults.clear();
  await settleSheets();
  // Opens the same guest again, whose details were closed while the save was still held.
  await press(newFriend());
  expect(sees('Likes the sun')).toBe(true);
});

test('a note saved while the details are on their way shows, too', async () => {
  const { fetch } = await open();
  await press(newFriend());
  // The former implementation is kept, since the new one has to call it for the real answer.
  const respond = fetch.getMockImplementation() as NonNullable<
    ReturnType<typeof fetch.getMockImplementation>
  >;
  fetch.mockImplementation(async (address, request) => {
    // Fetched before the wait, so the slow answer tells how things stood when it was asked for,
    // without a note saved in the meantime.
    const response = await respond(address, request);
    // The closing quote matters: without it, requests for getManageGuests would be slowed as well.
    const isSlow = String(request.body).includes('"getManageGuest"');
    if (isSlow) await new Promise((arrive) => setTimeout(arrive, 3000));
    return response;
  });
  await press('Add to favorites');
  await press('Add a private note');
  fireEvent.changeText(screen.getByPlaceholderText('The guest likes...'), 'Likes the shade');
  await press('Save note');
  // Goes well past the 3000 ms, so the late answer has arrived and could have overwritten the
  // note.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(sees('Likes the shade')).toBe(true);
});

test('blocking asks first, is known on this phone, and is offered once', async () => {
  const { sent } = await open();
  await press(newFriend());
  await press('Block user');
  await press('Nevermind');
  expect(sent('blockUser')).toEqual([]);

  await press('Block user');
  // The first press opens the question and this one confirms it, under the same name.
  await press('Block user');
  // The id comes from the user store, so the check below ties the local state to the request.
  const [blockedId] = userStore.getState().user?.blocked_user_ids ?? [];
  expect(sent('blockUser')[0]?.variables).toEqual({ data: { block_user_id: blockedId } });
  expect(sees(/^You've blocked /)).toBe(true);
  expect(screen.queryByRole('button', { name: 'Block user' })).toBeNull();
});

test('what has failed to load can be tried again', async () => {
  const { marketplace, navigation } = await open();
  marketplace.faults.fail({ operation: 'getManageGuests', times: 1, message: 'The pool is closed.' });
  // This filter has not been loaded yet, so there are no cached rows to show in place of the
  // error.
  act(() => navigation.navigate('ManageGuests', { initialFilter: 'PassHolders' }));
  await settleSheets();
  expect([sees('Error loading guests'), sees('The pool is closed.')]).toEqual([true, true]);
  await press('Try again');

  marketplace.faults.fail({ operation: 'getManageGuest', times: 1 });
  // Picks a row whose label contains VIP. The details fail once, so the next press retries them.
  await press(/^More actions: .*VIP/);
  await press('Try again');
  await press('Message guest');
  // Else the chat would take the host for the guest of somebody who has booked nothing yet.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'ConversationScreen',
    params: { isHostForThread: true },
  });
});
