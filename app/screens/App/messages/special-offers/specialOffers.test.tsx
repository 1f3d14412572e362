/*
 * Plays the host's side of special offers against a sandbox marketplace: answering an inquiry,
 * choosing its time, sending, changing and withdrawing. open() creates the inquiry, shapes the
 * world, fetches the reservation and opens the flow, in that order, and hands back readers of the
 * world's live state. press(), setPrice() and write() then work the screens. Outcomes are read
 * mainly from the open routes, which lose SpecialOffers once a send or withdrawal is done, and
 * from the offers that the marketplace holds. Injected faults tell a refusal from a request or an
 * answer that got lost.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { inquire } from '@testing/inquire';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useUserStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { type SpecialOffer, specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { HOUR } from '../../../../../sandbox/data/time';
import type { World } from '../../../../../sandbox/data/World';
import { openSpecialOffer } from './openSpecialOffer';
import { SpecialOffersNavigator } from './SpecialOffersNavigator';

/** A quarter past noon in Los Angeles. */
const NOW = new Date('2031-07-02T19:15:00Z');
const Stack = createNativeStackNavigator<RootStackParamList>();

// The clock stands still unless a test or helper advances it, so deadlines can be checked to the
// minute. The three left real let asynchronous work finish without moving it.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

type Times = Partial<Pick<Booking, 'start' | 'end'>>;

/**
 * Los Angeles is seven hours behind UTC in July, so this is July 3 from 6 PM to midnight, although
 * both instants fall on July 4 in UTC.
 */
const TOMORROW: Times = { start: new Date('2031-07-04T01:00Z'), end: new Date('2031-07-04T07:00Z') };
const YESTERDAY: Times = { start: new Date('2031-07-01T20:00Z'), end: new Date('2031-07-01T23:00Z') };

/** The demo guest has asked the demo host about a time, and the host makes them an offer. */
async function open(
  times: Times,
  offer?: Partial<SpecialOffer>,
  { status, prepare }: { status?: Booking['status']; prepare?(world: World, inquiry: Booking): void } = {},
) {
  // The marketplace reads the faked clock through now, so it ages together with the screens when
  // timers advance.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="ConversationScreen">
      <Stack.Screen name="ConversationScreen">{() => <Text>Your conversation</Text>}</Stack.Screen>
      <Stack.Screen name="SpecialOffers" component={SpecialOffersNavigator} />
    </Stack.Navigator>,
    { as: 'host', now: () => new Date() },
  );
  const { world, requests } = app.marketplace;
  const party = { adults: 3, children: 1, infants: 0, pets: 0 };
  const booking = await inquire(app.marketplace, { ...times, party });
  const offers = specialOffersOf(world);
  if (status) booking.status = status;
  prepare?.(world, booking);
  // An empty object counts too: it gives an open offer with the defaults below, whose price of
  // 9000 cents is $90.
  if (offer) {
    booking.status = BookingStatus.PreApproved;
    offers.push({
      id: 90_000,
      bookingId: booking.id,
      price: 9000,
      amenityIds: [],
      state: 'open',
      note: null,
      createdAt: NOW,
      ...offer,
    });
  }

  useUserStore.getState().setUserExperiments({ booking_timeslots: true });
  // Fetched only after the status, prepare() and the offer have changed the world, since the flow
  // starts from this snapshot.
  const reservation = await fetchReservation(app.client, booking.id);
  const otherParticipant = { id: String(booking.guestId), firstName: 'Maya', lastName: '', imageUrl: null };
  const enteredFrom = 'Messages';
  async function makeOffer() {
    await act(async () => openSpecialOffer({ booking: reservation, otherParticipant, enteredFrom }));
    await settleSheets();
  }
  await makeOffer();
  return {
    ...app,
    makeOffer,
    // Read anew from the world at each call, so withdrawn offers and those made by "another phone"
    // show up as well.
    offers: () => offers.filter(({ bookingId }) => bookingId === booking.id),
    booking: () => world.bookings.find(({ id }) => id === booking.id),
    // Counts requests made, not offers created: one that was refused or whose answer got lost is
    // included.
    countSent: (name: string) => requests.filter(({ operationName }) => operationName === name).length,
    openRoutes: () => app.navigation.getRootState()?.routes.map(({ name }) => name),
  };
}

