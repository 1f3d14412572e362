import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { depositClaimsOf } from '../../../../../../sandbox/booking/deposits';
import { BookingStatus } from '../../../../../../sandbox/data/Booking';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import { ReservationDetails } from '../ReservationDetails';
import { describeDeposit } from './describeDeposit';
import { ReservationDetailsSecurityDeposit } from './ReservationDetailsSecurityDeposit';

const deposit = { amount_minor: 15000, refunded_amount_minor: null, claim_amount_minor: null };
const draw = (status: 'open' | 'under_review' = 'open') =>
  render(
    <ReservationDetailsSecurityDeposit
      reservation={{
        id: '41',
        end_datetime_utc: '2031-06-04 23:00:00',
        poolPrivate: { id: '7', country_code: 'US', time_zone: 'America/New_York' },
        security_deposit: { ...deposit, status },
      }}
    />,
  );

afterEach(() => jest.useRealTimers());

test('a deposit can be claimed from the end of the stay for a day, by the clock of the listing', () => {
  const track = watchEvents();
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  const canClaim = (now: string, status?: 'under_review') => {
    jest.useFakeTimers({ now: new Date(now) });
    draw(status);
    return screen.queryByRole('button', { name: 'File a claim' }) !== null;
  };
  expect(canClaim('2031-06-04T22:59:59Z')).toBe(false);
  expect(canClaim('2031-06-05T23:00:01Z')).toBe(false);
  expect(canClaim('2031-06-05T12:00:00Z', 'under_review')).toBe(false);
  expect(canClaim('2031-06-05T23:00:00Z')).toBe(true);
  expect(screen.getByText('You have until Jun 05, 07:00 PM to submit a claim')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'File a claim' }));
  expect(track).toHaveBeenCalledWith('hostPressedFileSDClaim', { bookingId: '41', listingId: 7 });
  expect(navigate).toHaveBeenCalledWith('SecurityDepositClaim', { listingId: '7', reservationId: '41' });
});

test.each([
  [4550, /withheld 45.5 .* balance has been refunded/],
  [15000, /withheld the whole security deposit of 150$/],
])('a host who has withheld %d cents reads whether any went back', (claim_amount_minor, words) => {
  const state = describeDeposit(
    { ...deposit, status: 'resolved', claim_amount_minor },
    (cents) => `${cents / 100}`,
  );
  expect(state?.description).toMatch(words);
});

test('on the page of the stay, its guest reads what was withheld', async () => {
  const Stack = createNativeStackNavigator<RootStackParamList>();
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="Dips">{() => null}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={ReservationDetails} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  const { world } = marketplace;
  const stay = world.bookings.find(
    ({ guestId, status }) => guestId === demoUser(world, 'guest').id && status === BookingStatus.Completed,
  );
  if (!stay) throw new Error('The demo guest has been nowhere.');
  stay.price.deposit = 15000;
  const claim = { bookingId: stay.id, amount: 4550, reason: 'A stain.', at: stay.end, isSettled: true };
  depositClaimsOf(world).push(claim);

  await act(async () => navigation.navigate('ReservationDetails', { bookingId: stay.id }));
  expect(
    await screen.findByText(/^Your host has withheld \$45.50 .* \$104.50, has been refunded/),
  ).toBeOnTheScreen();
  expect(screen.queryByText('Amount held')).toBeNull();
});
