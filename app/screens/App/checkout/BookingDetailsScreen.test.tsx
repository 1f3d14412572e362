/*
 * Runs the checkout screen against a sandbox marketplace, from the drawn button to the
 * confirmation and the ledger of charges. The tests change the sandbox's data, or stall and fail
 * single operations, at a chosen moment of a payment, and then check what the guest is told, which
 * routes are open and what was charged. Their order of steps matters: a change made before the
 * button is drawn, after it, or while the booking is on its way leads to different outcomes.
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
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { simulator } from '@/platform/simulator';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { refuse } from '../../../../sandbox/context';
import { BookingStatus } from '../../../../sandbox/data/Booking';
import { demoUser, listingById } from '../../../../sandbox/data/lookups';
import { DAY } from '../../../../sandbox/data/time';

/**
 * The same hours as the checkout's 10 to 12.5 on that day, at a place seven hours behind UTC:
 * 17:00 is 10, and 19:30 is 12.5.
 */
const START = new Date('2027-06-29T17:00:00Z');
const END = new Date('2027-06-29T19:30:00Z');
/**
 * The checkout itself is gone from the stack, so back from the confirmation leads to the listing.
 */
const CONFIRMED = ['PoolDetailsLong', 'BookingConfirmationScreen'];

beforeEach(pinClock);
afterEach(() => jest.useRealTimers());

/**
 * Names of the tracked events about a submitted booking, whether it succeeded or not, so a second
 * submission or a failure would show up as well.
 */
const submissions = (track: ReturnType<typeof watchEvents>) =>
  track.mock.calls.flatMap(([, name]) => (/^UserBookingSubmitted/.test(String(name)) ? [name] : []));

// Both presses fall into one `act`, so the second one meets the same button as the first. One
// ledger entry and one event prove that it was ignored.
test('a double press books and charges once, what the button says, and back leads to the listing', async () => {
  const track = watchEvents();
  const app = await renderCheckout();
  const button = await findCommit();
  expect(button).toHaveAccessibleName('Confirm and pay • $165.00');
  // Both before the button is drawn anew.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.openRoutes()).toEqual(CONFIRMED);
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({
    booking: { selectedDate: '2027-06-29', startTime: 10, endTime: 12.5, adultGuests: 2, isInstant: true },
  });
  expect(app.ledger()).toEqual(ONE_CHARGE);
  expect(submissions(track)).toEqual(['UserBookingSubmittedSuccess']);
});

test('a checkout of which the server takes no note opens without a word about that', async () => {
  const { sent } = await renderCheckout({}, { answers: { startCart: () => refuse('Not now.') } });
  // Waits until the request has gone out; before that, the missing message would prove nothing.
  await waitFor(() => expect(sent('startCartMutation')).toHaveLength(1));
  expect(screen.queryByText('Not now.')).toBeNull();
});

// Whether the booking is instant may also be unknown (`null`), and then the label promises neither
// a payment nor a request. A paid partnership has a label and a note of its own.
test.each([
  [{}, true, 'Confirm and pay • $165.00', null],
  [{}, false, 'Send request • $165.00', 'You pay nothing until Daniel accepts.'],
  [{}, null, 'Book • $165.00', null],
  [
    { isPaidPartnership: true },
    null,
    'Join waitlist • $165.00',
    'If you are not accepted, it costs you nothing.',
  ],
])(
  'the button says what it does (%j, instant: %j), and below it stands when money is taken',
  async (params, is_instant, label, note) => {
    await renderCheckout(params, { answers: { preBookingChecks: { is_instant } } });
    expect(await findCommit()).toHaveProp('accessibilityLabel', label);
    // Falls back to `null`, so the cases without a note also check that none is shown.
    expect(screen.queryByText(/nothing/)?.props.children ?? null).toBe(note);
  },
);

