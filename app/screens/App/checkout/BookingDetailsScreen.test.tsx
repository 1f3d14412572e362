import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { takesTouches } from '@testing/takesTouches';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { toNextStep } from '@/domain/booking-entry/toNextStep';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { getUserPaymentMethods } from '@/domain/payments/getUserPaymentMethods';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import { simulator } from '@/platform/simulator';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { specialOffersOf } from '../../../../sandbox/booking/specialOffers';
import { BookingStatus } from '../../../../sandbox/data/Booking';
import { demoUser, listingById } from '../../../../sandbox/data/lookups';
import { DAY, dayIn, dayText, HOUR, hourIn } from '../../../../sandbox/data/time';
import { BookingDetailsScreen } from './BookingDetailsScreen';
import type { CheckoutParams } from './CheckoutParams';

const NOW = new Date('2027-06-21T19:00:00Z');
const START = new Date('2027-06-29T17:00:00Z');
const END = new Date('2027-06-29T19:30:00Z');
const visit: CheckoutParams = {
  poolId: '1',
  selectedDate: '2027-06-29',
  startTime: 10,
  endTime: 12.5,
  adults: 2,
  children: 1,
};

// A fresh button takes no touch for a moment, which nobody needs to wait for here.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();
const Named = ({ name }: { name: string }) => <Text>{name}</Text>;

async function openCheckout(params: Partial<CheckoutParams> = {}, options?: SandboxOptions) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="PoolDetailsLong">
      <Stack.Screen name="PoolDetailsLong">{() => <Named name="The listing" />}</Stack.Screen>
      <Stack.Screen name="SelectGuestsScreen">{() => <Named name="Guests" />}</Stack.Screen>
      <Stack.Screen name="BookingDetailsScreen" component={BookingDetailsScreen} />
      <Stack.Screen name="PaymentInfo">{() => <Named name="A new card" />}</Stack.Screen>
      <Stack.Screen name="SavedCards">{() => <Named name="Saved cards" />}</Stack.Screen>
      <Stack.Screen name="BookingConfirmationScreen">{() => <Named name="Confirmed" />}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW, ...options },
  );
  await getUserPaymentMethods(app.client);
  const pool = { id: visit.poolId } as ListingRecord;
  await act(async () => app.navigation.navigate('SelectGuestsScreen', { pool }));
  await act(async () => app.navigation.navigate('BookingDetailsScreen', { ...visit, ...params }));
  await commit();
  const [card] = userStore.getState().paymentMethods;
  act(() => checkoutStore.getState().setPaymentMethod(card));
  return app;
}

type App = Awaited<ReturnType<typeof openCheckout>>;

async function findButton(name: RegExp) {
  const button = await screen.findByRole('button', { name, busy: false, disabled: false });
  await waitFor(() => expect(takesTouches(button)).toBe(true));
  return button;
}

const commit = () => findButton(/^(Confirm and pay|Send request) •/);
const ledger = ({ marketplace }: App) =>
  ledgerOf(marketplace.world).map(({ kind, purpose, amount }) => `${kind} ${purpose} ${amount}`);
const openRoutes = ({ navigation }: App) => navigation.getRootState()?.routes.map(({ name }) => name);
const submissions = (track: ReturnType<typeof watchEvents>) =>
  track.mock.calls.flatMap(([, name]) => (/^UserBookingSubmitted/.test(String(name)) ? [name] : []));

const CONFIRMED = ['PoolDetailsLong', 'BookingConfirmationScreen'];
const ONE_CHARGE = ['charge booking 16500'];

test('a double press books and charges once, what the button says, and back leads to the listing', async () => {
  const track = watchEvents();
  const app = await openCheckout();
  const button = await commit();
  expect(button).toHaveAccessibleName('Confirm and pay • $165.00');
  // Both before the button is drawn anew.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(openRoutes(app)).toEqual(CONFIRMED);
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({
    booking: { selectedDate: '2027-06-29', startTime: 10, endTime: 12.5, adultGuests: 2, isInstant: true },
  });
  expect(ledger(app)).toEqual(ONE_CHARGE);
  expect(submissions(track)).toEqual(['UserBookingSubmittedSuccess']);
});

