/*
 * Walks guests and hosts through the change flow in a rendered app over a sandbox marketplace, and
 * checks what is sent, what is shown and where the app ends up. The helper open picks a booking,
 * adjusts the sandbox and opens the flow above the booking's page; the other helpers press their
 * way from step to step. Each expects the step that the one before has led to, so their order in a
 * test is the path through the screens.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { speakTo } from '@testing/changeStays';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { addHours } from 'date-fns/addHours';
import { Text } from 'react-native';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useUserStore } from '@/core/stores/userStore';
import { bookingEditInfo } from '@/domain/booking-changes/editBookingDocuments';
import { stripeStore } from '@/domain/payments/stripeStore';
import type { EditBookingInput } from '../../../../sandbox/booking/planChange';
import { specialOffersOf } from '../../../../sandbox/booking/specialOffers';
import { type Booking, BookingStatus } from '../../../../sandbox/data/Booking';
import type { Listing } from '../../../../sandbox/data/Listing';
import { demoUser, listingById } from '../../../../sandbox/data/lookups';
import { priceBooking } from '../../../../sandbox/pricing/priceBooking';
import { EditBookingNavigator } from './EditBookingNavigator';

/**
 * Ten past noon on 2 July at the offset of -07:00 that the tests expect in start_datetime. The
 * booking they change lies ahead, on 5 July from 1:00 PM to 4:00 PM.
 */
const NOW = new Date('2031-07-02T19:10:00Z');
const Stack = createNativeStackNavigator<RootStackParamList>();

// The date starts at NOW, and timeouts wait until a test advances them. Microtasks, nextTick and
// setImmediate stay real, so promises can settle without that.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * The fields added here shape the sandbox before the flow opens; whatever else a test passes goes
 * on as route params. The offer is in dollars, and isDeclined counts only together with it.
 */
type Options = Omit<RootRoutes['EditBookingScreen'], 'bookingId'> & {
  isInstant?: boolean;
  offer?: number;
  isDeclined?: boolean;
  hasCard?: boolean;
  prepare?(booking: Booking, listing: Listing): void;
};

/** The demo guest's visit to the demo host is to change. Its page lies over the list of bookings. */
async function open(
  as: 'guest' | 'host',
  { isInstant = false, offer, isDeclined, hasCard = true, prepare, ...flow }: Options = {},
) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="Dips">
      <Stack.Screen name="Dips">{() => <Text>Your bookings</Text>}</Stack.Screen>
      <Stack.Screen name="ReservationDetails">{() => <Text>Your reservation</Text>}</Stack.Screen>
      <Stack.Screen name="RefundDetails">{() => <Text>Your refund</Text>}</Stack.Screen>
      <Stack.Screen name="EditBookingScreen" component={EditBookingNavigator} />
    </Stack.Navigator>,
    { as, now: () => new Date() },
  );
  const { marketplace, navigation } = app;
  const { world } = marketplace;
  const isTheirs = ({ guestId, listingId, status, start, change }: Booking) =>
    guestId === 1 &&
    listingById(world, listingId).hostId === 2 &&
    status === BookingStatus.Confirmed &&
    start > NOW &&
    !change;
  const booking = world.bookings.find(isTheirs);
  if (!booking) throw new Error('The demo guest visits nobody.');
  const listing = listingById(world, booking.listingId);
  listing.instantUpTo = isInstant ? 50 : 0;
  if (!hasCard) demoUser(world, 'guest').cards = [];
  // Runs before an offer is priced, so the offer is reckoned on the listing and booking as prepare
  // leaves them.
  prepare?.(booking, listing);
  // An offer of 150 is stored as 15000. One that is not declined also sets the booking's price,
  // while a declined one is only put on record and leaves that price alone.
  if (offer) {
    const state = isDeclined ? 'declined' : 'booked';
    const terms = { price: offer * 100, amenityIds: [], state, note: null, createdAt: NOW } as const;
    specialOffersOf(world).push({ id: 1, bookingId: booking.id, ...terms });
    if (!isDeclined)
      booking.price = priceBooking(listing, {
        ...booking,
        bookedAt: booking.createdAt,
        specialOffer: terms.price,
      });
  }

  // Handed back as well, so that a test can ask for the same flow again with the same params.
  const start = () => navigation.navigate('EditBookingScreen', { bookingId: booking.id, ...flow });
  useUserStore.getState().setUserExperiments({ booking_timeslots: true });
  await act(async () => navigation.navigate('ReservationDetails', { bookingId: booking.id }));
  await act(async () => start());
  await settleSheets();
  return {
    ...app,
    booking,
    start,
    // Names on the outer stack only. The steps inside the flow are not among them.
    openRoutes: () => navigation.getRootState()?.routes.map(({ name }) => name),
    // Holds the change requests that the app has made, also one that a fault has made fail.
    sent: () =>
      marketplace.requests
        .filter(({ operationName }) => operationName === 'sendEditBookingRequest')
        .map(({ variables }) => (variables as { data: EditBookingInput }).data),
  };
}

