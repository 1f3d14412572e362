/*
 * Drives `usePaidChange` through a rendered stay in a sandbox marketplace, by card and by wallet,
 * and checks that a change is accepted, refused or taken back without being paid twice. Tests draw
 * a stay, press through `pay`, then read the screen, the calls of `onChanged`, the recorded
 * requests or the booking and its movements. Answers, faults, the simulated wallet and rival
 * requests are set up before the press. Timers are fake, so what waits on a timeout only goes on
 * while `pay` moves the clock.
 */
import { renderStay } from '@testing/renderStay';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useUserStore } from '@/core/stores/userStore';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { simulator } from '@/platform/simulator';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { usePaidChange } from './usePaidChange';

const onChanged = jest.fn();
type Props = { reservation: ReservationForCard; inWallet?: boolean; isPriced?: boolean; news?: string };

/** Three more adults. */
function Change({ reservation, inWallet, isPriced = true, news }: Props) {
  // Not the one that paid for the booking.
  const card = useUserStore((state) => state.paymentMethods[1]);
  // The wish names a total and not "three more": a booking of 2 adults asks for 5, however often
  // it is sent. The fixed difference of 40 is above zero, which a priced change needs for the
  // wallet's button to show.
  const { submit, renderWalletButton } = usePaidChange({
    reservation,
    paymentMethod: inWallet ? GOOGLE_PAY_SOURCE : card,
    difference: 40,
    isPriced,
    findPriceNews: async () => news,
    input: { adult_guests: reservation.adult_guests + 3 },
    onChanged,
  });
  // The hook gives null for a card, and also once this wish has been accepted, so the plain text
  // is then what calls `submit`.
  return renderWalletButton() ?? <Text onPress={submit}>Pay</Text>;
}

/**
 * A given answer is laid over null defaults, so a case names only the fields it is about. Without
 * one, nothing is overridden and the sandbox changes its own booking, which tests of adults and
 * movements rely on.
 */
const draw = (props: Omit<Props, 'reservation'>, answer?: object) => {
  stripeStore.getState().setStripeKey('pk_us');
  return renderStay((reservation) => <Change {...props} reservation={reservation} />, {
    answers: answer && {
      editBooking: { message: null, booking: null, payment_client_secret: null, ...answer },
    },
  });
};

/** With an impatient thumb. */
async function pay() {
  // A fresh button takes no touch at first.
  await act(() => jest.advanceTimersByTimeAsync(800));
  const button = screen.queryByText('Pay') ?? screen.getByRole('button', { name: 'Pay with Google Pay' });
  // Both presses come before any time passes, so the second meets a payment that is still under
  // way. Expectations of one call or one charge therefore cover the payment lock too.
  fireEvent.press(button);
  fireEvent.press(button);
  // Ten steps of 50 ms give 500 ms in all. Going in small steps lets promises settle and React
  // render between one timer and the next.
  for (let wait = 0; wait < 10; wait++) await act(() => jest.advanceTimersByTimeAsync(50));
}

const sent = ({ marketplace }: Awaited<ReturnType<typeof renderStay>>, operation: string) =>
  marketplace.requests.filter(({ operationName }) => operationName === operation).length;