test('a booking whose answer is lost is found, and not made again', async () => {
  const app = await openCheckout();
  app.marketplace.faults.lose({ operation: 'bookPool', times: 1 });
  fireEvent.press(await commit());

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

/** As browsers do by themselves, and some phones. */
function resendWhatIsLost({ fetch, marketplace }: App) {
  const reach = fetch.getMockImplementation();
  if (reach) fetch.mockImplementation((...request) => reach(...request).catch(() => reach(...request)));
  marketplace.faults.lose({ operation: 'bookPool', times: 1, hangUp: true });
}

test('a booking whose request went out twice is not called refused', async () => {
  const app = await openCheckout();
  resendWhatIsLost(app);
  fireEvent.press(await commit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.sent('bookPool')).toHaveLength(2);
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test('where nobody can tell what became of a booking, each press looks before it books', async () => {
  const app = await openCheckout();
  const sent = (name: string) =>
    app.marketplace.requests.filter(({ operationName }) => operationName === name).length;
  app.marketplace.faults.lose({ operation: 'bookPool', times: 1 });
  app.marketplace.faults.fail({ operation: 'bookingsOfGuest', times: 2 });
  for (const looks of [1, 2]) {
    fireEvent.press(await commit());
    expect(await screen.findByText(/cannot tell yet whether you are booked/)).toBeOnTheScreen();
    await waitFor(() => expect(sent('bookingsOfGuest')).toBe(looks));
  }

  fireEvent.press(await commit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(sent('bookPool')).toBe(1);
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

/** The booking arrives, and the network goes before anybody hears of it. */
async function loseSight(app: App) {
  app.marketplace.faults.lose({ operation: 'bookPool', times: 1, hangUp: true });
  app.marketplace.faults.cut({ operation: 'bookingsOfGuest', times: 1 });
  fireEvent.press(await commit());
  expect(await screen.findByText(/cannot tell yet whether you are booked/)).toBeOnTheScreen();
}

const chooseInstead = (changes: Partial<CheckoutParams>) =>
  act(() => {
    const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
    updateBookingConfig({ ...bookingConfig, ...changes });
  });

test('a booking found to stand is told of, and another one is made only at a press of its own', async () => {
  const app = await openCheckout();
  await loseSight(app);
  chooseInstead({ selectedDate: '2027-07-01' });
  fireEvent.press(await commit());
  expect(await screen.findByText(/earlier booking went through.*Tue, Jun 29.*\$165/)).toBeOnTheScreen();
  expect(openRoutes(app)?.at(-1)).toBe('BookingDetailsScreen');
  expect(ledger(app)).toEqual(ONE_CHARGE);

  fireEvent.press(await commit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ booking: { selectedDate: '2027-07-01' } });
  expect(ledger(app)).toHaveLength(2);
});

test('another booking waits until the lost one can no longer come, and then says that it has not', async () => {
  const app = await openCheckout();
  for (const operation of ['bookPool', 'bookingsOfGuest'])
    app.marketplace.faults.cut({ operation, times: 1 });
  fireEvent.press(await commit());
  expect(await screen.findByText(/cannot tell yet whether you are booked/)).toBeOnTheScreen();
  chooseInstead({ selectedDate: '2027-07-01' });
  fireEvent.press(await commit());
  expect(await screen.findByText(/earlier booking may still go through/)).toBeOnTheScreen();
  expect(app.sent('bookPool')).toHaveLength(1);

  await act(() => jest.advanceTimersByTimeAsync(60_000));
  fireEvent.press(await commit());
  expect(await screen.findByText(/earlier booking did not go through/)).toBeOnTheScreen();
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toHaveLength(1);
});

test('a booking found to stand is the one of these hours, whatever else has been changed since', async () => {
  const app = await openCheckout();
  await loseSight(app);
  chooseInstead({ adults: 6 });
  fireEvent.press(await commit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(screen.getByText(/went through.*2 adults, 1 child.*\$165/)).toBeOnTheScreen();
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ booking: { adultGuests: 2 } });
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test.each<[string, RegExp, (app: App) => void]>([
  [
    'price',
    /costs \$192.50, not \$165/,
    ({ marketplace }) => {
      const { pricing } = listingById(marketplace.world, 1);
      Object.assign(pricing, JSON.parse(JSON.stringify(pricing).replaceAll('6000', '7000')));
    },
  ],
  [
    'deposit',
    /deposit is \$150, not \$0/,
    ({ marketplace }) => {
      listingById(marketplace.world, 1).deposit = { amount: 15000, fromGuests: 3 };
    },
  ],
])('another %s that the host sets while the booking is on its way is told', async (_, words, change) => {
  const app = await openCheckout();
  app.marketplace.faults.stall({ operation: 'bookPool', times: 1 });
  fireEvent.press(await commit());
  await waitFor(() => expect(app.marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  change(app);
  app.marketplace.faults.clear();
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(screen.getByText(words)).toBeOnTheScreen();
});

test.each<[string, RegExp, (app: App) => void]>([
  [
    'a declined card',
    /Your card was declined/,
    ({ marketplace }) => {
      for (const card of demoUser(marketplace.world, 'guest').cards) card.last4 = '0341';
    },
  ],
  [
    'hours taken meanwhile',
    /These hours are no longer free/,
    ({ marketplace: { world } }) => {
      const guest = demoUser(world, 'guest');
      const booking = world.bookings.find(
        ({ status, guestId }) => status === BookingStatus.Confirmed && guestId !== guest.id,
      );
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
  const app = await openCheckout();
  const button = await commit();
  happen(app);
  fireEvent.press(button);

  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(ledger(app)).toEqual([]);
  expect(openRoutes(app)?.at(-1)).toBe('BookingDetailsScreen');
  expect(checkoutStore.getState().bookingConfig).toMatchObject({ startTime: 10, endTime: 12.5, adults: 2 });
});

test('a promo code that is used up meanwhile is taken off, and the next press pays the price without it', async () => {
  const app = await openCheckout();
  const code = { id: 900, code: 'SPLASH20', percentOff: 20, text: '', redeemBy: new Date('2030-01-01') };
  const promo = { ...code, maxRedemptions: 5, timesRedeemed: 0 };
  listingById(app.marketplace.world, 1).featuredPromo = promo;
  const applied = { id: '900', name: code.code, discountType: 'percent', discountPercent: 20 } as const;
  act(() => checkoutStore.getState().setPromoCode({ ...applied, discountValue: null }));
  const button = await findButton(/\$132\.00/);
  promo.timesRedeemed = 5;
  fireEvent.press(button);
  expect(await screen.findByText(/code is no longer good. The price is now \$165/)).toBeOnTheScreen();

  fireEvent.press(await findButton(/\$165\.00/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test('back waits for a payment to end', async () => {
  const app = await openCheckout();
  app.marketplace.faults.stall({ operation: 'bookPool', times: 1 });
  fireEvent.press(await commit());
  await waitFor(() => expect(app.marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  act(() => app.navigation.goBack());
  expect(await screen.findByText(/your booking is on its way/)).toBeOnTheScreen();

  app.marketplace.faults.clear();
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test('a cancelled wallet payment frees the hours, which can then be booked', async () => {
  const app = await openCheckout();
  await act(async () => stripeStore.getState().setStripeKey('pk_test'));
  act(() => checkoutStore.getState().setPaymentMethod(GOOGLE_PAY_SOURCE));
  simulator.set({ walletAnswer: 'cancel' });
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText('Error using Google Pay')).toBeOnTheScreen();
  await waitFor(() => expect(usePaymentLock.getState().isPaying).toBe(false));
  expect(ledger(app)).toEqual([]);

  simulator.set({ walletAnswer: 'approve' });
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test('a wallet payment that went through unheard ends in the confirmation, without a word of failure', async () => {
  const app = await openCheckout();
  await act(async () => stripeStore.getState().setStripeKey('pk_test'));
  act(() => checkoutStore.getState().setPaymentMethod(GOOGLE_PAY_SOURCE));
  app.marketplace.faults.lose({ operation: 'confirmPayment', times: 1 });
  fireEvent.press(await findButton(/^Pay with Google Pay/));

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(screen.queryByText('Error using Google Pay')).toBeNull();
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test('where nobody hears how a wallet payment ended, no failure is told, and the next press finds the booking', async () => {
  const app = await openCheckout();
  await act(async () => stripeStore.getState().setStripeKey('pk_test'));
  act(() => checkoutStore.getState().setPaymentMethod(GOOGLE_PAY_SOURCE));
  app.marketplace.faults.lose({ operation: 'confirmPayment', times: 1, hangUp: true });
  for (const operation of ['failReservationPayment', 'bookingsOfGuest'])
    app.marketplace.faults.cut({ operation, times: 1 });
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText(/cannot tell yet whether you have paid/)).toBeOnTheScreen();
  expect(screen.queryByText('Error using Google Pay')).toBeNull();

  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test('where credits pay and only a deposit is left, a card holds it, and no wallet is on offer', async () => {
  const app = await openCheckout();
  const { world } = app.marketplace;
  listingById(world, 1).deposit = { amount: 15000, fromGuests: 3 };
  demoUser(world, 'guest').credit = 50000;
  await act(async () => stripeStore.getState().setStripeKey('pk_test'));
  act(() => checkoutStore.getState().setPaymentMethod(GOOGLE_PAY_SOURCE));
  act(() => checkoutStore.getState().setApplyCredits(true));
  fireEvent.press(await findButton(/^Confirm and pay • \$0\.00/));
  expect(await screen.findByText('Saved cards')).toBeOnTheScreen();
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ showAppleGooglePay: false });
});

test.each<[string, (app: App) => void]>([
  ['answer was lost', ({ marketplace }) => marketplace.faults.lose({ operation: 'bookPool', times: 1 })],
  ['request went out twice', resendWhatIsLost],
])('a wallet booking whose %s holds its hours no longer', async (_, lose) => {
  const app = await openCheckout();
  await act(async () => stripeStore.getState().setStripeKey('pk_test'));
  act(() => checkoutStore.getState().setPaymentMethod(GOOGLE_PAY_SOURCE));
  lose(app);
  fireEvent.press(await findButton(/^Pay with Google Pay$/));
  expect(await screen.findByText(/did not go through, and nothing was charged/)).toBeOnTheScreen();

  fireEvent.press(await findButton(/^Pay with Google Pay$/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual(ONE_CHARGE);
});

test('a price that does not load can be asked for again, and nothing can be paid before', async () => {
  const app = await openCheckout();
  app.marketplace.faults.fail({ operation: 'pricingSummary', times: 1 });
  act(() => checkoutStore.getState().setApplyCredits(true));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByRole('button', { name: /^Confirm and pay/ })).toBeDisabled();

  expect(screen.queryByText(/\$0\.00/)).toBeNull();

  fireEvent.press(retry);
  expect(await commit()).toBeEnabled();
});

/** The one that waits for the demo guest. */
async function openSpecialOffer(app: App, changes = {}) {
  const { world } = app.marketplace;
  const [offer] = specialOffersOf(world);
  const inquiry = world.bookings.find(({ id }) => id === offer?.bookingId);
  if (!offer || !inquiry) throw new Error('The demo guest has no offer');
  const { timeZone } = listingById(world, inquiry.listingId);
  const startTime = hourIn(timeZone, inquiry.start);
  await act(async () =>
    app.navigation.navigate('BookingDetailsScreen', {
      ...inquiry.party,
      mode: 'special_offer_checkout',
      poolId: String(inquiry.listingId),
      bookingId: inquiry.id,
      specialOfferId: String(offer.id),
      customPrice: offer.price / 100,
      selectedDate: dayText(dayIn(timeZone, inquiry.start)),
      startTime,
      endTime: startTime + (inquiry.end.getTime() - inquiry.start.getTime()) / HOUR,
      ...changes,
    }),
  );
  return { offer, accept: await findButton(/^(Accept|Confirm) and pay/) };
}

test("a host's own price is what the guest pays", async () => {
  const app = await openCheckout();
  act(() => checkoutStore.getState().setApplyCredits(true));
  const { offer, accept } = await openSpecialOffer(app);
  expect(checkoutStore.getState().applyCredits).toBe(false);
  expect(screen.queryByText('Add Promo Code?')).toBeNull();
  const total = checkoutStore.getState().pricing?.guestTotal ?? 0;
  expect(total).toBeGreaterThan(offer.price / 100);
  fireEvent.press(accept);
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual([`charge booking ${total * 100}`]);
});

test('a booking that a link opens on top of an offer has a checkout of its own, and leaves the offer as it was', async () => {
  const app = await openCheckout();
  await openSpecialOffer(app);
  act(() => checkoutStore.getState().setMessageForHost('For my grandmother'));
  const total = checkoutStore.getState().pricing?.guestTotal ?? 0;

  await act(async () => app.navigation.dispatch(StackActions.push('PoolDetailsLong')));
  act(() => checkoutStore.getState().beginBooking());
  await act(async () => app.navigation.dispatch(toNextStep('BookingDetailsScreen', visit)));
  await findButton(/^Confirm and pay • \$165\.00/);
  expect(checkoutStore.getState()).toMatchObject({ listingId: '1', messageForHost: undefined });

  await act(async () => app.navigation.dispatch(StackActions.pop(2)));
  expect(checkoutStore.getState().messageForHost).toBe('For my grandmother');
  fireEvent.press(await findButton(/^Accept and pay/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger(app)).toEqual([`charge booking ${total * 100}`]);
});

test.each([
  ['paid', 'Accept and pay'],
  ['declined', 'Decline special offer'],
])('an offer that the host has replaced meanwhile is not %s', async (_, name) => {
  const app = await openCheckout();
  const { offer } = await openSpecialOffer(app);
  const offers = specialOffersOf(app.marketplace.world);
  offer.state = 'withdrawn';
  offers.push({ ...offer, id: 99, price: 2 * offer.price, state: 'open' });
  fireEvent.press(screen.getByRole('button', { name }));
  const sure = screen.queryByText('Decline');
  if (sure) fireEvent.press(sure);
  expect(await screen.findByText(/^Your host has changed this offer/)).toBeOnTheScreen();
  expect(offers.at(-1)?.state).toBe('open');
  expect(ledger(app)).toEqual([]);
});

test('an offer that the host replaces while the payment is on its way is told at what it has cost', async () => {
  const app = await openCheckout();
  const { offer, accept } = await openSpecialOffer(app);
  app.marketplace.faults.stall({ operation: 'bookPool', times: 1 });
  fireEvent.press(accept);
  await waitFor(() => expect(app.marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  offer.state = 'withdrawn';
  specialOffersOf(app.marketplace.world).push({ ...offer, id: 99, price: 2 * offer.price, state: 'open' });
  app.marketplace.faults.clear();

  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  const [charge] = ledgerOf(app.marketplace.world);
  const cost = (charge?.amount ?? 0) / 100;
  expect(screen.getByText(new RegExp(`costs \\$${cost}`))).toBeOnTheScreen();
});

test('an inquiry is not paid at the price of an offer that has come meanwhile', async () => {
  const app = await openCheckout();
  const asInquiry = { mode: undefined, specialOfferId: undefined, instantOverride: true };
  const { accept } = await openSpecialOffer(app, asInquiry);
  fireEvent.press(accept);
  expect(await screen.findByText(/^Your host has made you a special offer/)).toBeOnTheScreen();
  expect(ledger(app)).toEqual([]);
});

test('an offer can be declined, which leads back to where it was read, also when the answer gets lost', async () => {
  const app = await openCheckout();
  const { offer } = await openSpecialOffer(app);
  app.marketplace.faults.lose({ operation: 'declineBookingSpecialOffer', times: 1 });
  fireEvent.press(screen.getByRole('button', { name: 'Decline special offer' }));
  fireEvent.press(await screen.findByText('Decline'));
  await waitFor(() => expect(openRoutes(app)?.at(-1)).toBe('SelectGuestsScreen'));
  expect(offer.state).toBe('declined');
  // The step belongs to the booking that was under way before.
  expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ selectedDate: visit.selectedDate });
});

test('a card that the guest confirms pays in place of Klarna, also after a step back and on again', async () => {
  const track = watchEvents();
  const app = await openCheckout();
  const [first, second] = userStore.getState().paymentMethods;
  act(() => checkoutStore.getState().setIsUsingKlarna(true));
  fireEvent.press(await screen.findByRole('button', { name: `${first?.brand} ending in ${first?.last4}` }));
  expect(await screen.findByText('Saved cards')).toBeOnTheScreen();
  const params = app.navigation.getCurrentRoute()?.params as RootStackParamList['SavedCards'];
  act(() => params?.onNavigateBack?.(second));
  await act(async () => app.navigation.goBack());
  expect(checkoutStore.getState().isUsingKlarna).toBe(false);
  await commit();
  const views = track.mock.calls.filter(([, name]) => String(name) === 'UserViewedBookingDetails');
  expect(views).toHaveLength(1);

  await act(async () => app.navigation.goBack());
  await act(async () => app.navigation.navigate('BookingDetailsScreen', visit));
  await commit();
  expect(screen.getByText(`**** **** **** ${second?.last4}`)).toBeOnTheScreen();
});

test('without a way to pay, the button leads to one', async () => {
  await openCheckout();
  act(() => checkoutStore.getState().setPaymentMethod(undefined));
  fireEvent.press(await commit());
  expect(await screen.findByText('Saved cards')).toBeOnTheScreen();
});
