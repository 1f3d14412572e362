/*
 * Plays a guest's question to a host through a real navigator and the sandbox marketplace, from
 * the typed text to the conversation. Road starts on the message and holds the screens that it
 * leads to, while BookingBeneath puts a booking's day step under it. The tests steer the
 * marketplace through its world and its faults, then read the outcome from the current route, the
 * stores and the stored bookings. Date.now is pinned before each test, and the same moment is
 * handed to the marketplace.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderInListing } from '@testing/renderInListing';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';
import type { RootStackParamList, ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { SelectDateTimeScreen } from '@/screens/App/booking/date-time/SelectDateTimeScreen';
import { SelectGuestsScreen } from '@/screens/App/booking/guests/SelectGuestsScreen';
import { ChatRulesContainer } from '@/screens/App/messages/chat-rules/ChatRulesContainer';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { holdPass } from '../../../../../sandbox/data/seed/holdPass';
import { messagesOf } from '../../../../../sandbox/messages/Message';
import { useInquiryDrafts } from './inquiryDrafts';
import { SendAnInquiryScreen } from './SendAnInquiryScreen';

/** Opens the screen as the summer banner does, as often as it is pressed. */
function FromBanner({ route, ...rest }: ScreenProps<'ContactHost'>) {
  // Closing takes the screen out of the tree while the route stays. Anything kept in component
  // state would be gone on return, so text that reappears must come from the drafts.
  const [isOpen, setOpen] = useState(true);
  const params = { ...route.params, autoFillMessage: true };
  return (
    <>
      <Text onPress={() => setOpen(!isOpen)}>Leave or return</Text>
      {isOpen && <SendAnInquiryScreen {...rest} route={{ ...route, params }} />}
    </>
  );
}
/**
 * A function, so that each use gets a Date of its own. The space is seven hours behind UTC here,
 * which makes this 11:00 in the morning there.
 */
const now = () => new Date('2031-07-04T18:00Z');

const box = () => screen.getByLabelText('Your message');
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Start conversation' }));

// Replaces Date.now alone. Timers keep running, which the waiting queries need, and new Date()
// without arguments still gives the real time.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now().getTime()));
afterEach(() => jest.restoreAllMocks());

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Stands in for screens of which the tests read just the route's name and params.
 */
const Empty = () => null;

type RoadProps = { step?: ComponentType<ScreenProps<'ContactHost'>>; visit?: BookingFlowParams };

/** The question, and the screens that it leads over. */
function Road({ step = SendAnInquiryScreen, visit }: RoadProps) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  // The navigator has to wait for the listing: initialParams are taken when the route is made, and
  // a listing that came later would not reach it.
  if (!listing?.id) return null;
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="ContactHost" component={step} initialParams={{ poolDetails: listing, ...visit }} />
      <Stack.Screen name="SelectGuestsScreen" component={SelectGuestsScreen} />
      <Stack.Screen name="Authentication" component={Empty} />
      <Stack.Screen name="ChatRules" component={ChatRulesContainer} />
      <Stack.Screen name="ConversationScreen" component={Empty} />
    </Stack.Navigator>
  );
}

/**
 * Renders as a signed-in guest and waits for the message box. The front function reads the route
 * at the moment of the call, so it can be used again after each step.
 */
async function openQuestion(road: RoadProps) {
  const { marketplace, navigation } = await renderInListing(<Road {...road} />, { as: 'guest', now });
  await screen.findByLabelText('Your message');
  return { marketplace, front: () => navigation.getCurrentRoute() };
}

// Sends the same text twice: the first try meets a 503, the second goes through. In between, the
// text and the route must be as before, so that the guest can simply press again.
test('a question survives a failure, and leads to the conversation in place of this screen', async () => {
  const visit = { selectedDate: '2031-07-08', startTime: 13, endTime: 15.5, adults: 3, children: 1 };
  const { marketplace, front } = await openQuestion({ visit });
  const track = watchEvents();
  expect(screen.getByRole('button', { name: 'Start conversation' })).toBeDisabled();
  expect(await screen.findByText(/for your visit$/)).toBeOnTheScreen();

  fireEvent.changeText(box(), 'Shade? Call 213-555-0101');
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  // One failure, so the second press reaches the marketplace.
  marketplace.faults.fail({ operation: 'bookingInquiry', status: 503, times: 1 });
  send();
  expect(await screen.findByText(/did not go out/)).toBeOnTheScreen();
  expect(box()).toHaveDisplayValue('Shade? Call 213-555-0101');
  expect(front()?.name).toBe('ContactHost');

  send();
  await waitFor(() => expect(front()?.name).toBe('ConversationScreen'));
  const message = messagesOf(marketplace.world).at(-1);
  expect(front()?.params).toMatchObject({ receivers: [{ firstName: 'Daniel' }] });
  const asked = marketplace.world.bookings.find(({ id }) => id === message?.bookingId);
  // 13:00 at the space is 20:00 in UTC.
  expect(asked?.start.toISOString()).toBe('2031-07-08T20:00:00.000Z');
  // The visit names no infants or pets, and they arrive as 0.
  expect(asked?.party).toEqual({ adults: 3, children: 1, infants: 0, pets: 0 });
  // Listing 1 has no draft left once its message is out; otherwise the sent text would fill the
  // box on the next visit.
  expect(useInquiryDrafts.getState().messages[1]).toBeUndefined();
  // The event follows some awaited reads, so it may come after the change of screen. Its total is
  // 3 adults and 1 child, and its day is stamped with midnight UTC, whatever the hour of the
  // visit.
  await waitFor(() =>
    expect(track).toHaveBeenCalledWith(
      'userSubmittedContactHostRequest',
      expect.objectContaining({ bookingTotalGuests: 4, dateSelected: '2031-07-08T00:00:00.000Z' }),
    ),
  );
});

