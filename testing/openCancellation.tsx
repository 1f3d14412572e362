/*
 * Draws the guest's cancel flow over one real booking of the sandbox and opens its sheet.
 * `openSheet` renders the app, bends the booking and its surroundings to the wanted case, and only
 * then has the page fetch the reservation, since the flow is drawn from that answer. The flow's
 * callbacks leave their names in `calls`, which every opening empties, and `sheet` is the handle
 * through which it is presented. `press`, `pick` and `choose` then walk through the steps,
 * settling the sheets after a button. Fake timers must be running.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useEffect, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { GuestCancelFlow, type GuestCancelFlowProps } from '@/screens/App/cancellation/guest/GuestCancelFlow';
import { GuestRefund } from '@/screens/App/refunds/choice/GuestRefund';
import { enterFor } from '../sandbox/booking/enterFor';
import { type Booking, BookingStatus } from '../sandbox/data/Booking';
import { ListingStatus } from '../sandbox/data/Listing';
import { demoUser, listingById } from '../sandbox/data/lookups';
import { HOUR } from '../sandbox/data/time';
import { startTrial } from '../sandbox/passes/trialPass';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';
import { settleSheets } from './settleSheets';

export const NOW = new Date('2031-07-02T19:10:00Z');
/** Its host has not answered yet. */
export const request = { status: BookingStatus.Pending, createdAt: NOW, confirmedAt: undefined };
/** Its host has agreed, and nobody has paid. */
export const approved = { ...request, status: BookingStatus.Approved };

const Stack = createNativeStackNavigator<RootStackParamList>();
export const calls: string[] = [];
export const sheet = createRef<SheetHandle>();

export type Opening = Omit<Partial<GuestCancelFlowProps>, 'reservation'> & {
  /** How long it still is to the start. */
  hoursAhead?: number;
  /**
   * Written over the booking after its times, so it can replace even `start` and `end`.
   */
  change?: Partial<Booking>;
  /**
   * Merged into the booking's price, whose other amounts stay as they were. A `price` within
   * `change` would replace the whole object.
   */
  price?: Partial<Booking['price']>;
  answers?: SandboxOptions['answers'];
  isUnlisted?: boolean;
  /** The server doesn't name how the booking was paid. */
  isTacit?: boolean;
  /** A pass began with the booking. */
  hasTrial?: boolean;
  isMember?: boolean;
};

/**
 * A way into the mounted page from outside React: the page puts its `load` here, and `openSheet`
 * calls it.
 */
const page: { load?: (bookingId: number) => Promise<unknown> } = {};

function ReservationPage({ isTacit, ...props }: Opening) {
  const client = useApolloClient();
  const [reservation, setReservation] = useState<Reservation>();

  // Fetches the reservation anew and draws it. When nothing comes back, the page keeps what it
  // had. For `isTacit` the payment breakdown is emptied after the fetch, so a refresh can't bring
  // it back.
  async function load(bookingId: number) {
    const told = await fetchReservation(client, bookingId);
    const latest = told && isTacit ? { ...told, paymentBreakdown: [] } : told;
    if (latest) setReservation(latest);
    return latest;
  }
  // Has no dependency list, so after each render `page.load` is the function with the current
  // client and props.
  useEffect(() => {
    page.load = load;
  });

  // Before the first load there is no flow and so no sheet to present, which is why `openSheet`
  // loads first.
  if (!reservation) return null;
  const refresh = () => load(Number(reservation.id));
  return (
    <GuestCancelFlow
      sheetRef={sheet}
      reservation={reservation}
      onReschedule={() => calls.push('reschedule')}
      onContactHost={() => calls.push('contact')}
      refresh={refresh}
      onCancelled={() => {
        calls.push('cancelled');
        void refresh();
      }}
      {...props}
    />
  );
}

/**
 * Lets the sheets come to rest, then moves the fake clock by 200 ms so that the next press counts.
 */
export const settle = async () => {
  await settleSheets();
  // The button takes no second tap at first.
  await act(() => jest.advanceTimersByTimeAsync(200));
};

/** Over the demo guest's booking of $236.50, of which $21.50 are the service fee. Free until a day before. */
export async function openSheet(opening: Opening = {}) {
  const { hoursAhead = 200, change, price, answers, isUnlisted, hasTrial, isMember, ...props } = opening;
  // Emptied in place, because tests import this very array.
  calls.length = 0;
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="ReservationDetails">{() => <ReservationPage {...props} />}</Stack.Screen>
      <Stack.Screen name="GuestRefund" component={GuestRefund} />
    </Stack.Navigator>,
    { as: 'guest', now: () => new Date(), answers, isTerse: isUnlisted },
  );
  if (isMember) act(() => userStore.getState().updateUser({ premium_state: 'ACTIVE' }));
  const { world, requests } = app.marketplace;
  // Prices are in cents: $236.50 is 23650. The owner and the total together pick the booking, so
  // both must stay as they are in the demo data.
  const booking = world.bookings.find(({ price, guestId }) => guestId === 1 && price.total === 23650);
  if (!booking) throw new Error('The demo guest has no such booking.');
  const start = new Date(Date.now() + hoursAhead * HOUR);
  // With the default of 200 hours the booking starts 200 hours from the current clock and ends two
  // hours later.
  Object.assign(booking, { start, end: new Date(start.getTime() + 2 * HOUR) }, change);
  Object.assign(booking.price, price);
  if (isUnlisted) listingById(world, booking.listingId).status = ListingStatus.Rejected;
  const [hostPass] = world.passes;
  if (hasTrial && hostPass) startTrial(world, hostPass, booking);
  // Services given in `change` are only written onto the booking, so their charges are entered
  // here. The `lifeguard` below becomes a service charge of 7000 on "card_1_visa".
  for (const { price: amount, cardId: paidWith } of booking.services ?? [])
    enterFor(world, booking, { kind: 'charge', purpose: 'service', amount, paidWith, at: NOW });
  // Comes after all changes to the world, since the page draws what it is told at this moment.
  await act(async () => page.load?.(booking.id));
  act(() => sheet.current?.present());
  await settle();

  return {
    ...app,
    booking,
    guest: demoUser(world, 'guest'),
    // Reads the requests when called, so it also holds cancellations sent after the opening.
    sent: () =>
      requests
        .filter(({ operationName }) => operationName === 'cancelReservation')
        .map(({ variables }) => (variables as { data: object }).data),
  };
}

export async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}
export async function pick(name: RegExp | string) {
  fireEvent.press(screen.getByRole('radio', { name }));
  await press('Next');
}

export const REASON = "This day didn't work out";

export const lifeguard = {
  id: 1,
  kind: 'lifeguard',
  providerId: 1,
  providerName: 'Ana',
  price: 7000,
  cardId: 'card_1_visa',
} as const;
export const pass = { guestPassId: 1, passHours: 2 };

/** Goes on to the ways to have the money back, and takes this one where there is a choice. */
export const choose = (refund: RegExp) => async () => {
  // The reason comes first, then the option to continue. The radio for the refund is looked up
  // without failing, as there may be no choice. The last press is left to the test.
  await pick(REASON);
  await pick(/^Continue/);
  const method = screen.queryByRole('radio', { name: refund });
  if (method) fireEvent.press(method);
};
