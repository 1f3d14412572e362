/*
 * Runs the manage screen inside real navigation against a sandbox marketplace whose passes,
 * bookings, cards and faults a test can change. `open` finds a pass of the wanted kind, leaves it
 * as the only one and shows the screen; the tests then press what a guest would press. They check
 * the words on the screen as well as the requests sent and the sandbox's own records. The clock is
 * fixed, since most of what a pass allows depends on its end.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { pressBackButton } from '@/platform/backButton';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { type GuestPass, type GuestPassState, isRunning } from '../../../../../sandbox/data/Pass';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { bookingsWith, hostPassById } from '../../../../../sandbox/passes/heldPasses';
import { renewalOf } from '../../../../../sandbox/passes/renewPass';
import { ManagePassesScreen } from './ManagePassesScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Draws nothing: for these routes it is enough that the guest arrives.
 */
const Empty = () => null;
const NOW = new Date('2031-07-02T19:10:00Z');

// The three functions left out stay real, so work queued through them goes on by itself. Timers
// wait until a test advances the clock.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * Fails if no element, or more than one, has this role and name, so a press cannot land on the
 * wrong one.
 */
const press = (name: string | RegExp, role = 'button') =>
  settleAfter(() => fireEvent.press(screen.getByRole(role, { name })));

type Kind = (pass: GuestPass, world: Marketplace['world']) => boolean;

/**
 * Partly paid with credits, so that a refund has to be split between credits and card.
 */
const isUnused: Kind = (pass, world) =>
  isRunning(pass, NOW) && pass.creditsUsed > 0 && bookingsWith(world, pass).length === 0;
const isUsed: Kind = (pass, world) =>
  pass.state === 'PAID' && pass.autoRenew && bookingsWith(world, pass).length > 0;
const isOffSale: Kind = ({ passId, state }, world) =>
  state === 'PAID' && hostPassById(world, passId).state === 'INACTIVE';
/**
 * Off sale with nothing to renew into, whereas `hasNewTerms` has an offer that takes its place.
 */
const isDiscontinued: Kind = (pass, world) =>
  isOffSale(pass, world) && !renewalOf(world, hostPassById(world, pass.passId));
const hasNewTerms: Kind = (pass, world) => isOffSale(pass, world) && !isDiscontinued(pass, world);
/**
 * A canceled pass must also still be within its month, or it could not be booked with any more.
 */
const inState =
  (state: GuestPassState): Kind =>
  (pass) =>
    pass.state === state && (state !== 'CANCELED' || pass.end > NOW);

/** The screen of a guest who holds this one pass. */
async function open(kind: Kind, answers?: SandboxOptions['answers']) {
  // The sandbox reads the same faked clock as the app, so both agree on which passes are over.
  // `answers` replaces its replies to the operations named there.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView" component={Empty} />
      <Stack.Screen name="ManagePasses" component={ManagePassesScreen} />
      <Stack.Screen name="PassCheckout" component={Empty} />
      <Stack.Screen name="Dips" component={Empty} />
    </Stack.Navigator>,
    { as: 'passholder', now: () => new Date(), answers },
  );
  const { world } = app.marketplace;
  const held = world.guestPasses.find(
    (pass) => pass.guestId === demoUser(world, 'passholder').id && kind(pass, world),
  );
  // Says plainly that the sandbox data lacks such a pass, instead of failing later on a missing
  // button.
  if (!held) throw new Error('Nobody holds such a pass.');
  // With the other passes gone, names such as "Manage Pass" match one element only.
  world.guestPasses = [held];
  await act(() => getUserPaymentMethods(app.client));
  // `merge` lays the new params over those that the screen already has, as when a guest returns to
  // it after a purchase.
  const show = async (next?: RootRoutes['ManagePasses']) => {
    await settleAfter(() => app.navigation.navigate('ManagePasses', next, { merge: true }));
  };
  await show();
  return { ...app, held, show };
}

