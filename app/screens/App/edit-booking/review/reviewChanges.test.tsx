import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { addHours } from 'date-fns';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { stripeStore } from '@/domain/payments/stripeStore';
import { simulator } from '@/platform/simulator';
import { EditBookingNavigator } from '@/screens/App/edit-booking/EditBookingNavigator';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { acceptChange } from '../../../../../sandbox/booking/moveChange';
import { specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { type Booking, type BookingChange, BookingStatus } from '../../../../../sandbox/data/Booking';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { priceBooking } from '../../../../../sandbox/pricing/priceBooking';

const NOW = new Date('2031-07-02T19:10:00Z');
const [GUEST, HOST] = [1, 2];
const backAction = jest.fn();
const Stack = createNativeStackNavigator<RootStackParamList>();

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

type Options = SandboxOptions & {
  /** What the change makes of the price, in cents. */
  more?: number;
  by?: BookingChange['by'];
  before?(marketplace: Marketplace, booking: Booking): void;
};

/** The demo guest or host looks at a change that somebody has asked for. */
async function review({
  as = 'guest',
  by = as === 'guest' ? 'host' : 'guest',
  more,
  before,
  ...options
}: Options = {}) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="Dips">
      <Stack.Screen name="Dips">{() => <Text>Your bookings</Text>}</Stack.Screen>
      <Stack.Screen name="EditBookingScreen" component={EditBookingNavigator} />
    </Stack.Navigator>,
    { as, now: () => NOW, ...options },
  );
  await act(() => getUserPaymentMethods(app.client));
  const { world } = app.marketplace;
  const isTheirs = ({ guestId, listingId }: Booking) =>
    as === 'guest' ? guestId === GUEST : listingById(world, listingId).hostId === HOST;
  const booking = world.bookings.find((each) => each.change && isTheirs(each));
  const change = booking?.change;
  if (!booking || !change) throw new Error('Nobody has asked for a change.');
  Object.assign(change, { by, at: NOW });
  const { price } = booking;
  if (more !== undefined)
    change.terms.price = { ...price, total: price.total + more, hostEarnings: price.hostEarnings + more };

  before?.(app.marketplace, booking);
  const params = { bookingId: booking.id, screen: 'EditBookingReviewChangesScreen', backAction } as const;
  await act(async () => app.navigation.navigate('EditBookingScreen', params));
  await screen.findByRole('heading', { name: /requested the following changes$/ });
  await settleSheets();
  return {
    ...app,
    booking,
    change,
    movements: () =>
      ledgerOf(world)
        .filter(({ bookingId }) => bookingId === booking.id)
        .map(({ kind, amount, paidWith }) => [kind, amount, paidWith]),
  };
}

async function press(name: string) {
  // A fresh button that pays takes no touch at first.
  await act(() => jest.advanceTimersByTimeAsync(800));
  const button = await screen.findByRole('button', { name, disabled: false });
  // With an impatient thumb.
  fireEvent.press(button);
  fireEvent.press(button);
  await settleSheets();
}

/** Closes the last word, which ends the flow. */
async function readLastWord(title: string) {
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  expect(backAction).not.toHaveBeenCalled();
  await press('Okay');
  expect(backAction.mock.calls).toEqual([[true]]);
  expect(screen.queryByText(/requested the following changes/)).toBeNull();
}

test.each<[string, Options, (string | RegExp)[], string, unknown[][]]>([
  [
    'a guest who gets money back',
    { more: -2000 },
    ['-$20.00', 'You get $20.00 back.'],
    'Accept changes',
    [['refund', 2000, 'card_1_visa']],
  ],
  [
    'a guest who pays more',
    { more: 1550 },
    ['$15.50', 'You pay $15.50 more.'],
    'Accept and pay',
    [['charge', 1550, 'card_1_visa']],
  ],
  [
    'a guest whose price stays',
    { more: 0 },
    [
      'Your price stays the same.',
      /^After this change: Get a full refund .* before 12:00 PM on July 5, 2031/,
    ],
    'Accept changes',
    [],
  ],
  [
    'a guest who had only asked, and pays with the yes,',
    {
      more: 0,
      before: (_marketplace, booking) => Object.assign(booking, { status: BookingStatus.Pending }),
    },
    ['You pay $168.30 now.', /^After this change: Get a full refund/],
    'Accept changes',
    [
      ['hold', 16830, 'card_1_visa'],
      ['charge', 16830, 'card_1_visa'],
    ],
  ],
])('%s reads so, and accepts once', async (_, options, texts, label, movements) => {
  const track = watchEvents();
  const { booking, change, ...app } = await review(options);
  for (const text of [...texts, `${change.note}`]) expect(screen.getByText(text)).toBeOnTheScreen();

  await press(label);
  expect([booking.change, booking.start]).toEqual([undefined, change.terms.start]);
  expect(app.movements()).toEqual(movements);
  expect(app.sent('approveBookingChanges')).toHaveLength(1);
  expect(track).toHaveBeenCalledWith(
    'guestAcceptReviewChangesFromHost',
    expect.objectContaining({ newCharges: (options.more ?? 0) / 100, hasBookingTimeEdit: true }),
  );
  await readLastWord('Changes accepted!');
});

