/*
 * Tests the sheets over the host's home by rendering the resolver in a small navigator against a
 * sandbox marketplace. open() prepares the world, the user and the due popups before it goes to
 * HostView, so that the queue starts with everything in place. The tests press buttons by their
 * labels, then compare the texts on screen, the current route and what the sandbox has stored. The
 * clock is faked and set to a fixed day, so time passes only when a helper moves it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { RootStackParamList } from '@/core/navigation/routes';
import { refreshUser } from '@/core/session/refreshUser';
import { userStore } from '@/core/stores/userStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import { pressBackButton } from '@/platform/backButton';
import { HostToDo } from '@/screens/App/host/home/to-dos/HostToDo';
import { offerPopups, type PopupName, popupNames, popupsOf } from '../../../../../../sandbox/accounts/popups';
import { demoUser, listingById } from '../../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../../sandbox/marketplace';
import { HostOnLoadSheetsResolver } from './HostOnLoadSheetsResolver';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Blank = () => null;

/**
 * Each of these five texts stands on one sheet and identifies it in shown(). They are written out
 * here, so a new wording in a sheet has to be repeated.
 */
const PRO_HOST = 'Congrats! You earned Pro Host status.';
const OPT_IN = 'Is your pool open for the season?';
const OFF_SEASON = 'Are you going off season soon?';
const NIVLO = 'Earn more this winter';
const WORLD_CUP = 'Score big with the World Cup collection!';
/**
 * The user's id must differ from the demo host's, as OptIn does not rise for a listing of another
 * user.
 */
const FOREIGN_LISTING = {
  id: '38',
  listingType: { id: '1', name: 'pool' },
  user: { id: '999' },
  images: [],
};

/**
 * Keeps the order of this list, whatever the order on screen. Comparing the whole result also
 * proves that none of the other four sheets is there.
 */
const shown = () =>
  [PRO_HOST, OPT_IN, OFF_SEASON, NIVLO, WORLD_CUP].filter((text) => screen.queryByText(text));

type Options = SandboxOptions & { prepare?(marketplace: Marketplace): void; Home?: ComponentType };

/** The demo host comes home while these popups are due. */
async function open(due: PopupName[], { prepare, answers, Home = HostOnLoadSheetsResolver }: Options = {}) {
  // GuestView comes first and is where the navigator starts, so no queue is mounted until
  // comeHome(). The null answer keeps the booking review out of the way unless a test's own
  // answers, spread after it, replace it.
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={Blank} />
      <Stack.Screen name="HostView" component={Home} />
      <Stack.Screen name="GoOffseason" component={Blank} />
    </Stack.Navigator>,
    { as: 'host', answers: { latestBookingPendingReview: null, ...answers } },
  );
  const { client, marketplace, navigation } = app;
  const { world } = marketplace;
  const host = demoUser(world, 'host');
  offerPopups(world, host.id, due);
  prepare?.(marketplace);
  // Comes after prepare, so that what a test changed on the demo user, such as isProHost, is there
  // when the user is fetched again.
  await act(() => refreshUser(client));
  // Ids count from 1 along popupNames: the name at index 0 gets '1'.
  const popups = due.map((name) => ({ id: `${popupNames.indexOf(name) + 1}`, name, isSeen: false }));
  userStore.getState().setUserPopups(popups);

  // A reset to a single new route mounts the home afresh, so the queue begins again at its first
  // sheet. leave() unmounts it in the same way.
  const comeHome = () => settleAfter(() => navigation.reset({ index: 0, routes: [{ name: 'HostView' }] }));
  await comeHome();
  return {
    ...app,
    comeHome,
    leave: () => settleAfter(() => navigation.reset({ index: 0, routes: [{ name: 'GuestView' }] })),
    // Gives an empty object for a popup without a stored answer, so tests can compare with {}.
    answers: (name: PopupName) => Object.fromEntries(popupsOf(world, host.id).get(name) ?? []),
  };
}

/**
 * getByRole throws if there is no such button, so each press also checks that it is on screen.
 */
const press = (name: string | RegExp) =>
  settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));
const goBack = () => settleAfter(pressBackButton);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// Month 3 is April, so today is April 2, 2031, which the calendar tests count on. queueMicrotask
// and nextTick stay real, so work queued through them runs without the clock being moved.
beforeEach(() =>
  jest.useFakeTimers({ now: new Date(2031, 3, 2, 10), doNotFake: ['queueMicrotask', 'nextTick'] }),
);
afterEach(() => jest.useRealTimers());

