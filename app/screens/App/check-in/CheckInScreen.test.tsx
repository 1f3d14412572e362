/*
 * Plays the check-in through against the sandbox marketplace, from the rules the guest agrees to
 * up to the paid extras. openCheckIn prepares a stay and opens the screen, and the small helpers
 * press their way through the steps. The tests then compare what is on screen with the requests
 * sent, the ledger and the stay itself. Faults are set on the marketplace to stall, fail or lose
 * single requests, and the clock is fixed, so the same stay is found each time.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { takesTouches } from '@testing/takesTouches';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { pressBackButton } from '@/platform/backButton';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import type { Booking } from '../../../../sandbox/data/Booking';
import { listingById } from '../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../sandbox/marketplace';
import { hourBundle } from '../../../../sandbox/passes/passKinds';
import { CheckInScreen } from './CheckInScreen';

/**
 * The fixed present for both the fake timers and the app. The search for a stay and the pass dates
 * are reckoned from it.
 */
const NOW = new Date('2031-07-02T16:10:00Z');

// A fresh button takes no touch for a moment, which nobody needs to wait for here.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();

/**
 * The stay of the demo guest that begins later today. One of its pool's extras is booked already, and no longer on sale.
 */
async function openCheckIn(prepare?: (stay: Booking, marketplace: Marketplace) => void) {
  // Beneath the check-in lies a plain text instead of the real details, so a test can tell by "The
  // reservation" that the guest has left the screen.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="ReservationDetails">
      <Stack.Screen name="ReservationDetails">{() => <Text>The reservation</Text>}</Stack.Screen>
      <Stack.Screen name="CheckInScreen" component={CheckInScreen} />
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW },
  );
  const { world } = app.marketplace;
  // 864e5 ms is one day, so the stay must begin between 16:10 UTC on 2 July and 16:10 UTC on 3
  // July. It also needs a booked extra, which the tests count on when they expect two extras after
  // one is added.
  const stay = world.bookings.findLast(
    ({ guestId, start, amenityIds, checkedInAt }) =>
      guestId === 1 &&
      start > NOW &&
      start.getTime() < NOW.getTime() + 864e5 &&
      amenityIds[0] &&
      !checkedInAt,
  );
  if (!stay) throw new Error('The demo guest has no stay to check in to.');
  // Runs after the stay is found, so it may move the stay out of the searched window, but before
  // the query, so that the reservation handed to the screen already shows its changes.
  prepare?.(stay, app.marketplace);
  for (const extra of listingById(world, stay.listingId).amenities)
    if (stay.amenityIds.includes(extra.id)) extra.enabled = false;
  await getUserPaymentMethods(app.client);
  const { data } = await app.client.query({
    query: reservationDetails,
    variables: { bookingId: stay.id, bookingID: String(stay.id) },
  });
  const reservation = data?.reservationDetails;
  if (!reservation) throw new Error('Its guest cannot see it.');
  // Gives the route beneath the id of this booking before the check-in covers it. The tests later
  // look for that id on the route to which a successful check-in returns.
  await act(async () => app.navigation.setParams({ bookingId: stay.id } as never));
  await act(async () => app.navigation.navigate('CheckInScreen', { reservation }));

  // Keeps the two requests that change something, in the order they were sent, and drops the rest,
  // such as queries. A repeated request shows up as a repeated name.
  const sent = () =>
    app.marketplace.requests.flatMap(({ operationName }) =>
      /^(checkIn|sendEditBookingRequest)$/.test(`${operationName}`) ? [operationName] : [],
    );
  // Read afresh at each call, one text per entry, such as "charge 2500".
  const ledger = () => ledgerOf(world).map(({ kind, amount }) => `${kind} ${amount}`);
  return { ...app, stay, reservation, sent, ledger };
}

/**
 * Waits twice: until the button exists and is enabled, and then until it takes touches. A press
 * before that would be lost, and the test would fail further on.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name, disabled: false });
  await waitFor(() => expect(takesTouches(button)).toBe(true));
  // Without waiting for what the press starts.
  await act(async () => void fireEvent.press(button));
}

/**
 * Needs a step whose box is still unticked, since it first checks that the button is disabled.
 */