// Each row names the kind of pass, the button on its card, and texts that the manage sheet must
// show.
test.each<[string, Kind, string, (string | RegExp)[]]>([
  ['that was never used', isUnused, 'Book Now', [/^Renews on .* for\s\$290\.40$/, 'Cancel Pass']],
  ['that was used', isUsed, 'Book Now', [/^Renews on/, 'Cancel Pass']],
  ['that its host has taken off sale', isDiscontinued, 'Book Now', ['Pass discontinued']],
  ['that is cancelled, but paid for', inState('CANCELED'), 'Book Now', ['This Pass is cancelled']],
  ['that could not be renewed', inState('RENEWAL_FAILED'), 'Renew Pass', ['Purchase history']],
  ['whose first month is not paid', inState('ACTIVATION_FAILED'), 'Update payment', ['Message Host']],
])('a pass %s can be used and managed accordingly', async (_which, kind, action, told) => {
  const { held } = await open(kind);
  // A pass whose end has passed is listed under the other tab.
  if (held.end <= NOW) await press('Expired', 'radio');
  expect(screen.getByRole('button', { name: action })).toBeOnTheScreen();
  await press('Manage Pass');
  for (const text of told) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  // The texts also serve as a flag: a row without "Cancel Pass" demands that no such button
  // exists.
  const canCancel = told.includes('Cancel Pass');
  expect(screen.queryAllByRole('button', { name: 'Cancel Pass' })).toHaveLength(canCancel ? 1 : 0);
});

test('a pass that has run out does not read as active', async () => {
  // The state still says paid, so only the end can tell that the month is over.
  await open(({ state, end }) => state === 'PAID' && end <= NOW);
  await press('Expired', 'radio');
  expect(screen.getByText(/^Expired on/)).toBeOnTheScreen();
  expect(screen.queryByText('ACTIVE')).toBeNull();
});

test('a pass in a state that is newer than the app has neither badge nor button', async () => {
  const { held, client } = await open(inState('RENEWAL_FAILED'));
  await press('Expired', 'radio');
  expect(screen.getByText('FAILED')).toBeOnTheScreen();

  const id = client.cache.identify({ __typename: 'GuestPass', id: `${held.id}` });
  // Changes the state in the client's cache alone; the sandbox need not know the new value. The
  // card must redraw from it without a request.
  await settleAfter(() => client.cache.modify({ id, fields: { state: () => 'PAUSED' } }));
  expect(screen.queryByText('FAILED')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Renew Pass' })).toBeNull();
  // Managing stays possible even when the state means nothing to the app.
  expect(screen.getByRole('button', { name: 'Manage Pass' })).toBeOnTheScreen();
});

test('a renewal opens the checkout of what is on sale now', async () => {
  const { held, navigation } = await open(inState('RENEWAL_FAILED'));
  await press('Expired', 'radio');
  await press('Renew Pass');
  // The checkout receives the id of the host's pass, not that of the guest's own copy.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'PassCheckout',
    params: { fromRenewPass: true, pass: { id: String(held.passId) }, listing: { user: {} } },
  });
});

test('a guest who has just bought a pass is greeted with it, once', async () => {
  const { marketplace, navigation, show, held } = await open(isUnused);
  const { world } = marketplace;
  // Starts without a pass, so that the greeting can only come from the purchase that follows.
  world.guestPasses = [];
  await press('Expired', 'radio');
  await press('Active', 'radio');
  expect(screen.getByText("You don't have any active passes")).toBeOnTheScreen();
  // Leaves the guest on the expired passes: the purchase has to bring the active ones back into
  // view.
  await press('Expired', 'radio');

  world.guestPasses = [held];
  await show({ afterPurchase: true });
  expect(screen.getByText('The pass is yours for a month! Start booking for free now.')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: 'Active' })).toBeChecked();
  expect(screen.getByRole('button', { name: 'Book Now' })).toBeOnTheScreen();
  // The flag is taken back once it has been used; otherwise the greeting would return on the next
  // visit.
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ afterPurchase: false });

  // A second purchase, now with a last day, is greeted anew and names that day instead of a month.
  await show({ afterPurchase: true, purchasedPassLastDay: 'Jul 12' });
  expect(screen.getByText(/^The pass is yours until Jul 12!/)).toBeOnTheScreen();
});

