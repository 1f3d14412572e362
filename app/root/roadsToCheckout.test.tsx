/*
 * Walks a guest along three roads into the same checkout, against a sandbox marketplace, and
 * checks that the price, pass, code, extras and card agree or survive going back. `openApp`
 * prepares the court, sends an inquiry, pre-approves it and returns the roads; a test takes a road
 * and waits with `findTotal` for a settled price. The state that carries from step to step is the
 * marketplace's `world` and `faults`, the date store, the checkout store and the mocked clock.
 */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { drawWholePage } from '@testing/drawWholePage';
import { renderWithApp } from '@testing/renderWithApp';
import { takesTouches } from '@testing/takesTouches';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { renderScreens } from '@/screens/App/navigation/renderScreens';
import { BookingStatus } from '../../sandbox/data/Booking';
import { demoUser, listingById } from '../../sandbox/data/lookups';
import type { Marketplace } from '../../sandbox/marketplace';
import { hostPassById } from '../../sandbox/passes/heldPasses';
import { guestScreens } from './guestScreens';

const NOW = new Date('2031-07-02T19:00Z');
/** An hour longer than the pass covers, so that the listing's code has something to take off. */
const visit = { selectedDate: '2031-07-09', startTime: 10, endTime: 14 };
const party = { adults: 3, children: 1 };

const Stack = createNativeStackNavigator<RootStackParamList>();

// Only `Date.now` is held still. Timers run on, which the waits of 500 ms need. A test that spies
// on it again just replaces the returned time, until the restore.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW.getTime()));
afterEach(() => jest.restoreAllMocks());

async function press(name: string | RegExp) {
  // Waits for at least one enabled match and fails when none comes. Of several matches, the first
  // in the tree is pressed.
  const [button] = await screen.findAllByRole('button', { name, disabled: false });
  if (button) await act(async () => void fireEvent.press(button));
}

/** The court for which the demo guest has a pass, with a code for everybody. They have been there. */
function findCourt({ world }: Marketplace) {
  const guest = demoUser(world, 'guest');
  // The guest's first pass decides which listing is the court, so a test need not know its id.
  const pass = world.guestPasses.find(({ guestId }) => guestId === guest.id);
  const court = listingById(world, hostPassById(world, pass?.passId ?? 0).listingId);
  const stay = world.bookings.find(
    ({ guestId, listingId }) => guestId === guest.id && listingId === court.id,
  );
  // The earlier stay loses its reviews, because the road by "Book again" opens the Reviews screen
  // for it.
  world.reviews = world.reviews.filter(({ bookingId }) => bookingId !== stay?.id);
  // Without extras no road stops at "Add amenities". Tests about extras put some back before they
  // take a road.
  court.amenities = [];
  court.instantUpTo = 10;
  return { court, stayId: `${stay?.id}` };
}

/** After the guest has asked the host about their visit, who would welcome them. */
async function openApp() {
  const { client, marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView">{() => null}</Stack.Screen>
      {renderScreens(Stack, guestScreens)}
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW },
  );
  const { court, stayId } = findCourt(marketplace);
  // Resets the whole stack to two routes, so a road starts from the same place whatever the one
  // before it left open. GuestView draws nothing and is there to go back to.
  const open = (name: string, params: object) =>
    act(async () =>
      navigation.reset({ index: 1, routes: [{ name: 'GuestView' }, { name, params } as never] }),
    );
  const openPage = () => open('PoolDetailsLong', { poolId: `${court.id}`, ...visit, ...party });

  await openPage();
  await screen.findByRole('button', { name: 'Continue' });
  await drawWholePage();
  await press('Message host');
  await act(async () => void fireEvent.changeText(screen.getByLabelText('Your message'), 'Any shade?'));
  await press('Start conversation');
  // The inquiry just sent is the newest booking, hence the last. Its approval is written straight
  // into the world, with no host's screen involved; the road after a pre-approval needs it for its
  // "Finalize booking" button.
  const inquiry = marketplace.world.bookings.at(-1);
  if (inquiry?.status === BookingStatus.Empty) inquiry.status = BookingStatus.PreApproved;

  // A road ends with the press that leads on to the checkout and does not wait for the screen
  // behind it. The caller waits for what it expects to see.
  const roads = {
    async "from the listing's page"() {
      await openPage();
      await press('Continue');
    },
    async 'after a pre-approval'() {
      await open('ConversationScreen', { receivers: [{ id: `${court.hostId}` }] });
      await press('Finalize booking');
    },
    async 'by "Book again"'() {
      await open('Reviews', { bookingId: stayId });
      await press('Close');
      await press(/^Book again/);
      // The day and hours are put into the store directly instead of being tapped in the calendar.
      await act(async () => useSelectDateTimeStore.setState(visit));
      await press('Continue');
      // The counters start at one adult and no child: two presses and one press make the 3 adults
      // and 1 child of `party`, so this road ends with the same words as the others.
      for (const kind of ['Adults', 'Adults', 'Children (2-12)']) await press(`Increase ${kind}`);
      await press('Continue');
    },
  };
  return { client, marketplace, navigation, roads, open, courtId: `${court.id}`, hostId: `${court.hostId}` };
}