async function agree() {
  expect(screen.getByRole('button', { name: 'I agree' })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('I agree');
}

/**
 * The three words just count the rounds. Arriving at step 4 also proves the total: 5 when extras
 * are offered, 4 when that last step is left out.
 */
async function agreeToAll(steps = 5) {
  for (const _ of ['rules', 'fun', 'safe']) await agree();
  await screen.findByText(`Check in (4 of ${steps})`);
}

/** Chooses a paid one on the last step. Gives the charge that the button is to bring. */
async function addExtra({ reservation }: Awaited<ReturnType<typeof openCheckIn>>) {
  await agreeToAll();
  await press('Confirm');
  // Skips the free extras and those already booked, as neither would bring a charge.
  const extra = reservation.poolPrivate.enabled_premium_amenities.find(
    ({ id, price_amount }) =>
      price_amount > 0 && !reservation.current_premium_amenities.some((each) => each.id === id),
  );
  fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(`^${extra?.title}`) }));
  await screen.findByRole('button', { name: 'Continue and pay', disabled: false });
  // Removes all but the digits, so "$25.00" becomes "charge 2500", the form in which ledger writes
  // its entries. The pattern must match a single text on the screen, or getByText throws.
  const [price] = screen.getByText(/^\$\d+\.\d\d$/).children;
  return `charge ${String(price).replace(/\D/g, '')}`;
}

test('an extra is paid once, and then the guest is checked in', async () => {
  const app = await openCheckIn();
  const charge = await addExtra(app);
  // Holds the payment open, so that the back button is pressed while it is still under way.
  // Clearing the faults lets it finish.
  app.marketplace.faults.stall({ operation: 'sendEditBookingRequest', times: 1 });
  await press('Continue and pay');
  // Nobody leaves what is being paid.
  act(() => void pressBackButton());
  expect(screen.getByText('Check in (5 of 5)', { includeHiddenElements: true })).toBeOnTheScreen();
  app.marketplace.faults.clear();

  expect(await screen.findByText('Check in successful')).toBeOnTheScreen();
  expect(app.stay.checkedInAt).toEqual(expect.any(Date));
  expect(app.stay.amenityIds).toHaveLength(2);
  expect(app.ledger()).toEqual([charge]);
  // The order is part of the rule: the extra is paid before the guest is checked in.
  expect(app.sent()).toEqual(['sendEditBookingRequest', 'checkIn']);
  // Nobody comes back to the check-in.
  expect(app.navigation.getRootState()?.routes).toMatchObject([
    {
      name: 'ReservationDetails',
      params: { bookingId: app.stay.id, successfulCheckIn: true, isHost: false },
    },
  ]);
});

test('who stays longer at a host who takes requests is checked in, and reads that the host is asked', async () => {
  const { stay, ledger } = await openCheckIn(({ listingId }, { world }) => {
    // With 0 no booking of this listing is accepted at once, so the longer stay becomes a request
    // to the host.
    listingById(world, listingId).instantUpTo = 0;
  });
  await agreeToAll();
  await press('Extend booking');
  await press('Extend reservation');
  await press('Continue');
  await press('Continue and pay');
  expect(await screen.findByText('Check in successful')).toBeOnTheScreen();
  expect(screen.getByText(/^We have asked \w+ about your change\.$/)).toBeOnTheScreen();
  // The money is merely held while the host has not answered, so the ledger has one hold and no
  // charge.
  expect([stay.change?.by, ledger()]).toEqual(['guest', [expect.stringMatching(/^hold/)]]);
});

test.each<[string, (stay: Booking, marketplace: Marketplace) => void]>([
  [
    'the host needs two days for each of them',
    ({ listingId }, { world }) => {
      // The stay begins less than 24 hours from now, so a notice of 48 hours can no longer be kept
      // for any extra.
      for (const extra of listingById(world, listingId).amenities) extra.noticeHours = 48;
    },
  ],
  [
    'a change waits for an answer',
    (stay) => {
      const change = { id: 1, by: 'guest', at: NOW, needsAnswer: true, isUnpaid: false } as const;
      // The terms are copied from the stay itself. What takes the extras away is the waiting
      // change, not a difference in what is booked.
      stay.change = { ...change, paidWith: null, note: null, hostDiscount: 0, terms: { ...stay } };
    },
  ],
  [
    'nobody knows what can be had',
    (_, { faults }) => faults.fail({ operation: 'getListingAmenitiesDetails' }),
  ],
])('no extras are offered where %s', async (_, prepare) => {
  await openCheckIn(prepare);
  await agreeToAll(4);
  // With four steps this press checks the guest in directly, where five would lead on to the
  // extras.
  await press('Confirm');
  await screen.findByText('Check in successful');
});

test('extras are offered for a stay that begins at midnight', async () => {
  await openCheckIn((stay) => {
    // 07:00 UTC is midnight at UTC-7, and 14 hours 50 minutes after the fixed present. The stay
    // thus falls on the next date while still being close.
    stay.start = new Date('2031-07-03T07:00Z');
    stay.end = new Date('2031-07-03T10:00Z');
  });
  await agreeToAll();
});