/**
 * Presses the last enabled match twice, so a test that sends through it also proves that a double
 * tap sends once. getAllByRole throws when nothing matches, so a missing button fails the test.
 */
async function press(name: string | RegExp, role = 'button') {
  await act(() => jest.advanceTimersByTimeAsync(800));
  // A sheet lies over buttons of the same name. And a thumb can be impatient.
  for (const target of screen.getAllByRole(role as 'button', { name, disabled: false }).slice(-1)) {
    fireEvent.press(target);
    fireEvent.press(target);
  }
  await settleSheets();
}

/**
 * Takes dollars, as the host types them; the sandbox keeps cents, so '150' becomes 15_000. The
 * button's name depends on whether a price already stands.
 */
async function setPrice(price: string) {
  await press(/^Set a special price$|^Change, Price$/);
  fireEvent.changeText(screen.getByLabelText('Special price'), price);
  await press('Save custom price');
}

const write = (note: string) => fireEvent.changeText(screen.getByLabelText('Your note'), note);
/**
 * Throws if there is no such button, so false means that it is there and can be pressed.
 */
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).props.accessibilityState?.disabled === true;

test('an inquiry is answered with an offer for what was asked, until midnight, and sent once', async () => {
  const track = watchEvents();
  const { offers, booking, countSent, openRoutes } = await open(TOMORROW);
  screen.getByText('Thursday, July 3');
  screen.getByText('6:00 PM - 12:00 AM');
  screen.getByText('3 adults, 1 child');

  await setPrice('150');
  await press('Continue');
  // A note of nothing but spaces does not count as one.
  write(' ');
  expect(isDisabled('Send special offer')).toBe(true);
  write('For your birthday!');
  await press('Send special offer');

  expect(openRoutes()).toEqual(['ConversationScreen']);
  expect(countSent('createBookingSpecialOffer')).toBe(1);
  expect(offers()).toMatchObject([{ price: 15_000, state: 'open', note: 'For your birthday!' }]);
  expect(booking()).toMatchObject({ ...TOMORROW, status: BookingStatus.PreApproved, party: { adults: 3 } });
  expect(track).toHaveBeenCalledWith(
    'hostSentSpecialOffer',
    expect.objectContaining({ specialOfferPrice: 150, guestId: 1, courtesyNote: 'For your birthday!' }),
  );
  // Nobody's next booking costs the same.
  expect(checkoutStore.getState().customPrice).toBeUndefined();
});

// The 72 hours from NOW end on July 5 at 19:15Z. A visit at 19:00Z begins 15 minutes before that
// and cuts the offer short; one at 19:30Z begins 15 minutes after and leaves it the full time.
test.each([
  ['within three days', '2031-07-05T19:00Z', 'Your guest can accept until the visit begins.'],
  ['later', '2031-07-05T19:30Z', 'Your guest will have 72 hours to accept.'],
])(
  'a pre-approved inquiry for a visit %s keeps its time, which the offer does not outlast',
  async (_, start, promise) => {
    const times = { start: new Date(start), end: new Date('2031-07-05T23:00Z') };
    await open(times, undefined, { status: BookingStatus.PreApproved });
    screen.getByText('Saturday, July 5');
    await setPrice('150');
    await press('Continue');
    screen.getByText(promise);
  },
);

// startOffer() drops a day before today, so July 1 leaves nothing chosen on July 2. Without hours
// the day may stay, but the time still counts as not chosen.
test.each([
  ['a day that is over', YESTERDAY],
  ['no day', {}],
  ['no hours', { ...TOMORROW, leftOpen: 'hours' as const }],
])('where the guest has asked about %s, the host chooses the time', async (_, times) => {
  const { booking } = await open(times);
  screen.getByText('Not chosen yet');
  screen.getByText('3 adults, 1 child');
  await press('Choose a day and time');
  await press(/July 5/);
  await press('9:00 AM — 12:00 PM', 'radio');
  await press('Save date and time');
  screen.getByText('Saturday, July 5');
  await setPrice('80');
  await press('Continue');
  write('Come by on Saturday');
  await press('Send special offer');
  // Comparing the UTC date is enough: 9 AM in Los Angeles is 16:00Z on the same day.
  expect(booking()?.start.toISOString()).toMatch(/^2031-07-05/);
});