// A lost answer differs from a refusal: the host may already have the message. The screen has to
// say so in other words, and keeps both the text and its place.
test('a question whose answer got lost may be with the host', async () => {
  const { marketplace, front } = await openQuestion({});
  fireEvent.changeText(box(), 'Is there shade?');
  marketplace.faults.lose({ operation: 'bookingInquiry', times: 1 });
  send();
  expect(await screen.findByText(/cannot tell whether your message went out/)).toBeOnTheScreen();
  expect(box()).toHaveDisplayValue('Is there shade?');
  expect(front()?.name).toBe('ContactHost');
});

// No user is signed in at first, so one press of the button leads over sign-in to the chat rules.
// Leaving the rules sends nothing, and a second press comes back to them.
test('a newcomer agrees to the rules of the chat before the host reads who comes, and when', async () => {
  const visit = { selectedDate: '2031-07-05', startTime: 13, endTime: 16, adults: 5, children: 2 };
  const { marketplace, navigation } = await renderInListing(<Road visit={visit} />, { now });
  const { world } = marketplace;
  // Set before the sign-in, so that the account is already without consent when the guest arrives.
  demoUser(world, 'guest').acceptedChatRules = false;
  const front = () => navigation.getCurrentRoute()?.name;
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  fireEvent.changeText(await screen.findByLabelText('Your message'), 'Is there shade?');
  // Waits until the price has loaded before the visit is edited.
  await screen.findByText('$75/hr');
  // Raises the adults from the 5 in the route's params to 6, the number that the stored booking
  // must show at the end.
  press('Edit, Guests');
  press('Increase Adults');
  press('Save');
  await waitFor(() => expect(front()).toBe('ContactHost'));

  send();
  expect(front()).toBe('Authentication');
  // Signs in the way the authentication screens would end, since that route is empty here; endFlow
  // then carries on with what the guest had begun.
  setAuthData({ access_token: marketplace.signIn('guest') });
  await act(endFlow);
  expect(front()).toBe('ChatRules');
  // Turning back from the rules must leave the draft whole and the marketplace without the
  // message.
  press('Go back');
  expect(box()).toHaveDisplayValue('Is there shade?');
  expect(messagesOf(world).some(({ text }) => text === 'Is there shade?')).toBe(false);

  send();
  await waitFor(() => expect(front()).toBe('ChatRules'));
  // Agreement takes a press on every rule before the button.
  for (const rule of screen.getAllByRole('checkbox')) fireEvent.press(rule);
  press('I understand');
  await waitFor(() => expect(front()).toBe('ConversationScreen'));
  const { bookingId } = messagesOf(world).find(({ text }) => text === 'Is there shade?') ?? {};
  const asked = world.bookings.find(({ id }) => id === bookingId);
  expect(asked?.party).toMatchObject({ adults: 6, children: 2 });
  // 13:00 to 16:00 at the space is 20:00 to 23:00 in UTC.
  expect([asked?.start, asked?.end]).toEqual([new Date('2031-07-05T20:00Z'), new Date('2031-07-05T23:00Z')]);
});

// Typed text has to win over the banner's prepared question when the screen mounts again, although
// autoFillMessage is still set.
test('the banner begins the question, what was typed is found again, and no day is needed', async () => {
  const { marketplace, front } = await openQuestion({ step: FromBanner });
  expect(box()).toHaveDisplayValue(/^Hi Daniel! Is your pool open/);
  fireEvent.changeText(box(), 'Is it open?');
  // The first press unmounts the screen, the second mounts it anew.
  for (const _ of ['leave', 'return']) fireEvent.press(screen.getByText('Leave or return'));
  expect(box()).toHaveDisplayValue('Is it open?');

  send();
  await waitFor(() => expect(front()?.name).toBe('ConversationScreen'));
  const sent = messagesOf(marketplace.world).filter(({ text }) => text === 'Is it open?');
  // Exactly one message, though the visit has no day.
  expect(sent).toHaveLength(1);
});

