/*
 * Runs the listing page in a real navigator against a sandbox marketplace whose data and faults
 * each test can change. Most of the tests compare what the page shows with what the checkout store
 * holds, since the page hands its search to that store and booking steps write to it too. Time is
 * faked, so requests that are delayed or stalled move on only when a test advances the clock.
 */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import { FlatList } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { openConfirmation } from '@/domain/booking-submission/openConfirmation';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { BookingStatus } from '../../../../sandbox/data/Booking';
import { type Listing, ListingStatus } from '../../../../sandbox/data/Listing';
import { listingById } from '../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../sandbox/marketplace';
import { ListingDetailScreen } from './ListingDetailScreen';
import type { ListingPageParams } from './ListingPageParams';

/**
 * Stands in for the screens around the page, which matter here only as routes.
 */
const Empty = () => null;
const Stack = createNativeStackNavigator<RootStackParamList>();

// A Wednesday noon in Los Angeles.
const now = () => new Date('2027-06-23T19:00:00Z');

type Prepare = (marketplace: Marketplace) => void;

/**
 * The order counts: the app is rendered on GuestView, then prepare changes data and faults, and
 * only then does the page open, so that its first requests already meet them.
 */
async function open(params: Partial<ListingPageParams> = {}, prepare?: Prepare, options?: SandboxOptions) {
  const { marketplace } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView" component={Empty} />
      <Stack.Screen name="PoolDetailsLong" component={ListingDetailScreen} />
      <Stack.Screen name="SelectGuestsScreen" component={Empty} />
      <Stack.Screen name="BookingConfirmationScreen" component={Empty} />
    </Stack.Navigator>,
    { now, ...options },
  );
  prepare?.(marketplace);
  // The params come last, so a test can replace the default listing 1.
  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1', ...params }));
  return marketplace;
}

/**
 * Unlike navigate, push adds a route even if one of that name is open, as a second listing page
 * needs.
 */
const push = (name: string, params?: object) =>
  act(async () => RootNavigation.dispatch(StackActions.push(name, params)));
const openStep = () => push('SelectGuestsScreen');
const goBack = () => act(async () => RootNavigation.goBack());
const title = () => screen.findByRole('heading', { name: 'Olive Grove Saltwater Pool' });
/**
 * Two seconds outlast the stall of one second that a test below puts on requests.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));
/**
 * Walks the rendered tree depth first and gives its strings in reading order.
 */
const read = (node: ReactTestInstance | string): string[] =>
  typeof node === 'string' ? [node] : node.children.flatMap(read);
const texts = () => read(screen.UNSAFE_root);
const choice = () => checkoutStore.getState().bookingConfig;
/**
 * Text and stored choice together, as either could be stale while the other is right.
 */
const look = () => ({ texts: texts(), choice: choice() });

