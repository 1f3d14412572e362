/*
 * Runs the favorites tab against the sandbox's marketplace, from the overview of lists to a single
 * list and back. `open` renders the app on another tab, lets a test prepare the world, and only
 * then navigates to the favorites, with or without a list to open. The tests change that world,
 * make its operations fail or stall, and then check what is on the screen, what the search store
 * holds and which requests were sent. Time is faked, so the screen moves on when sheets are
 * settled.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { addToLists } from '@/domain/favorites/listChanges';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { demoUser } from '../../../../sandbox/data/lookups';
import type { World } from '../../../../sandbox/data/World';
import { favoriteListsOf } from '../../../../sandbox/favorites/favoriteLists';
import { Favorites } from './Favorites';

const Tab = createBottomTabNavigator<GuestTabRoute>();
const FAILURE = 'There was an issue loading the details, please try again';

/**
 * Without a `collectionId` the tab opens on the overview of lists. `before` may alter the world
 * before the favorites are opened.
 */
type Options = { collectionId?: string; as?: 'guest' | 'passholder'; before?(world: World): void };

/** The tab, as a link to this list opens it. */
async function open({ collectionId, as, before }: Options) {
  // `TodayTab` stands first and so is the one shown at the start, which leaves time to prepare the
  // data before `ForYouTab` comes into view.
  const opened = await renderWithApp(
    <Tab.Navigator screenOptions={{ headerShown: false }}>
      <Tab.Screen name="TodayTab" component={View} />
      <Tab.Screen name="ForYouTab" component={Favorites} />
    </Tab.Navigator>,
    { as },
  );
  before?.(opened.marketplace.world);
  // The same navigation a link would cause, with the id as text, as it would stand in a link.
  act(() => opened.navigation.dispatch(CommonActions.navigate('ForYouTab', { collectionId })));
  await settleSheets();
  return opened;
}

/**
 * Takes a pattern too, for buttons whose label goes on after the name of the list. It fails if no
 * button or more than one fits.
 */
async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
  await settleSheets();
}

// Microtasks and `nextTick` stay real, so that work queued on them goes on without the clock being
// moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

