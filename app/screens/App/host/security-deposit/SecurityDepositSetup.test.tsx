/*
 * Renders the security deposit screen inside a navigator against a simulated marketplace, and
 * checks both what the host sees and what ends up on the listing. `open` prepares the listing
 * before it visits the screen, so a test sets its data through the arguments, or later through the
 * returned `pool` and `marketplace`. `press` then works the rows, sheets and radios by their
 * accessible names. Whether the introduction comes before the setup sheet depends on
 * `sheetsStore`, which outlives a single test and is therefore emptied before each one.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { sheetsStore } from '@/core/stores/sheetsStore';
import type { Listing } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { SecurityDepositSetup } from './SecurityDepositSetup';

const Stack = createNativeStackNavigator<RootStackParamList>();

beforeEach(() => {
  // Microtasks and `nextTick` stay real, so that promises can still resolve while the timers stand
  // still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // A leftover entry from an earlier test would make the screen skip the introduction.
  sheetsStore.setState({ firstTimeSheets: [] });
});
afterEach(() => jest.useRealTimers());

type Options = Parameters<typeof renderWithApp>[1] & { failures?: number };

/** The demo host's pool, for up to 20 guests, across the border from the phone. */
async function open(deposit: Listing['deposit'], { failures = 0, ...options }: Options = {}) {
  // The empty pricing screen is registered first and so is the initial route. It gives `goBack`
  // somewhere to land once the deposit screen is left.
  const { client, marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="ManagePoolPricingScreen">{() => null}</Stack.Screen>
      <Stack.Screen name="SecurityDepositSetup" component={SecurityDepositSetup} />
    </Stack.Navigator>,
    { as: 'host', ...options },
  );
  // The deposit screen is mounted only by `visit` below, so these changes are in place before its
  // first query. The country is what turns the amounts into "CAD $…".
  const pool = listingById(marketplace.world, 1);
  pool.deposit = deposit;
  pool.address.country = 'CA';
  marketplace.faults.fail({ operation: 'getSecurityDepositConfiguration', times: failures, status: 500 });
  // Returned to the tests as well, so that they can leave the screen, change the data and come
  // back, or open another listing.
  async function visit(listingId = '1') {
    act(() => navigation.navigate('SecurityDepositSetup', { listingId }));
    await settleSheets();
    await settleSheets();
  }
  await visit();
  return { client, marketplace, navigation, pool, visit };
}

async function press(name: string, role: 'button' | 'radio' = 'button') {
  const found = screen.getAllByRole(role, { name });
  // The last match is taken because a sheet's button can share its name with one rendered earlier.
  // `getAllByRole` throws when nothing matches, so the fallback only satisfies the type.
  fireEvent.press(found.at(-1) ?? screen.root);
  await settleSheets();
  await settleSheets();
}

/**
 * Both the introduction's button and the setup sheet's button have this name. In the first test
 * the first press goes on from the introduction, and the later ones save.
 */
const SAVE = 'Set up security deposit';

test('the first deposit begins with an explanation, and is saved as it is shown', async () => {
  const events = watchEvents();
  const { pool } = await open(null);
  await press('Set up a security deposit');
  screen.getByText('How security deposit works');
  screen.getByText('at least 15 guests');
  await press(SAVE);
  // Disabled because a listing without a deposit has no amount, and none is chosen yet.
  expect(screen.getByRole('button', { name: SAVE })).toBeDisabled();

  const guests = () => screen.getByDisplayValue(/\d/);
  // The usual 30 guests are cut to the pool's limit of 20.
  expect(guests()).toHaveProp('value', '20');
  // 5 is below the minimum of 15. It is kept as typed and refused on saving, not raised to 15.
  fireEvent.changeText(guests(), '5');
  await press('CAD $250', 'radio');
  await press(SAVE);
  screen.getByText('A security deposit is for at least 15 guests');
  expect(pool.deposit).toBeNull();

  fireEvent.changeText(guests(), 'x');
  screen.getByText('Please enter a valid amount');
  // Too high a number is lowered to the pool's 20 at once, unlike one that is too low.
  fireEvent.changeText(guests(), '500');
  expect(guests()).toHaveProp('value', '20');
  fireEvent.changeText(guests(), '18');
  await press(SAVE);
  expect(pool.deposit).toEqual({ amount: 25000, fromGuests: 18 });
  screen.getByText('18 guests');
  // Compares the whole list in order, so an extra exit event would fail the test too.
  expect(events.mock.calls.map(([name]) => name)).toEqual([
    'hostPressedSetUpSecurityDeposit',
    'hostSubmittedSecurityDepositSetUp',
    // The introduction's closing was not tracked. That of the sheet after it is.
    'hostPressedSetUpSecurityDepositExit',
  ]);
  expect(events).toHaveBeenCalledWith(
    'hostSubmittedSecurityDepositSetUp',
    expect.objectContaining({ listingId: 1, newDepositAmount: '250', newGuestMin: 18 }),
  );
});

