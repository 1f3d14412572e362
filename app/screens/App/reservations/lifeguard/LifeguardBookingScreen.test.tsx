/*
 * Runs the lifeguard offer in a native stack against the sandbox marketplace, with plain text
 * pages as its neighbours. `openOffer` prepares a confirmed visit, asks for the availability, sets
 * a fault if one is wanted and only then opens the screen. The tests steer the marketplace through
 * further faults or changes to the visit, and read the outcome from the ledger, the route names,
 * the storage and the words on screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { useLastPaymentStore } from '@/domain/booking-submission/lastPaymentStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { isPaying } from '@/domain/payments/paymentLock';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { checkLifeguardAvailability } from '@/domain/reservations/serviceDocuments';
import { storage } from '@/platform/storage';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { LifeguardBookingScreen } from './LifeguardBookingScreen';

/**
 * Handed to the app as its clock, so that the result does not depend on the day of the run.
 */
const NOW = new Date('2027-06-21T19:00:00Z');

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Shows nothing but its text, by which a test can tell that this page has come to the front.
 */
const Named = ({ name }: { name: string }) => <Text>{name}</Text>;

type Fault = 'fail' | 'stall';

/** As after a booking that was paid with Google Pay. */
async function openOffer(fault?: Fault) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="Dips">
      <Stack.Screen name="Dips">{() => <Named name="Your bookings" />}</Stack.Screen>
      <Stack.Screen name="LifeguardBookingScreen" component={LifeguardBookingScreen} />
      <Stack.Screen name="ReservationDetails">{() => <Named name="The booking" />}</Stack.Screen>
      <Stack.Screen name="SavedCards">{() => <Named name="Saved cards" />}</Stack.Screen>
      <Stack.Screen name="PaymentInfo">{() => <Named name="A new card" />}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW },
  );
  const { client, navigation, marketplace } = app;
  const { world } = marketplace;
  // This is the sandbox's own object, not a copy: what a test changes on `visit` later, such as
  // its end or status, alters what the marketplace answers.
  const visit = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === 1 && status === BookingStatus.Confirmed && listingById(world, listingId).hostId === 2,
  );
  if (!visit) throw new Error('The demo guest has no visit to the demo host.');
  visit.party = { adults: 5, children: 1, infants: 0, pets: 0 };
  // The screen takes its currency from this country, hence `CAD $105` in the button names below.
  listingById(world, visit.listingId).address.country = 'CA';
  const bookingId = visit.id;
  // The screen gets the availability as a route param and does not ask for it, so it has to be
  // fetched before the navigation.
  const answer = await client.query({
    query: checkLifeguardAvailability,
    variables: { input: { bookingId } },
  });
  const lifeguardAvailabilityData = answer.data?.checkLifeguardAvailability;
  if (!lifeguardAvailabilityData) throw new Error('No answer.');

  // Set before the screen opens, since its first request for the country is the one to be hit.
  if (fault) marketplace.faults[fault]({ operation: 'lifeguardCountry' });
  await getUserPaymentMethods(client);
  // The last payment was made with a wallet, yet the tests expect the charge on `card_1_visa`: the
  // screen has to turn to a saved card.
  useLastPaymentStore.setState({ bookingId, paymentMethod: GOOGLE_PAY_SOURCE });
  await act(async () =>
    navigation.navigate('LifeguardBookingScreen', { bookingId, lifeguardAvailabilityData }),
  );
  return {
    ...app,
    visit,
    // Functions and not values, because the stack and the ledger change while a test runs.
    routes: () => navigation.getRootState()?.routes.map(({ name }) => name),
    // Amounts are in cents: a lifeguard for CAD $105 reads `charge 10500 card_1_visa`.
    charges: () => ledgerOf(world).map(({ kind, amount, paidWith }) => `${kind} ${amount} ${paidWith}`),
  };
}