/**
 * A button that is still busy does not count, so a price is read only once it has settled.
 */
const findTotal = (name: RegExp) => screen.findByRole('button', { name, busy: false });
const AGREED = [
  'Jul 9, 2031',
  '10:00 AM - 2:00 PM',
  '3 adults, 1 child',
  'TREAT20 applied!',
  'Covered by the pass',
];

// Each case names the request that fails. With `times: 1` only the first try is lost and the next
// can succeed; the last case sets no such limit.
test.each([
  ['every question is answered', undefined],
  ['the passes fail to load once', { operation: 'listingPassesForGuest', times: 1 }],
  ['those for the party do', { operation: 'listingPassesForGuestWithV2AvailablePasses', times: 1 }],
  ['nobody can say whether the host is asked first', { operation: 'preBookingChecks' }],
])('every road leads to the same checkout: %s', async (_case, fault) => {
  const { marketplace, roads } = await openApp();
  for (const [road, take] of Object.entries(roads)) {
    // The fault of the previous road is cleared first, so that each road meets exactly one fresh
    // fault.
    marketplace.faults.clear();
    if (fault) marketplace.faults.fail(fault);
    await take();
    await findTotal(/•/);
    // A checkout may settle on a price while something is still missing, and then offers "Try
    // again". Without this press the final total would not be reached in such a case.
    if (screen.queryByRole('button', { name: 'Try again' })) await press('Try again');
    // The visit lasts 4 hours, from 10 to 14, and the pass covers 3 of them. With the code one
    // hour costs $24.64, which is all that is left; without the pass it would be 4 × 24.64 =
    // $98.56.
    await findTotal(/^(Confirm and pay|Book) • \$24\.64$/);
    // The words found are compared as a list together with the road, so a failure tells which road
    // lacks which words.
    expect({ road, words: AGREED.filter((words) => screen.queryByText(words)) }).toEqual({
      road,
      words: AGREED,
    });
  }
});

test('on every road, an extra that the pass brings is free from the first step on', async () => {
  const { marketplace, navigation, roads, courtId } = await openApp();
  const { world, faults } = marketplace;
  const court = listingById(world, Number(courtId));
  // The court borrows one paid extra from listing 1, and below, its passes include that extra.
  // Only a paid one can show that the pass makes it free.
  court.amenities = listingById(world, 1)
    .amenities.filter(({ price }) => price > 0)
    .slice(0, 1);
  for (const pass of world.passes)
    if (pass.listingId === court.id) pass.amenityIds = court.amenities.map(({ id }) => id);

  for (const [road, take] of Object.entries(roads)) {
    // What did not load is asked for again by the press.
    if (road !== 'after a pre-approval') {
      faults.fail({ operation: 'listingPassesForGuest', times: 1 });
      faults.fail({ operation: 'listingPassesForGuestWithV2AvailablePasses', times: 1 });
    }
    await take();
    await screen.findByRole('heading', { name: 'Add amenities' });
    await waitFor(() =>
      expect({ road, isFree: !!screen.queryByText(/with Pass$/) }).toEqual({ road, isFree: true }),
    );
    faults.clear();
  }

  // Now the question about passes hangs, so the press leaves its button busy and the guest goes
  // back before the answer.
  faults.stall({ operation: 'listingPassesForGuest', times: 1 });
  await roads['after a pre-approval']();
  expect(screen.getByRole('button', { name: 'Finalize booking', busy: true })).toBeOnTheScreen();
  await act(async () => navigation.goBack());
  faults.clear();
  await pause();
  // The press that was still waiting must not open a step once the guest has left.
  expect(routes()).toEqual(['GuestView']);
});