/**
 * Presses the last enabled match twice, then lets the sheets settle. The query throws when nothing
 * enabled matches, so a press also proves that the button can be used.
 */
async function press(name: string | RegExp, role = 'button') {
  // What appears under a finger takes no touch at first.
  await act(() => jest.advanceTimersByTimeAsync(800));
  // A sheet lies over buttons of the same name. And a thumb can be impatient.
  for (const target of screen.getAllByRole(role as 'button', { name, disabled: false }).slice(-1)) {
    fireEvent.press(target);
    fireEvent.press(target);
  }
  await settleSheets();
}

/**
 * Takes the party from six adults to five unless a test has changed it. The stepper is pressed
 * directly, since press would hit it twice and take off two.
 */
async function comeWithOneLess() {
  await press("Change, Who's coming");
  fireEvent.press(screen.getByRole('button', { name: 'Decrease Adults' }));
  await settleSheets();
  await press(/^Save/);
}

async function comeAt(time: string) {
  await press('Change, Date and time');
  await press(time, 'radio');
  await press('Save date and time');
}

/**
 * Expects a host at the first step who has changed the time, and ends at the review. With the
 * booked time and one guest less, "Continue" leads straight to the note.
 */
async function offerDiscount() {
  await press('Continue');
  await press('Offer No Discount', 'combobox');
  await press('Offer 20% off', 'radio');
  await press('Continue');
}

/**
 * The first argument is who reads the note, so a guest passes "host". The button has another name
 * for an updated offer or a wallet.
 */
async function writeNote(to: string, send = 'Send change request') {
  fireEvent.changeText(screen.getByLabelText(`Your note to your ${to}`), 'Sorry!');
  await press(send);
}

const PAGE = ['Dips', 'ReservationDetails'];

type Road = [road: string, as: 'guest' | 'host', isInstant: boolean, walk: () => Promise<void>, sent: object];

test.each<Road>([
  [
    'at once',
    'guest',
    true,
    async () => {
      await comeWithOneLess();
      await press('Make changes');
    },
    { adult_guests: 5 },
  ],
  [
    'with a note',
    'guest',
    false,
    async () => {
      await comeWithOneLess();
      await press('Continue');
      await writeNote('host');
    },
    { adult_guests: 5, reschedule_message: 'Sorry!' },
  ],
  [
    'with a discount and a note',
    'host',
    false,
    async () => {
      await comeAt('1:30 PM — 4:30 PM');
      await offerDiscount();
      // Who looks at the change once more finds the discount as it was.
      await press('Go back');
      await press('Go back');
      await press('Continue');
      await press('Continue');
      screen.getByText(/^You earn .* instead of/);
      await writeNote('guest');
    },
    { start_datetime: '2031-07-05T13:30:00.000-07:00', host_discount: 20, reschedule_message: 'Sorry!' },
  ],
])(
  'a change that goes out %s is sent once, and ends where it began',
  async (_, as, isInstant, walk, sent) => {
    const backAction = jest.fn();
    const flow = await open(as, {
      isInstant,
      // With an action given, leaving is up to the action, so it goes back itself. It reads flow
      // only when it runs, after open has returned.
      backAction(changed) {
        // This calls the mock declared above, not itself: a method in shorthand does not bind its
        // own name.
        backAction(changed);
        flow.navigation.goBack();
      },
    });
    await walk();
    expect(flow.sent()).toEqual([expect.objectContaining(sent)]);
    // Sending alone does not end the flow. The action waits until the outcome sheet is closed, and
    // then gets true a single time despite the double press.
    expect(backAction).not.toHaveBeenCalled();
    await press('Close');
    expect(backAction.mock.calls).toEqual([[true]]);
    expect(flow.openRoutes()).toEqual(PAGE);
  },
);