test.each<[string, Options, string, string, string | undefined]>([
  [
    'a host declines',
    { as: 'host' },
    'Decline changes',
    'Changes declined',
    'hostPressedDeclineReservationRequest',
  ],
  ['a guest declines', {}, 'Decline changes', 'Changes declined', 'guestDeclineReviewChangesFromHost'],
  [
    'a host takes back',
    { as: 'host', by: 'host' },
    'Cancel request',
    'Request canceled',
    'hostPressedCancelChangeRequest',
  ],
  ['a guest takes back', { by: 'guest', more: 900 }, 'Cancel request', 'Request canceled', undefined],
])('%s a change, though the answer gets lost', async (_, options, label, title, event) => {
  const track = watchEvents();
  const { booking, marketplace, movements } = await review(options);
  const { start } = booking;
  // Nobody answers a change of their own, or pays for it again.
  expect(!!screen.queryByRole('button', { name: /^Accept/ })).toBe(label !== 'Cancel request');
  expect(!!screen.queryByText('Payment method')).toBe(false);

  marketplace.faults.lose({
    times: 1,
    operation: label === 'Cancel request' ? 'cancelBookingChanges' : 'declineBookingChanges',
  });
  await press(label);
  expect([booking.change, booking.start, movements()]).toEqual([undefined, start, []]);
  const events = track.mock.calls
    .map(([name]) => name)
    .filter((name) => /Review|Reservation|Request/.test(name));
  expect(events).toEqual(event ? [event] : []);
  await readLastWord(title);
});

test.each([
  ['a guest whose lifeguard another time cancels reads so', 'guest', 1],
  ['the host does not', 'host', 0],
] as const)('%s', async (_, as, warnings) => {
  await review({
    as,
    before(_marketplace, booking) {
      const { start, change } = booking;
      Object.assign(change?.terms ?? {}, { start: new Date(start.getTime() + 3_600_000) });
      booking.services = [{ id: 9, kind: 'lifeguard', providerId: 1, providerName: 'Ana', price: 9000 }];
    },
  });
  expect(screen.getByText('Date and time')).toBeOnTheScreen();
  expect(screen.queryAllByText('This will cancel your existing Lifeguard.')).toHaveLength(warnings);
});

test.each([
  ['', ListingStatus.Live],
  [' whose listing is gone', ListingStatus.Rejected],
])('a host%s reads what a change earns and accepts it, and a lost answer is found', async (_, status) => {
  const { booking, change, marketplace, sent } = await review({
    as: 'host',
    isTerse: true,
    more: 2000,
    before: ({ world }, { listingId }) => Object.assign(listingById(world, listingId), { status }),
  });
  screen.getByText('You earn $190.00 instead of $170.00.');
  marketplace.faults.lose({ operation: 'approveBookingChanges', times: 1 });
  await press('Accept changes');
  expect(booking.party).toEqual(change.terms.party);
  expect(sent('approveBookingChanges')[0]?.variables).toEqual({
    data: { booking_id: booking.id, apple_google_pay: false },
  });
  await readLastWord('Changes accepted!');
});

test('a change that another phone has accepted meanwhile is not called a failure', async () => {
  const { marketplace, booking, change } = await review();
  acceptChange(marketplace.world, booking, change, NOW);
  await press('Accept changes');
  await readLastWord('Changes accepted!');
});

test.each([
  ['an hour more', 4, 2, 150],
  ['an hour less', 2, 2, 150],
  ['twice as many people', 3, 4, 300],
])(
  'a host whose guest asks for %s, and who names three hours, charges what they cost',
  async (_, hours, adults, price) => {
    const { booking } = await review({
      as: 'host',
      before({ world }, stay) {
        const listing = listingById(world, stay.listingId);
        listing.pricing = { scheme: 'PER_GUEST', hourly: 1000, includedGuests: 1, extraGuestHourly: 1000 };
        const offer = { price: 15_000, amenityIds: [], state: 'booked', note: null, createdAt: NOW } as const;
        specialOffersOf(world).push({ id: 1, bookingId: stay.id, ...offer });
        stay.end = addHours(stay.start, 3);
        stay.party = { adults: 2, children: 0, infants: 0, pets: 0 };
        // An extra has its own price, whoever comes.
        if (adults > 2) stay.amenityIds = [];
        stay.price = priceBooking(listing, { ...stay, bookedAt: stay.createdAt, specialOffer: offer.price });
        const start = addHours(stay.start, 1);
        const party = { ...stay.party, adults };
        const terms = { start, end: addHours(start, hours), party, amenityIds: stay.amenityIds };
        Object.assign(stay.change?.terms ?? {}, terms);
      },
    });
    act(() => useUserStore.getState().setUserExperiments({ booking_timeslots: true }));
    await press('Change, Date and time');
    fireEvent.press(screen.getByRole('radio', { name: '4:30 PM — 7:30 PM' }));
    await press('Save date and time');
    screen.getByText(`$${price}.00`);
    await press('Continue');
    fireEvent.changeText(screen.getByLabelText('Your note to your guest'), 'Sorry!');
    await press('Send updated offer');
    expect(booking.change).toMatchObject({
      by: 'host',
      terms: { party: { adults }, price: { subtotal: price * 100 } },
    });
  },
);