/**
 * TOMORROW begins 29 hours and 45 minutes after NOW, so 48 hours of notice would rule it out for
 * any other guest.
 */
const needNotice = (world: World, { listingId }: Booking) => {
  listingById(world, listingId).availability.noticeHours = 48;
};
/**
 * Copies the inquiry's listing and hours, so the two overlap entirely. The id has to differ,
 * because booking() finds the inquiry by it.
 */
const letOthersBook = (world: World, inquiry: Booking) =>
  world.bookings.push({ ...inquiry, id: 90_000, guestId: 3, status: BookingStatus.Confirmed });
const NOT_FREE = 'This time is not free in your calendar.';

test('the time that a guest has asked for is free for them, also within the notice that others need', async () => {
  await open(TOMORROW, undefined, { prepare: needNotice });
  expect(screen.queryByText(NOT_FREE)).toBeNull();
  await press('Change, Thursday, July 3');
  expect(screen.getByRole('radio', { name: '6:00 PM — 12:00 AM' })).toBeChecked();
});

test.each([
  ['length-first', true],
  ['regular', false],
])(
  'hours that another guest has booked meanwhile are told, and the %s picker drops them',
  async (_, isLengthFirst) => {
    await open(TOMORROW, undefined, { prepare: letOthersBook });
    // open() turns the experiment on, so the regular picker can only be chosen afterwards.
    act(() => useUserStore.getState().setUserExperiments({ booking_timeslots: isLengthFirst }));
    screen.getByText(NOT_FREE);
    await press('Change, Thursday, July 3');
    expect(isDisabled('Save date and time')).toBe(true);
  },
);

test('once the asked-for time is over, the host can choose another day', async () => {
  // Noon to 1 PM in Los Angeles: at 12:15 it has begun but is not over.
  const now = { start: new Date('2031-07-02T19:00Z'), end: new Date('2031-07-02T20:00Z') };
  await open(now);
  screen.getByText('This time has already begun.');
  // At 1:15 PM the time is over, and findOpenInquiry() stops naming the inquiry to the calendar,
  // which would otherwise offer no other day.
  await act(() => jest.advanceTimersByTimeAsync(HOUR));
  await press('Choose a day and time');
  await press(/July 5/);
  expect(screen.getByRole('radio', { name: '9:00 AM — 10:00 AM' })).toBeEnabled();
});

test('a refusal and a lost connection keep the note, and a lost answer is looked up', async () => {
  const { marketplace, offers, countSent, openRoutes } = await open(TOMORROW);
  await setPrice('150');
  await press('Continue');
  write('See you!');
  // A refusal carries a message, so useSendOffer() takes it as final and the next press sends at
  // once, without looking first.
  marketplace.faults.fail({
    operation: 'createBookingSpecialOffer',
    message: 'The pool is being repaired.',
    times: 1,
  });
  await press('Send special offer');
  screen.getByText('The pool is being repaired.');
  expect(screen.getByLabelText('Your note')).toHaveDisplayValue('See you!');

  // Here the offer is made but its answer never comes. The lookup finds it and closes the flow:
  // two requests, one offer.
  marketplace.faults.lose({ operation: 'createBookingSpecialOffer', times: 1 });
  await press('Send special offer');
  expect(openRoutes()).toEqual(['ConversationScreen']);
  expect([offers().length, countSent('createBookingSpecialOffer')]).toEqual([1, 2]);
});

// Each row departs from what was sent in one respect: $200 instead of $150, an end at 10 PM
// instead of midnight, or nine adults instead of three. All else, the note included, agrees, so
// that one difference must be enough to reject the match.
test.each<[string, Partial<SpecialOffer>, Partial<Booking>]>([
  ['price', { price: 20_000 }, {}],
  ['end', {}, { end: new Date('2031-07-04T05:00Z') }],
  ['party', {}, { party: { adults: 9, children: 0, infants: 0, pets: 0 } }],
])(
  "another phone's offer, with its own %s, is not taken for the one that did not arrive",
  async (_, offer, stay) => {
    const { marketplace, booking, offers, openRoutes } = await open(TOMORROW);
    await setPrice('150');
    await press('Continue');
    write('See you!');
    marketplace.faults.cut({ operation: 'createBookingSpecialOffer', times: 1 });
    const inquiry = booking();
    if (!inquiry) throw new Error('There is no inquiry.');
    // Time and party belong to the booking, not to the offer's record, so they are changed here.
    // booking() returns the world's own object, which makes the change count for the lookup.
    Object.assign(inquiry, stay, { status: BookingStatus.PreApproved });
    specialOffersOf(marketplace.world).push({
      ...{
        id: 90_000,
        bookingId: inquiry.id,
        price: 15_000,
        amenityIds: [],
        state: 'open',
        note: 'See you!',
        createdAt: NOW,
      },
      ...offer,
    });

    await press('Send special offer');
    expect(openRoutes()).toEqual(['ConversationScreen', 'SpecialOffers']);
    expect(offers()).toHaveLength(1);
  },
);

