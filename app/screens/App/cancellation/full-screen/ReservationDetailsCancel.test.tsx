/*
 * Drives a guest's cancellation through the app's screens against a sandbox marketplace, with a
 * faked clock. `start` renders the booking page, picks and adjusts a sandbox booking and opens the
 * cancel steps over it; giveReason and press then act as the guest. The heard list mixes
 * afterChange with the confirming event, so a test can check what was told and in which order. The
 * cases cover the possible endings, a refusal, bookings that change while the guest reads or while
 * the request is under way, and the words for passes and memberships.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LagunexSvg } from '@/components';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { ReservationDetails } from '@/screens/App/reservations/reservation-details/ReservationDetails';
import { cancelBooking, confirmBooking } from '../../../../../sandbox/booking/moveBooking';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import type { World } from '../../../../../sandbox/data/World';
import { startTrial } from '../../../../../sandbox/passes/trialPass';
import { ReservationDetailsCancel } from './ReservationDetailsCancel';

/**
 * The bounds in isLater and isSoon are set against this moment, so moving it means moving them
 * too.
 */
const NOW = new Date('2031-07-02T19:10:00Z');

// The three functions left real keep queued callbacks running without a test having to advance the
// clock.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();

/**
 * `fits` picks the booking and `prepare` alters it in the sandbox before it is loaded, whereas
 * isMember changes just the loaded copy that the steps receive.
 */
type Setup = {
  fits(booking: Booking): boolean;
  prepare?(booking: Booking, world: World): void;
  isMember?: boolean;
};

/** On the page of one of the guest's bookings, about to cancel it. `heard` tells what happened, in its order. */
async function start({ fits, prepare, isMember }: Setup, options: SandboxOptions = {}) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="ReservationDetails">
      <Stack.Screen
        name="ReservationDetails"
        component={ReservationDetails}
        initialParams={{ bookingId: 0 }}
      />
      <Stack.Screen name="ReservationDetailsCancel" component={ReservationDetailsCancel} />
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW, ...options },
  );
  const { world } = app.marketplace;
  // This is the sandbox's own object. The tests change it and read its status later, which shows
  // what became of the booking on the server's side.
  const booking = world.bookings.find((each) => each.guestId === 1 && each.start > NOW && fits(each));
  if (!booking) throw new Error('There is no such booking.');
  prepare?.(booking, world);
  // Loaded after prepare, so that the steps receive the booking as adjusted.
  const bookingData = await fetchReservation(app.client, booking.id);
  if (!bookingData) throw new Error('The booking did not load.');

  const heard: unknown[] = [];
  // Events of other names are dropped; otherwise those for the chosen reason would get into the
  // exact comparisons of heard.
  watchEvents().mockImplementation((name, payload) => {
    if (name === 'guestPressedToConfirmCancellation') heard.push(payload);
  });
  // The page was rendered with id 0, because the booking is known only once the world exists. It
  // has to lie under the steps, since finish leads back to it.
  await act(async () => app.navigation.navigate('ReservationDetails', { bookingId: booking.id }));
  await act(async () =>
    app.navigation.navigate('ReservationDetailsCancel', {
      bookingData: isMember ? { ...bookingData, premium_id: '1' } : bookingData,
      isRequestInstead: booking.status === BookingStatus.Pending,
      afterChange: () => heard.push('afterChange'),
    }),
  );
  return { ...app, booking, heard };
}

/**
 * Waits for an enabled button, so a press can't land on one that is still disabled. The async act
 * lets the updates that follow settle.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name, disabled: false });
  await act(async () => fireEvent.press(button));
};
async function giveReason(name: string) {
  const reason = await screen.findByRole('radio', { name });
  await act(async () => fireEvent.press(reason));
  await press('Next');
}

/**
 * More than 52 hours 50 minutes ahead: from 19:10 on 2 July to midnight UTC on 5 July. The tests
 * count on this being in time for a refund.
 */
const isLater = ({ status, start }: Booking) =>
  status === BookingStatus.Confirmed && start > new Date('2031-07-05');
/**
 * Less than 16 hours 50 minutes ahead, which the tests count on as too late. `start` itself rules
 * out bookings that have begun.
 */
const isSoon = ({ status, start }: Booking) =>
  status === BookingStatus.Confirmed && start < new Date('2031-07-03T12:00Z');

/**
 * A pass and a total of 0 put the booking on the path of a covered visit, so even one that isSoon
 * picks ends at "Confirm cancellation".
 */
const coverWithPass = (booking: Booking) => {
  booking.guestPassId = 1;
  booking.price = { ...booking.price, total: 0 };
};

/**
 * A row holds its name, its setup, the buttons to press after the reason, and what must be heard,
 * in order. Where Confirm ends the flow, afterChange comes first, because it tracks from inside
 * finish. The late booking has the event first, because CancelRequest tracks before it cancels.
 */
