/*
 * Runs bookings against a simulated marketplace, from the press of a button to the screen or
 * message that follows. The first part joins a partner's evening through the hook itself, from a
 * small survey screen on a real navigation stack. The second part goes through the full checkout
 * and alters the server's answer, to see that a booking without its id is still confirmed, with
 * one charge, and that a booking which is not made costs nothing.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  type CheckoutApp,
  chooseGooglePay,
  findButton,
  findCommit,
  ONE_CHARGE,
  pinClock,
  renderCheckout,
} from '@testing/renderCheckout';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { useBookListing } from './useBookListing';

const Stack = createNativeStackNavigator<RootStackParamList>();
const evening = { selectedDate: '2027-07-02', startTime: 18, endTime: 20, surveyResponse: { song: 'Sol' } };

/**
 * The button appears once the listing has loaded, so finding "Join" in a test also means that
 * there is a listing to book. The hook runs before that too, with no listing.
 */
function Join() {
  const { listing } = ListingDetailContext.useListingDetailContext();
  const partner = { listing: listing?.id ? listing : undefined, isPartnershipListing: true };
  const { bookPartnershipCallback } = useBookListing(partner);
  return partner.listing ? <Text onPress={() => bookPartnershipCallback(evening)}>Join</Text> : null;
}

const Survey = () => (
  <ListingDetailContext.Provider listingId="1" bookingConfig={{ adults: 2 }}>
    <Join />
  </ListingDetailContext.Provider>
);

/**
 * The stack starts at the listing, so that there is a page to go back to. The answer names booking
 * 5 but brings no booking record, which is enough for it to count as taken.
 */
const openListing = () =>
  renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="PoolDetailsLong">
      <Stack.Screen name="PoolDetailsLong">{() => <Text>The listing</Text>}</Stack.Screen>
      <Stack.Screen name="SurveyScreen" component={Survey} />
      <Stack.Screen name="WaitlistConfirmationScreen">{() => <Text>On the list</Text>}</Stack.Screen>
    </Stack.Navigator>,
    {
      as: 'guest',
      answers: { bookPool: { status: 'BOOKING_SUCCESSFUL', message: null, booking_id: 5, booking: null } },
    },
  );

test("a partner's evening takes nothing along from another booking, and leads to the waitlist", async () => {
  const { marketplace, navigation } = await openListing();
  // Fills the shared checkout with leftovers of another booking: credits, a card and a message
  // must not go along, while the party of 4 is expected in the request.
  const store = checkoutStore.getState();
  store.updateBookingConfig({ adults: 4 });
  store.setApplyCredits(true);
  store.setPaymentMethod({ id: 'card_1' });
  store.setMessageForHost('For somebody else');
  await act(async () => navigation.navigate('SurveyScreen', {}));
  fireEvent.press(await screen.findByText('Join'));

  expect(await screen.findByText('On the list')).toBeOnTheScreen();
  const sent = marketplace.requests.find(({ operationName }) => operationName === 'bookPool');
  expect(sent?.variables.data).toMatchObject({ adult_guests: 4, from: '18:00', useAward: false });
  expect(sent?.variables.data).toMatchObject({
    survey_response: evening.surveyResponse,
    // Nothing that its host may need more time for.
    use_premium_amenities: [],
  });
  // The keys themselves are checked, so a field that is present but undefined would fail as well.
  expect(Object.keys(sent?.variables.data ?? {})).not.toContain('payment_source_id');
  expect(Object.keys(sent?.variables.data ?? {})).not.toContain('host_message');
  // Going back skips the survey, because the confirmation has replaced it on the stack.
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('PoolDetailsLong');
});

test('whoever goes back to the listing while they join hears that they are on the waitlist', async () => {
  const { marketplace, navigation } = await openListing();
  await act(async () => navigation.navigate('SurveyScreen', {}));
  // Holds back the answer to the booking, which leaves time to leave the screen. The test waits
  // until the request is out before it goes back, and then lets the answer through.
  marketplace.faults.stall({ operation: 'bookPool' });
  fireEvent.press(await screen.findByText('Join'));
  await waitFor(() => expect(marketplace.requests.at(-1)?.operationName).toBe('bookPool'));
  act(() => navigation.goBack());
  await act(async () => marketplace.faults.clear());

  expect(await screen.findByText("You've joined the waitlist")).toBeOnTheScreen();
  expect(navigation.getCurrentRoute()?.name).toBe('PoolDetailsLong');
});

/** Another server may leave out what can be missing. */
function changeAnswer({ marketplace }: CheckoutApp, changes: object) {
  // Keeps the original function and calls it first, so the marketplace handles the request as
  // usual and just the reply is altered. Replies without a bookPool object pass through unchanged.
  // It has to be installed before the payment is pressed.
  const { answer } = marketplace;
  marketplace.answer = async (request) => {
    const reply = await answer(request);
    const { data } = reply.body as { data?: { bookPool?: object } };
    Object.assign(data?.bookPool ?? {}, changes);
    return reply;
  };
}

async function payByGooglePay() {
  await chooseGooglePay();
  fireEvent.press(await findButton(/^Pay with Google Pay/));
}

describe('an answer without the id of its booking', () => {
  beforeEach(pinClock);
  afterEach(() => jest.useRealTimers());

  const payByCard = async () => fireEvent.press(await findCommit());
  const status = 'BOOKING_SUCCESSFUL';

  // In the first two rows, the id is taken from the booking record. The wallet row also sets the
  // status, since the record's id is accepted for a successful booking alone. The last row removes
  // the record too, so sendBooking has to look the booking up.
  test.each([
    ['the booking brings its own', payByCard, { booking_id: null }],
    ['the booking brings its own, and a wallet pays', payByGooglePay, { booking_id: null, status }],
    ['the booking is looked up', payByCard, { booking_id: null, booking: null }],
  ])('%s', async (_, pay, changes) => {
    const app = await renderCheckout();
    changeAnswer(app, changes);
    await pay();
    expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
    // The id on the confirmation must be that of the booking the marketplace holds, however it was
    // found.
    const { id } = app.marketplace.world.bookings.at(-1) ?? {};
    expect(app.navigation.getCurrentRoute()?.params).toMatchObject({ booking: { id } });
    expect(app.ledger()).toEqual(ONE_CHARGE);
  });

  test('no wallet pays for a booking that is not made', async () => {
    const app = await renderCheckout();
    // Unlike the wallet row above, the status is left as the marketplace gives it, so the record's
    // own id does not count and the wallet must not be charged.
    changeAnswer(app, { booking_id: null });
    await payByGooglePay();
    expect(await screen.findByText(/did not go through/)).toBeOnTheScreen();
    expect(app.ledger()).toEqual([]);
  });
});
