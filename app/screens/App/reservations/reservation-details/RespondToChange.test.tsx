import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { Booking } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { HOUR, shifted } from '../../../../../sandbox/data/time';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { ReservationDetails } from './ReservationDetails';

const [GUEST, HOST] = [1, 2];
const Stack = createNativeStackNavigator<RootStackParamList>();

/** The demo user has bookings whose other side asks for a change. */
async function start(as: 'guest' | 'host') {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Dips">{() => null}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={ReservationDetails} />
    </Stack.Navigator>,
    { as },
  );
  const { world, faults } = marketplace;
  const booking = world.bookings.find(({ change, guestId, listingId }) =>
    as === 'host'
      ? change?.by === 'guest' && listingById(world, listingId).hostId === HOST
      : change?.by === 'host' && guestId === GUEST,
  );
  if (!booking?.change) throw new Error('Nobody asks for a change.');
  const { id: bookingId, change } = booking;
  return {
    faults,
    booking,
    change,
    open: (afterChange?: () => void) =>
      act(async () => navigation.navigate('ReservationDetails', { bookingId, afterChange })),
  };
}
const operation = 'approveEditReservation';

type Row = [
  what: string,
  prepare: (faults: Marketplace['faults'], booking: Booking) => void,
  told: RegExp | undefined,
];

test.each<Row>([
  ['is found where its answer got lost', (faults) => faults.lose({ operation }), undefined],
  [
    'does not count where it got lost, and the guest has taken the change back',
    (faults, booking) => {
      faults.cut({ operation });
      delete booking.change;
    },
    /^The changes were not accepted/,
  ],
  [
    'does not count where it got lost, and the change is still open',
    (faults) => faults.cut({ operation }),
    /cannot tell whether that worked/,
  ],
  [
    'may have gone through where nobody can tell',
    (faults) => {
      faults.lose({ operation });
      faults.fail({ operation: 'bookingEditInfo' });
    },
    /cannot tell whether that worked/,
  ],
])('a host’s yes to a change %s', async (_, prepare, told) => {
  const afterChange = jest.fn();
  const { faults, booking, open } = await start('host');
  await open(afterChange);
  const accept = await screen.findByRole('button', { name: 'Accept changes' });
  prepare(faults, booking);
  await act(async () => fireEvent.press(accept));

  if (told) expect(await screen.findByRole('alert')).toHaveTextContent(told);
  else await waitFor(() => expect(afterChange).toHaveBeenCalledTimes(1));
  expect([afterChange.mock.calls.length, !!screen.queryByRole('alert')]).toEqual(
    told ? [0, true] : [1, false],
  );
});

test.each([
  ['a guest with the lifeguard, who stays', 'guest', 'lifeguard', 0, '$202'],
  ['a guest without the lifeguard, who cannot come at another time', 'guest', 'lifeguard', HOUR, '$132'],
  ['a host without what the monitor costs', 'host', 'monitor', 0, '$44'],
] as const)('a change names the new sum for %s', async (_, as, kind, delay, sum) => {
  const { booking, change, open } = await start(as);
  booking.services = [{ id: 1, kind, providerId: 1, providerName: 'Marina Reyes', price: 7000 }];
  change.terms = {
    ...change.terms,
    start: shifted(booking.start, delay),
    end: shifted(booking.end, delay),
    price: { ...booking.price, total: 13200, hostEarnings: 11400 },
  };
  await open();
  expect(await screen.findByText(sum)).toBeOnTheScreen();
});
