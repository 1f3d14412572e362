/*
 * Runs the confirmation screen inside a small navigator and follows each way out of it to the
 * bookings. `confirm` renders the app, builds a booking from the marketplace's data, freezes the
 * clock and only then opens the screen; the helpers it returns move that clock on. The tests vary
 * the booking, the notification permission and the failures of the marketplace, then look at the
 * texts, the recorded device calls and the final routes.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import type { CheckoutPass } from '@/domain/bookings/checkoutRecords';
import { basicListingInfo } from '@/domain/listing-detail/basicListingInfo';
import { toListingRecord } from '@/domain/listing-detail/ListingRecord';
import { peekPendingPromotionBookingId } from '@/domain/referrals/promotionUnlockedSheet';
import { referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';
import { pressBackButton } from '@/platform/backButton';
import { simulator } from '@/platform/simulator';
import { canBeJoined } from '../../../../../sandbox/booking-invites/bookingInvites';
import { demoUser } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { BookingConfirmationScreen } from './BookingConfirmationScreen';

// Its many scraps, drawn frame by frame, would take most of the test's time. The journeys show them.
jest.mock('@/components/motion/Confetti', () => ({ Confetti: () => null }));

/**
 * There is no ReservationRulesScreen in this stack, so an instant booking gets through to "Dips"
 * only for a guest who counts as having booked before.
 */
const Stack = createNativeStackNavigator<RootStackParamList>();
const NOW = new Date('2027-06-21T19:10:00Z');

afterEach(() => jest.useRealTimers());

/** On top of the listing, as the checkout leaves it. */
async function confirm(
  changes: Partial<ConfirmedBooking> = {},
  prepare: (marketplace: Marketplace) => void = () => {},
) {
  const app = await renderWithApp(
    <Stack.Navigator initialRouteName="PoolDetailsLong">
      <Stack.Screen name="PoolDetailsLong">{() => <Text>The listing</Text>}</Stack.Screen>
      <Stack.Screen name="BookingConfirmationScreen" component={BookingConfirmationScreen} />
      <Stack.Screen name="Dips">{() => <Text>Bookings</Text>}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'guest', now: NOW },
  );
  const { world } = app.marketplace;
  const guestId = demoUser(world, 'guest').id;
  // Without a stay that others can join, the id falls back to 0.
  const stay = world.bookings.find((each) => each.guestId === guestId && canBeJoined(each, NOW));
  const id = stay?.id ?? 0;
  const { data } = await app.client.query({ query: basicListingInfo, variables: { id: 1, listingId: '1' } });
  // The start of 0 is midnight on purpose: it must not be taken for a missing time.
  const booking = {
    id,
    listing: toListingRecord(data),
    selectedDate: '2027-07-03',
    startTime: 0,
    endTime: 1.5,
    adultGuests: 4,
    isInstant: true,
    ...changes,
  } as ConfirmedBooking;

  // Faults are set after the listing has been fetched and before the screen opens, so they hit
  // only what follows.
  prepare(app.marketplace);
  // The clock is faked only now, so rendering and the query above run in real time. The two
  // exceptions keep work queued through them running while the clock stands still.
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] });
  await act(async () => app.navigation.navigate('BookingConfirmationScreen', { booking }));
  // Stepping inside `act` lets state changes set off by timers and promises settle before the next
  // check.
  const pass = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));
  // Moves on by 1500 + 4500 + 500 = 6500 ms, in steps, so that what one step sets off can start
  // its own timers before the next.
  async function celebrate() {
    // Whether the picture comes or not.
    await pass(1500);
    await pass(4500);
    await pass();
  }
  // The confirmation must be gone from the routes, not lie under the bookings, or back would
  // return to it.
  const expectBookings = () =>
    waitFor(() =>
      expect(app.navigation.getState()?.routes).toMatchObject([
        { name: 'PoolDetailsLong' },
        { name: 'Dips', params: { successfulBookingId: String(id) } },
      ]),
    );
  return { ...app, id, pass, celebrate, expectBookings };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a booking is celebrated, the others are invited, and one question leads on to the bookings', async () => {
  // Until now they had never booked.
  referralMilestonesStore.setState({ locked: true, milestonesLoaded: true });
  const { id, pass, celebrate, expectBookings, marketplace } = await confirm();
  expect(screen.getByRole('heading', { name: 'The pool is officially yours!' })).toBeTruthy();
  expect(screen.getByText('Saturday, July 3 • 12:00 AM to 1:30 AM')).toBeTruthy();
  // The invitation is offered only after the celebration.
  expect(screen.queryByRole('button', { name: 'Invite Friends' })).toBeNull();

  await celebrate();
  press('Invite Friends');
  await settleSheets();
  press('Send a text');
  await settleSheets();
  // The message carries the same day and hours as the card, followed by a link on its own
  // paragraph.
  expect(simulator.calls('share', 'textMessage')).toMatchObject([
    {
      details: {
        message: expect.stringMatching(/ on Saturday, July 3rd from 12:00 AM to 1:30 AM! .+\n\nhttp/),
      },
    },
  ]);

  press('Done');
  await pass();
  // Both go wrong at once: saving the settings fails a single time, and the device refuses the
  // permission.
  marketplace.faults.fail({ operation: 'updateNotificationSettings', times: 1 });
  simulator.set({ pushPermissionAnswer: 'denied' });
  press('Turn on notifications');
  await pass();
  // Nothing came of it, but nobody is stuck.
  expect(screen.getByRole('button', { name: 'Turn on notifications' })).toBeEnabled();
  // Closing the question is what opens the bookings, so a refusal must lead there as well.
  press("Don't enable notifications");
  await expectBookings();
  const guestId = demoUser(marketplace.world, 'guest').id;
  // With the milestones still locked, the id of this booking is kept for the guest.
  expect(await peekPendingPromotionBookingId(guestId)).toBe(String(id));
});

