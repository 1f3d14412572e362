/*
 * Opens the real page of a booking in a small stack, where the list beneath it and the screens it
 * leads to are only lines of text. `openReservations` stops the clock and draws the app at the
 * list; a test then picks a booking with `find` and shows it with `open`. `press` and `heading`
 * wait for what the page has yet to load.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { ReservationDetails } from '@/screens/App/reservations/reservation-details/ReservationDetails';
import type { Booking } from '../sandbox/data/Booking';
import { listingById } from '../sandbox/data/lookups';
import { atTestEnd } from './atTestEnd';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';

// The page of a booking, and those to which it leads.

export const NOW = new Date('2031-07-02T19:10:00Z');
/**
 * The ids of the demo guest and the demo host, as `find` takes them.
 */
export const [GUEST, HOST] = [1, 2];

atTestEnd(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Its text tells which route is in front. The lifeguard screen shows the price from its params
 * instead, which proves that they were handed over.
 */
const Named = ({ name }: { name: string }) => <Text>{name}</Text>;

type Opening = Partial<RootRoutes['ReservationDetails']>;

export async function openReservations(options: SandboxOptions) {
  // Set before the app is drawn, so that its timers are fake from the start. The three exceptions
  // stay real, so awaited work can go on without anyone moving the clock.
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="Dips">
      <Stack.Screen name="Dips">{() => <Named name="Your bookings" />}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={ReservationDetails} />
      <Stack.Screen name="CheckInScreen">{() => <Named name="The check-in" />}</Stack.Screen>
      <Stack.Screen name="InitiateRefund">{() => <Named name="The refund" />}</Stack.Screen>
      <Stack.Screen name="LifeguardBookingScreen">
        {({ route }) => <Named name={`For $${route.params.lifeguardAvailabilityData.service?.price}`} />}
      </Stack.Screen>
    </Stack.Navigator>,
    { now: () => NOW, ...options },
  );
  const { world } = app.marketplace;
  return {
    ...app,
    // Goes on from the list, so going back has somewhere to lead.
    open: (bookingId: number, params: Opening = {}) =>
      act(async () => app.navigation.navigate('ReservationDetails', { bookingId, ...params })),
    find(userId: number, fits: (booking: Booking) => boolean) {
      // A booking belongs to its guest and also to the host of its listing, so one search serves
      // both sides.
      const isTheirs = ({ guestId, listingId }: Booking) =>
        guestId === userId || listingById(world, listingId).hostId === userId;
      const found = world.bookings.find((booking) => isTheirs(booking) && fits(booking));
      if (!found) throw new Error('There is no such booking.');
      return found;
    },
  };
}

export const press = async (name: string) => {
  // Waits until the button is enabled, as a press on a disabled one would do nothing.
  const button = await screen.findByRole('button', { name, disabled: false });
  await act(async () => fireEvent.press(button));
};
export const heading = (name: string) => screen.findByRole('heading', { name });
