/*
 * Presses the actions of chat messages and checks where useConversationMessageCTA leads: to a
 * screen, to a callback of the conversation, or to a text that says why not. Actions draws one
 * pressable text for each target, and openConversation fills the targets before it opens the
 * screen. Each test then changes the booking or its offer in the demo marketplace before it
 * presses. A message carries just ids, so the outcome has to come from what the marketplace holds
 * by then.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type SpecialOffer, specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { HOUR } from '../../../../../sandbox/data/time';
import { MessageNavigationType } from './conversationBookingUtils';
import { useConversationMessageCTA } from './useConversationMessageCTA';

const Stack = createNativeStackNavigator<RootStackParamList>();
const { Empty, PreApproved, Pending, Declined, Confirmed, Cancelled, Completed, InquiryExpired } =
  BookingStatuses;

/**
 * Both callbacks are shared by all tests here, so their calls are cleared before each. Otherwise
 * the exact lists of calls below would depend on the order of the tests.
 */
const onShowInquiry = jest.fn();
const onShowSpecialOffer = jest.fn();
beforeEach(() => jest.clearAllMocks());

type Target = { navigateTo: MessageNavigationType; bookingId?: string; specialOfferId?: string };

/**
 * Message ids count from 1, so the first target is message "1". While its action is under way its
 * name gives way to "Loading", and can't be found or pressed until that is over.
 */
function Actions({ targets }: { targets: Target[] }) {
  const { navigateToCTA, loadingMessageId } = useConversationMessageCTA({
    onShowInquiry,
    onShowSpecialOffer,
  });
  return targets.map((target, index) => (
    <Text key={target.navigateTo} onPress={() => void navigateToCTA({ cta: '', ...target }, `${index + 1}`)}>
      {loadingMessageId === `${index + 1}` ? 'Loading' : MessageNavigationType[target.navigateTo]}
    </Text>
  ));
}

const Other = () => <Text>Another screen</Text>;

/** Actions about an inquiry of the demo guest, for which its host has made an offer. */
async function openConversation(as: 'guest' | 'host', ...wanted: (keyof typeof MessageNavigationType)[]) {
  // Empty while the app starts on ChatRules. The screen reads this same array when it opens, so it
  // has to be filled in place, and before the navigation below.
  const targets: Target[] = [];
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="ChatRules" component={Other} />
      <Stack.Screen name="ConversationScreen">{() => <Actions targets={targets} />}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={Other} />
      <Stack.Screen name="BookingDetailsScreen" component={Other} />
      <Stack.Screen name="Reviews" component={Other} />
      <Stack.Screen name="HostBookingReview" component={Other} />
      <Stack.Screen name="InitiateRefund" component={Other} />
    </Stack.Navigator>,
    { as },
  );
  const { world } = app.marketplace;
  const [offer] = specialOffersOf(world);
  const inquiry = world.bookings.find(({ id }) => id === offer?.bookingId);
  const listing = world.listings.find(({ id }) => id === inquiry?.listingId);
  if (!offer || !inquiry || !listing) throw new Error('No offer waits for the demo guest.');
  // Makes the listing belong to the user who is signed in as the host, since the offer of the demo
  // guest is for a listing of another host.
  if (as === 'host') listing.hostId = 2;

  // Messages hold their ids as text, while the marketplace has numbers. What is returned below as
  // bookingId is the number.
  const about = { bookingId: `${inquiry.id}`, specialOfferId: `${offer.id}` };
  targets.push(...wanted.map((name) => ({ ...about, navigateTo: MessageNavigationType[name] })));
  await act(async () => app.navigation.navigate('ConversationScreen', { receivers: [] }));
  // A function, as the route has to be read anew after each step.
  const opened = () => app.navigation.getCurrentRoute();
  return { ...app, inquiry, offer, bookingId: inquiry.id, opened };
}

/**
 * Throws if the action isn't there under its name, so a press also shows that the action is ready
 * again.
 */
const press = (name: keyof typeof MessageNavigationType) => fireEvent.press(screen.getByText(name));

/**
 * A plain text as the outcome is what the user reads while the conversation stays open. A pair is
 * the route that opens, with those of its params that matter.
 */