test('back leads to the bookings too, without a question to somebody who gets notifications', async () => {
  simulator.set({ pushPermission: 'authorized' });
  const { pass, expectBookings } = await confirm();
  // `void` keeps the callback from returning a value to `act`, which would treat a promise
  // differently.
  act(() => void pressBackButton());
  await pass();
  await expectBookings();
  // As no notification question was shown, the one place for a question goes to the review.
  expect(simulator.calls('storeReview')).toHaveLength(1);
});

test.each([
  ['fails', ({ faults }: Marketplace) => faults.fail({ operation: 'pbiReservationValues' })],
  ['never comes', ({ faults }: Marketplace) => faults.stall({ operation: 'pbiReservationValues' })],
])('an invitation that %s leads straight to the bookings', async (_how, spoil) => {
  // The permission is there already, so no question can hold up the way to the bookings.
  simulator.set({ pushPermission: 'authorized' });
  const { celebrate, pass, expectBookings } = await confirm({}, spoil);
  await celebrate();
  // A stalled request never answers, so only the passing of time can end the wait.
  await pass(3000);
  await expectBookings();
});

test('a guest on their own has nobody to invite, and hears what their pass saved', async () => {
  simulator.set({ pushPermission: 'authorized' });
  const pass = { name: 'Weekday Pass' } as CheckoutPass['pass'];
  const { celebrate, expectBookings, marketplace } = await confirm({
    adultGuests: 1,
    guestPass: { pass } as CheckoutPass,
    savedAmount: 12,
  });
  await celebrate();
  expect(screen.getByText('Weekday Pass')).toBeTruthy();
  expect(screen.getByText('You saved $12.00')).toBeTruthy();
  // It is not enough that no invitation shows: its values must not even be requested.
  expect(marketplace.requests.map((request) => request.operationName)).not.toContain('pbiReservationValues');
  press('See your booking');
  await expectBookings();
});

test('a request is no booking yet: the host has time to answer, and nothing is charged before', async () => {
  // The space is in Los Angeles, and its own clock counts.
  simulator.set({ pushPermission: 'authorized', timeZone: 'America/New_York' });
  // 19:10 UTC is 12:10 PM in Los Angeles, and 24 hours later is still long before the visit on
  // July 3. New York's clock would say 3:10 PM.
  const { celebrate, expectBookings } = await confirm({ isInstant: false, expirationLimit: 24 });
  await celebrate();
  expect(screen.getByRole('heading', { name: 'Request sent' })).toBeTruthy();
  expect(screen.queryByText(/officially yours/)).toBeNull();
  expect(screen.getByText(/Your host can answer until 12:10 PM on Tuesday, June 22/)).toBeTruthy();
  expect(screen.getByText('Nothing is charged before your host says yes.')).toBeTruthy();
  press('See your request');
  await expectBookings();
  // A request is not yet a reason to ask for a review.
  expect(simulator.calls('storeReview')).toHaveLength(0);
});
