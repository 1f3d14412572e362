/*
 * Tests what the checkout does when the answer to a booking or a payment gets lost, or its request
 * is sent twice. Faults are set in the sandbox, the button is pressed, and the ledger then shows
 * how many charges were really made. A fault that loses lets the request arrive and drops the
 * answer, while one that cuts stops the request on its way. The queries for `bookingsOfGuest` are
 * how the checkout looks for a lost booking, so tests break them too when nobody is to know.
 */
import {
  type CheckoutApp,
  chooseGooglePay,
  findButton,
  findCommit,
  ONE_CHARGE,
  pinClock,
  renderCheckout,
  visit,
} from '@testing/renderCheckout';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { CheckoutParams } from './CheckoutParams';

beforeEach(pinClock);
afterEach(() => jest.useRealTimers());

test('a booking whose answer is lost is found, and not made again', async () => {
  const app = await renderCheckout();
  // The booking is made, but its answer does not arrive. One charge in the ledger shows that the
  // checkout looked for it and did not book anew.
  app.marketplace.faults.lose({ operation: 'bookPool', times: 1 });
  fireEvent.press(await findCommit());

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

// Each case books once, returns to the same hours with one difference, and tries again. The
// standing booking differs in guests or in price, so it must not be shown as the success of the
// second try.
test.each<[string, Partial<CheckoutParams>, (app: CheckoutApp) => void]>([
  [
    'with fewer guests is not taken for the one that got lost',
    { adults: 6 },
    ({ marketplace }) => marketplace.faults.lose({ operation: 'bookPool', times: 1 }),
  ],
  [
    'at another price is not taken for the one that was refused',
    {},
    () => checkoutStore.getState().setApplyCredits(true),
  ],
])('a booking of the same hours that stood before %s', async (_, params, change) => {
  const app = await renderCheckout();
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  await act(async () => app.navigation.navigate('BookingDetailsScreen', { ...visit, ...params }));
  // Comes after the first booking, so that the fault or the credits touch the second one alone.
  await act(async () => change(app));
  fireEvent.press(await findCommit());
  expect(await screen.findByText(/already booked this space/)).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

/** A query that meets a broken connection is tried this often. */
const ATTEMPTS = 4;

/** The request never arrives, and nobody can look what became of it. */
function cutWithLook({ marketplace }: CheckoutApp, operation: string) {
  marketplace.faults.cut({ operation, times: 1 });
  // With fewer cuts than attempts, a repeated query would get through and find the answer.
  marketplace.faults.cut({ operation: 'bookingsOfGuest', times: ATTEMPTS });
}

/** As browsers do by themselves, and some phones. */
function resendWhatIsLost({ fetch, marketplace }: CheckoutApp) {
  // Wraps the fetch that is already mocked: if a request fails, the very same one is sent once
  // more. `hangUp` makes the lost answer a broken connection, and that is the failure which sets
  // off the repeat.
  const reach = fetch.getMockImplementation();
  if (reach) fetch.mockImplementation((...request) => reach(...request).catch(() => reach(...request)));
  marketplace.faults.lose({ operation: 'bookPool', times: 1, hangUp: true });
}

test('a booking whose request went out twice is not called refused', async () => {
  const app = await renderCheckout();
  resendWhatIsLost(app);
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  // Both requests reached the sandbox, yet there is one charge, and the guest sees the
  // confirmation rather than a refusal of the second.
  expect(app.sent('bookPool')).toHaveLength(2);
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

test('where nobody can tell what became of a booking, each press looks before it books', async () => {
  const app = await renderCheckout();
  const sent = (name: string) =>
    app.marketplace.requests.filter(({ operationName }) => operationName === name).length;
  app.marketplace.faults.lose({ operation: 'bookPool', times: 1 });
  // Two failed looks: one after the first press has booked, one at the start of the second press.
  // The third press looks with success and finds the booking, so `bookPool` stays at one request.
  app.marketplace.faults.fail({ operation: 'bookingsOfGuest', times: 2 });
  for (const looks of [1, 2]) {
    fireEvent.press(await findCommit());
    expect(await screen.findByText(/cannot tell yet whether you are booked/)).toBeOnTheScreen();
    // Grows by one with each press, which shows that a press looks again even while the outcome is
    // unknown.
    await waitFor(() => expect(sent('bookingsOfGuest')).toBe(looks));
  }

  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(sent('bookPool')).toBe(1);
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

/** The booking arrives, and the network goes before anybody hears of it. */
async function loseSight(app: CheckoutApp) {
  app.marketplace.faults.lose({ operation: 'bookPool', times: 1, hangUp: true });
  app.marketplace.faults.cut({ operation: 'bookingsOfGuest', times: ATTEMPTS });
  fireEvent.press(await findCommit());
  expect(await screen.findByText(/cannot tell yet whether you are booked/)).toBeOnTheScreen();
}

/**
 * Changes the booking in the store, as if the guest had gone back and picked something else.
 */
const chooseInstead = (changes: Partial<CheckoutParams>) =>
  act(() => {
    const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
    updateBookingConfig({ ...bookingConfig, ...changes });
  });

test('a booking found to stand is told of, and another one is made only at a press of its own', async () => {
  const app = await renderCheckout();
  await loseSight(app);
  chooseInstead({ selectedDate: '2027-07-01' });
  fireEvent.press(await findCommit());
  // The press that was meant for July 1 finds the booking of June 29 and tells of it. The checkout
  // stays open and nothing new is booked, because the guest may not want both.
  expect(await screen.findByText(/earlier booking went through.*Tue, Jun 29.*\$165/)).toBeOnTheScreen();
  expect(app.openRoutes()?.at(-1)).toBe('BookingDetailsScreen');
  expect(app.ledger()).toEqual(ONE_CHARGE);

  // The earlier booking is settled now, so this press books the new day, and the ledger ends with
  // two charges.
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ booking: { selectedDate: '2027-07-01' } });
  expect(app.ledger()).toHaveLength(2);
});

test('another booking waits until the lost one can no longer come, and then says that it has not', async () => {
  const app = await renderCheckout();
  cutWithLook(app, 'bookPool');
  fireEvent.press(await findCommit());
  expect(await screen.findByText(/cannot tell yet whether you are booked/)).toBeOnTheScreen();
  chooseInstead({ selectedDate: '2027-07-01' });
  // The look works again and finds nothing, but the first request could still be on its way. No
  // second `bookPool` is sent, or the guest might end up with two bookings.
  fireEvent.press(await findCommit());
  expect(await screen.findByText(/earlier booking may still go through/)).toBeOnTheScreen();
  expect(app.sent('bookPool')).toHaveLength(1);

  // After this minute the lost request no longer counts as one that may arrive. The next press
  // says so and books at once. The ledger holds one entry, as the first request never got there.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  fireEvent.press(await findCommit());
  expect(await screen.findByText(/earlier booking did not go through/)).toBeOnTheScreen();
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toHaveLength(1);
});

test('a booking found to stand is the one of these hours, whatever else has been changed since', async () => {
  const app = await renderCheckout();
  await loseSight(app);
  // The hours stay the same and just the party grows to 6. The confirmation therefore shows the
  // booking that was really made, with 2 adults and 1 child, and not what the store holds now.
  chooseInstead({ adults: 6 });
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(screen.getByText(/went through.*2 adults, 1 child.*\$165/)).toBeOnTheScreen();
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ booking: { adultGuests: 2 } });
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

test('a wallet payment that went through unheard ends in the confirmation, without a word of failure', async () => {
  const app = await renderCheckout();
  await chooseGooglePay();
  // The payment itself succeeds and its answer is lost, so the wallet's side sees a failure that
  // must not be passed on to the guest.
  app.marketplace.faults.lose({ operation: 'confirmPayment', times: 1 });
  fireEvent.press(await findButton(/^Pay with Google Pay/));

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(screen.queryByText('Error using Google Pay')).toBeNull();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

test('where nobody hears how a wallet payment ended, no failure is told, and the next press finds the booking', async () => {
  const app = await renderCheckout();
  await chooseGooglePay();
  app.marketplace.faults.lose({ operation: 'confirmPayment', times: 1, hangUp: true });
  // The request that would report the payment as failed is cut, and so is the look. The booking
  // stays paid, and the checkout can claim neither success nor failure.
  cutWithLook(app, 'failReservationPayment');
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText(/cannot tell yet whether you have paid/)).toBeOnTheScreen();
  expect(screen.queryByText('Error using Google Pay')).toBeNull();

  // This time the look gets through. The one charge shows that the wallet was not charged again.
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

// In these cases the booking request gets lost before the wallet has been charged, so what was
// booked is unpaid and would block its own hours if it stayed.
test.each<[string, (app: CheckoutApp) => void]>([
  ['answer was lost', ({ marketplace }) => marketplace.faults.lose({ operation: 'bookPool', times: 1 })],
  ['request went out twice', resendWhatIsLost],
])('a wallet booking whose %s holds its hours no longer', async (_, lose) => {
  const app = await renderCheckout();
  await chooseGooglePay();
  lose(app);
  fireEvent.press(await findButton(/^Pay with Google Pay$/));
  expect(await screen.findByText(/did not go through, and nothing was charged/)).toBeOnTheScreen();

  // The same hours can be booked again right away, which shows that the first try has let go of
  // them.
  fireEvent.press(await findButton(/^Pay with Google Pay$/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});