type Case = [
  as: 'guest' | 'host',
  name: keyof typeof MessageNavigationType,
  status: BookingStatuses,
  offer: SpecialOffer['state'],
  outcome: string | [route: string, params?: object],
];

// The offer's state matters as much as the status. For a guest with a PreApproved inquiry,
// "specialOffer" opens the checkout if the offer is open, and a refusal if it is withdrawn. Its
// messageSentId is 1 because each case draws a single action, whose message is "1".
test.each<Case>([
  ['host', 'inquiry', InquiryExpired, 'expired', 'Inquiry is no longer available'],
  ['host', 'inquiry', Confirmed, 'booked', ['ReservationDetails', { isHost: true }]],
  ['guest', 'specialOffer', PreApproved, 'withdrawn', 'Special offer is no longer available'],
  ['guest', 'specialOffer', Confirmed, 'booked', ['ReservationDetails', { isHost: false }]],
  [
    'guest',
    'specialOffer',
    PreApproved,
    'open',
    [
      'BookingDetailsScreen',
      { mode: 'special_offer_checkout', messageSentId: 1, customPrice: expect.any(Number) },
    ],
  ],
  ['host', 'bookingRequestAccept', Declined, 'expired', 'This request was declined'],
  [
    'host',
    'bookingRequestAccept',
    Pending,
    'expired',
    ['ReservationDetails', { isHost: true, scrollToAcceptRequest: true }],
  ],
  ['guest', 'bookingRespondToEdit', Confirmed, 'booked', ['ReservationDetails', { goToEditRequest: true }]],
  ['guest', 'bookingLeaveReview', Completed, 'booked', ['Reviews', { fromScreen: 'ConversationScreen' }]],
  ['host', 'bookingLeaveReview', Completed, 'booked', ['HostBookingReview']],
  ['guest', 'reservation', Cancelled, 'booked', ['ReservationDetails', { isHost: false }]],
  ['guest', 'booking', Completed, 'booked', ['ReservationDetails', { isHost: false }]],
  ['guest', 'booking', InquiryExpired, 'expired', 'Inquiry is no longer available'],
  ['guest', 'booking', PreApproved, 'open', ['BookingDetailsScreen', { mode: 'special_offer_checkout' }]],
])('for a %s, "%s" of a booking with status %s, its offer %s', async (as, name, status, state, outcome) => {
  // The conversation is already open when status and offer change, as with an old message whose
  // booking has moved on. Setting them after the press could let the action see the earlier state.
  const { inquiry, offer, opened } = await openConversation(as, name);
  Object.assign(inquiry, { status });
  offer.state = state;
  press(name);
  if (typeof outcome === 'string') {
    expect(await screen.findByText(outcome)).toBeOnTheScreen();
    expect(opened()?.name).toBe('ConversationScreen');
    // The name is back in place of "Loading", so a refusal also ends the wait.
    expect(screen.getByText(name)).toBeOnTheScreen();
  } else {
    // A case without params, such as that of HostBookingReview, compares with an empty object,
    // which any params match.
    const [route, params = {}] = outcome;
    await waitFor(() => expect(opened()?.name).toBe(route));
    expect(opened()?.params).toMatchObject(params);
  }
});

test('a host sees the offer in place as long as it is open, and else the inquiry', async () => {
  const { bookingId, offer } = await openConversation('host', 'inquiry', 'specialOffer');
  // The arguments of one call. The id is text here, as the callback gets the booking from the
  // server's answer and not from the marketplace's own objects.
  const shown = [expect.objectContaining({ id: `${bookingId}`, status: PreApproved })];
  press('specialOffer');
  await waitFor(() => expect(onShowSpecialOffer.mock.calls).toEqual([shown]));
  press('inquiry');
  // The calls add up: the second entry is from "inquiry", which shows the offer too while that is
  // open. Once it is withdrawn, the same press goes to onShowInquiry, and this list stays at two.
  await waitFor(() => expect(onShowSpecialOffer.mock.calls).toEqual([shown, shown]));
  expect(onShowInquiry).not.toHaveBeenCalled();
  offer.state = 'withdrawn';
  press('inquiry');
  await waitFor(() => expect(onShowInquiry.mock.calls).toEqual([shown]));
});