test('a change takes its note also if nobody can tell whether the host has to agree', async () => {
  const { marketplace, sent } = await open('guest');
  marketplace.faults.fail({ operation: 'editBookingType' });
  await comeWithOneLess();
  await press('Continue');
  await writeNote('host');
  expect(sent()).toEqual([expect.objectContaining({ reschedule_message: 'Sorry!' })]);
});

test('a host who leaves the time as booked after all gives no discount for another', async () => {
  const { sent } = await open('host');
  await comeAt('1:30 PM — 4:30 PM');
  await offerDiscount();
  await press('Go back');
  await press('Go back');
  // This is the booked slot, so only the party still differs and the 20% offered before must not
  // go out.
  await comeAt('1:00 PM — 4:00 PM');
  await comeWithOneLess();
  await press('Continue');
  await writeNote('guest');
  expect(sent()).toEqual([expect.objectContaining({ adult_guests: 5 })]);
  expect(sent()[0]).not.toHaveProperty('host_discount');
});

test('a host who answers with another time keeps what else was asked for, and can take it out', async () => {
  const wishes: number[] = [];
  const { booking, sent } = await open('host', {
    screen: 'EditBookingReviewChangesScreen',
    // Its price is not the booking's.
    offer: 20,
    isDeclined: true,
    prepare(stay, { amenities }) {
      const others = amenities.filter(({ id, price }) => price > 0 && !stay.amenityIds.includes(id));
      wishes.push(...stay.amenityIds, ...others.slice(0, 1).map(({ id }) => id));
      // By now it is too late for others to add them.
      for (const other of others) other.noticeHours = 999;
      const terms = {
        ...stay,
        start: addHours(stay.start, 2),
        end: addHours(stay.end, 2),
        party: { ...stay.party, adults: 7 },
        amenityIds: wishes,
      };
      const request = { id: 1, by: 'guest', at: NOW, needsAnswer: true, isUnpaid: false } as const;
      // The guest's open request gives the host's answer its starting terms: two hours later, 7
      // adults and one more paid amenity.
      stay.change = { ...request, paidWith: null, note: null, hostDiscount: 0, terms };
    },
  });
  await comeAt('1:30 PM — 4:30 PM');
  screen.getByText('7 guests (7 adults)');
  await comeWithOneLess();
  // Another time does not bring back what was taken out.
  await press('Close');
  await comeAt('1:30 PM — 4:30 PM');
  await offerDiscount();
  await writeNote('guest');
  // Without a paid amenity beyond the booked ones, the check of the ids below would prove nothing.
  expect(wishes.length).toBeGreaterThan(booking.amenityIds.length);
  // Seven adults less one make 6, also after the time is chosen again. Without a comparator
  // toSorted puts numbers in text order, 10 before 9, and the ids are expected in just that order.
  expect(sent()).toEqual([
    expect.objectContaining({
      start_datetime: '2031-07-05T13:30:00.000-07:00',
      adult_guests: 6,
      pool_premium_amenity_ids: wishes.toSorted().map(String),
    }),
  ]);
});

test('a guest sends nothing unpriced, keeps the note after a failure, and leaves every step at once', async () => {
  const { marketplace, openRoutes, sent } = await open('guest');
  marketplace.faults.fail({ operation: 'pricingSummary' });
  await comeWithOneLess();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  marketplace.faults.clear();
  await press('Try again');
  await press('Continue');
  marketplace.faults.fail({ operation: 'sendEditBookingRequest', times: 1 });
  await writeNote('host');
  expect(screen.getByRole('heading', { name: 'There was an error' })).toBeOnTheScreen();
  await press('Okay');
  expect(screen.getByDisplayValue('Sorry!')).toBeOnTheScreen();
  await press('Go back');
  await press('Continue');
  expect(screen.getByDisplayValue('Sorry!')).toBeOnTheScreen();

  await press('Nevermind');
  expect(openRoutes()).toEqual(PAGE);
  // The one request is the failed one; leaving sends nothing more.
  expect(sent()).toHaveLength(1);
});

