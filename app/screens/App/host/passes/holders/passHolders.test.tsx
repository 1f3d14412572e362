/*
 * Tests a host's page about one pass holder against a sandbox marketplace whose records can be
 * changed in place. openHolder renders the stack, picks a paid guest pass from the sandbox and
 * walks from the pass summary to its holder's page; goToNote goes on from there to the courtesy
 * note, one press short of confirming. The tests then alter those records, often after the page
 * has read them, and bring the app to the front or confirm to see what the screens make of it. The
 * clock starts at NOW, and the dates in the tests are chosen around it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { passesDefaults } from '@/domain/passes/host/passesDefaults';
import { pressBackButton } from '@/platform/backButton';
import { PassSummaryScreen } from '@/screens/App/host/passes/overview/PassSummaryScreen';
import { ledgerOf } from '../../../../../../sandbox/booking/ledger';
import { BookingStatus } from '../../../../../../sandbox/data/Booking';
import { userById } from '../../../../../../sandbox/data/lookups';
import type { GuestPass } from '../../../../../../sandbox/data/Pass';
import { PassHolderSummaryScreen } from './PassHolderSummaryScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * The routes that render this need only exist, so that the app can navigate to them and a test can
 * ask for the current route.
 */
const Empty = () => null;
const NOW = new Date('2031-07-02T19:10:00Z');
const COURT = 2;
/**
 * Without `as const` the type would widen from 'WEEKDAY' to string, which the typed route
 * parameters may not accept.
 */
const WEEKDAY = { listingID: COURT, passType: 'WEEKDAY', config: passesDefaults.WEEKDAY } as const;

// Microtasks, nextTick and setImmediate stay real, so that promises can still settle while the
// faked timers stand still.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * getByRole throws when no control or more than one matches, so a press also checks that there is
 * exactly one.
 */
const press = (name: string | RegExp, role = 'button') =>
  settleAfter(() => fireEvent.press(screen.getByRole(role, { name })));

type HolderOptions = SandboxOptions & { isLegacy?: boolean; changes?: Partial<GuestPass> };

/** The page of somebody whose weekday pass for the demo host's court runs, on today's terms or on former ones. */
async function openHolder({ isLegacy = false, changes, answers }: HolderOptions = {}) {
  // HostView comes first and so lies at the bottom of the stack. `now` reads the faked clock,
  // which keeps the sandbox on the same time as the app.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Empty} />
      <Stack.Screen name="PassSummary" component={PassSummaryScreen} />
      <Stack.Screen name="PassHolderSummary" component={PassHolderSummaryScreen} />
      <Stack.Screen name="ConversationScreen" component={Empty} />
    </Stack.Navigator>,
    { as: 'host', now: () => new Date(), answers },
  );
  const { world } = app.marketplace;
  // Former terms are an INACTIVE pass of the same listing and type; the pass on sale is the ACTIVE
  // one.
  const pass = world.passes.find(
    ({ listingId, type, state }) =>
      listingId === COURT && type === 'WEEKDAY' && state === (isLegacy ? 'INACTIVE' : 'ACTIVE'),
  );
  // PAID alone is not enough, since a pass keeps that state after its end. This is the sandbox's
  // own record and no copy, so assigning to it later changes what the app is told.
  const held = world.guestPasses.find(
    ({ passId, state, end }) => passId === pass?.id && state === 'PAID' && end > NOW,
  );
  // This also covers a missing pass: `pass?.id` is then undefined and no holder matches.
  if (!held) throw new Error('Nobody holds such a pass.');
  // The changes go in before the page is opened, so its first read sees them.
  Object.assign(held, changes);
  const { firstName, lastName } = userById(world, held.guestId);
  // The pattern is open at its end, so the row's label may go on after the holder's name.
  const name = new RegExp(`^${firstName} ${lastName}`);
  await settleAfter(() => app.navigation.navigate('PassSummary', WEEKDAY));
  await press(name);
  return { ...app, held, firstName, name };
}

test('a holder on former terms is told apart, reads their own terms, and can be written to', async () => {
  const { navigation, held } = await openHolder({ isLegacy: true });
  expect(screen.getByText('Legacy Pass')).toBeOnTheScreen();
  expect(screen.getByText(/^This is a legacy pass guest/)).toBeOnTheScreen();
  // The pass on sale takes 5, for $179.
  expect(screen.getByText('Max 4 guests')).toBeOnTheScreen();
  expect(screen.getByText('$157 per month')).toBeOnTheScreen();
  expect(screen.getByText('9 days left')).toBeOnTheScreen();

  await press('Message Passholder');
  // The route carries the id as a string, hence the conversion.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'ConversationScreen',
    params: { receivers: [{ id: String(held.guestId) }], isHostForThread: true },
  });
});