test('on every road, a visit is booked as the checkout opens, though free extras need notice or approval', async () => {
  const { client, marketplace, roads, courtId } = await openApp();
  await act(() => getUserPaymentMethods(client));
  const { world } = marketplace;
  const free = listingById(world, 1).amenities.filter(({ price }) => price === 0);
  // The first extra needs 720 hours of notice, or 30 days, while the visit is one week away. The
  // second awaits approval and the third needs nothing.
  const needs = [{ noticeHours: 24 * 30 }, { awaitsApproval: true }, {}];
  listingById(world, Number(courtId)).amenities = free.slice(0, 3).map((extra, index) => ({
    ...extra,
    ...needs[index],
  }));

  for (const [road, take] of Object.entries(roads)) {
    await take();
    const commit = await findTotal(/•/);
    // A settled total is not enough: the press would be lost while the button does not take
    // touches yet.
    await waitFor(() => expect(takesTouches(commit)).toBe(true));
    await press(/•/);
    const booked = { road, front: 'BookingConfirmationScreen' };
    await waitFor(() => expect({ road, front: routes().at(-1) }).toEqual(booked));
    // Its hours are free again.
    world.bookings.pop();
  }
});

test('a pass that the guest takes off a booking stays off, a step back and on again', async () => {
  const { navigation, roads } = await openApp();
  await roads['by "Book again"']();
  const findPass = () => screen.findByRole('checkbox', { name: /^Use Dinker Pro/, busy: false });
  fireEvent.press(await findPass());
  // All 4 hours are paid now, 4 × 24.64 = 98.56. The same figure after a step back shows that the
  // pass stayed off.
  await findTotal(/ • \$98\.56$/);

  await act(async () => navigation.goBack());
  // Pressed again this soon, the same button takes it for a double tap.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await press('Continue');
  await findTotal(/ • \$98\.56$/);
  fireEvent.press(await findPass());
  await findTotal(/ • \$24\.64$/);
});

/**
 * Names of the open routes from the bottom of the stack up, so `.at(-1)` is the screen in front.
 */
const routes = () => RootNavigation.openRoutes().map(({ name }) => name);

test('a booking over the checkout of another one is paid with its own pass, and leaves that one open', async () => {
  const { marketplace, navigation, open, courtId } = await openApp();
  // The first checkout gets no price yet, so it is still waiting while the second one is opened
  // and priced.
  marketplace.faults.stall({ operation: 'pricingSummary', times: 1 });
  await open('BookingDetailsScreen', { poolId: '1', ...visit, ...party });
  await screen.findByRole('heading', { name: 'Pay with' });
  // From 10 to 13 makes 3 hours, just what the pass covers, so the total is $0.00.
  const covered = { ...visit, endTime: 13 };
  await act(async () =>
    navigation.dispatch(StackActions.push('PoolDetailsLong', { poolId: courtId, ...covered, ...party })),
  );
  await press('Continue');
  await findTotal(/ • \$0\.00$/);
  marketplace.faults.clear();
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  const commit = await findTotal(/ • \$0\.00$/);
  await waitFor(() => expect(takesTouches(commit)).toBe(true));
  await press(/ • \$0\.00$/);
  // The confirmation has taken the place of the second checkout, while the first one still lies
  // under the listing's page.
  await waitFor(() =>
    expect(routes()).toEqual([
      'GuestView',
      'BookingDetailsScreen',
      'PoolDetailsLong',
      'BookingConfirmationScreen',
    ]),
  );
  const sent = marketplace.requests.find(({ operationName }) => operationName === 'bookPool');
  expect(sent?.variables.data).toMatchObject({ pool_id: Number(courtId), guest_pass_id: expect.any(Number) });
  await act(async () => navigation.dispatch(StackActions.pop(2)));
  // Accepts any settled total but $0.00: the first checkout must not have taken over the price of
  // the booking above it.
  await findTotal(/ • \$(?!0\.00)/);
});

/** Pressed again too soon, the same button takes it for a double tap. */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 500)));