test('a wallet pays for a change only once it has its note', async () => {
  const { sent } = await open('guest', {
    hasCard: false,
    prepare(booking, listing) {
      // Guests past the first cost extra, so one adult more leaves something to pay. The booking
      // is priced again by the same rule, or the difference would mix two ways of pricing.
      listing.pricing = { scheme: 'PER_GUEST', hourly: 1000, includedGuests: 1, extraGuestHourly: 2000 };
      booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt });
    },
  });
  act(() => stripeStore.getState().setStripeKey('pk_us'));
  await press("Change, Who's coming");
  fireEvent.press(screen.getByRole('button', { name: 'Increase Adults' }));
  await settleSheets();
  await press(/^Save/);
  await press('Continue');

  await act(() => jest.advanceTimersByTimeAsync(800));
  // The wallet button is hidden from accessibility at this point, so press would not find it and
  // the query has to include hidden elements. Touching it must still send nothing.
  fireEvent.press(screen.getByLabelText('Pay with Google Pay', { includeHiddenElements: true }));
  await settleSheets();
  expect(sent()).toEqual([]);
  await writeNote('host', 'Pay with Google Pay');
  expect(sent()).toEqual([expect.objectContaining({ reschedule_message: 'Sorry!' })]);
});

// Amounts are in cents: 20_000 is $200. With 50 included guests, one less changes nothing in the
// price, and 5 days ago puts the stay on 30 June, before NOW.
test.each([
  { price: 'lower' },
  { price: 'lower, and paid with $20 and credits', inMoney: 2000 },
  { price: 'lower, and paid with credits alone', inMoney: 0 },
  { price: 'higher', saved: 20_000, problem: /raises the price\.$/ },
  { price: 'as it was', includedGuests: 50, problem: /leaves the price as it is\.$/ },
  {
    price: 'as it was, while all can be refunded',
    includedGuests: 50,
    daysAgo: 5,
    problem: /as it is\.You can still give a full refund\.$/,
  },
])('a change whose price is $price refunds what it lowers, or says why it can’t', async (row) => {
  // There is no default for inMoney because missing and 0 differ: missing means no credits, 0
  // means that credits paid for everything.
  const { saved = 0, inMoney, includedGuests = 1, daysAgo = 0, problem } = row;
  let lowered = 0;
  const { marketplace, navigation, sent } = await open('host', {
    isFromRefund: true,
    prepare(booking, listing) {
      booking.start = addHours(booking.start, -24 * daysAgo);
      booking.end = addHours(booking.end, -24 * daysAgo);
      listing.pricing = { scheme: 'PER_GUEST', hourly: 1000, includedGuests, extraGuestHourly: 2000 };
      const terms = { ...booking, bookedAt: booking.createdAt };
      const { total } = priceBooking(listing, terms);
      // With inMoney at 2000, credits cover all but $20 of the total.
      const credit = inMoney === undefined ? 0 : total - inMoney;
      const price = priceBooking(listing, { ...terms, credit });
      // Lowers the booked total below what the listing asks now, so with $200 saved even one guest
      // less comes out dearer.
      booking.price = { ...price, total: price.total - saved };
      const party = { ...booking.party, adults: booking.party.adults - 1 };
      // In dollars, from two totals without credits, so the expected refund is the same however
      // the stay was paid for.
      lowered = (total - priceBooking(listing, { ...terms, party }).total) / 100;
    },
  });
  marketplace.faults.fail({ operation: 'pricingSummary', times: 9 });
  await comeWithOneLess();
  expect(screen.getByRole('button', { name: 'Make changes' })).toBeDisabled();

  marketplace.faults.clear();
  await press('Try again');
  if (!problem) {
    expect(screen.getByText('Amount to refund')).toBeTruthy();
    expect(screen.getByText(`$${lowered.toFixed(2)}`)).toBeTruthy();
  }
  await press('Make changes');
  expect(navigation.getCurrentRoute()?.name).toBe(problem ? 'EditBookingScreen' : 'RefundDetails');
  if (problem) expect(screen.getByRole('alert')).toHaveTextContent(problem);
  else
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      reason: null,
      changeInput: { adult_guests: 5 },
      refundAmount: lowered,
    });
  expect(sent()).toEqual([]);
});

test('a guest whose special offer can be changed at once is told so', async () => {
  const { sent } = await open('guest', { offer: 150, isSpecialOfferEdit: true, isInstant: true });
  await comeWithOneLess();
  screen.getByText(/^(You (pay|get)|Your price)/);
  await press('Make changes');
  expect(sent()).toEqual([expect.objectContaining({ adult_guests: 5 })]);
});