test('a pass on former terms is above all cancelled or expired, and then has no days left', async () => {
  const { held } = await openHolder({ isLegacy: true });
  // Nothing is pressed after the record changes; coming to the front is what makes the page read
  // it again.
  Object.assign(held, { state: 'CANCELED', autoRenew: false });
  await comeToFront();
  expect(screen.getByText('Canceled', { exact: true })).toBeOnTheScreen();
  // The end lies 31 hours before NOW while the state is PAID again, so "Expired" has to come from
  // the date.
  Object.assign(held, { state: 'PAID', end: new Date('2031-07-01T12:00:00Z') });
  await comeToFront();
  expect(screen.getByText('Expired', { exact: true })).toBeOnTheScreen();
  // The pass is still on former terms, but that badge and a count such as "9 days left" both have
  // to give way.
  expect(screen.queryByText(/Legacy Pass|left$/)).toBeNull();
});

test('a pass can be cancelled once its last visit is called off', async () => {
  const { held, marketplace } = await openHolder();
  const visit = marketplace.world.bookings.find(
    ({ status, start }) => status === BookingStatus.Confirmed && start > NOW,
  );
  if (!visit) throw new Error('Nobody is to come.');
  // The booking found above can be anybody's; this ties it to the held pass.
  Object.assign(visit, { guestPassId: held.id, passHours: 2 });
  await comeToFront();
  const waits = 'You can cancel this Pass once there are no upcoming bookings.';
  expect(screen.getByText(waits)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel and refund' })).toBeNull();

  visit.status = BookingStatus.Cancelled;
  await comeToFront();
  expect(screen.queryByText(waits)).toBeNull();
  expect(screen.getByRole('button', { name: 'Cancel and refund' })).toBeOnTheScreen();
});

test.each<[string, Partial<GuestPass>]>([
  ['begins with a booking is not paid for yet', { state: 'PENDING' }],
  ['waits for its hours has no month left', { waitsSince: new Date('2031-07-02T06:59:59Z') }],
])('a pass that %s, so no refund is promised', async (_what, changes) => {
  const { marketplace } = await openHolder({ changes });
  // The ledger is counted before the cancellation, so that an equal count afterwards proves that
  // no payment was added.
  const payments = ledgerOf(marketplace.world).length;
  await press('Cancel Pass');
  expect(screen.queryByText(/refund/)).toBeNull();
  await press('Continue to cancel');
  await press('Other', 'radio');
  await press('Okay');
  fireEvent.changeText(screen.getByLabelText('Courtesy note'), 'I am sorry!');
  // The app then looks at the pass, which is no longer pending.
  marketplace.faults.lose({ operation: 'cancelPass', times: 1 });
  await press('Confirm cancelation');
  expect(screen.getByText(/there is nothing to refund/)).toBeOnTheScreen();
  expect(ledgerOf(marketplace.world)).toHaveLength(payments);
});

/**
 * Walks the path with a refund up to the note and stops before confirming, so that a test can
 * change the pass or break the connection first. It checks the rules for reason and note on its
 * way.
 */
async function goToNote(options?: SandboxOptions) {
  const app = await openHolder(options);
  await press('Cancel and refund');
  await press('Continue to cancel and refund');
  await press('Other', 'radio');
  // The second press takes the choice back, which is why "Okay" is disabled next.
  await press('Other', 'radio');
  expect(screen.getByRole('button', { name: 'Okay' })).toBeDisabled();
  await press('I need the space for personal use', 'radio');
  await press('Okay');
  const confirm = screen.getByRole('button', { name: 'Confirm cancelation' });
  // Blanks alone do not count as a note.
  fireEvent.changeText(screen.getByLabelText('Courtesy note'), '  ');
  expect(confirm).toBeDisabled();
  // The leading space matters: the tests below expect the note to be sent and kept as it was
  // typed, untrimmed.
  fireEvent.changeText(screen.getByLabelText('Courtesy note'), ' I am sorry!');
  return app;
}

test('a pass is cancelled with its reason and note, and its holder has left the list by then', async () => {
  // Watching starts before the page opens, because the first of the expected events comes from a
  // press inside goToNote.
  const events = watchEvents();
  const { navigation, held, firstName, name, sent } = await goToNote();
  await press('Confirm cancelation');
  expect(screen.getByText(`${firstName} is no longer a passholder`)).toBeOnTheScreen();
  expect(held).toMatchObject({ state: 'CANCELED', cancellation: { isRefunded: true } });
  // toMatchObject compares the length of an array too, so this also proves that one request was
  // sent.
  expect(sent('cancelPass')).toMatchObject([
    {
      variables: { input: { cancelReason: 'I need the space for personal use', cancelNote: ' I am sorry!' } },
    },
  ]);
  const told = events.mock.calls.filter(([event]) => /Refund|Survey/.test(event));
  // The order counts here. The survey gets the short category "Personal", while the request above
  // carries the full sentence.
  expect(told).toEqual([
    ['hostPressedRefundPassholder', expect.anything()],
    [
      'hostSubmittedPassChangeSurvey',
      expect.objectContaining({ cancellationReason: 'Personal', passChange: 'Refund' }),
    ],
    ['hostSubmittedPassRefundNote', expect.objectContaining({ courtesyNote: ' I am sorry!' })],
    ['hostConfirmedRefundPassholder', expect.objectContaining({ userPassId: held.id })],
  ]);

  await settleAfter(pressBackButton);
  expect(navigation.getCurrentRoute()?.name).toBe('PassSummary');
  expect(screen.queryByRole('button', { name })).toBeNull();
});

test('what a link has opened meanwhile stays when the pass and its page go', async () => {
  const { navigation } = await goToNote();
  await press('Confirm cancelation');
  await act(async () => navigation.navigate('ConversationScreen', { receivers: [] }));
  await press('Done');
  const open = navigation.getRootState()?.routes.map(({ name }) => name);
  // The holder's page has gone from the middle of the stack. Simply going back would have closed
  // the conversation instead.
  expect(open).toEqual(['HostView', 'PassSummary', 'ConversationScreen']);
});

test('a yes that was lost on its way is found out', async () => {
  const { marketplace, firstName, sent } = await goToNote();
  // The cancellation takes effect but its answer is lost. The app has to find that out by reading
  // the pass, as one request is all that is allowed below.
  marketplace.faults.lose({ operation: 'cancelPass', times: 1 });
  await press('Confirm cancelation');
  expect(screen.getByText(`${firstName} is no longer a passholder`)).toBeOnTheScreen();
  expect(sent('cancelPass')).toHaveLength(1);
});

test('a pass whose month has ended meanwhile is not cancelled before its host has read that no refund comes', async () => {
  const { held, sent } = await goToNote();
  // The page has already promised a refund by now, so the app must look at the pass again before
  // it sends anything.
  held.waitsSince = new Date('2031-07-02T06:59:59Z');
  await press('Confirm cancelation');
  expect(sent('cancelPass')).toHaveLength(0);
  expect(screen.getByText(/^The month that your guest has paid for is over/)).toBeOnTheScreen();
  expect(screen.getByText(/^This Pass has changed/)).toBeOnTheScreen();
});

test('a pass that its guest has cancelled meanwhile, and keeps for the month, announces no refund', async () => {
  const { held } = await goToNote();
  Object.assign(held, { state: 'CANCELED', autoRenew: false });
  await press('Confirm cancelation');
  expect(screen.getByText('This pass has already been canceled.')).toBeOnTheScreen();
  expect(screen.queryByText('A refund has been initiated')).toBeNull();
});

// A refusal brings its own message; the other two fall back to a general one. The row without
// answers gets a 503 instead.
test.each<[string, SandboxOptions['answers'], string]>([
  ['a refusal', { cancelPass: { __typename: 'CancelPassError', message: 'Ask us first.' } }, 'Ask us first.'],
  ['a plain no', { cancelPass: { __typename: 'MutationResult', succeeded: false } }, 'Something went wrong'],
  ['a lost answer', undefined, 'Something went wrong'],
])('%s announces no refund, and keeps what was written', async (_what, answers, message) => {
  const events = watchEvents();
  const { marketplace } = await goToNote({ answers });
  if (!answers) marketplace.faults.fail({ operation: 'cancelPass', status: 503 });
  await press('Confirm cancelation');
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.getByLabelText('Courtesy note')).toHaveProp('value', ' I am sorry!');
  expect(screen.getByRole('button', { name: 'Confirm cancelation' })).toBeEnabled();
  // The event stands for a cancellation that went through, so a failed attempt must not send it.
  expect(events).not.toHaveBeenCalledWith('hostConfirmedRefundPassholder', expect.anything());
});