test.each([
  ["from the listing's page", 'Continue'],
  ['after a pre-approval', 'Finalize booking'],
] as const)(
  '%s: what was chosen in the checkout holds after a look elsewhere, and on the way back',
  async (road, onward) => {
    const { client, navigation, roads } = await openApp();
    await act(() => getUserPaymentMethods(client));
    await roads[road]();
    await findTotal(/ • \$24\.64$/);
    fireEvent.press(screen.getByRole('checkbox', { name: /^Use Dinker Pro/ }));
    await press('Remove promo code');
    fireEvent.press(screen.getByRole('checkbox', { name: /credits/ }));
    await press(/4242$/);
    // The look elsewhere happens with the list of cards open, before a card is picked, so the
    // choices made so far must outlast another listing's page.
    await act(async () => navigation.dispatch(StackActions.push('PoolDetailsLong', { poolId: '5' })));
    await screen.findByRole('button', { name: 'Continue' });
    await act(async () => navigation.goBack());
    fireEvent.press(await screen.findByText('MasterCard... 4444'));
    await press('Set payment method');
    // The sum of all three changes. With only the pass taken off and the code still on it would be
    // $98.56, so $98.20 also proves that the code is gone.
    await findTotal(/ • \$98\.20$/);

    await act(async () => navigation.goBack());
    await pause();
    await press(onward);
    await findTotal(/ • \$98\.20$/);
    expect(screen.getByText(/4444/)).toBeOnTheScreen();
  },
);

test.each([
  ["from the listing's page", 'Continue'],
  ['after a pre-approval', 'Finalize booking'],
  ['by "Book again"', /^Book again/],
] as const)('%s: a visit that has begun since is chosen anew, for the same party', async (road, onward) => {
  const { navigation, roads } = await openApp();
  await roads[road]();
  await findTotal(/•/);
  // Goes back until two routes are left, so that the button pressed next is the one the road began
  // with.
  while (routes().length > 2) await act(async () => navigation.goBack());
  await pause();
  // 17:01Z is 10:01 at UTC-7, one minute after the visit's start at 10.
  jest.spyOn(Date, 'now').mockReturnValue(new Date('2031-07-09T17:01Z').getTime());
  await press(onward);
  // Only the day and hours are dropped. The party of 3 adults and 1 child is carried over, and
  // "Continue" stays disabled until a new time is chosen.
  expect(RootNavigation.openRoutes().at(-1)).toMatchObject({
    name: 'SelectDateTimeScreen',
    params: { ...party, selectedDate: undefined, startTime: undefined, endTime: undefined },
  });
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
});

test('a visit that begins while a step is open is chosen anew there, which holds on every step', async () => {
  const { marketplace, navigation, roads, courtId } = await openApp();
  const { world } = marketplace;
  const paid = listingById(world, 1).amenities.filter(({ price }) => price > 0);
  // One paid extra makes the amenities step appear, which is the step left open while the visit
  // begins.
  listingById(world, Number(courtId)).amenities = paid.slice(0, 1);
  await roads['by "Book again"']();
  fireEvent.press(await screen.findByRole('checkbox', { checked: false }));
  jest.spyOn(Date, 'now').mockReturnValue(new Date('2031-07-10T17:01Z').getTime());
  await press('Continue');
  await pause();
  expect(routes().at(-1)).toBe('SelectDateTimeScreen');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();

  const later = { ...visit, selectedDate: '2031-07-16' };
  await act(async () => useSelectDateTimeStore.setState(later));
  // The way on from the new date passes the amenities again and skips the guests, as the party is
  // already known.
  for (const step of ['SelectPremiumAmenitiesScreen', 'BookingDetailsScreen']) {
    await press('Continue');
    expect(routes().at(-1)).toBe(step);
    await pause();
  }
  await findTotal(/•/);
  // The new day has replaced the old one, and the extra ticked before the detour is still active.
  const { bookingConfig, amenities } = checkoutStore.getState();
  expect(bookingConfig).toMatchObject({ ...later, ...party });
  expect(amenities).toEqual([expect.objectContaining({ active: true })]);

  // Relies on the date step still being in the stack, and stops as soon as it is in front.
  while (routes().indexOf('SelectDateTimeScreen') < routes().length - 1)
    await act(async () => navigation.goBack());
  await pause();
  expect(useSelectDateTimeStore.getState()).toMatchObject(later);
});