/** A booking's step for the same space, on which the message has been opened. */
function BookingBeneath() {
  const { listing } = ListingDetailContext.useListingDetailContext();
  if (!listing?.id) return null;
  // Differs from the visits that the tests open on top of it in day and hours, so a mix-up of the
  // two would show.
  const booking = { pool: listing, selectedDate: '2031-07-08', startTime: 10, endTime: 12, adults: 2 };
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="SelectDateTimeScreen" component={SelectDateTimeScreen} initialParams={booking} />
      <Stack.Screen name="ContactHost" component={SendAnInquiryScreen} />
      <Stack.Screen name="SelectGuestsScreen" component={Empty} />
    </Stack.Navigator>
  );
}

// Follows one visit through two prices: first with the listing's promo code, then with a pass held
// by the guest.
test('a visit costs what the code of the listing leaves of it, and nothing with a pass, as on its page', async () => {
  const { client, marketplace, navigation } = await renderInListing(<BookingBeneath />, {
    now,
    as: 'guest',
  });
  const code = { id: 9, code: 'SUN', percentOff: 20, redeemBy: new Date('2031-08-01') };
  // The code is set in two places: in the marketplace's world, and below in the listing handed to
  // the route, which was loaded before the code existed.
  listingById(marketplace.world, 1).featuredPromo = { ...code, maxRedemptions: 5, timesRedeemed: 0 };
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('SelectDateTimeScreen'));
  const { pool } = (navigation.getCurrentRoute()?.params ?? {}) as RootStackParamList['SelectDateTimeScreen'];
  const featured_promo_code = { id: '9', percent_off: 20, can_redeem: true };
  const poolDetails = { ...pool, featured_promo_code } as typeof pool;
  const visit = { selectedDate: '2031-07-09', startTime: 13, endTime: 15, adults: 2 };
  await act(async () => navigation.navigate('ContactHost', { poolDetails, ...visit }));
  // 20 percent off leaves $96 of $120, the cost of the two hours from 13:00 to 15:00.
  expect(await screen.findByText('$96 for your visit')).toBeOnTheScreen();

  const { world } = marketplace;
  const pass = world.passes.find((each) => each.listingId === 1 && each.type === 'FAMILY_AND_FRIENDS');
  // The check is for the types. Should no such pass exist, the price would stay as it is, and the
  // last expectation would fail.
  if (pass) holdPass(world, pass, demoUser(world, 'guest').id, now());
  // The pass was granted in the world alone; the client learns of it by fetching again.
  await act(() => refetchPasses(client));
  expect(await screen.findByText('$0 for your visit')).toBeOnTheScreen();
});

// Both day steps share one store for the chosen times. The step opened from the message must
// therefore load the message's visit, and the booking's must have its own back once the message is
// closed.
test('the day of a message is changed on top of it, and a booking beneath keeps its own', async () => {
  const { navigation } = await renderInListing(<BookingBeneath />, { now });
  const chosen = () => useSelectDateTimeStore.getState();
  await waitFor(() => expect(chosen()).toMatchObject({ selectedDate: '2031-07-08', startTime: 10 }));
  const routes = () => navigation.getRootState()?.routes ?? [];
  // Kept to compare at the end: the route of the booking must come out with the same params.
  const [booking] = routes();
  const { pool } = (booking?.params ?? {}) as RootStackParamList['SelectDateTimeScreen'];
  const visit = { selectedDate: '2031-07-09', startTime: 13, endTime: 16 };
  await act(async () => navigation.navigate('ContactHost', { poolDetails: pool, ...visit }));

  fireEvent.press(screen.getByRole('button', { name: /^Edit, Wednesday, July 9/ }));
  await waitFor(() => expect(chosen()).toMatchObject(visit));
  // The day step appears twice: editing opens a new one on top and does not return to the
  // booking's.
  expect(routes().map(({ name }) => name)).toEqual([
    'SelectDateTimeScreen',
    'ContactHost',
    'SelectDateTimeScreen',
  ]);
  // Shortens the visit by an hour through the store, in place of presses on the time picker.
  act(() => useSelectDateTimeStore.setState({ endTime: 15 }));
  fireEvent.press(await screen.findByRole('button', { name: 'Save', disabled: false }));
  // Saving brings the message back with the new end, 15, and the rest of its visit as it was.
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ ...visit, endTime: 15 }));

  await act(async () => navigation.goBack());
  expect(routes()).toEqual([booking]);
  // The booking's hours return to the shared store, 10 to 12 and not the message's 13 to 15.
  await waitFor(() =>
    expect(chosen()).toMatchObject({ selectedDate: '2031-07-08', startTime: 10, endTime: 12 }),
  );
  // The checkout has taken over no day from the message.
  expect(checkoutStore.getState().bookingConfig.selectedDate).toBe('');
});
