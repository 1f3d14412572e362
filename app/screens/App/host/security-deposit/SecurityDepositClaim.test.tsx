/*
 * Runs the claim screen against the sandbox's marketplace, from typing to the claim that the
 * server holds. The first test follows a claim that succeeds, in both generations of the look; the
 * second follows incomplete, refused and lost ones. Both start with open(), which prepares a stay
 * with a deposit and puts the booking's screen beneath the form, so that its text shows when the
 * form has been left.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { appStore } from '@/core/stores/appStore';
import { NO_AMOUNT } from '@/domain/listing-pricing/parseAmount';
import { depositClaimsOf } from '../../../../../sandbox/booking/deposits';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { SecurityDepositClaim } from './SecurityDepositClaim';

const NOW = new Date('2031-07-02T19:10:00Z');
const Stack = createNativeStackNavigator<RootStackParamList>();

// The clock is fixed so that the stay counts as just ended. The two microtask queues stay real, so
// work queued on them runs without advancing the timers.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  // The store is shared between tests, so the flag would otherwise carry over to the next one.
  jest.useRealTimers();
  appStore.setState({ onboardingV2: false });
});

/** The demo host has a stay that ended yesterday, for which $1,500 are held. */
async function open() {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="ReservationDetails">{() => <Text>The booking</Text>}</Stack.Screen>
      <Stack.Screen name="SecurityDepositClaim" component={SecurityDepositClaim} />
    </Stack.Navigator>,
    { as: 'host', now: () => NOW },
  );
  // Completed, and ended less than a day before NOW.
  const stay = marketplace.world.bookings.find(
    ({ listingId, status, end }) =>
      listingId === 1 && status === BookingStatus.Completed && end.getTime() > NOW.getTime() - 86_400_000,
  );
  if (!stay) throw new Error('There was no such stay.');
  // In cents, and set before the screen opens, as the screen asks for the deposit when it mounts.
  stay.price.deposit = 150000;
  act(() => navigation.navigate('SecurityDepositClaim', { listingId: 1, reservationId: stay.id }));
  await settleSheets();
  await settleSheets();
  // The claims are the sandbox's own list and not a copy: filed claims turn up in it, and one
  // pushed by a test is seen by the server.
  return { marketplace, stay, claims: depositClaimsOf(marketplace.world) };
}

/**
 * Looked up anew at each use, since switching generation replaces the input.
 */
const amount = () => screen.getByLabelText('Amount to keep');
const type = (text: string) => fireEvent.changeText(amount(), text);
async function submit() {
  fireEvent.press(screen.getByRole('button', { name: 'Submit Claim' }));
  await settleSheets();
  await settleSheets();
}

test.each([false, true])(
  'a host claims what stands in the form (second generation: %s)',
  async (onboardingV2) => {
    const events = watchEvents();
    const { stay, claims } = await open();
    act(() => appStore.setState({ onboardingV2 }));
    // The form is still empty here, so this attempt must end in the message.
    await submit();
    screen.getByText('Please enter the amount and reason for the claim');

    // While somebody types, only what is too much is corrected.
    for (const [typed, shown, isAmount] of [
      ['19.', '19.', true],
      ['1.20', '1.20', true],
      ['1.200', '1.200', false],
      ['1.200,50', '1.200,50', false],
      ['2,000', '$1500', true],
      ['1,200.5', '1,200.5', true],
    ] as const) {
      // Text that can't be read stays as typed and brings up the error, while 2,000 is cut to the
      // 1,500 held.
      type(typed);
      expect(amount()).toHaveProp('value', shown);
      expect(screen.queryAllByText(NO_AMOUNT)).toHaveLength(isAmount ? 0 : 1);
    }
    // Leaving the field tidies the last text of the loop, 1,200.5.
    fireEvent(amount(), 'blur');
    expect(amount()).toHaveProp('value', '$1200.50');
    fireEvent.changeText(screen.getByPlaceholderText('The guest ...'), 'A broken lounger.');
    expect(claims).toEqual([]);
    await submit();
    // The claim is in cents and the event below in the main unit. The exact list of calls also
    // proves that the empty attempt sent no event.
    expect(claims).toMatchObject([{ bookingId: stay.id, amount: 120050, reason: 'A broken lounger.' }]);
    expect(events.mock.calls).toEqual([
      [
        'hostSubmittedSDClaim',
        { bookingId: stay.id, listingId: 1, damagesAmount: 1200.5, rationale: 'A broken lounger.' },
      ],
    ]);
    screen.getByText('The booking');
  },
);

test('a refused claim stays in the form, and one whose answer is lost counts as filed', async () => {
  const { marketplace, stay, claims } = await open();
  // Readable but without a reason, so nothing may be sent; a reason made of a space counts as
  // none.
  type('0.5');
  await submit();
  screen.getByText('Please enter the amount and reason for the claim');
  fireEvent.changeText(screen.getByPlaceholderText('The guest ...'), ' ');
  await submit();
  screen.getByText('Please enter the amount and reason for the claim');
  expect(marketplace.requests.some(({ operationName }) => operationName === 'submitHostClaim')).toBe(false);
  expect([amount().props.value, claims]).toEqual(['0.5', []]);

  fireEvent.changeText(screen.getByPlaceholderText('The guest ...'), 'A stain.');
  // Now the reason is there, and the unreadable amount alone holds the claim back.
  type('1.200,50');
  await submit();
  expect([amount().props.value, claims]).toEqual(['1.200,50', []]);
  type('0.5');

  // On the host's other phone, another amount was claimed.
  claims.push({ bookingId: stay.id, amount: 5000, reason: 'A lamp.', at: NOW, isSettled: false });
  await submit();
  screen.getByText('Error saving security deposit');
  screen.getByText('You have already claimed this deposit.');
  // Takes the other phone's claim away again, so that the next attempt can be filed.
  claims.pop();

  // The claim gets through but its answer doesn't. The screen asks the server, finds its own
  // amount and leaves as after a success.
  marketplace.faults.lose({ operation: 'submitHostClaim' });
  await submit();
  // The 0.5 was raised to the smallest claim of 1, which is 100 cents.
  expect(claims).toMatchObject([{ amount: 100 }]);
  screen.getByText('The booking');
});