const endings: [string, Setup, string[], unknown[]][] = [
  [
    'a request costs nothing',
    { fits: ({ status }) => status === BookingStatus.Pending },
    ['Confirm cancellation'],
    ['afterChange', { isWithinPolicy: true, refundAmount: 0 }],
  ],
  [
    'an approved booking that nobody has paid for costs nothing',
    { fits: ({ status }) => status === BookingStatus.Approved },
    ['Confirm cancellation'],
    ['afterChange', { isWithinPolicy: true, refundAmount: 0 }],
  ],
  [
    'a visit that a pass pays for is always in time',
    { fits: isSoon, prepare: coverWithPass },
    ['Cancel reservation', 'Confirm cancellation'],
    ['afterChange', { isWithinPolicy: true, refundAmount: 0 }],
  ],
  [
    'too late, it is off at once',
    { fits: isSoon },
    ['Cancel reservation'],
    [{ isWithinPolicy: false, refundAmount: 0 }, 'afterChange'],
  ],
  [
    'what was paid with Klarna goes back through it',
    {
      fits: isLater,
      prepare(booking) {
        booking.cardId = 'klarna';
        // Prices are in cents, so 8000 is the 80 that the event must report.
        booking.price = { ...booking.price, total: 8000 };
      },
    },
    ['Cancel reservation', 'Confirm cancellation'],
    ['afterChange', { isWithinPolicy: true, refundAmount: 80 }],
  ],
];

test.each(endings)('%s', async (_case, setup, steps, told) => {
  const { booking, heard } = await start(setup);
  await giveReason('Bad weather');
  for (const step of steps) await press(step);

  await screen.findByRole('heading', { name: 'This booking was cancelled' });
  expect(booking).toMatchObject({ status: BookingStatus.Cancelled, cancellation: { reason: 'Bad weather' } });
  // Strings must match exactly, objects in part: a payload may hold more than the row names, but
  // the number and order of entries are fixed.
  expect(heard).toEqual(
    told.map((each) =>
      typeof each === 'string'
        ? each
        : expect.objectContaining({
            ...(each as object),
            bookingId: String(booking.id),
            cancellationReason: 'Bad weather',
            isCredit: false,
          }),
    ),
  );
  // The title of the first steps is gone, so the booking page has replaced them rather than
  // covered them.
  expect(screen.queryByText('Cancel request')).toBeNull();
});

test('a refusal is told, and the steps stay open', async () => {
  const answer = { status: 'CANCELLED_BOOKING_FAILED', message: 'This stay has already begun.' };
  const { booking, heard } = await start({ fits: isSoon }, { answers: { cancelReservation: answer } });
  await giveReason('Other');
  // "Other" requires input, so the button waits for text.
  expect(screen.getByRole('button', { name: 'Cancel reservation' })).toBeDisabled();
  await act(async () =>
    fireEvent.changeText(screen.getByLabelText("Please tell us why you're canceling"), 'We moved.'),
  );
  await press('Cancel reservation');

  await screen.findByText('This stay has already begun.');
  expect(screen.getByRole('button', { name: 'Cancel reservation', disabled: false })).toBeTruthy();
  expect(booking.status).toBe(BookingStatus.Confirmed);
  // The event is there although the cancellation failed, since this path tracks first. That
  // afterChange is missing shows that finish did not run.
  expect(heard).toEqual([expect.objectContaining({ cancellationReason: 'We moved.' })]);
});

/**
 * `read` waits until the promise is on screen; `meanwhile` then makes it out of date.
 */
type Reading = [
  what: string,
  setup: Setup,
  read: () => Promise<unknown>,
  meanwhile: (booking: Booking) => void,
];

/**
 * Sets the clock to 60 seconds before the start, when the refund the guest has read about no
 * longer holds.
 */
const letRefundEnd = ({ start }: Booking) => jest.setSystemTime(start.getTime() - 60_000);