// Opened without an `as`. Sharing is there for anybody, while the menu of further actions must be
// absent.
test('a shared list opens for anybody, with the weather there, and without what is for its members', async () => {
  await open({ collectionId: '1' });
  expect(screen.getByRole('heading', { name: 'Birthday pool party' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Share' })).toBeEnabled();
  expect(useFindSpaceStore.getState().forecast?.[0]?.value).toMatch(/°F$/);
  expect(screen.queryByRole('button', { name: 'More actions' })).toBeNull();
});

// One id that belongs to no list and one that is not even a number; both have to end in the same
// message.
test.each(['99', 'summer'])('a dead link (%s) says so, and leads to the lists', async (id) => {
  await open({ collectionId: id });
  expect(screen.getByText(FAILURE)).toBeOnTheScreen();
  await press('See your lists');
  expect(screen.getByTestId('FavoritesList')).toBeOnTheScreen();
});

test('a list that did not come can be asked for again, and the way back ends its filters', async () => {
  const { marketplace } = await open({ as: 'guest' });
  // Chooses guests and makes them the active filters through the store, without going through the
  // filter's own sheet. Two adults and one pet show up as "3 Guests".
  const filter = () => {
    useFindSpaceStore.getState().setSelectedGuests({ adults: 2, pets: 1 });
    useFindSpaceStore.getState().promoteFilters();
  };
  // Fails a single time, so the first opening shows the message and "Try again" gets through.
  marketplace.faults.fail({ operation: 'favCollection', times: 1 });
  await press(/^Birthday pool party/);
  expect(screen.getByText(FAILURE)).toBeOnTheScreen();

  await press('Try again');
  act(filter);
  await settleSheets();
  expect(screen.getByRole('button', { name: 'Guests: 3 Guests' })).toBeOnTheScreen();
  await press('Go back');
  // Filters belong to the open list; left in place, they would narrow the next search or list as
  // well.
  expect(useFindSpaceStore.getState().searchFilters).toBeUndefined();
});

// Narrows the first list to two adults and a pet, then follows a link to another while the first
// is still open.
test('a link to another list brings it whole, whatever the one before was narrowed to', async () => {
  const { navigation, sent, marketplace } = await open({ as: 'guest', collectionId: '1' });
  const other = favoriteListsOf(marketplace.world).find(({ id }) => id !== 1);
  act(() => {
    useFindSpaceStore.getState().setSelectedGuests({ adults: 2, pets: 1 });
    useFindSpaceStore.getState().promoteFilters();
  });
  await settleSheets();

  act(() => navigation.dispatch(CommonActions.navigate('ForYouTab', { collectionId: String(other?.id) })));
  await settleSheets();
  expect(screen.getByRole('heading', { name: other?.name })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Guests' })).toBeOnTheScreen();
  const asked = sent('favCollection').filter(({ variables }) => variables.id === other?.id);
  // Exactly one request for the other list, and already without pets. Had the filters been cleared
  // too late, a request with `pets: 1` would show up here first.
  expect(asked.map(({ variables }) => variables.pets)).toEqual([0]);
});

test('whoever comes back to the lists finds those that they joined meanwhile', async () => {
  const { marketplace, navigation } = await open({ as: 'passholder' });
  act(() => navigation.dispatch(CommonActions.navigate('TodayTab')));
  await settleSheets();

  const { world, faults } = marketplace;
  // Makes the user a member behind the app's back, so the list can appear only if the overview is
  // asked for again.
  favoriteListsOf(world)[0]?.collaboratorIds.push(demoUser(world, 'passholder').id);
  // Holds up the request made on the way back; the list is looked for after the faults are
  // cleared.
  faults.stall({ operation: 'favCollections', times: 1 });
  act(() => navigation.dispatch(CommonActions.navigate('ForYouTab')));
  await settleSheets();
  faults.clear();
  await settleSheets();
  expect(screen.getByRole('button', { name: /^Birthday pool party/ })).toBeOnTheScreen();
});

test('a pool that was saved to the open list meanwhile is in it on the way back', async () => {
  const { marketplace, navigation, sent } = await open({
    as: 'guest',
    // Empties the lists, so that the "1 listing" at the end can only be the pool that is added.
    before: (world) => {
      for (const list of favoriteListsOf(world)) list.listingIds = [];
    },
  });
  await press(/^Birthday pool party/);
  expect(screen.getByText('This is where you see the listings you love.')).toBeOnTheScreen();

  act(() => navigation.dispatch(CommonActions.navigate('TodayTab')));
  const pool = marketplace.world.listings.find(({ type }) => type === 'pool');
  // Saves the pool to list 1, the one left open, while another tab is in front.
  await act(() => addToLists(Number(pool?.id), [1]));
  act(() => navigation.dispatch(CommonActions.navigate('ForYouTab')));
  await settleSheets();
  await settleSheets();
  expect(screen.getByText('1 listing')).toBeOnTheScreen();
  // One request for the first opening and one for the return: the list is refreshed, but not more
  // often than needed.
  expect(sent('favCollection')).toHaveLength(2);
});

test('a friend leaves the list, once the server agrees', async () => {
  const { marketplace } = await open({
    as: 'passholder',
    // The user has to be a member of the list first, or there would be nothing to leave.
    before: (world) => favoriteListsOf(world)[0]?.collaboratorIds.push(demoUser(world, 'passholder').id),
  });
  await press(/^Birthday pool party/);
  await press('More actions');
  await press('Leave favorites list');
  // The first attempt is refused, and the button must still be there: the user has not left until
  // the server says so.
  marketplace.faults.fail({ operation: 'removeUsersFromFavCollection', times: 1 });
  await press('Remove me from list');
  expect(screen.getByRole('button', { name: 'Remove me from list' })).toBeOnTheScreen();

  // The fault was good for one time, so this attempt succeeds. The message appears, the overview
  // returns, and the list is gone from it.
  await press('Remove me from list');
  expect(screen.getByText('You\'ve left "Birthday pool party"')).toBeOnTheScreen();
  expect(screen.getByTestId('FavoritesList')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Birthday pool party/ })).toBeNull();
});