// Here the change comes after the press, so the booking goes through and the guest hears of the
// difference next to the confirmation. The same changes made before the press stop the booking, as
// a later test shows.
test.each<[string, RegExp, (app: CheckoutApp) => void]>([
  [
    'price',
    /costs \$192.50, not \$165/,
    ({ marketplace }) => {
      const { pricing } = listingById(marketplace.world, 1);
      // Raises each 6000 in the prices to 7000, wherever it is nested. The total grows by the same
      // share: 165 × 7 / 6 = 192.50.
      Object.assign(pricing, JSON.parse(JSON.stringify(pricing).replaceAll('6000', '7000')));
    },
  ],
  [
    'deposit',
    /deposit is \$150, not \$0/,
    ({ marketplace }) => {
      // In cents, so the message speaks of $150.
      listingById(marketplace.world, 1).deposit = { amount: 15000, fromGuests: 3 };
    },
  ],
])('another %s that the host sets while the booking is on its way is told', async (_, words, change) => {
  const app = await renderCheckout();
  app.marketplace.faults.stall({ operation: 'bookPool', times: 1 });
  fireEvent.press(await findCommit());
  // The change must wait until the booking is the latest request. Any earlier, the check of the
  // price would find it first.
  await waitFor(() => expect(app.marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  change(app);
  app.marketplace.faults.clear();
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(screen.getByText(words)).toBeOnTheScreen();
});

// Each case changes the sandbox after the button was drawn and before it is pressed, so the screen
// still shows what held a moment ago.
test.each<[string, RegExp, (app: CheckoutApp) => void]>([
  [
    'a declined card',
    /Your card was declined/,
    ({ marketplace }) => {
      // Changes all cards of the guest, so it does not matter which one is selected.
      for (const card of demoUser(marketplace.world, 'guest').cards) card.last4 = '0341';
    },
  ],
  [
    'hours taken meanwhile',
    /These hours are no longer free/,
    ({ marketplace: { world } }) => {
      // Moves a confirmed booking of somebody else onto the chosen hours. It must not be the
      // guest's own, or the hours would not be taken by another.
      const guest = demoUser(world, 'guest');
      const booking = world.bookings.find(
        ({ status, guestId }) => status === BookingStatus.Confirmed && guestId !== guest.id,
      );
      // With no such booking, the values land in a throwaway object, and the test fails for want
      // of the message.
      Object.assign(booking ?? {}, { listingId: 1, start: START, end: END });
    },
  ],
  [
    'another price',
    /The price is now \$\d+/,
    ({ marketplace }) => {
      const { pricing } = listingById(marketplace.world, 1);
      Object.assign(pricing, JSON.parse(JSON.stringify(pricing).replaceAll('6000', '7000')));
    },
  ],
  [
    'another deposit',
    /and the deposit \$150/,
    ({ marketplace }) => {
      listingById(marketplace.world, 1).deposit = { amount: 15000, fromGuests: 3 };
    },
  ],
  [
    'a booking that never arrived, beside another one of the same pool',
    /did not go through, and nothing was charged/,
    ({ marketplace: { world, faults } }) => {
      // Gives the guest a confirmed booking of the same pool, moved on by `DAY`, and then lets the
      // new one fail. A search for the lost booking must compare the times too, or it would take
      // this one for it.
      const guestId = demoUser(world, 'guest').id;
      const booking = world.bookings.find((each) => each.guestId === guestId);
      const times = { start: new Date(START.getTime() + DAY), end: new Date(END.getTime() + DAY) };
      Object.assign(booking ?? {}, { ...times, listingId: 1, status: BookingStatus.Confirmed });
      faults.fail({ operation: 'bookPool', status: 503, times: 1 });
    },
  ],
  [
    'a server that is gone',
    /We couldn't check the price/,
    ({ marketplace }) => marketplace.faults.fail({ operation: 'pricingSummary', status: 400, times: 1 }),
  ],
])('%s is told, costs nothing, and leaves the booking as it was chosen', async (_what, words, happen) => {
  const app = await renderCheckout();
  const button = await findCommit();
  happen(app);
  fireEvent.press(button);

  expect(await screen.findByText(words)).toBeOnTheScreen();
  // Together with the route and the store below, this shows that the guest can simply try again
  // from the same place.
  expect(app.ledger()).toEqual([]);
  expect(app.openRoutes()?.at(-1)).toBe('BookingDetailsScreen');
  expect(checkoutStore.getState().bookingConfig).toMatchObject({ startTime: 10, endTime: 12.5, adults: 2 });
});

// Two presses are needed: the first only finds out that the code is used up and shows the new
// price, the second agrees to it.
test('a promo code that is used up meanwhile is taken off, and the next press pays the price without it', async () => {
  const app = await renderCheckout();
  const code = { id: 900, code: 'SPLASH20', percentOff: 20, text: '', redeemBy: new Date('2030-01-01') };
  const promo = { ...code, maxRedemptions: 5, timesRedeemed: 0 };
  // The listing holds this very object, so raising `timesRedeemed` below changes what the sandbox
  // sees.
  listingById(app.marketplace.world, 1).featuredPromo = promo;
  const applied = { id: '900', name: code.code, discountType: 'percent', discountPercent: 20 } as const;
  act(() => checkoutStore.getState().setPromoCode({ ...applied, discountValue: null }));
  // 20 percent off $165 is $33, which leaves $132.
  const button = await findButton(/\$132\.00/);
  // Reaches `maxRedemptions` after the lower price was drawn, so the code runs out between sight
  // and press.
  promo.timesRedeemed = 5;
  fireEvent.press(button);
  expect(await screen.findByText(/code is no longer good. The price is now \$165/)).toBeOnTheScreen();

  fireEvent.press(await findButton(/\$165\.00/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

// Back is asked for while the booking is held up. The screen stays and says why, and the payment
// still ends in its confirmation.
test('back waits for a payment to end', async () => {
  const app = await renderCheckout();
  app.marketplace.faults.stall({ operation: 'bookPool', times: 1 });
  fireEvent.press(await findCommit());
  await waitFor(() => expect(app.marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  act(() => app.navigation.goBack());
  expect(await screen.findByText(/your booking is on its way/)).toBeOnTheScreen();

  app.marketplace.faults.clear();
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

// Leaving by a link is allowed, unlike going back. The confirmation takes the place of the
// checkout below the open conversation, so the guest is not pulled away and finds it on the way
// back.
test('whoever follows a link while paying stays there, hears of the booking, and comes back to its confirmation', async () => {
  const app = await renderCheckout();
  app.marketplace.faults.stall({ operation: 'bookPool', times: 1 });
  fireEvent.press(await findCommit());
  await waitFor(() => expect(app.marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  // Must come while the booking is still stalled, so that the answer arrives with another screen
  // on top.
  await act(async () => app.navigation.navigate('ConversationScreen', { receivers: [] }));
  app.marketplace.faults.clear();

  expect(await screen.findByText('Your booking is confirmed')).toBeOnTheScreen();
  expect(app.openRoutes()).toEqual(['PoolDetailsLong', 'BookingConfirmationScreen', 'ConversationScreen']);
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

// The second payment is for the same hours, so it can only succeed if the cancelled one no longer
// holds them.
test('a cancelled wallet payment frees the hours, which can then be booked', async () => {
  const app = await renderCheckout();
  await chooseGooglePay();
  simulator.set({ walletAnswer: 'cancel' });
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText('Error using Google Pay')).toBeOnTheScreen();
  // The message alone does not tell that the payment has ended. Reading the ledger or pressing
  // again has to wait for the lock.
  await waitFor(() => expect(usePaymentLock.getState().isPaying).toBe(false));
  expect(app.ledger()).toEqual([]);

  simulator.set({ walletAnswer: 'approve' });
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

// The balance is loaded at the worst moment: the credits are taken, and the request that gives
// them back is stalled. The 0 stored then must not outlast the payment.
test('credits that a given up payment has taken are there again, also if the balance was asked for meanwhile', async () => {
  const { marketplace } = await renderCheckout();
  // $50 in cents. That is less than the $165, so the wallet still has something to pay.
  demoUser(marketplace.world, 'guest').credit = 5000;
  act(() => checkoutStore.getState().setApplyCredits(true));
  await chooseGooglePay();
  simulator.set({ walletAnswer: 'cancel' });
  marketplace.faults.stall({ operation: 'failReservationPayment' });
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  await waitFor(() => expect(marketplace.requests.at(-1)?.operationName).toBe('failReservationPayment'));
  await act(refreshUserCache);
  // The store counts in dollars. The 0 proves that the refresh really ran before the credits came
  // back.
  expect(userStore.getState().user?.credit_balance).toBe(0);

  await act(async () => marketplace.faults.clear());
  await waitFor(() => expect(userStore.getState().user?.credit_balance).toBe(50));
});

// Credits of $500 cover the $165, so the button shows $0.00, but the deposit of $150 still needs a
// card. The wallet chosen before does not count here, and the press leads to the cards.
test('where credits pay and only a deposit is left, a card holds it, and no wallet is on offer', async () => {
  const app = await renderCheckout();
  const { world } = app.marketplace;
  listingById(world, 1).deposit = { amount: 15000, fromGuests: 3 };
  demoUser(world, 'guest').credit = 50000;
  await chooseGooglePay();
  act(() => checkoutStore.getState().setApplyCredits(true));
  fireEvent.press(await findButton(/^Confirm and pay • \$0\.00/));
  expect(await screen.findByText('Saved cards')).toBeOnTheScreen();
  // The list of cards must not offer the wallets either, or the guest could choose one again.
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ showAppleGooglePay: false });
});

test('a price that does not load can be asked for again, and nothing can be paid before', async () => {
  const app = await renderCheckout();
  // Fails once only, so the retry gets its price. Applying credits is what asks for the price
  // anew.
  app.marketplace.faults.fail({ operation: 'pricingSummary', times: 1 });
  act(() => checkoutStore.getState().setApplyCredits(true));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByRole('button', { name: /^Confirm and pay/ })).toBeDisabled();

  // A price that is not known must not look like a free booking.
  expect(screen.queryByText(/\$0\.00/)).toBeNull();

  fireEvent.press(retry);
  expect(await findCommit()).toBeEnabled();
});

// Covers two things that could undo the choice: Klarna, which was set before, and leaving the
// checkout and opening it again.
test('a card that the guest confirms pays in place of Klarna, also after a step back and on again', async () => {
  const track = watchEvents();
  const app = await renderCheckout();
  const [first, second] = userStore.getState().paymentMethods;
  act(() => checkoutStore.getState().setIsUsingKlarna(true));
  fireEvent.press(await screen.findByRole('button', { name: `${first?.brand} ending in ${first?.last4}` }));
  expect(await screen.findByText('Saved cards')).toBeOnTheScreen();
  const params = app.navigation.getCurrentRoute()?.params as RootStackParamList['SavedCards'];
  // Calls what the list of cards would call on its way back, with the second card, so that the
  // choice differs from the one shown before.
  act(() => params?.onNavigateBack?.(second));
  await act(async () => app.navigation.goBack());
  expect(checkoutStore.getState().isUsingKlarna).toBe(false);
  await findCommit();
  // Returning from the cards is not another view of the screen. Counted before the checkout is
  // opened again below.
  const views = track.mock.calls.filter(([, name]) => String(name) === 'UserViewedBookingDetails');
  expect(views).toHaveLength(1);

  await act(async () => app.navigation.goBack());
  await act(async () => app.navigation.navigate('BookingDetailsScreen', visit));
  await findCommit();
  // The second card is still chosen after the reopening, and not the first one.
  expect(screen.getByText(`**** **** **** ${second?.last4}`)).toBeOnTheScreen();
});

// The way to pay is chosen once and not again after the reopening, so the ledger tells whether it
// was kept.
test.each([
  [
    'klarna',
    /^Confirm and pay with Klarna/,
    async () => fireEvent.press(await screen.findByRole('checkbox', { name: /Klarna/ })),
  ],
  ['google_pay', /^Pay with Google Pay/, chooseGooglePay],
])('%s pays once it is chosen, also after a step back and on again', async (paidWith, button, choose) => {
  const app = await renderCheckout();
  await choose();
  await findButton(button);

  await act(async () => app.navigation.goBack());
  // Holds the price back, so the button has to show the kept choice before any price has arrived.
  app.marketplace.faults.stall({ operation: 'pricingSummary', times: 1 });
  await act(async () => app.navigation.navigate('BookingDetailsScreen', visit));
  expect(await screen.findByRole('button', { name: button })).toBeOnTheScreen();
  app.marketplace.faults.clear();
  // The price has to be there before the press, since the test paid nothing until now.
  await screen.findAllByText('$165.00');
  fireEvent.press(await findButton(button));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  // One entry and no more, as the match also compares the length: $165 in cents, paid in the way
  // that was chosen.
  expect(ledgerOf(app.marketplace.world)).toMatchObject([{ kind: 'charge', paidWith, amount: 16500 }]);
});

// Without a card the press does not pay. It opens the cards, also when the saved ones could not be
// loaded.
test.each([
  ['chosen', {}],
  ['known, since they did not load', { answers: { paymentSources: () => refuse('Not now.') } }],
])('while no way to pay is %s, the button leads to the cards', async (_, options) => {
  await renderCheckout({}, options);
  act(() => checkoutStore.getState().setPaymentMethod(undefined));
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Saved cards')).toBeOnTheScreen();
});