test('one sheet after another, and none behind a question that was closed without an answer', async () => {
  // A new Pro Host has a sheet that stands before the popups in SHEETS, so it has to be met first.
  const { answers, leave, comeHome } = await open(['offseason', 'list_an_nivlo', 'world_cup_opt_in'], {
    prepare: ({ world }) => Object.assign(demoUser(world, 'host'), { isProHost: true }),
  });
  expect(shown()).toEqual([PRO_HOST]);
  await press('Awesome');
  expect(shown()).toEqual([OFF_SEASON]);
  // Closing leaves the question unanswered, so the queue is not released: no sheet follows, though
  // two more are due, and nothing is stored.
  await press('Close');
  expect([shown(), answers('offseason')]).toEqual([[], {}]);

  await leave();
  await comeHome();
  expect(shown()).toEqual([OFF_SEASON]);
  await press('I plan to stay open all year');
  expect([shown(), answers('offseason')]).toEqual([[NIVLO], { disabled: 'true' }]);
  await press('No thank you');
  expect(shown()).toEqual([WORLD_CUP]);
  await press('Close');
  expect(shown()).toEqual([]);
});

test('the dates of the off season wait for the listings', async () => {
  // With the listings stalled, neither the sheet's own query nor the repeated request can deliver,
  // so the press has to leave the sheet standing.
  const { marketplace, navigation, answers } = await open(['offseason'], {
    prepare: ({ faults }) => faults.stall({ operation: 'myActivePoolsWithImages' }),
  });
  await press('Set off season date');
  expect(shown()).toEqual([OFF_SEASON]);

  // Nobody presses again: the submit that was waiting goes on by itself, stores the answer, closes
  // the sheet and navigates.
  await settleAfter(() => marketplace.faults.clear());
  expect(shown()).toEqual([]);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'GoOffseason',
    params: { listing: { id: '1', cover_image_url: expect.stringContaining('http') } },
  });
  expect(answers('offseason')).toEqual({ disabled: 'true' });
});

test.each([
  ['the listing that the host works on', 'phone', ListingStatus.CommercialLive, '3'],
  ['the one that they worked on last, right after a start', 'server', ListingStatus.Live, '3'],
  ['the first live one where that is not live', 'phone', ListingStatus.Deactivated, '2'],
])('the off season is for %s', async (_, knownTo, status, id) => {
  const { navigation } = await open(['offseason'], {
    prepare({ world }) {
      // Takes listing 1 out of the live ones, so that an expected 2 proves the fall back to the
      // first live listing and an expected 3 the selection.
      listingById(world, 1).status = ListingStatus.AwaitingApproval;
      listingById(world, 3).status = status;
      if (knownTo === 'server') demoUser(world, 'host').selectedListingId = 3;
    },
  });
  // Set only after the sheet is up, which works because the submit reads listingStore at the time
  // of the press.
  if (knownTo === 'phone') listingStore.getState().setSelectedListingId('3');
  await press('Set off season date');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ listing: { id } });
});

// A row names the listing picked on the phone, the one turned into a yard, the one taken offline
// and the one to be invited. In the third row the picked 2 is a court and 1 is off, which leaves
// the yard 3.
test.each<[string, { selected: string; yard?: number; off?: number }, number | undefined]>([
  ['the pool that the host works on', { selected: '1', yard: 2 }, 1],
  ['the yard that the host works on', { selected: '2', yard: 2 }, 2],
  ['the first live one where that is a court', { selected: '2', yard: 3, off: 1 }, 3],
  ['nobody who has neither a pool nor a yard', { selected: '2', off: 1 }, undefined],
])('the World Cup collection is for %s', async (_, { selected, yard, off }, invited) => {
  const { sent } = await open(['world_cup_opt_in'], {
    prepare({ world }) {
      if (yard) listingById(world, yard).type = 'largeBackyard';
      if (off) listingById(world, off).status = ListingStatus.Deactivated;
      listingStore.getState().setSelectedListingId(selected);
    },
  });
  expect(shown()).toEqual(invited ? [WORLD_CUP] : []);
  if (!invited) return;

  await press(invited === yard ? 'Add my space' : 'Add my pool');
  // Drops the pick while the sheet is open, to show that the request still carries the listing
  // that the sheet came for.
  act(() => listingStore.getState().setSelectedListingId(null));
  await press("I can't accommodate");
  expect(sent('setIdempotencyKey')[0]?.variables).toMatchObject({ listingId: invited });
});