test('passes that could not be loaded can be asked for again, and stay through a failure later', async () => {
  const { marketplace, show } = await open(isUnused, {});
  // Fails a single request, so that "Try again" succeeds.
  marketplace.faults.fail({ operation: 'guestPassesOld', times: 1 });
  await press('Expired', 'radio');
  await press('Try again');
  expect(screen.getByText("You don't have any expired passes")).toBeOnTheScreen();

  // Without `times` the fault lasts until it is cleared. The passes loaded before must stay on the
  // screen meanwhile.
  marketplace.faults.fail({ operation: 'guestPassesOld' });
  await show({ afterPurchase: true });
  expect(screen.getByRole('button', { name: 'Book Now' })).toBeOnTheScreen();

  marketplace.faults.clear();
  // Now the server really has none. Coming back to the app asks again, and this true answer,
  // unlike the failure, empties the list.
  marketplace.world.guestPasses = [];
  await comeToFront();
  await settleSheets();
  expect(screen.getByText("You don't have any active passes")).toBeOnTheScreen();
});

// The number is how many charge notes appear after the retry. A refusal is repeated each time, so
// its row expects 0.
test.each<[string, SandboxOptions['answers'] | undefined, number]>([
  ['after a lost answer', undefined, 1],
  [
    'not after a refusal',
    { guestPassChargeInfoV2: { __typename: 'GuestPassChargeInfoError', message: 'No.' } },
    0,
  ],
])(
  'what a pass will cost that began with a visit can be asked for again: %s it is there',
  async (_, answers, notes) => {
    const { marketplace } = await open(inState('PENDING'), answers);
    // Leaving the tab and coming back makes the card ask again, this time into the fault set in
    // between.
    await press('Expired', 'radio');
    marketplace.faults.fail({ operation: 'guestPassChargeInfoV2', times: 1 });
    await press('Active', 'radio');
    await press('Try again');
    expect(screen.queryAllByText(/^You’ll be charged \$\d+.* on/)).toHaveLength(notes);
    // Either the note or the retry button is there: 1 note leaves 0 buttons, 0 notes leave 1.
    expect(screen.queryAllByRole('button', { name: 'Try again' })).toHaveLength(1 - notes);
  },
);

