/*
 * Covers the security deposit from three sides: the host's panel under a fixed clock, the wording
 * of a settled claim, and the full reservation page as the guest sees it. The panel tests set the
 * time before rendering, since the component reads the clock as it draws. The page test instead
 * plants a claim in the sandbox marketplace and navigates to the stay.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { depositClaimsOf } from '../../../../../../sandbox/booking/deposits';
import { BookingStatus } from '../../../../../../sandbox/data/Booking';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import { ReservationDetails } from '../ReservationDetails';
import { describeDeposit } from './describeDeposit';
import { ReservationDetailsSecurityDeposit } from './ReservationDetailsSecurityDeposit';

/**
 * Amounts are in cents, so 15000 is 150.00. The status is left to each test.
 */
const deposit = { amount_minor: 15000, refunded_amount_minor: null, claim_amount_minor: null };
/**
 * The stay ends on June 4 at 23:00 UTC, which is 19:00 in New York. `changes` is spread last and
 * can replace any of these fields.
 */
const draw = (
  status: 'open' | 'under_review' = 'open',
  changes?: Partial<ComponentProps<typeof ReservationDetailsSecurityDeposit>['reservation']>,
) =>
  render(
    <ReservationDetailsSecurityDeposit
      reservation={{
        id: '41',
        end_datetime_utc: '2031-06-04 23:00:00',
        poolPrivate: { id: '7', country_code: 'US', time_zone: 'America/New_York' },
        security_deposit: { ...deposit, status },
        ...changes,
      }}
    />,
  );

// Puts the real clock back, so the frozen time of one test does not reach the next.
afterEach(() => jest.useRealTimers());

test('a deposit can be claimed from the end of the stay for a day, by the clock of the listing', () => {
  const track = watchEvents();
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  // Every call renders anew and leaves its result on `screen`. The one call expected to be true
  // therefore comes last, and the checks after it read that render.
  const canClaim = (now: string, status?: 'under_review') => {
    jest.useFakeTimers({ now: new Date(now) });
    draw(status);
    return screen.queryByRole('button', { name: 'File a claim' }) !== null;
  };
  // One second before the end of the stay, then one second after the day has run out.
  expect(canClaim('2031-06-04T22:59:59Z')).toBe(false);
  expect(canClaim('2031-06-05T23:00:01Z')).toBe(false);
  // The time is right here, but a deposit under review is no longer open.
  expect(canClaim('2031-06-05T12:00:00Z', 'under_review')).toBe(false);
  // Exactly 24 hours after the end: the last moment still counts. It reads as 07:00 PM because New
  // York is four hours behind UTC in June.
  expect(canClaim('2031-06-05T23:00:00Z')).toBe(true);
  expect(screen.getByText(/You have until Jun 05, 07:00 PM.* to submit a claim/)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'File a claim' }));
  // The event carries the listing's id as a number, while the route below takes it as text.
  expect(track).toHaveBeenCalledWith('hostPressedFileSDClaim', { bookingId: '41', listingId: 7 });
  expect(navigate).toHaveBeenCalledWith('SecurityDepositClaim', { listingId: '7', reservationId: '41' });
});

test('after a refund of the last hours, a deposit can still be claimed for a day from when the guest left', () => {
  // Counts two things together: 2 means the button and the deadline, 1 the button alone, 0
  // neither. `end` is the end before the change, and the stay itself now ends at 20:00.
  const show = (now: string, madeAt: string, end: string | null = '2031-06-04T23:00:00Z') => {
    jest.useFakeTimers({ now: new Date(now) });
    const last_change_request = { created_at: madeAt, end_datetime: end };
    draw('open', { end_datetime_utc: '2031-06-04 20:00:00', last_change_request });
    return screen.queryAllByText(/^(File a claim|You have until)/).length;
  };
  const refundedAt = '2031-06-05T01:00:00Z';
  // Made at 01:00, after the former end at 23:00, the change is a refund, and the day runs from
  // 23:00. Counted from the new end, it would have run out at 20:00.
  expect(show('2031-06-05T22:00:00Z', refundedAt)).toBe(2);
  expect(screen.getByText(/You have until Jun 05, 07:00 PM.* to submit a claim/)).toBeOnTheScreen();
  // An earlier refund, of which nothing is known here, may have moved that end, too.
  expect(show('2031-06-05T23:30:00Z', refundedAt)).toBe(1);
  // Without a former end the day runs from 20:00 and is over by 22:00. The change still came after
  // the end, so the button remains without a deadline.
  expect(show('2031-06-05T22:00:00Z', refundedAt, null)).toBe(1);
  // The guest has left earlier.
  expect(show('2031-06-05T22:00:00Z', '2031-06-04T19:00:00Z')).toBe(0);
});

test.each([
  [4550, /withheld 45.5 .* balance has been refunded/],
  [15000, /withheld the whole security deposit of 150$/],
])('a host who has withheld %d cents reads whether any went back', (claim_amount_minor, words) => {
  // The formatter is a plain division, so 4550 reads 45.5 with no currency sign. The second
  // pattern ends in `$` to prove that no word of a refund follows a full withholding.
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
  // The demo data must hold a completed stay of this guest; the error below names that cause if it
  // does not.
  const stay = world.bookings.find(
    ({ guestId, status }) => guestId === demoUser(world, 'guest').id && status === BookingStatus.Completed,
  );
  if (!stay) throw new Error('The demo guest has been nowhere.');
  stay.price.deposit = 15000;
  const claim = { bookingId: stay.id, amount: 4550, reason: 'A stain.', at: stay.end, isSettled: true };
  // Added before the navigation, so the claim is already there when the page asks for the stay.
  depositClaimsOf(world).push(claim);

  await act(async () => navigation.navigate('ReservationDetails', { bookingId: stay.id }));
  // What is left of the deposit: 15000 - 4550 = 10450 cents.
  expect(
    await screen.findByText(/^Your host has withheld \$45.50 .* \$104.50, has been refunded/),
  ).toBeOnTheScreen();
  // The heading of the host's panel, which the guest's page must not show.
  expect(screen.queryByText('Amount held')).toBeNull();
});