/**
 * The async `act` lets the updates that follow a press settle before the test goes on. Radios and
 * checkboxes have to name their role.
 */
const press = (name: string | RegExp, role = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

test('a lifeguard is charged once, to the card that the screen has named', async () => {
  const { navigation, routes, charges, visit, marketplace } = await openOffer();
  expect(screen.getByRole('button', { name: /^Pay with Visa ending in 4242/ })).toBeOnTheScreen();

  const button = screen.getByRole('button', { name: 'Add lifeguard for CAD $105' });
  // Pressed directly and not through `press`, so that the second press comes before anything
  // awaited by the first has settled.
  fireEvent.press(button);
  fireEvent.press(button);
  await screen.findByText('The booking');
  expect(charges()).toEqual(['charge 10500 card_1_visa']);
  // The ledger alone would not tell of a second request that charged nothing, so the requests are
  // counted too.
  expect(marketplace.requests.filter(({ operationName }) => operationName === 'bookLifeguard')).toHaveLength(
    1,
  );
  // The booking's page has taken the place of the offer, so the way back leads to the list.
  expect(routes()).toEqual(['Dips', 'ReservationDetails']);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    bookingId: visit.id,
    bookedLifeguardOrMonitor: true,
    lifeguardOrMonitorServiceData: { service: { providerFirstName: 'Marina' } },
  });
  // The lifeguard is also kept in the storage, under the bare booking id as a string.
  expect(await storage.getItem(`${visit.id}`)).toMatch('Marina');
});

test.each<[Fault, string]>([
  ['stall', 'Add lifeguard'],
  ['fail', 'Try again'],
])('no price is named, and none charged, before its currency is known: %s', async (fault, name) => {
  // A stalled country leaves the button without a price; a failed one puts a retry in its place.
  const { marketplace, charges } = await openOffer(fault);
  const button = await screen.findByRole('button', { name });
  expect(screen.queryByText(/\$/)).toBeNull();
  marketplace.faults.clear();
  // In the stalled case this presses the booking button itself while it names no price, which is
  // why the ledger is checked at the end. In the failed case it asks for the country again.
  fireEvent.press(button);
  expect(await screen.findByRole('button', { name: 'Add lifeguard for CAD $105' })).toBeEnabled();
  expect(charges()).toEqual([]);
});

test('another booking that was opened during the payment stays in front', async () => {
  const { marketplace, navigation, visit, routes } = await openOffer();
  marketplace.faults.stall({ operation: 'bookLifeguard' });
  await press(/^Add lifeguard/);
  // Another id, so that the params tell the two pages of the same name apart.
  const other = { bookingId: visit.id + 1 };
  await act(async () => navigation.navigate('ReservationDetails', other));
  marketplace.faults.clear();
  // The offer in the middle has been swapped for its booking's page, beneath the one that was
  // opened meanwhile.
  await waitFor(() => expect(routes()).toEqual(['Dips', 'ReservationDetails', 'ReservationDetails']));
  expect(navigation.getCurrentRoute()?.params).toEqual(other);

  await act(async () => navigation.goBack());
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    bookingId: visit.id,
    bookedLifeguardOrMonitor: true,
  });
});

test('whoever has left the offer during the payment is led nowhere', async () => {
  const { marketplace, navigation, routes, charges } = await openOffer();
  marketplace.faults.stall({ operation: 'bookLifeguard' });
  await press(/^Add lifeguard/);
  await act(async () => navigation.goBack());
  marketplace.faults.clear();
  // Nothing on screen marks the end of this payment, so the test waits for the lock to be
  // released.
  await waitFor(() => expect(isPaying()).toBe(false));
  // Leaving does not call the payment off: it is charged once, and the list stays in front.
  expect([charges().length, routes()]).toEqual([1, ['Dips']]);
});