beforeEach(() => {
  jest.clearAllMocks();
  onChanged.mockReset();
  // These three stay real, so that work queued through them goes on without the clock being
  // advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

const WAITS = 'WAITING_FOR_GOOGLE_APPLE_PAYMENT';
const DONE = 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL';
const NOT_CHANGED = /could not be changed, and nothing was charged/;

// The last column is either the word "changed" or what the screen must say: a string is matched as
// the whole text, a pattern as part of it. A request to the host counts as changed as well, since
// the server has taken it.
test.each<[string, { status: string; message?: string }, 'changed' | string | RegExp]>([
  ['a change that is done', { status: DONE }, 'changed'],
  ['one that the host is asked for', { status: 'EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL' }, 'changed'],
  ['a refusal', { status: 'EDIT_BOOKING_FAILED', message: 'The pool is taken.' }, 'The pool is taken.'],
  ['a status that nobody knows', { status: 'EDIT_BOOKING_ODD' }, NOT_CHANGED],
  ['a change that waits for a wallet', { status: WAITS, message: 'Pay now.' }, NOT_CHANGED],
])('by card, %s is told as what it is', async (_, answer, expected) => {
  const stay = await draw({}, answer);
  await pay();
  expect(onChanged).toHaveBeenCalledTimes(expected === 'changed' ? 1 : 0);
  // What nobody is going to pay is taken back.
  expect(sent(stay, 'cancelEditReservationRequest')).toBe(answer.status === WAITS ? 1 : 0);
  if (expected !== 'changed') expect(screen.getByText(expected)).toBeOnTheScreen();
});

test('what comes after a paid change can be tried again, and is not paid again', async () => {
  // The first round sends and pays. In the second, the accepted wish still equals the input, so
  // `send` goes straight to `onChanged`: two calls, but one request and one charge.
  const stay = await draw({});
  await pay();
  await pay();
  expect(onChanged).toHaveBeenCalledTimes(2);
  expect(sent(stay, 'sendEditBookingRequest')).toBe(1);
  expect(ledgerOf(stay.marketplace.world)).toMatchObject([{ kind: 'charge', paidWith: 'card_1_mc' }]);
});

test('a change whose answer gets lost is found, and paid once', async () => {
  const stay = await draw({});
  stay.marketplace.faults.lose({ operation: 'sendEditBookingRequest' });
  await pay();
  expect(onChanged).toHaveBeenCalledTimes(1);
  // The adults went from 2 to 5 with a single movement, so the lost answer led neither to a second
  // charge nor to a failure on screen.
  expect([stay.booking.party.adults, stay.movements().length]).toEqual([5, 1]);
});

test('a change is not paid once the host has asked for another one meanwhile', async () => {
  const stay = await draw({});
  const { booking } = stay;
  // Put into the sandbox after the stay was drawn, so the screen still shows the old terms. The
  // latest booking then differs from them without containing this guest's wish, which makes it
  // outdated.
  const request = { id: 1, by: 'host', at: booking.start, needsAnswer: true, isUnpaid: false } as const;
  booking.change = { ...request, paidWith: null, note: 'We close early', hostDiscount: 0, terms: booking };
  await pay();
  expect(screen.getByText(/^Your reservation has changed meanwhile/)).toBeOnTheScreen();
  // The host's request still stands, and no money has moved.
  expect([booking.change.note, stay.movements()]).toEqual(['We close early', []]);
});

test('a change that is accepted counts for nothing while its wallet has not paid', async () => {
  simulator.set({ walletAnswer: 'decline' });
  // The status alone would pass for a finished change, as in the first case by card. The client
  // secret comes with it here, and the declined wallet must keep `onChanged` from being called.
  await draw({ inWallet: true }, { status: DONE, payment_client_secret: 'pi_1_secret_1' });
  await pay();
  expect(screen.getByText('Error using Google Pay')).toBeOnTheScreen();
  expect(onChanged).not.toHaveBeenCalled();
});

test.each([
  ['card', false],
  ['wallet', true],
])('by %s, nothing is paid where the price has become another one', async (_, inWallet) => {
  // By card the news is looked up before anything is sent. By wallet it is looked up once the
  // server has made the unpaid change, which then has to be withdrawn. Both ways must end with no
  // change on the booking.
  const stay = await draw({ inWallet, news: 'It costs more now.' });
  await pay();
  expect(screen.getByText('It costs more now.')).toBeOnTheScreen();
  expect([stay.booking.change, stay.movements(), onChanged.mock.calls]).toEqual([undefined, [], []]);
});

test('nothing goes out before its price is known', async () => {
  // `submit` only sends when the change is priced or was accepted before, and neither is so here.
  const stay = await draw({ isPriced: false });
  await pay();
  expect(sent(stay, 'sendEditBookingRequest')).toBe(0);
});

test.each([
  ['approve', 5, 1],
  ['decline', 2, 0],
  ['cancel', 2, 0],
] as const)(
  'a wallet that says "%s" leaves %i adults on the booking',
  async (walletAnswer, adults, charges) => {
    simulator.set({ walletAnswer });
    const stay = await draw({ inWallet: true });
    await pay();
    // An approved wallet turns 2 adults into 5. Otherwise the 2 stay, and no unpaid request may be
    // left on the booking.
    expect([stay.booking.party.adults, stay.booking.change]).toEqual([adults, undefined]);
    // `charges` serves for both counts, since `onChanged` must be called exactly as often as money
    // is taken.
    expect([stay.movements().length, onChanged.mock.calls.length]).toEqual([charges, charges]);
    if (charges === 0) expect(screen.getByText('Error using Google Pay')).toBeOnTheScreen();
  },
);