const longer = ({ end }: Booking) => ({ end_datetime: addHours(end, 1).toISOString() });
type Row = {
  as: 'guest' | 'host';
  since: string;
  by?: 'guest' | 'host';
  wish?(booking: Booking): Partial<EditBookingInput>;
  price?: number;
};

// The offer itself is 150; an hour more brings it to 195, and a newer price replaces it. A guest's
// request carries no price.
test.each<Row>([
  { as: 'host', since: 'nothing', price: 150 },
  { as: 'host', since: 'an hour more', by: 'guest', wish: longer, price: 195 },
  { as: 'host', since: 'a lower price', by: 'host', wish: () => ({ special_offer_price: 120 }), price: 120 },
  { as: 'guest', since: 'nothing', price: undefined },
])('a $as who changes a special offer, with $since since, sends the price $price', async (row) => {
  const { as, by, wish, price } = row;
  const flow = await open(as, { offer: 150, isSpecialOfferEdit: true });
  if (wish) {
    // Whoever has looked at it before still has the former price on the phone.
    await press('Close');
    const { send } = speakTo(() => flow.marketplace);
    const booking_id = flow.booking.id;
    await act(() => send('editBooking', { booking_id, ...wish(flow.booking) }, by));
    await act(() => send('approveEditReservation', { booking_id }, by === 'host' ? 'guest' : 'host'));
    await act(async () => flow.start());
    await settleSheets();
  }
  // The second half of a double tap asks for the same flow again.
  await act(async () => flow.start());
  // A second flow would show these words twice to the host. The repeated call has a bookingId, so
  // leaveFlowToApp passes it up to the app's stack.
  expect(screen.queryAllByText("You'll charge")).toHaveLength(as === 'host' ? 1 : 0);

  await comeWithOneLess();
  if (as === 'host') {
    screen.getByText(`$${price}.00`);
    await press('Set a special price');
    // Nothing is entered, so the offer stays as it is.
    await press('Set price');
    await press('Close');
  }
  await press('Continue');
  const [to, send] = as === 'host' ? ['guest', 'Send updated offer'] : ['host', 'Send change request'];
  await writeNote(to, send);
  expect(flow.sent()).toEqual([expect.objectContaining({ reschedule_message: 'Sorry!' })]);
  expect(flow.sent()[0]?.special_offer_price).toBe(price);
});

test('a host whose offer got no answer is not told that another price went out', async () => {
  const { marketplace, booking } = await open('host', { offer: 150, isSpecialOfferEdit: true });
  // Starts at the first step with an edit already made, since the host's buttons there stay
  // disabled without one.
  async function charge(price: string) {
    await press('Set a special price');
    fireEvent.changeText(screen.getByLabelText('Special price'), price);
    await press('Save custom price');
    await press('Continue');
    await writeNote('guest', 'Send updated offer');
  }
  await comeWithOneLess();
  // The change reaches the marketplace and only its answer is lost, as the 14_000 below shows.
  // With the reload failing too, the app cannot learn that the $140 went through, and the later
  // offer of 120 must not replace it.
  marketplace.faults.lose({ operation: 'sendEditBookingRequest' });
  marketplace.faults.fail({ operation: 'bookingEditInfo' });
  await charge('140');
  await press('Okay');
  marketplace.faults.clear();
  await press('Go back');
  await charge('120');
  expect(booking.change?.terms.price.subtotal).toBe(14_000);
  screen.getByRole('heading', { name: 'Your reservation has changed' });
});

test("a host's offer does not replace what the guest has asked for meanwhile, also once that is loaded", async () => {
  const { marketplace, booking, client, sent } = await open('host', { offer: 150, isSpecialOfferEdit: true });
  await comeWithOneLess();
  await press('Continue');
  const { send } = speakTo(() => marketplace);
  await act(() => send('editBooking', { booking_id: booking.id, ...longer(booking) }, 'guest'));
  // Brings the guest's request into the app's own data, so the test also covers a host whose app
  // has loaded it before the offer is sent.
  await act(async () => void (await client.refetchQueries({ include: [bookingEditInfo] })));
  await writeNote('guest', 'Send updated offer');
  screen.getByRole('heading', { name: 'Your reservation has changed' });
  expect([sent(), booking.change?.by]).toEqual([[], 'guest']);
});