test('a host names the day on which their pool opens, and may think better of it', async () => {
  const { marketplace, answers } = await open(['opt_in', 'offseason']);
  await press('Not yet, select an open date');
  expect(screen.getByRole('button', { name: 'Confirm date' })).toBeDisabled();
  await press('Set your opening date');
  // One day before the faked today, hence not to be chosen.
  expect(screen.getByRole('button', { name: 'Tuesday, April 1, 2031' })).toBeDisabled();
  await press('Thursday, April 10, 2031');
  await press('Confirm');

  // Fails a single time, so the same button succeeds on the second press.
  marketplace.faults.fail({ operation: 'setPopupVal', times: 1, message: 'Not now.' });
  await press('Confirm date');
  screen.getByText('Not now.');
  // A refused save must not reach the user in the store, or the app would show a date that the
  // server does not have.
  expect(userStore.getState().user?.opt_in_date).toBeNull();
  await press('Confirm date');
  screen.getByText('Your opening date is set!');
  // The picker's parseISO gives local midnight, the same instant as this Date, so the texts agree
  // in whatever time zone the test runs.
  expect(answers('opt_in')).toEqual({ opt_in_date: new Date(2031, 3, 10).toISOString() });

  // Two steps back lead from the confirmation to the first question, where the other answer can
  // still be given.
  await goBack();
  await goBack();
  await press('My pool is ready!');
  screen.getByText('You’re open for business!');
  // Midnight, without the ten hours of the faked clock. The later answer has to replace April 10
  // both in the sandbox and in the store.
  const today = new Date(2031, 3, 2).toISOString();
  expect([answers('opt_in').opt_in_date, userStore.getState().user?.opt_in_date]).toEqual([today, today]);

  await goBack();
  expect(shown()).toEqual([OFF_SEASON]);
});

const HomeWithToDos = () => (
  <>
    <HostToDo />
    <HostOnLoadSheetsResolver />
  </>
);

test('the checklist for the summer stands behind the sheet, before the first steps of another listing', async () => {
  const { navigation } = await open(['opt_in'], {
    Home: HomeWithToDos,
  });
  screen.getByText('Your next steps');
  await press('Not yet, select an open date');
  await press('Set your opening date');
  // No day was tapped, so this confirms the one that the picker starts with.
  await press('Confirm');
  await press('Confirm date');
  await press('Review summer checklist');

  expect(navigation.getCurrentRoute()?.name).toBe('HostView');
  expect(screen.queryByText('Your opening date is set!')).toBeNull();
  screen.getByText('Make sure your listing "Olive Grove Saltwater Pool" settings are up to date');
});

test('an opening date is not taken for saved while nobody can tell', async () => {
  await open(['opt_in'], { prepare: ({ faults }) => faults.lose({ operation: 'setPopupVal' }) });
  await press('My pool is ready!');
  screen.getByText('Your opening date may not be saved. Please try again.');
  // With the outcome unknown, the sheet stays and the popup is not marked as seen, so the host can
  // try again.
  expect(shown()).toEqual([OPT_IN]);
  expect(userStore.getState().userSeenPopup('opt_in')).toBe(false);
});

test('an answered sheet gives way to the next, also while the server has not heard of it', async () => {
  await open(['offseason', 'list_an_nivlo'], {
    // answer() does not wait for setPopupValue, so a request that hangs must not keep the next
    // sheet back.
    prepare: ({ faults }) => faults.stall({ operation: 'setPopupVal' }),
  });
  await press('I plan to stay open all year');
  expect(shown()).toEqual([NIVLO]);
});

test.each<[string, PopupName[], Options]>([
  ["somebody else's listing", ['opt_in'], { answers: { poolPublic: FOREIGN_LISTING } }],
  [
    'a listing that does not load',
    ['opt_in'],
    { prepare: ({ faults }) => faults.stall({ operation: 'getListingImages' }) },
  ],
  [
    'a badge that nobody confirms',
    [],
    { prepare: ({ faults }) => faults.stall({ operation: 'getBecameProHost' }) },
  ],
])('%s does not hold up the next sheet', async (_, due, options) => {
  await open([...due, 'list_an_nivlo'], options);
  // A stalled request does not end by itself, so time has to pass before the queue gives up on
  // that sheet and moves on.
  await pass(10_000);
  await settleAfter(() => {});
  expect(shown()).toEqual([NIVLO]);
});