test.each<Reading>([
  [
    'a refund through Klarna',
    {
      fits: isLater,
      prepare(stay) {
        stay.cardId = 'klarna';
        // That is $80, of which the heading below promises $76, so the fee here is $4.
        stay.price = { ...stay.price, total: 8000 };
      },
    },
    // Klarna keeps its fee.
    () => screen.findByText("You'll be refunded $76"),
    letRefundEnd,
  ],
  [
    'a refund to the card',
    { fits: isLater },
    async () => {
      const cash = await screen.findByRole('radio', { name: /^Cash refund/ });
      await act(async () => fireEvent.press(cash));
    },
    letRefundEnd,
  ],
  [
    'a request that costs nothing',
    {
      fits: ({ status }) => status === BookingStatus.Pending,
      // Nearly eighteen days after NOW, so that it is the status set in meanwhile, and not the
      // time, that makes the notice outdated.
      prepare(request) {
        request.start = new Date('2031-07-20T19:00:00Z');
        request.end = new Date('2031-07-20T21:00:00Z');
      },
    },
    () => screen.findByText("Your request will be cancelled and you won't be charged"),
    (request) => {
      request.status = BookingStatus.Confirmed;
    },
  ],
])('who has read of %s cancels nothing once that has changed', async (_, setup, read, meanwhile) => {
  const { booking, heard } = await start(setup);
  // Must be read before meanwhile, which turns the request into a confirmed booking. A request
  // goes from its reason straight to the confirming step, so there is no "Cancel reservation" to
  // press.
  const isRequest = booking.status === BookingStatus.Pending;
  await giveReason('Bad weather');
  if (!isRequest) await press('Cancel reservation');
  await read();
  meanwhile(booking);
  await press('Confirm cancellation');
  await screen.findByText('Your reservation has changed');
  // Confirmed is where the refund cases began and what meanwhile set for the request. The empty
  // list shows that neither the event nor afterChange came.
  expect([booking.status, heard]).toEqual([BookingStatus.Confirmed, []]);
});

test.each<{ what: string; meanwhile(request: Booking, world: World): void; told: RegExp }>([
  {
    what: 'accepts the request',
    meanwhile: (request, world) => confirmBooking(world, request, NOW),
    told: /^Your host had accepted your request by then\. You paid \$.* in cash\./,
  },
  {
    what: 'accepts and cancels it',
    meanwhile(request, world) {
      // Accepting comes first, so that there is a payment to give back when the host then cancels.
      confirmBooking(world, request, NOW);
      cancelBooking(world, request, { by: 'host', at: NOW, reason: 'Repairs' });
    },
    told: /^You get everything back\. Choose how/,
  },
])('a guest whose host $what before the cancellation arrives reads what came of it', async (row) => {
  const { booking, marketplace } = await start({
    fits: ({ status }) => status === BookingStatus.Pending,
    prepare: (request) => Object.assign(request, { confirmedAt: undefined }),
  });
  await giveReason('Bad weather');
  // Holds the cancellation back, so that the host can act after the guest has confirmed but before
  // the answer.
  marketplace.faults.stall({ operation: 'cancelReservation' });
  await press('Confirm cancellation');
  // The request has to be under way before the booking changes. Changed sooner, it would be the
  // case of the test above, where nothing is cancelled.
  await waitFor(() =>
    expect(marketplace.requests.some(({ operationName }) => operationName === 'cancelReservation')).toBe(
      true,
    ),
  );
  row.meanwhile(booking, marketplace.world);
  marketplace.faults.clear();
  await screen.findByText(row.told);
  await screen.findByRole('heading', { name: 'This booking was cancelled' });
});

test('whose pass began with the booking reads that it is cancelled too, and what comes back', async () => {
  const { booking } = await start({
    fits: isLater,
    prepare(trial, world) {
      // The index may find no pass as far as the types know. Without one no trial starts, and the
      // text about the pass at the end fails the test.
      const pass = world.passes[0];
      if (pass) startTrial(world, pass, trial);
    },
  });
  await giveReason('Bad weather');
  await press('Cancel reservation');
  const cash = await screen.findByRole('radio', { name: /^Cash refund/ });
  await act(async () => fireEvent.press(cash));
  await press('Confirm cancellation');

  await waitFor(() => expect(booking.status).toBe(BookingStatus.Cancelled));
  await settleSheets();
  // Turns cents into the text on screen: 8000 gives "80.00".
  const amount = (booking.price.total / 100).toFixed(2);
  await screen.findByText(`A total of $${amount} will be refunded to you. Your Pass has also been cancelled`);
});

// Both guests are members; the service fee alone decides the words, with 0 read as waived and 2150
// as paid.
test.each([
  ['whose membership has waived the fee', 0, 'including the service fees due to your premium pass', true],
  ['who paid it all the same', 2150, 'Lagunex fees always 100% refundable in credits', false],
])('a member %s reads what becomes of it', async (_who, serviceFee, words, hasPerk) => {
  await start({
    fits: isLater,
    isMember: true,
    prepare: ({ price }) => Object.assign(price, { serviceFee }),
  });
  // Membership shows in two places: `start` puts a premium_id on the booking, and this makes the
  // user's own state active.
  act(() => userStore.getState().updateUser({ premium_state: 'ACTIVE' }));
  await giveReason('Bad weather');
  expect(await screen.findByText(new RegExp(`^Full refund \\(${words}\\)`))).toBeOnTheScreen();
  await press('Cancel reservation');
  await screen.findByText(/^Your credit balance will increase by/);
  // The picture has no text to search for, so the icon names are read from the rendered
  // components.
  const pictures = screen.UNSAFE_getAllByType(LagunexSvg).map(({ props }) => props.icon);
  expect(pictures.includes('DuckCardStraight')).toBe(hasPerk);
});