test('whoever presses again after a long silence sends no second offer', async () => {
  const { marketplace, offers, openRoutes } = await open(TOMORROW);
  await setPrice('150');
  await press('Continue');
  write('See you!');
  // With no operation named, the lookup goes unanswered too, so the hook cannot tell what became
  // of the offer and remembers that it is unsure.
  marketplace.faults.lose();
  await press('Send special offer');
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(openRoutes()).toContain('SpecialOffers');

  marketplace.faults.clear();
  // Being unsure, the hook looks before it sends, finds the first offer and is done without
  // creating another.
  await press('Send special offer');
  expect(openRoutes()).toEqual(['ConversationScreen']);
  expect(offers()).toHaveLength(1);
});

test('an open offer is shown, and taken back only when the server says so', async () => {
  const { offers, openRoutes } = await open(TOMORROW, { note: 'Just for you' });
  screen.getByText('Just for you');
  screen.getByText(/^Thursday, July 3 at 6:00 PM/);
  await press('Withdraw offer');
  write('We are away');

  const [offer] = offers();
  // Changed behind the screen's back. The refusal must win over a lookup here: a booked offer is
  // no longer pending, which withdraw() would otherwise take for success.
  if (offer) offer.state = 'booked';
  await press('Withdraw special offer');
  screen.getByText('This offer is no longer open.');
  expect(openRoutes()).toEqual(['ConversationScreen', 'SpecialOffers']);

  if (offer) offer.state = 'open';
  await press('Withdraw special offer');
  expect(openRoutes()).toEqual(['ConversationScreen']);
  expect(offers()).toMatchObject([{ state: 'withdrawn' }]);
});

// What a lookup could find here is the offer that was open from the start. send() rejects it by
// its id before comparing any terms.
test('a change that never arrived is not taken for the open offer, however alike', async () => {
  const { marketplace, openRoutes } = await open(TOMORROW, { note: 'See you!' });
  await press('Change offer');
  const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
  act(() => updateBookingConfig({ ...bookingConfig, adults: 4 }));
  await press('Continue');
  write('See you!');
  marketplace.faults.fail({ operation: 'createBookingSpecialOffer', status: 502, times: 1 });
  await press('Send special offer');
  expect(openRoutes()).toEqual(['ConversationScreen', 'SpecialOffers']);
});

test('a note waits while its offer is open, and is for no other', async () => {
  const { navigation, makeOffer } = await open(TOMORROW);
  await setPrice('150');
  await press('Continue');
  write('See you!');
  await press('Nevermind');
  await setPrice('140');
  await press('Continue');
  expect(screen.getByLabelText('Your note')).toHaveDisplayValue('See you!');

  // Leaving the flow and calling makeOffer() begins a new offer on the same reservation, and the
  // earlier note must not carry over.
  await act(async () => navigation.navigate('ConversationScreen', { receivers: [] }));
  await makeOffer();
  await setPrice('150');
  await press('Continue');
  expect(screen.getByLabelText('Your note')).toHaveDisplayValue('');
});

test('another offer takes the place of the open one', async () => {
  const { offers } = await open(TOMORROW, {});
  await press('Change offer');
  await setPrice('70');
  await press('Continue');
  write('A little less');
  await press('Send special offer');
  // The list is in order of creation: the former $90 offer stays on record as withdrawn, and only
  // the new one is open.
  expect(offers().map(({ price, state }) => [price, state])).toEqual([
    [9000, 'withdrawn'],
    [7000, 'open'],
  ]);
});