test('a deposit is removed once the server has done so', async () => {
  // The server refuses without an error.
  const refused = { succeeded: false, message: 'A claim is still open.' };
  // The same object is changed further down, so it has to be kept in a variable.
  const answers: Options['answers'] = { savePoolSecurityDeposit: refused };
  const { pool } = await open({ amount: 15000, fromGuests: 15 }, { answers });
  screen.getByText('15 guests');
  screen.getByText('CAD $150');
  await press('Remove security deposit');
  await press('Yes, toggle off');
  screen.getByText('Error saving security deposit');
  screen.getByText('A claim is still open.');
  // Neither the confirmation may appear nor the listing change after a refusal.
  expect([screen.queryByText('Security deposit disabled'), pool.deposit?.amount]).toEqual([null, 15000]);

  // Without the canned answer the next press reaches the simulated server, which really removes
  // the deposit.
  delete answers.savePoolSecurityDeposit;
  await press('Yes, toggle off');
  screen.getByText('Security deposit disabled');
  expect(pool.deposit).toBeNull();
  await press('Done');
  screen.getByText('Set up a security deposit');
});

test('a deposit that did not load is not set up from scratch', async () => {
  // A null listing without an error must lead to the failure message. Treated as a listing with no
  // deposit, it would offer to set one up over the existing 15 guests.
  await open({ amount: 15000, fromGuests: 15 }, { answers: { poolPublic: null } });
  expect(screen.queryByText('Set up a security deposit')).toBeNull();
  screen.getByRole('button', { name: 'Try again' });
});

test('a listing that reports 0 guests begins with a number that saves a deposit', async () => {
  const poolPublic = {
    id: '1',
    country_code: 'US',
    max_guests: 40,
    security_deposit_min_guests: 0,
    security_deposit_minor: 0,
  };
  await open(null, { answers: { poolPublic } });
  // Marks the introduction as seen, so the press below opens the setup sheet directly.
  sheetsStore.getState().pushFirstTimeSheet({ name: 'securityDepositSetup', isDismissed: true });
  await press('Set up a security deposit');
  // 0 guests falls back to the usual 30, which fits within this pool's 40. Beginning with 0 would
  // save no deposit.
  screen.getByDisplayValue('30');
});

test('what there is to choose from is not guessed where it did not load, and can be asked for again', async () => {
  const { marketplace } = await open({ amount: 15000, fromGuests: 15 }, { failures: 9 });
  await press('How security deposit works');
  // The sentence without a number is expected, as the minimum number of guests did not load.
  screen.getByText('Security deposits can provide you with extra peace of mind on large bookings.');
  await press('Close');
  await press('Edit security deposit set up');
  // The listing already has an amount, so the button is disabled here only because the list of
  // amounts is missing.
  expect(screen.getByRole('button', { name: SAVE })).toBeDisabled();
  marketplace.faults.clear();
  await press('Try again');
  // The saved 15000 cents are the current choice all along, so their radio is checked as soon as
  // the amounts arrive.
  expect(screen.getByRole('radio', { name: 'CAD $150' })).toBeChecked();
});

test('each visit begins with the listing as it is now, and a later answer changes only what was not chosen', async () => {
  const { client, navigation, pool, visit } = await open(null);
  act(() => navigation.goBack());
  pool.maxGuests = 19;
  await visit();
  sheetsStore.getState().pushFirstTimeSheet({ name: 'securityDepositSetup', isDismissed: true });
  await press('Set up a security deposit');
  // The usual 30 is cut to 19, which shows that the second visit did not reuse the earlier limit
  // of 20.
  screen.getByDisplayValue('19');

  await press('CAD $250', 'radio');
  pool.deposit = { amount: 15000, fromGuests: 15 };
  // Brings in a deposit of 15 guests while the sheet is open with only the amount chosen. The
  // untouched guests follow the new answer, and the chosen 25000 stays.
  await act(() => client.refetchQueries({ include: ['getMyListingSecurityDeposit'] }));
  await settleSheets();
  await press(SAVE);
  expect(pool.deposit).toEqual({ amount: 25000, fromGuests: 15 });
});

test('each listing is saved with its own choice, whatever was opened over it or is shown in its place', async () => {
  const { marketplace, navigation, pool, visit } = await open({ amount: 15000, fromGuests: 15 });
  const other = listingById(marketplace.world, 2);
  // The second listing gets the same host, and values that differ from the first in both amount
  // and guests, so that a mix-up would show.
  Object.assign(other, { hostId: pool.hostId, maxGuests: 20, deposit: { amount: 50000, fromGuests: 17 } });
  await visit('2');
  screen.getByText('17 guests');
  act(() => navigation.goBack());
  await press('Edit security deposit set up');
  await press(SAVE);
  expect(pool.deposit).toEqual({ amount: 15000, fromGuests: 15 });

  await press('Edit security deposit set up');
  // This choice is left unsaved. When the same screen is then handed listing 2, it must not carry
  // over to that listing's 50000.
  await press('CAD $250', 'radio');
  act(() => navigation.setParams({ listingId: '2' }));
  await settleSheets();
  await press('Edit security deposit set up');
  await press(SAVE);
  expect(other.deposit).toEqual({ amount: 50000, fromGuests: 17 });
});

test('what was saved is shown, even if the listing cannot be fetched again', async () => {
  const { marketplace, pool } = await open({ amount: 15000, fromGuests: 15 });
  // Only the query is made to fail. The save itself still goes through, so the screen has to show
  // what was sent.
  marketplace.faults.fail({ operation: 'getMyListingSecurityDeposit' });
  await press('Edit security deposit set up');
  await press('CAD $250', 'radio');
  await press(SAVE);
  expect(pool.deposit?.amount).toBe(25000);
  screen.getByText('CAD $250');

  await press('Remove security deposit');
  await press('Yes, toggle off');
  await press('Done');
  expect(pool.deposit).toBeNull();
  // The removal also has to reach the screen without a fetch, which brings back the row for a
  // first deposit.
  screen.getByText('Set up a security deposit');
});