test('an answer that got lost counts as a booking, and a declined card as none', async () => {
  const { marketplace, routes, charges, visit } = await openOffer();
  marketplace.faults.fail({ operation: 'bookLifeguard', times: 1, message: 'Your card was declined.' });
  await press(/^Add lifeguard/);
  expect(await screen.findByText('Your card was declined.')).toBeOnTheScreen();
  // After the refusal neither a charge nor a stored lifeguard remains, and the same button can be
  // pressed again.
  expect([charges(), await storage.getItem(`${visit.id}`)]).toEqual([[], null]);

  // Here the marketplace does the work and the answer goes missing, so the one charge has to be
  // discovered afterwards.
  marketplace.faults.lose({ operation: 'bookLifeguard', times: 1 });
  await press(/^Add lifeguard/);
  await screen.findByText('The booking');
  expect([charges().length, routes()]).toEqual([1, ['Dips', 'ReservationDetails']]);
});

test('a lifeguard whose price has changed meanwhile costs what the guest has read', async () => {
  const { charges, visit } = await openOffer();
  // One hour more lifts the price from 105 to 140, while the open screen still holds the earlier
  // answer.
  visit.end = new Date(visit.end.getTime() + 3_600_000);
  await press('Add lifeguard for CAD $105');
  expect(await screen.findByText(/^The price has just changed/)).toBeOnTheScreen();
  // The first press only brings the new price to the button; it takes a second one, on that price,
  // to charge 14000.
  expect(charges()).toEqual([]);
  await press('Add lifeguard for CAD $140');
  await screen.findByText('The booking');
  expect(charges()).toEqual(['charge 14000 card_1_visa']);
});

test('nobody reads that nothing was charged while the marketplace may still be at it', async () => {
  const { marketplace, routes } = await openOffer();
  // The connection breaks without any answer, and the booking does not tell of a lifeguard yet.
  marketplace.faults.cut({ operation: 'bookLifeguard', times: 1 });
  await press(/^Add lifeguard/);
  expect(await screen.findByText(/^We lost the connection and cannot tell yet/)).toBeOnTheScreen();
  expect(screen.queryByText(/nothing was charged/)).toBeNull();
  // With the outcome open, the guest is not led on to the booking as if it had succeeded.
  expect(routes()?.at(-1)).toBe('LifeguardBookingScreen');
});

test('a wallet alone pays for no lifeguard, and the way to a card is open', async () => {
  const { charges, routes } = await openOffer();
  // Without saved cards, the Google Pay source of the last payment is all that is left.
  await act(async () => userStore.getState().setPaymentMethods([]));
  await press(/^Add lifeguard/);
  expect(await screen.findByText(/can't be used for lifeguard add-ons/)).toBeOnTheScreen();
  expect(charges()).toEqual([]);
  // With no card to change, the row leads to the form for a new one and not to the saved cards.
  await press('Add a payment method');
  expect(routes()?.at(-1)).toBe('PaymentInfo');
});

test('nobody goes without a lifeguard before they accept both terms', async () => {
  const { navigation, routes, visit } = await openOffer();
  await press(/^No lifeguard/, 'radio');
  // One of the two terms is not enough: `Continue` must leave the guest on the offer.
  await press(/^I will watch over my group/, 'checkbox');
  await press('Continue');
  expect(await screen.findByText('Please accept both terms to continue')).toBeOnTheScreen();
  expect(routes()?.at(-1)).toBe('LifeguardBookingScreen');

  await press(/^Nobody in my group/, 'checkbox');
  await press('Continue');
  // Declining hands on an explicit `false`; a param that is merely absent would not match.
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ bookedLifeguardOrMonitor: false });

  // The offer lies beneath, as long as it can be taken up.
  visit.status = BookingStatus.Cancelled;
  // The cancelled visit can take no lifeguard, so one step back ends at the list and the offer
  // leaves the stack.
  await act(async () => navigation.goBack());
  await screen.findByText('Your bookings');
  expect(routes()).toEqual(['Dips']);
});
