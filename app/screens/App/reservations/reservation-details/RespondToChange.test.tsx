import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { Booking } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { ReservationDetails } from './ReservationDetails';

const HOST = 2;
const Stack = createNativeStackNavigator<RootStackParamList>();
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
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Dips">{() => null}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={ReservationDetails} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world, faults } = marketplace;
  const booking = world.bookings.find(
    ({ change, listingId }) => change?.by === 'guest' && listingById(world, listingId).hostId === HOST,
  );
  if (!booking) throw new Error('No guest asks for a change.');
  await act(async () => navigation.navigate('ReservationDetails', { bookingId: booking.id, afterChange }));
  const accept = await screen.findByRole('button', { name: 'Accept changes' });
  prepare(faults, booking);
  await act(async () => fireEvent.press(accept));

  if (told) expect(await screen.findByRole('alert')).toHaveTextContent(told);
  else await waitFor(() => expect(afterChange).toHaveBeenCalledTimes(1));
  expect([afterChange.mock.calls.length, !!screen.queryByRole('alert')]).toEqual(
    told ? [0, true] : [1, false],
  );
});