test('a day and a party that are changed in the checkout hold on the way from the first step on', async () => {
  const { navigation, open } = await openApp();
  await open('PoolDetailsLong', { poolId: '1', adults: 3 });
  await press('Continue');
  await press('Select date & time');
  await act(async () => useSelectDateTimeStore.setState(visit));
  // Presses "Continue" for as many steps as lie before the checkout, so the test does not depend
  // on their number or order.
  const walkOn = async () => {
    while (routes().at(-1) !== 'BookingDetailsScreen') {
      await press('Continue');
      await pause();
    }
    await findTotal(/•/);
  };
  await walkOn();
  const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
  // Changes the booking through the store of the open checkout. The walk back to the first step
  // and on again must then show July 10 and 6 adults, not the values picked on the way in.
  act(() => updateBookingConfig({ ...bookingConfig, selectedDate: '2031-07-10', adults: 6 }));

  while (routes().at(-1) !== 'SelectBookingOptionScreen') await act(async () => navigation.goBack());
  await press('Select date & time');
  await walkOn();
  expect(screen.getByText('Jul 10, 2031')).toBeOnTheScreen();
  expect(screen.getByText('6 adults')).toBeOnTheScreen();
});

test.each(["from the listing's page", 'by "Book again"'] as const)(
  '%s: a checkout that was left begins anew, once another booking has used up its code',
  async (road) => {
    const { client, navigation, roads, hostId } = await openApp();
    await act(() => getUserPaymentMethods(client));
    await roads[road]();
    await findTotal(/ • \$24\.64$/);
    fireEvent.press(screen.getByRole('checkbox', { name: /^Use Dinker Pro/ }));
    await findTotal(/ • \$98\.56$/);
    while (routes().length > 2) await act(async () => navigation.goBack());

    const conversation = { receivers: [{ id: hostId }] };
    // Pushed rather than opened with a reset, so the screen whose checkout was left stays below
    // and can be returned to.
    await act(async () => navigation.dispatch(StackActions.push('ConversationScreen', conversation)));
    await press('Finalize booking');
    // The pass is used here again, although the checkout that was left had it taken off.
    const commit = await findTotal(/ • \$24\.64$/);
    await waitFor(() => expect(takesTouches(commit)).toBe(true));
    await press(/ • \$24\.64$/);
    await waitFor(() => expect(routes().at(-1)).toBe('BookingConfirmationScreen'));
    // Removes the confirmation and the conversation.
    await act(async () => navigation.dispatch(StackActions.pop(2)));
    await pause();
    await press(road === 'by "Book again"' ? /^Book again/ : 'Continue');
    // The hours on July 9 are taken by the booking just made, so another day is needed.
    await act(async () => useSelectDateTimeStore.setState({ ...visit, selectedDate: '2031-07-16' }));
    await press('Continue');
    // The step for guests is answered only where it appears.
    if (routes().at(-1) === 'SelectGuestsScreen') {
      await press('Increase Adults');
      await press('Continue');
    }
    await findTotal(/•/);
    // Beginning anew brings the pass back although it was taken off before, while the used code is
    // no longer applied.
    expect(screen.getByRole('checkbox', { name: /^Use Dinker Pro/ })).toBeChecked();
    expect(screen.queryByText(/applied!/)).toBeNull();
  },
);

test('a card that is chosen for a second booking of the same listing pays for that one alone', async () => {
  const { client, navigation, open, courtId } = await openApp();
  await act(() => getUserPaymentMethods(client));
  const booking = { poolId: courtId, ...visit, ...party };
  await open('BookingDetailsScreen', booking);
  await press(/4242$/);
  // The same listing, hours and party are opened a second time, so only the place in the stack
  // tells the two checkouts apart.
  await act(async () => navigation.dispatch(StackActions.push('PoolDetailsLong', booking)));
  await press('Continue');
  await press(/4242$/);
  fireEvent.press(await screen.findByText('MasterCard... 4444'));
  await press('Set payment method');
  expect(await screen.findByText(/4444/)).toBeOnTheScreen();
  expect(routes()).toEqual([
    'GuestView',
    'BookingDetailsScreen',
    'SavedCards',
    'PoolDetailsLong',
    'BookingDetailsScreen',
  ]);
  // Removes the second checkout, the listing's page and the first list of cards. The first
  // checkout is in front again and must still show 4242, not 4444.
  await act(async () => navigation.dispatch(StackActions.pop(3)));
  expect(screen.getByText(/4242/)).toBeOnTheScreen();
});
