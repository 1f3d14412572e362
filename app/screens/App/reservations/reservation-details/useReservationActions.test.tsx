/*
 * Runs the reservation page and the edit flow against a sandbox marketplace and checks where
 * navigation ends up. Each test calls start, picks a booking out of its world and opens the page
 * on it. The first pair of cases declines a host's change as the guest; the second checks which
 * step a host's edit begins with.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { EditBookingNavigator } from '@/screens/App/edit-booking/EditBookingNavigator';
import { specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { ReservationDetails } from './ReservationDetails';

const GUEST = 1;
const HOST = 2;
const Stack = createNativeStackNavigator<RootStackParamList>();

// The three left real let promises settle without the clock being moved on.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * Moves the clock on by 800 ms first, then waits until the button is there and enabled, so a press
 * cannot land on one that is still disabled.
 */
async function press(name: string) {
  await act(() => jest.advanceTimersByTimeAsync(800));
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }));
  await settleSheets();
}

async function start(as: 'guest' | 'host') {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Dips">{() => <Text>Your bookings</Text>}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={ReservationDetails} />
      <Stack.Screen name="EditBookingScreen" component={EditBookingNavigator} />
    </Stack.Navigator>,
    { as },
  );
  return {
    world: marketplace.world,
    navigation,
    // The default stands in when a search found no booking: changed?.id is then undefined, and the
    // page opens with 0.
    openPage: (bookingId = 0) => act(async () => navigation.navigate('ReservationDetails', { bookingId })),
  };
}

test.each([
  ['its own reservation, once it is read', false],
  ['whatever a link has opened meanwhile', true],
])('the last word on a change leads to %s', async (_, followsLink) => {
  const { world, navigation, openPage } = await start('guest');
  const own = world.bookings.filter(({ guestId }) => guestId === GUEST);
  // Only a change proposed by the host gives the guest something to decline.
  const changed = own.find(({ change }) => change?.by === 'host');
  const other = own.find((booking) => booking !== changed);
  await openPage(changed?.id);
  await press('Make changes');
  await press('Decline changes');
  expect(screen.getByRole('heading', { name: 'Changes declined' })).toBeOnTheScreen();
  if (followsLink) {
    await act(async () => navigation.navigate('Dips'));
    await openPage(other?.id);
    await settleSheets();
  } else await press('Okay');

  // toMatchObject also compares the length of an array, so this fails if the edit flow is still on
  // the stack.
  expect(navigation.getRootState()?.routes).toMatchObject([
    { name: 'Dips' },
    { name: 'ReservationDetails', params: { bookingId: (followsLink ? other : changed)?.id } },
  ]);
});

test.each([
  ['booked', 'EditSpecialOfferScreen'],
  ['declined', 'EditBookingScreen'],
] as const)('a host changes a booking whose special offer is %s in: %s', async (state, firstStep) => {
  const { world, navigation, openPage } = await start('host');
  // A change already waiting would send the flow to its review screen instead of its first step,
  // hence !change.
  const booking = world.bookings.find(
    ({ guestId, listingId, status, start, change }) =>
      guestId === GUEST &&
      listingById(world, listingId).hostId === HOST &&
      status === BookingStatus.Confirmed &&
      start > new Date() &&
      !change,
  );
  const offer = { id: 1, bookingId: booking?.id ?? 0, price: 2000, note: null, createdAt: new Date() };
  specialOffersOf(world).push({ ...offer, amenityIds: [], state });
  await openPage(booking?.id);
  await press('Make changes');
  // This is the innermost focused route: EditSpecialOfferScreen is not on the stack above, so it
  // can only come from inside the edit flow.
  expect(navigation.getCurrentRoute()?.name).toBe(firstStep);
});