// Microtasks and nextTick stay real, so promises still settle while the timers stand still.
beforeEach(() => jest.useFakeTimers({ now: now(), doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each(['999999', 's1', '99999999999', ''])('no listing has the id "%s"', async (poolId) => {
  await open({ poolId });
  expect(await screen.findByRole('heading', { name: 'Listing not found' })).toBeOnTheScreen();
});

// The fault's message becomes the heading, and it must be cleared before the press, or the second
// request would fail as well.
test('a listing that did not come can be asked for again', async () => {
  const { faults } = await open({}, ({ faults }) =>
    faults.fail({ operation: 'basicListingInfo', message: 'The pool is closed for cleaning.' }),
  );
  await screen.findByRole('heading', { name: 'The pool is closed for cleaning.' });
  faults.clear();
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await title()).toBeOnTheScreen();
});

test('a side query that fails costs only its own section', async () => {
  await open({}, ({ faults }) => {
    for (const operation of ['listingPassesForGuest', 'listingReviewsPaginated', 'pricingDetails'])
      faults.fail({ operation });
  });
  expect(await title()).toBeOnTheScreen();
});

/**
 * The first Saturday and Sunday after the faked Wednesday.
 */
const WEEKEND = { flexibleStartDate: '2027-06-26', flexibleEndDate: '2027-06-27' };

// The demo pool is open every day from 8 to 22, and here closed on the first Saturday from 11 to 17.
test.each<[string, Partial<ListingPageParams>, object]>([
  ['a weekend', { ...WEEKEND }, { selectedDate: '2027-06-26' }],
  [
    'a range of days',
    { flexibleStartDate: '2027-07-01', flexibleEndDate: '2027-07-05' },
    { selectedDate: '2027-07-03' },
  ],
  [
    'hours that only the Sunday has',
    { ...WEEKEND, startTime: 12, endTime: 16 },
    { selectedDate: '2027-06-27', startTime: 12, endTime: 16 },
  ],
  [
    'hours that the middle of the range lacks',
    { flexibleStartDate: '2027-06-24', flexibleEndDate: '2027-06-28', startTime: 12, endTime: 16 },
    { selectedDate: '2027-06-25', startTime: 12, endTime: 16 },
  ],
  [
    'a start give or take three hours',
    { selectedDate: '2027-06-26', startTime: 14, endTime: 16, flexibleStartRangeHours: 3 },
    { selectedDate: '2027-06-26', startTime: 17, endTime: 19 },
  ],
  [
    'a length within a part of the day',
    { selectedDate: '2027-06-26', startTime: 12, endTime: 20, flexibleDuration: 2 },
    { selectedDate: '2027-06-26', startTime: 17, endTime: 19, flexibleDuration: 2 },
  ],
  [
    'a length alone, wanted too late',
    { selectedDate: '2027-07-03', startTime: 21, endTime: 23.5, flexibleDuration: 2.5 },
    { selectedDate: '2027-07-03', startTime: 19.5, endTime: 22, flexibleDuration: 2.5 },
  ],
  [
    'a length that no day has',
    { selectedDate: '2027-07-03', startTime: 9, endTime: 12, flexibleDuration: 15 },
    { selectedDate: undefined, startTime: undefined, endTime: undefined, flexibleDuration: undefined },
  ],
])('a search for %s becomes a day and a time to book', async (_, params, expected) => {
  // Some cases traced: the range from 24 to 28 June has its middle on the 26th, where 12 to 16 is
  // blocked, so the 25th is taken. A start at 14, give or take three hours, finds 17 to 19 free
  // after the block. Two and a half hours wanted from 21 would end after closing at 22, so they
  // move to 19.5.
  await open({ ...params, adults: 3 }, ({ world }) => {
    // With no other booking in the way, the block alone decides which hours are free.
    for (const booking of world.bookings) booking.status = BookingStatus.Cancelled;
    listingById(world, 1).availability.blocks = [{ id: 1, day: '2027-06-26', from: 11, to: 17 }];
  });
  await title();
  // The title can be there before the free times are, so the choice is waited for.
  await waitFor(() => expect(choice()).toEqual(expect.objectContaining({ adults: 3, ...expected })));
});

// Each open listing page keeps a choice of its own. Listing 2 puts 8 adults in front, and going
// back past it and past the step must bring back the 5 adults of listing 1.
test('what a booking step chose stays, also after a look at another listing', async () => {
  await open({ adults: 3, selectedDate: '2027-07-03' });
  await title();
  await openStep();
  // The step's screen is empty, so the test writes to the store in its place.
  act(() => checkoutStore.getState().updateBookingConfig({ adults: 5, selectedDate: '2027-07-04' }));
  await goBack();
  expect(choice()).toMatchObject({ adults: 5, selectedDate: '2027-07-04' });

  await openStep();
  await push('PoolDetailsLong', { poolId: '2', adults: 8 });
  expect(choice()).toMatchObject({ adults: 8 });
  // The first step back closes listing 2, the second the booking step above listing 1.
  await goBack();
  await goBack();
  expect(choice()).toMatchObject({ adults: 5, selectedDate: '2027-07-04' });
});

// Left alone, this search would settle on Sunday, 12 to 16, once the free times arrive. They are
// held back until the step has chosen 4 July, 9 to 11, which they must not overwrite.
test('what a booking step chose stays, also if only then it is known what is free', async () => {
  const search = { ...WEEKEND, startTime: 12, endTime: 16 } as const;
  const { faults } = await open(search, ({ faults }) =>
    faults.delay({ operation: 'dailyListingAvailabilityDetail' }),
  );
  await title();
  await openStep();
  const chosen = { adults: 5, selectedDate: '2027-07-04', startTime: 9, endTime: 11 };
  act(() => checkoutStore.getState().updateBookingConfig(chosen));
  await goBack();
  faults.clear();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // Compared as a whole, so that nothing of the late search is mixed in.
  expect(choice()).toEqual(chosen);
});

const VISIT = { selectedDate: '2027-07-03', startTime: 13, endTime: 16 };
const DEARER = {
  pricing: { scheme: 'PER_GUEST', hourly: 9900, includedGuests: 20, extraGuestHourly: 0 },
} as const;

type Visit = {
  /** In a booking step. */
  chosen?: Partial<ListingPageParams>;
  /** Opens the sheet that says more about the price. */
  readsDetails?: boolean;
  /** What the host changes meanwhile. */
  changes?: Partial<Listing>;
  /** The hours that are taken meanwhile. */
  taken?: { from: number; to: number };
};

// Each case changes the marketplace behind an open page. The page must keep its old look while
// requests hang and after they fail, and once they succeed must match a page opened from scratch.
test.each<[string, Partial<ListingPageParams>, Visit]>([
  ['a new price', {}, { changes: DEARER }],
  ['a new price of the visit', VISIT, { changes: DEARER }],
  ['a new price of what a step chose', {}, { chosen: VISIT, changes: DEARER }],
  ['what makes up a new price', VISIT, { readsDetails: true, changes: DEARER }],
  [
    'other hours, as the nearest are taken',
    { ...VISIT, flexibleStartRangeHours: 3 },
    { taken: { from: 13, to: 14 } },
  ],
  ['its pause', VISIT, { changes: { status: ListingStatus.Paused } }],
  ['that it was taken off', VISIT, { changes: { status: ListingStatus.Deactivated } }],
])(
  'whoever comes back to a listing reads %s as on a page opened anew',
  async (_, params, { chosen, readsDetails, changes, taken }) => {
    const { faults, world } = await open(params, undefined, { as: 'guest' });
    // Run on the first page and again on the one opened anew, so that both have the same choice
    // and the same sheet open when they are compared.
    const proceed = async () => {
      await settle();
      if (chosen) act(() => checkoutStore.getState().updateBookingConfig({ adults: 1, ...chosen }));
      if (readsDetails) fireEvent.press(screen.getByRole('button', { name: /Price details$/ }));
      await settle();
    };
    await proceed();
    const before = look();
    // Another screen would close the sheet.
    if (!readsDetails) await openStep();
    // The sandbox's own record is altered, so the page can learn of it only by asking again.
    const listing = listingById(world, 1);
    Object.assign(listing, changes);
    if (taken) listing.availability.blocks = [{ id: 1, day: VISIT.selectedDate, ...taken }];
    // Requests first hang for a second and then fail, which gives two moments to look at: right
    // after the return, and after settling.
    faults.stall({ ms: 1000 });
    faults.fail();
    // Where the sheet is open no step was pushed, so the app's return to the front takes the place
    // of going back.
    await (readsDetails ? comeToFront() : goBack());
    expect(look()).toEqual(before);
    await settle();
    expect(look()).toEqual(before);
    faults.clear();
    await comeToFront();
    await settle();
    const after = look();
    // Guards the comparison at the end, which would also hold if the change had never reached
    // either page.
    expect(after).not.toEqual(before);

    // Leaves the page and lets its sheets settle, so that the next one starts from its route's
    // params alone.
    await goBack();
    await settleSheets();
    await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1', ...params }));
    await proceed();
    expect(after).toEqual(look());
  },
);

// Plays a checkout up to its confirmation and then returns to the listing. The size of the party
// is kept, while the day, the hours, the credits and the promo code are not offered again.
test('after a booking, the page offers a fresh choice, and no code that is used up', async () => {
  const visit = { selectedDate: '2027-07-03', startTime: 13, endTime: 16 };
  const { world } = await open(
    { adults: 3, ...visit },
    ({ world }) => {
      // The promo is still valid for nine days and has redemptions left, so only the guest's own
      // use of it can end the offer.
      const promo = { id: 9, code: 'SUN', percentOff: 15, redeemBy: addDays(now(), 9) };
      listingById(world, 1).featuredPromo = { ...promo, maxRedemptions: 5, timesRedeemed: 0 };
    },
    { as: 'guest' },
  );
  await screen.findByText('Extra 15% off');
  await openStep();
  act(() => checkoutStore.getState().updateBookingConfig({ adults: 5, ...visit }));
  // Marks the checkout as under way for this listing, so that the reset below has something to
  // clear.
  act(() => checkoutStore.setState({ listingId: '1', applyCredits: true }));

  // A completed booking of the signed-in guest gets the promo among its price cuts, which is how
  // the sandbox knows that it was used. If none were found, the push would be skipped and "Already
  // redeemed" would not appear.
  const booking = world.bookings.find(
    (each) => each.guestId === 1 && each.status === BookingStatus.Completed,
  );
  booking?.price.cuts.push({ kind: 'promo', title: 'SUN', promoId: 9, amount: 1 });
  const listing = { id: '1' } as ListingRecord;
  const booked = { id: 7, listing, ...visit, adultGuests: 5, isInstant: true };
  // The confirmation gets the checkout in front, which is the one the guest has just used.
  await act(async () => openConfirmation(checkoutStore.inFront(), booked));
  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1', distance: 0 }));

  // The step and the confirmation are gone from the stack, so going back can't lead into a
  // finished checkout.
  expect(RootNavigation.openRoutes().map(({ name }) => name)).toEqual(['GuestView', 'PoolDetailsLong']);
  expect(await screen.findByText('Already redeemed')).toBeOnTheScreen();
  expect(screen.getAllByText('Extra 15% off')).toHaveLength(1);
  expect(choice()).toMatchObject({ adults: 5, selectedDate: undefined, startTime: undefined });
  expect(checkoutStore.getState()).toMatchObject({ listingId: undefined, applyCredits: false });
  // The day booked must not linger in any text either.
  expect(screen.queryByText(/Jul 3/)).toBeNull();
});

test('what tells of a saved listing leaves the price and "Continue" free', async () => {
  await open({}, undefined, { as: 'guest' });
  await title();
  // Nothing is laid out in tests, so the footer's height is supplied by hand. The event goes up
  // from the button to a parent that listens for it.
  fireEvent(screen.getByRole('button', { name: 'Continue' }), 'layout', {
    nativeEvent: { layout: { height: 130 } },
  });
  act(() => useFavoritesStore.getState().setSessionFavoriteSelection(2));
  await userEvent.press(screen.getByRole('button', { name: 'Save to favorites' }));
  await screen.findByText(/^Saved to/);
  // The toast rises by the footer's 130 and a gap of 8.
  expect(screen.getByTestId('toastAnimatedContainer')).toHaveStyle({ transform: [{ translateY: -138 }] });
});

// A name that matches no section must not scroll, but is cleared from the route all the same.
test.each([
  ['reviews', 1],
  ['poolside', 0],
])('a route that asks for "%s" scrolls %d times, and asks only once', async (focusListingSection, times) => {
  // Replaced by a stub, as the list has no measured rows to scroll to.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  await open({ focusListingSection });
  await title();
  // Once the param is cleared, a later render has nothing left to ask for.
  await waitFor(() =>
    expect(RootNavigation.openRoutes().at(-1)?.params).toMatchObject({ focusListingSection: undefined }),
  );
  expect(scroll).toHaveBeenCalledTimes(times);
  scroll.mockRestore();
});