describe('cancelling', () => {
  // Walks up to the last step before the confirmation, so that tests can prepare a fault or a
  // change right there.
  async function goToRefund(answers?: SandboxOptions['answers'], carriedHours = 0) {
    const app = await open(isUnused, answers);
    // Changes the pass in the sandbox; the refetch below is what brings the new hours to the app.
    app.held.hoursLeft += carriedHours;
    await settleAfter(() => refetchPasses(app.client));
    await press('Manage Pass');
    await press('Cancel Pass');
    await press('Next');
    await press('I purchased by accident', 'radio');
    // A second press on the same reason takes the choice back, which must disable "Next" again.
    await press('I purchased by accident', 'radio');
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
    await press('Other', 'radio');
    await press('Next');
    return app;
  }
  // Written with a small "pass", unlike the text that ends the cancellation of a used one. As text
  // is matched exactly, the two flows cannot be mistaken for each other.
  const DONE = 'Your pass has been canceled';

  test('gives everything back, and the pass leaves the list however the sheet is closed', async () => {
    const events = watchEvents();
    // Two hours are added to those left, and the refund step must warn of losing them.
    const { marketplace, sent } = await goToRefund({}, 2);
    expect(screen.getByText('You will be refunded $290.40')).toBeOnTheScreen();
    expect(screen.getByText(/^You'll lose 2 unused hours\./)).toBeOnTheScreen();
    // 290.40 in total less 20 in credits leaves 270.40 for the card. The pattern allows any white
    // space before "business" and one extra character before the 7.
    const split =
      /^\$20 in credits, \$270\.40 refunded to your original payment method in 5-.?7\sbusiness days\.$/;
    expect(screen.getByText(split)).toBeOnTheScreen();

    await press('Confirm cancellation');
    expect(screen.getByText(DONE)).toBeOnTheScreen();
    // Matching against a list of one also proves that the mutation was sent just once.
    expect(sent('cancelPass')).toMatchObject([{ variables: { input: { cancelReason: 'Other' } } }]);
    expect(events).toHaveBeenCalledWith(
      'guestConfirmedCancelPass',
      expect.objectContaining({ canceledReason: 'Other' }),
    );
    // The ledger counts in cents and must hold the card's share, 27040, rather than the full
    // 29040.
    expect(ledgerOf(marketplace.world).map(({ kind, amount }) => [kind, amount])).toContainEqual([
      'refund',
      27040,
    ]);

    // Closes the sheet without its own button. The list must refresh all the same, since the card
    // reports a completed cancellation on dismissal.
    await settleAfter(pressBackButton);
    expect(screen.getByText("You don't have any active passes")).toBeOnTheScreen();
  });

  // Each row gives a replaced answer, a fault to set, or neither, and the message that the guest
  // must read.
  test.each<[string, SandboxOptions['answers'] | undefined, (app: Marketplace) => void, string]>([
    [
      'a plain no',
      { cancelPass: { __typename: 'MutationResult', succeeded: false } },
      () => {},
      'Something went wrong',
    ],
    [
      'a refusal',
      { cancelPass: { __typename: 'CancelPassError', message: 'Ask your host.' } },
      () => {},
      'Ask your host.',
    ],
    [
      'a lost connection',
      undefined,
      ({ faults }) => faults.fail({ operation: 'cancelPass', status: 503 }),
      'That did not work, and your Pass is not canceled. Please try again.',
    ],
  ])('%s is no success', async (_what, answers, prepare, message) => {
    const { marketplace, held } = await goToRefund(answers);
    // Set only now, as the steps before need working requests.
    prepare(marketplace);
    await press('Confirm cancellation');
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(screen.queryByText(DONE)).toBeNull();
    // The guest can try again at once, and below, the sandbox's pass is still paid.
    expect(screen.getByRole('button', { name: 'Confirm cancellation' })).toBeEnabled();
    expect(held.state).toBe('PAID');
  });

  test('an answer that is lost on its way back is found out', async () => {
    const { marketplace } = await goToRefund();
    // Unlike `fail`, this lets the sandbox carry out the cancellation and drops only the reply.
    // The app has to look at the pass again to find that it worked.
    marketplace.faults.lose({ operation: 'cancelPass' });
    await press('Confirm cancellation');
    expect(screen.getByText(DONE)).toBeOnTheScreen();
  });

  test('a pass that has been booked with meanwhile is kept, for nothing would come back', async () => {
    const { marketplace, held, sent } = await goToRefund();
    const visit = marketplace.world.bookings.find(
      (each) => each.guestId === held.guestId && each.guestPassId,
    );
    // Turns another of the guest's bookings into one made with this pass after the refund was
    // shown. From here on the pass counts as used, and the refund that the guest agreed to no
    // longer holds.
    if (visit) Object.assign(visit, { guestPassId: held.id, passHours: 2, createdAt: NOW, end: held.end });
    await press('Confirm cancellation');
    // Nothing was sent, and the confirmation is gone, so the guest cannot press on with outdated
    // terms.
    expect(sent('cancelPass')).toHaveLength(0);
    expect(screen.queryByRole('button', { name: 'Confirm cancellation' })).toBeNull();
  });
});

test('a pass that was used can be cancelled as well, and is good until its month ends', async () => {
  const { held, sent } = await open(isUsed);
  await press('Manage Pass');
  await press('Cancel Pass');
  expect(screen.getByText('You are ineligible for a full refund')).toBeOnTheScreen();
  await press('Continue');
  await press('Confirm cancellation');
  await press('Other', 'radio');
  await press('Next');
  expect(screen.getByText('Your Pass has been canceled')).toBeOnTheScreen();
  expect(sent('cancelPass')).toHaveLength(1);
  // Canceling a used pass only ends its renewal; the card below must go on offering the rest of
  // the month.
  expect(held).toMatchObject({ state: 'CANCELED', autoRenew: false });

  await press('Okay');
  expect(screen.getByText(/^You can book with it until/)).toBeOnTheScreen();
  await press('Manage Pass');
  expect(screen.getByText('This Pass is cancelled')).toBeOnTheScreen();
});

test('a pass that waits for its hours can be cancelled, and reads as one whose month is over', async () => {
  const { held, marketplace } = await open(isUnused);
  // Set in the sandbox, about twelve hours before `NOW`. The screen has to show it as a month that
  // is over although the pass was never booked with.
  held.waitsSince = new Date('2031-07-02T06:59:59Z');
  // Counted beforehand and compared at the end: this cancellation may move no money.
  const payments = ledgerOf(marketplace.world).length;
  await press('Manage Pass');
  await press('Cancel Pass');
  expect(screen.getByText(/^The month that you paid for is over/)).toBeOnTheScreen();
  await press('Continue');
  expect(screen.getByText(/it ends today/)).toBeOnTheScreen();
  await press('Confirm cancellation');
  await press('Next');
  expect(screen.getByText('Your Pass has been canceled')).toBeOnTheScreen();
  expect(held).toMatchObject({ state: 'CANCELED', autoRenew: false });
  expect(ledgerOf(marketplace.world)).toHaveLength(payments);
});

test('who has only booked with a pass is told how to get its money back', async () => {
  const { marketplace, held, navigation } = await open(isUsed);
  const { world } = marketplace;
  // Drops this pass's bookings that are already over and keeps the coming ones, which the guest
  // could still cancel.
  world.bookings = world.bookings.filter(({ end, guestPassId }) => guestPassId !== held.id || end > NOW);
  await press('Manage Pass');
  await press('View bookings');
  expect(navigation.getCurrentRoute()?.name).toBe('Dips');
  // The manage sheet must be gone, or it would cover the bookings.
  expect(screen.queryByRole('heading', { name: 'Manage Pass' })).toBeNull();
});

describe('the renewal', () => {
  test('goes on only once the host’s new terms are read', async () => {
    const events = watchEvents();
    const { held, sent } = await open(hasNewTerms);
    await press('Manage Pass');
    // The first press only brings up the new terms; no request may leave until the second.
    await press('Pass Renewal', 'switch');
    expect(screen.getByText('Your host changed the terms of the Pass')).toBeOnTheScreen();
    expect(sent('updateGuestPassAutoRenew')).toEqual([]);

    await press('Pass Renewal', 'switch');
    expect(screen.getByRole('switch', { name: 'Pass Renewal' })).toBeChecked();
    const [request] = sent('updateGuestPassAutoRenew');
    expect(request?.variables.input).toMatchObject({ isAutoRenew: true, guestPassId: String(held.id) });
    // The renewal must not name the pass that the guest holds, as that one is off sale.
    expect(request?.variables.input).not.toMatchObject({ passId: String(held.passId) });
    expect(events).toHaveBeenCalledWith('guestPressedManagePassTurnOnAutoRenew', expect.anything());
  });

  // Each row says what changes behind the app's back, how many requests may follow, whether the
  // switch is on afterwards, and what the guest reads.
  test.each<[string, (app: Marketplace, held: GuestPass) => void, number, boolean, string]>([
    ['that renews', () => {}, 1, true, 'Pay with card ending in 4444'],
    [
      'whose renewal was switched off elsewhere',
      (_app, held) => Object.assign(held, { autoRenew: false }),
      0,
      false,
      'Your Pass no longer renews, so we haven’t changed its card.',
    ],
    [
      'of which nobody can tell whether it renews',
      ({ faults }) => faults.fail({ operation: 'guestPassToManage' }),
      0,
      true,
      "We couldn't check your Pass, so we went no further. Please check your connection and try again.",
    ],
  ])('another card for a pass %s', async (_which, prepare, requests, isOnAfter, told) => {
    const { marketplace, held, sent } = await open(isUnused);
    await press('Manage Pass');
    // Runs when the sheet is already open, so the app still believes that the pass renews.
    prepare(marketplace, held);
    await press('Pay with card ending in 4242');
    await press(/^MasterCard/, 'radio');
    await press('Set payment method');
    expect(screen.getByText(told)).toBeOnTheScreen();
    expect(screen.getByRole('switch', { name: 'Pass Renewal', checked: isOnAfter })).toBeOnTheScreen();
    // A pass that stopped renewing must not be switched on again by a mere change of card, and one
    // that cannot be checked is left alone.
    expect(sent('updateGuestPassAutoRenew')).toHaveLength(requests);
    expect(held.autoRenew).toBe(isOnAfter);
  });

  test('is switched off once another card has been looked up, and no press before is lost unseen', async () => {
    const { marketplace, held } = await open(isUnused);
    await press('Manage Pass');
    await press('Pay with card ending in 4242');
    await press(/^MasterCard/, 'radio');
    // Holds one lookup back for nine seconds of the faked clock, long enough to see the switch
    // disabled while it runs.
    marketplace.faults.stall({ operation: 'guestPassToManage', times: 1, ms: 9000 });
    await press('Set payment method');
    expect(screen.getByRole('switch', { name: 'Pass Renewal' })).toBeDisabled();
    await settleAfter(() => jest.advanceTimersByTimeAsync(9000));
    // Works again once the lookup is done, and the press reaches the server.
    await press('Pass Renewal', 'switch');
    expect(held).toMatchObject({ autoRenew: false });
  });

  // The number is how many presses lead to the card form: new terms take one more, for reading
  // them.
  test.each([
    ['on the same terms', isUnused, 1],
    ['on new terms, which are read first,', hasNewTerms, 2],
  ])('%s asks for a card each time that it is turned on without one', async (_terms, kind, presses) => {
    const { held, sent, marketplace } = await open(kind);
    held.autoRenew = false;
    // The cards go from the sandbox and from the app's store; either one left behind would offer a
    // card to pay with.
    demoUser(marketplace.world, 'passholder').cards = [];
    act(() => userStore.setState({ paymentMethods: [] }));
    await press('Manage Pass');
    // The second round shows that closing the form leaves the switch ready to ask again.
    for (const _attempt of [1, 2]) {
      for (let times = 0; times < presses; times++) await press('Pass Renewal', 'switch');
      expect(screen.getByText('Add a new card')).toBeOnTheScreen();
      await settleAfter(pressBackButton);
      expect(screen.queryByText('Add a new card')).toBeNull();
    }
    expect(sent('updateGuestPassAutoRenew')).toEqual([]);
  });

  // The flag is the switch's position afterwards. Rows that expect no failure just look for the
  // sheet's title.
  test.each<[string, SandboxOptions['answers'] | undefined, (app: Marketplace) => void, boolean, string]>([
    ['is turned off', undefined, () => {}, false, 'Manage Pass'],
    [
      'stays on if the server refuses',
      { updateGuestPassAutoRenew: { __typename: 'UpdateGuestPassAutoRenewError', message: '' } },
      () => {},
      true,
      'Something went wrong.',
    ],
    [
      'is off also when the answer was lost',
      undefined,
      ({ faults }) => faults.lose({ operation: 'updateGuestPassAutoRenew' }),
      false,
      'Manage Pass',
    ],
  ])('%s', async (_what, answers, prepare, isOnAfter, message) => {
    const { marketplace } = await open(isUnused, answers);
    await press('Manage Pass');
    // The sheet is open by now, so a lost answer hits the switch itself and not the loading of the
    // pass.
    prepare(marketplace);
    await press('Pass Renewal', 'switch');
    expect(screen.getByRole('switch', { name: 'Pass Renewal', checked: isOnAfter })).toBeOnTheScreen();
    expect(screen.getAllByText(message).length).toBeGreaterThan(0);
    // Even after a lost answer there is no word of failure, because the change did take effect.
    expect(screen.queryByText(/^That did not work/)).toBeNull();
  });
});