test('the holder of a pass reads that an extra is free with it', async () => {
  await openCheckIn((stay, { world: { guestPasses, passes, listings } }) => {
    const [pass] = guestPasses;
    const terms = passes.find(({ id }) => id === pass?.passId);
    const listing = listings.find(({ id }) => id === stay.listingId);
    if (!pass || !terms || !listing) throw new Error('There is no pass.');
    const amenityIds = listing.amenities.map(({ id }) => id);
    // Turns the first pass into one that covers this listing with all its extras, belongs to guest
    // 1 and is valid now: 9e8 ms is a little over ten days ahead. The stay must also point to the
    // pass.
    Object.assign(terms, hourBundle(8, 20), { listingId: listing.id, amenityIds });
    Object.assign(pass, { guestId: 1, start: new Date(0), end: new Date(NOW.getTime() + 9e8) });
    Object.assign(stay, { guestPassId: pass.id, passHours: 3 });
  });
  await agreeToAll();
  await press('Confirm');
  await screen.findAllByText('Free with Pass');
});

test('after a lost answer and a check-in that was refused, only the check-in is sent again', async () => {
  const app = await openCheckIn();
  // Two refusals and one lost answer make up the whole trace. The first press sends the edit and a
  // refused check-in, the second a refused check-in, and "No thanks" the one that succeeds: four
  // requests, with a single edit and a single charge.
  app.marketplace.faults.fail({ operation: 'checkIn', times: 2, message: 'Your host is not ready yet.' });
  app.marketplace.faults.lose({ operation: 'sendEditBookingRequest', times: 1 });
  const charge = await addExtra(app);
  await press('Continue and pay');
  expect(await screen.findByText('Your host is not ready yet.')).toBeOnTheScreen();

  await press('Check in');
  await waitFor(() => expect(app.sent()).toHaveLength(3));
  // What was paid is part of the booking by now.
  await press('Go back');
  await press('Confirm');
  // One was booked from the start and the other has just been paid; both are now fixed.
  expect(screen.getAllByRole('checkbox', { checked: true, disabled: true })).toHaveLength(2);
  await press('No thanks');
  expect(await screen.findByText('The reservation')).toBeOnTheScreen();
  expect(app.sent()).toEqual(['sendEditBookingRequest', 'checkIn', 'checkIn', 'checkIn']);
  expect(app.ledger()).toEqual([charge]);
});

test('whoever stays longer reads that it cancels the lifeguard, until it has', async () => {
  const { stay, marketplace } = await openCheckIn((booking) => {
    booking.services = [{ id: 9, kind: 'lifeguard', providerId: 1, providerName: 'Ana', price: 9000 }];
  });
  const isWarned = () => !!screen.queryByText('This will cancel your existing Lifeguard.');
  await agreeToAll();
  expect(isWarned()).toBe(false);
  await press('Extend booking');
  await press('Extend reservation');
  expect(isWarned()).toBe(true);
  await press('Continue');
  await screen.findByText('Check in (5 of 5)');
  expect(isWarned()).toBe(true);
  // The lifeguard costs more than the half hour.
  expect(screen.getByText('Refund')).toBeOnTheScreen();

  // The refusal keeps the guest in the check-in after the longer stay has gone through, which is
  // the only way to see the steps again with the lifeguard already cancelled.
  marketplace.faults.fail({ operation: 'checkIn', times: 1 });
  await press('Continue');
  await screen.findByRole('button', { name: 'Check in' });
  expect(stay.services).toEqual([]);
  // What is added now cancels nobody any more.
  await press('Go back');
  await press('Extend booking');
  await press('Extend reservation');
  await screen.findByRole('button', { name: 'Continue' });
  expect(isWarned()).toBe(false);
});

test('the back button goes back by a step, and what was agreed to stays so', async () => {
  await openCheckIn();
  await agree();
  expect(screen.getByText('Check in (2 of 5)')).toBeOnTheScreen();
  act(() => void pressBackButton());
  expect(screen.getByText('Check in (1 of 5)')).toBeOnTheScreen();
  expect(screen.getByRole('checkbox')).toBeChecked();

  // From the first step there is no earlier one, so the same button now leaves the check-in.
  await act(async () => void pressBackButton());
  expect(await screen.findByText('The reservation')).toBeOnTheScreen();
});

test('a check-in that is answered late stays beneath the booking that its guest has gone on to', async () => {
  const { marketplace, navigation, stay } = await openCheckIn();
  await agreeToAll();
  await press('Confirm');
  // Without a count the check-in stays unanswered until the faults are cleared, which happens
  // after the guest has opened booking 9.
  marketplace.faults.stall({ operation: 'checkIn' });
  await press('No thanks');
  await act(async () => navigation.navigate('ReservationDetails', { bookingId: 9 }));
  marketplace.faults.clear();

  await screen.findByText('Check in successful');
  // The finished check-in gives way to its own reservation in its place in the stack. Booking 9
  // stays on top, so the late answer does not pull the guest away from it.
  expect(navigation.getRootState()?.routes).toMatchObject([
    { params: { bookingId: stay.id, successfulCheckIn: true } },
    { params: { bookingId: 9 } },
  ]);
});