test('a host refunds the stay that the request is about once it is over, and reads at once when that will be', async () => {
  const { inquiry, bookingId, opened } = await openConversation('host', 'refund');
  // A stay that began an hour ago and ends in an hour is under way, which is too early for a
  // refund. Moving its end to an hour ago, with the status Completed, puts it in the past.
  const [hourAgo, inAnHour] = [-HOUR, HOUR].map((away) => new Date(Date.now() + away));
  Object.assign(inquiry, { status: Confirmed, start: hourAgo, end: inAnHour });
  const track = watchEvents();
  press('refund');
  await screen.findByText(/^Refunds can only be initiated between/);
  // Compared after the text has shown, when the press has had its outcome: no screen was opened,
  // and no event was sent for a refund that can't begin.
  expect([opened()?.name, track.mock.calls]).toEqual(['ConversationScreen', []]);

  Object.assign(inquiry, { status: Completed, end: hourAgo });
  press('refund');
  await waitFor(() => expect(opened()?.name).toBe('InitiateRefund'));
  expect(opened()?.params).toMatchObject({ reservation: { id: `${bookingId}`, status: Completed } });
  // The event has the booking's id as a number, and the screen's reservation has it as text.
  expect(track).toHaveBeenCalledWith('hostPressedInitiateRefund', {
    bookingId,
    bookingStatus: expect.any(String),
    enteredFrom: 'ConversationScreen',
    guestId: inquiry.guestId,
  });
});

test('a stay that has been refunded is not refunded again', async () => {
  const { inquiry, opened } = await openConversation('host', 'refund');
  const now = new Date();
  // The status stays Completed, with which the stay above could be refunded. What differs is the
  // refund that is on record.
  Object.assign(inquiry, { status: Completed, confirmedAt: now, refund: { at: now, money: 9900 } });
  press('refund');
  await screen.findByText('This booking has already been refunded');
  expect(opened()?.name).toBe('ConversationScreen');
});

test('an offer that a newer one has replaced is gone', async () => {
  const { offer, marketplace } = await openConversation('guest', 'specialOffer');
  // The copy is for the same booking and in the same state. The message still names the first
  // offer, so its id is what tells that it was replaced.
  specialOffersOf(marketplace.world).push({ ...offer, id: offer.id + 1 });
  press('specialOffer');
  expect(await screen.findByText('Special offer is no longer available')).toBeOnTheScreen();
});

test('only the latest press opens something, none after leaving, and a failure can be tried again', async () => {
  const { inquiry, marketplace, navigation, opened } = await openConversation(
    'guest',
    'bookingLeaveReview',
    'bookingRespondToEdit',
  );
  Object.assign(inquiry, { status: Empty });
  const { faults } = marketplace;
  const arrivals = jest.fn();
  // Notes the route after each change of navigation, so a screen that opened and closed between
  // two checks would still be seen. It listens from here on, which leaves the opening of the
  // conversation out.
  navigation.addListener('state', () => arrivals(opened()?.name));

  // Fails one request. Its message is shown, and the next press can succeed.
  faults.fail({ operation: 'newReservationDetails', times: 1, message: 'Not now.' });
  press('bookingLeaveReview');
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();

  // Two presses with no wait between them: the answer for the first must not open Reviews, neither
  // before nor after the second has opened its screen.
  press('bookingLeaveReview');
  press('bookingRespondToEdit');
  await waitFor(() => expect(opened()?.name).toBe('ReservationDetails'));
  await act(async () => navigation.goBack());

  // The answer comes after 100 ms, when the guest has already left. Waiting 300 ms gives it time
  // to open something if it were going to.
  faults.stall({ operation: 'newReservationDetails', times: 1, ms: 100 });
  press('bookingLeaveReview');
  // Looked up without waiting, so the action has to show that it is under way as soon as it is
  // pressed.
  expect(screen.getByText('Loading')).toBeOnTheScreen();
  await act(async () => navigation.goBack());
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  // One entry for the second of the two presses, one for going back, and one for leaving. The
  // failed press, the one overtaken and the one left behind add none.
  expect(arrivals.mock.calls.flat()).toEqual(['ReservationDetails', 'ConversationScreen', 'ChatRules']);
});
