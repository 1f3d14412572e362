/*
 * Opens a conversation of the demo guest in an app with a demo marketplace and checks what
 * useBookingChat makes of it. Conversation hands each result of the hook to the shared variable
 * chat, and shows it as one line of text. The tests change the marketplace's own objects, which
 * the screen can't know of until the server is asked again. So they change first, then refetch or
 * come back to the screen, then read the text.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { chatBookingFragment } from './getBookingForChat';
import { useBookingChat } from './useBookingChat';

const Stack = createNativeStackNavigator<RootStackParamList>();

/**
 * Set anew at each render of Conversation, so read it after act or a find: a copy kept from before
 * may be out of date.
 */
let chat: ReturnType<typeof useBookingChat>;

function Conversation({ with: otherParticipantId }: { with?: string }) {
  chat = useBookingChat({ otherParticipantId });
  return <Text>{chat.bookingDisplayData?.cta ?? (chat.loading ? 'Loading' : 'No booking')}</Text>;
}

const Other = () => <Text>Another screen</Text>;

/** What the demo guest has asked of another host, who has made them an offer. */
async function openConversation() {
  // Read when ConversationScreen renders. The app starts on ChatRules, so open can still set it
  // before the hook first runs.
  let otherId: string | undefined;
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="ChatRules" component={Other} />
      <Stack.Screen name="ConversationScreen">{() => <Conversation with={otherId} />}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={Other} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  const { world, requests } = app.marketplace;
  const [offer] = specialOffersOf(world);
  const inquiry = world.bookings.find(({ id }) => id === offer?.bookingId);
  const listing = world.listings.find(({ id }) => id === inquiry?.listingId);
  if (!offer || !inquiry || !listing) throw new Error('No offer waits for the demo guest.');
  // They have nothing else to talk about.
  world.bookings = world.bookings.filter(
    ({ id, guestId }) => id === inquiry.id || guestId !== inquiry.guestId,
  );
  // Without an id the hook gets undefined and skips its query. With one it gets text, which it
  // turns back into a number.
  const open = (id?: number) => {
    otherId = id === undefined ? undefined : `${id}`;
    return act(async () => app.navigation.navigate('ConversationScreen', { receivers: [] }));
  };
  // Counts from the start of the app, so a test that is about one step compares with the count
  // before it.
  const asked = () => requests.filter(({ operationName }) => operationName === 'getBookingForChat').length;
  return { ...app, offer, inquiry, hostId: listing.hostId, open, asked };
}

test('the booking follows what happens, and stays while it cannot be reached', async () => {
  // Watches the whole test for complaints, which is how the cache reports a record written with
  // fields missing.
  const complain = jest.spyOn(console, 'error');
  const { offer, inquiry, hostId, open, asked, client, marketplace, navigation } = await openConversation();
  await open(hostId);
  expect(await screen.findByText('View special offer')).toBeOnTheScreen();
  // The guest can't make an offer, so the header is that of the offer. The marketplace counts in
  // hundredths: a price of 9900 would show as 99.
  expect(chat).toMatchObject({
    isHost: false,
    canCreateSpecialOffer: false,
    bookingForHeader: { hostPayout: offer.price / 100, status: BookingStatuses.Pending },
    specialOfferForBookingDetails: { bookingId: inquiry.id },
  });

  // Fails one request, so the refetch after this one is answered again. That refetch must neither
  // reject, which would end the test here, nor blank the text.
  marketplace.faults.fail({ operation: 'getBookingForChat', times: 1, status: 503 });
  await act(() => chat.refetch());
  expect(screen.getByText('View special offer')).toBeOnTheScreen();

  // Several steps are told at once, the last of them while the first answer is on its way.
  const before = asked();
  // The first two calls share one run. The awaited ticks let it start, which clears next, so the
  // third call queues a second run behind it and the fourth joins that. The second run starts
  // after the offer was declined, and so must bring it.
  await act(async () => {
    void chat.refetch();
    void chat.refetch();
    await Promise.resolve();
    await Promise.resolve();
    offer.state = 'declined';
    void chat.refetch();
    await chat.refetch();
  });
  expect(await screen.findByText('View inquiry')).toBeOnTheScreen();
  expect(asked() - before).toBe(2);

  // The test doesn't refetch here: the hook itself has to notice the change that was made while
  // another screen covered it.
  await act(async () => navigation.navigate('ReservationDetails', { bookingId: inquiry.id }));
  Object.assign(inquiry, { status: BookingStatuses.Confirmed });
  await act(async () => navigation.goBack());
  expect(await screen.findByText('View booking')).toBeOnTheScreen();
  // An effect writes this record after the booking has rendered, hence the wait. The read gives
  // null if a field of the fragment is missing, so a match also shows that the record is whole.
  await waitFor(() =>
    expect(
      client.readFragment({
        fragment: chatBookingFragment,
        fragmentName: 'ChatBooking',
        from: { __typename: 'ChatBooking', id: `${inquiry.id}` },
      }),
    ).toMatchObject({ status: BookingStatuses.Confirmed, swimmerId: '1' }),
  );
  expect(complain).not.toHaveBeenCalled();
});

test('what nobody has paid for by its end has expired, also where the marketplace has yet to notice', async () => {
  const { offer, inquiry, hostId, open } = await openConversation();
  offer.state = 'declined';
  inquiry.status = BookingStatuses.Approved;
  // The very instant of the end already counts as over. The marketplace still says Approved, so
  // the label has to come from the clock, which is set before the screen first renders.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(inquiry.end.getTime());
  await open(hostId);
  await screen.findByText('View booking');
  expect(chat.bookingDisplayData).toMatchObject({ stateLabel: 'Expired', action: undefined });
  clock.mockRestore();
});

test('without a person nothing is asked; a first booking shows once it is there', async () => {
  const { inquiry, hostId, open, asked, marketplace, navigation } = await openConversation();
  await open();
  expect(screen.getByText('No booking')).toBeOnTheScreen();
  expect(asked()).toBe(0);
  await act(async () => navigation.goBack());

  const { world } = marketplace;
  // Empties the array in place and keeps what was in it, so the same array can be filled again
  // below.
  const bookings = world.bookings.splice(0);
  await open(hostId);
  // While the answer is awaited the text is "Loading", so this one means that the server has
  // answered without a booking.
  expect(await screen.findByText('No booking')).toBeOnTheScreen();
  expect(chat).toMatchObject({ loading: false, canCreateSpecialOffer: false, isInquiry: false });
  world.bookings.push(...bookings.filter(({ id }) => id === inquiry.id));
  await act(() => chat.refetch());
  expect(await screen.findByText('View special offer')).toBeOnTheScreen();
});