test('nobody pays for another change than the one on screen, or with another card', async () => {
  const { booking, change, movements, sent } = await review({ more: 1550 });
  const { terms } = change;
  booking.change = {
    ...change,
    terms: { ...terms, price: { ...terms.price, total: terms.price.total + 9000 } },
  };
  await press('Accept and pay');
  expect(screen.getByText(/^These changes are not the latest any more/)).toBeOnTheScreen();
  expect([sent('approveBookingChanges'), movements()]).toEqual([[], []]);

  await press('Okay');
  screen.getByText('You pay $105.50 more.');
  await press('Change payment method');
  fireEvent.press(screen.getByRole('radio', { name: /4444/ }));
  await press('Set payment method');
  await press('Accept and pay');
  expect(movements()).toEqual([['charge', 10550, 'card_1_mc']]);
});

test.each([
  ['a guest without a card is asked for one first', 'guest'],
  ['a host is asked for none', 'host'],
] as const)('to accept a change that brings in a deposit, %s', async (_, as) => {
  const isGuest = as === 'guest';
  const { sent } = await review({
    as,
    more: 0,
    before({ world }, { change }) {
      if (change) change.terms.price = { ...change.terms.price, deposit: 25_000 };
      if (isGuest) world.users[0]?.cards.splice(0);
      userStore.getState().setPaymentMethods([]);
    },
  });
  expect(!!screen.queryByText('Choose a card for the deposit.')).toBe(isGuest);
  await press('Accept changes');
  expect(!!screen.queryByRole('button', { name: 'Credit/Debit Card' })).toBe(isGuest);
  expect(sent('approveBookingChanges')).toHaveLength(isGuest ? 0 : 1);
});

test('whoever accepts what is replaced on the way reads what holds now, and at which price', async () => {
  const { marketplace, booking, change } = await review({ more: 1550 });
  marketplace.faults.stall({ operation: 'approveBookingChanges', times: 1 });
  await press('Accept and pay');
  const { terms } = change;
  const price = { ...terms.price, total: 30_000 };
  booking.change = { ...change, id: change.id + 1, terms: { ...terms, price } };
  marketplace.faults.clear();
  await settleSheets();
  expect(
    screen.getByText(/^This request had just changed when you accepted it.* at \$300\.$/),
  ).toBeOnTheScreen();
});

test('nobody agrees without a price, and a refusal says why and leaves the change open', async () => {
  const refused = { status: 'APPROVE_BOOKING_FAILED', message: 'Your card was declined.' };
  const { marketplace, booking } = await review({
    answers: { approveEditReservation: { ...refused, payment_client_secret: null } },
    before: ({ faults }) => faults.fail({ operation: 'pricingSummary' }),
  });
  expect(screen.getByRole('button', { name: 'Accept changes' })).toBeDisabled();
  expect(screen.queryByText('Already paid')).toBeNull();

  marketplace.faults.clear();
  await press('Try again');
  await press('Accept changes');
  expect(screen.getByText('Your card was declined.')).toBeOnTheScreen();
  await press('Okay');
  expect([!!booking.change, backAction.mock.calls]).toEqual([true, []]);
  expect(screen.getByRole('button', { name: 'Accept changes' })).toBeEnabled();
});

test.each([
  ['pays it at the next press', false],
  ['has paid it though nobody hears of that', true],
])('a wallet that gives up leaves the host’s change open, and %s', async (_, isLost) => {
  stripeStore.getState().setStripeKey('pk_us');
  simulator.set({ walletAnswer: 'cancel' });
  const { marketplace, booking, movements, sent } = await review({ more: 1550 });
  await press('Change payment method');
  fireEvent.press(screen.getByRole('radio', { name: 'Google Pay' }));
  await press('Set payment method');

  await press('Pay with Google Pay');
  expect(screen.getByText('Error using Google Pay')).toBeOnTheScreen();
  expect([!!booking.change, movements()]).toEqual([true, []]);
  expect(sent('cancelEditReservationRequest')).toEqual([]);

  simulator.set({ walletAnswer: 'approve' });
  if (isLost) marketplace.faults.lose({ operation: 'confirmPayment', hangUp: true });
  await press('Pay with Google Pay');
  expect([booking.change, movements()]).toEqual([undefined, [['charge', 1550, 'google_pay']]]);
  await readLastWord('Changes accepted!');
});
