/*
 * Tests the carousel of passes against a sandbox marketplace: repairing a failed or cancelled
 * pass, cancelling one, reading its history, and holding back what stands below while the passes
 * load. `open` leaves one pass of the wanted state in the sandbox world and shows the carousel.
 * The tests then press through the sheets, change the world or inject faults between two steps,
 * and check the screen, the requests and the ledger. Time is faked, so `settle` has to move the
 * clock on after an action.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { guestPassFragment } from '@/domain/passes/passFragments';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { pressBackButton } from '@/platform/backButton';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import type { GuestPassState } from '../../../../../sandbox/data/Pass';
import { changePass } from '../../../../../sandbox/passes/changePass';
import { bookingsWith, hostPassById } from '../../../../../sandbox/passes/heldPasses';
import { MembershipForYou } from './MembershipForYou';
import { useIsPassesRoomUnknown } from './passesRoom';

const NOW = new Date('2031-07-02T19:10:00Z');

// Microtasks, `nextTick` and `setImmediate` stay real, so promises still resolve by themselves,
// while timers move only when they are advanced. The dates expected in the tests rest on this
// start, July 2, 2031.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * Lets the sheets finish first and then runs one second of timers inside `act`, so that what
 * delayed answers change is rendered before the next check.
 */
const settle = async () => {
  await settleSheets();
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
/**
 * `getByRole` throws unless exactly one element matches, so each press also checks that its
 * control is there, and just once.
 */
async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}

const Empty = () => null;
/**
 * Assigned while `Later` renders, so it can be called only after that. Until then the carousel is
 * not mounted, which leaves a test time to prepare the sandbox.
 */
let show: () => void;
function Later() {
  const [isShown, setIsShown] = useState(false);
  show = () => setIsShown(true);
  // The carousel is mounted even while this is true, and only the text below it is withheld.
  const isHeldBack = useIsPassesRoomUnknown();
  return (
    isShown && (
      <>
        <MembershipForYou />
        {!isHeldBack && <Text>Below</Text>}
      </>
    )
  );
}

const Stack = createNativeStackNavigator<RootStackParamList>();

/** The carousel of a guest who holds this one pass. */
async function open(state: GuestPassState, answers?: SandboxOptions['answers']) {
  // The sandbox reads the same faked clock as the app. `PassCheckout` is an empty screen: the
  // tests only look at the route that was opened and its params.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView" component={Later} />
      <Stack.Screen name="PassCheckout" component={Empty} />
    </Stack.Navigator>,
    { as: 'passholder', now: () => new Date(), answers },
  );
  const { world, faults } = app.marketplace;
  // A paid pass must have bookings too, because the tests of cancelling a used pass depend on
  // them. For the other states any pass of this guest will do.
  const held = world.guestPasses.find(
    (pass) =>
      pass.guestId === demoUser(world, 'passholder').id &&
      pass.state === state &&
      (state !== 'PAID' || bookingsWith(world, pass).length > 0),
  );
  if (!held) throw new Error('Nobody holds such a pass.');
  // With no other pass left in the world, a button such as "Book now" can be found by its name
  // alone.
  world.guestPasses = [held];
  await act(() => getUserPaymentMethods(app.client));
  act(show);
  await settle();
  // Counted once the carousel has settled. `movements` reads the ledger afresh at each call and
  // skips this many entries, so earlier charges do not count.
  const before = ledgerOf(world).length;
  return {
    ...app,
    held,
    faults,
    movements: () => ledgerOf(world).slice(before),
  };
}

/**
 * The button has one text before a card is chosen and another one after, and the pattern accepts
 * both. So this helper serves for the first choice as well as for a change of card.
 */
async function choose(last4: string) {
  await press(/^(Select your payment method|Pay with card)/);
  await press(new RegExp(last4), 'radio');
  await press('Set payment method');
}

/**
 * Turns the first group of the pattern into cents: "$30." gives 3000, since the group yields the
 * full stop to the end of the pattern. Rounding is needed because 100 * 19.99 comes out slightly
 * below 1999.
 */
const readCents = (text: RegExp) => {
  const [, amount = ''] = text.exec(screen.getByText(text).props.children) ?? [];
  return Math.round(100 * Number(amount));
};

describe('repairing', () => {
  // Three of the states buy a month anew with `purchaseFullPass`, while a failed activation pays
  // what is due with `guestPassV2UpdatePayment`. The pattern finds the sentence in which the sheet
  // names the price.
  test.each<[GuestPassState, string, string, RegExp]>([
    ['PAYMENT_FAILED', 'Activate Pass', 'purchaseFullPass', /reactivation for USD \$([\d.]+)\.$/],
    ['RENEWAL_FAILED', 'Renew Pass', 'purchaseFullPass', /reactivation for USD \$([\d.]+)\.$/],
    ['CANCELED', 'Reactivate Pass', 'purchaseFullPass', /reactivation for USD \$([\d.]+)\.$/],
    ['ACTIVATION_FAILED', 'Update payment', 'guestPassV2UpdatePayment', /charged \$([\d.]+) now\.$/],
  ])('%s: no success with a declined card, then once the price shown', async (state, action, name, price) => {
    const { movements, sent, faults } = await open(state);
    await press(action);
    // Read before anything is paid, to be compared with the charge in the ledger at the end.
    const shown = readCents(price);
    await choose('0341');
    await press('Reactivate my Pass');
    expect(screen.getByText('Your card was declined.')).toBeOnTheScreen();
    expect(screen.queryByText('Your Pass is active now')).toBeNull();
    expect(movements()).toEqual([]);

    faults.lose({ operation: name, times: 1 });
    await choose('4242');
    await press('Reactivate my Pass');
    expect(screen.getByText('Your Pass is active now')).toBeOnTheScreen();
    expect(movements()).toMatchObject([{ kind: 'charge', amount: shown }]);
    // One request for the declined card, and one whose answer was lost. The second is not
    // repeated, yet the success is shown and the ledger holds a single charge.
    expect(sent(name)).toHaveLength(2);

    await press('Done');
    expect(screen.getByRole('button', { name: 'Book now' })).toBeOnTheScreen();
  });

  test('a month costs what the server says, whatever kind of discount the pass has', async () => {
    // The server's total is pinned to $30, whatever the pass's own hourly price would come to, and
    // the sheet has to show just that.
    await open('PAYMENT_FAILED', {
      guestDisplayLineItemsForPass: {
        __typename: 'GuestDisplayLineItemsForPassOutput',
        totalDisplayPrice: '$30',
        guestFee: 0,
        hostFee: 0,
        totalPrice: { amount: 3000, currencyCode: 'USD' },
        displaySections: [],
      },
    });
    await press('Activate Pass');
    expect(screen.getByText(/reactivation for USD \$30\.$/)).toBeOnTheScreen();
  });

  test('a month whose price has changed is not paid before that is read', async () => {
    const { movements, marketplace } = await open('PAYMENT_FAILED');
    await press('Activate Pass');
    await choose('4242');
    // The price rises after the sheet has shown it. The first press then charges nothing and
    // brings up the new amount, and the second one charges exactly that.
    for (const pass of marketplace.world.passes) pass.hourly += 1000;
    await press('Reactivate my Pass');
    expect(movements()).toEqual([]);
    const shown = readCents(/reactivation for USD \$([\d.]+)\.$/);
    await press('Reactivate my Pass');
    expect(movements()).toMatchObject([{ kind: 'charge', amount: shown }]);
  });

  // Where a month is bought anew, a pass that its host has changed leads to the checkout of its
  // successor. A failed activation stays with the pass that it belongs to, and its own sheet opens
  // as usual.
  test.each<[GuestPassState, string, boolean]>([
    ['PAYMENT_FAILED', 'Activate Pass', true],
    ['RENEWAL_FAILED', 'Renew Pass', true],
    ['CANCELED', 'Reactivate Pass', true],
    ['ACTIVATION_FAILED', 'Update payment', false],
  ])('%s, and changed by its host: "%s" leads to its new terms: %s', async (state, action, isBoughtAnew) => {
    const { held, marketplace, navigation } = await open(state);
    const { world } = marketplace;
    const old = hostPassById(world, held.passId);
    const { pass } = changePass(world, old, { hourly: old.hourly + 1000 }, NOW);
    await press(action);
    // Unless the checkout was opened, the current route is still the carousel's, which has no
    // params, so the expected id is `undefined`.
    const checkout = navigation.getCurrentRoute()?.params as RootRoutes['PassCheckout'] | undefined;
    expect(checkout?.pass.id).toBe(isBoughtAnew ? String(pass.id) : undefined);
    expect(screen.queryAllByRole('button', { name: 'Reactivate my Pass' })).toHaveLength(
      isBoughtAnew ? 0 : 1,
    );
  });

  test.each<[GuestPassState, string]>([
    ['RENEWAL_FAILED', 'Renew Pass'],
    ['ACTIVATION_FAILED', 'Update payment'],
  ])(
    '%s, and the season is nearly over: its last day is read before "%s" costs anything',
    async (state, action) => {
      const { held, faults, marketplace, movements } = await open(state);
      const pass = hostPassById(marketplace.world, held.passId);
      // Off sale, too, it goes on for whoever has not let it end.
      pass.state = 'INACTIVE';
      const { availability } = listingById(marketplace.world, pass.listingId);
      // A month that is bought on July 2 would outlast a season ending on July 12, so the sheet
      // has to name that day as the end of the pass.
      availability.season = { from: '05-01', to: '07-12' };
      // The first reading of the months fails. Even with a card chosen, there is no button to pay
      // until "Try again" has succeeded.
      faults.fail({ operation: 'passMonths', times: 1 });
      await press(action);
      await choose('4242');
      expect(screen.queryByRole('button', { name: 'Reactivate my Pass' })).toBeNull();
      await press('Try again');
      expect(screen.getByRole('button', { name: 'Reactivate my Pass' })).toBeEnabled();
      expect(screen.getByText("Your pass ends on Jul 12, and doesn't renew.")).toBeOnTheScreen();

      // The season shrinks once more after its end was shown. The next press costs nothing and
      // only shows July 8, and it takes another press to pay.
      availability.season.to = '07-08';
      await press('Reactivate my Pass');
      expect(screen.getByText(/until Jul 8\. .* confirm again\.$/)).toBeOnTheScreen();
      expect(screen.getByText("Your pass ends on Jul 8, and doesn't renew.")).toBeOnTheScreen();
      expect(movements()).toEqual([]);
      await press('Reactivate my Pass');
      expect(screen.getByText('Your Pass is active now')).toBeOnTheScreen();
    },
  );

  test('a cancelled pass that still runs is brought back only for a month that the season leaves', async () => {
    const { held, marketplace } = await open('CANCELED');
    const { availability } = listingById(
      marketplace.world,
      hostPassById(marketplace.world, held.passId).listingId,
    );
    // The next month begins on July 19.
    availability.season = { from: '05-01', to: '08-15' };
    await press('Reactivate Pass');
    expect(screen.getByText(/^The season ends too soon for another month/)).toBeOnTheScreen();
    expect(screen.queryByText(/reactivation for|^Your pass ends on/)).toBeNull();
    expect(screen.queryByRole('button', { name: 'Reactivate my Pass' })).toBeNull();

    // One day makes the difference: a season until August 15 is too short for the month that
    // begins on July 19, and one until August 16 is enough. The app learns of it on coming back to
    // the front.
    availability.season.to = '08-16';
    await comeToFront();
    await settle();
    await choose('4242');
    await press('Reactivate my Pass');
    expect(screen.getByText('Your Pass is active now')).toBeOnTheScreen();
  });

  test('a cancelled pass can be had again, also where the server names no renewal of it', async () => {
    const answers: SandboxOptions['answers'] = {};
    const { client, held } = await open('CANCELED', answers);
    const fragment = { fragment: guestPassFragment, fragmentName: 'GuestPass' };
    const shown = client.cache.readFragment({ ...fragment, id: `GuestPass:${held.id}` });
    // The sandbox was given this object while it was empty, and it is filled only now. So the
    // carousel first showed the sandbox's own pass, and the next reading gets the same pass with
    // `renewPass` set to null.
    answers.guestPass = { ...shown, renewPass: null };
    await press('Reactivate Pass');
    expect(screen.getByRole('button', { name: 'Reactivate my Pass' })).toBeOnTheScreen();
  });

  test('a pass that was paid for elsewhere can be booked with, and asks for no card', async () => {
    const { held } = await open('PAYMENT_FAILED');
    // Changed in the sandbox only: the card still offers "Activate Pass", and the press has to
    // find out that the pass is paid by now.
    Object.assign(held, { state: 'PAID', end: new Date('2031-07-30') });
    await press('Activate Pass');
    expect(screen.getByRole('button', { name: 'Book now' })).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Reactivate my Pass' })).toBeNull();
  });

  test('what is due is read before it is paid, also when it changes on the way', async () => {
    const { movements, faults, marketplace } = await open('ACTIVATION_FAILED');
    // What a failed activation costs comes from this operation. As long as it has not been read,
    // choosing a card does not bring up the button to pay.
    faults.fail({ operation: 'guestPassChargeInfoV2', times: 1 });
    await press('Update payment');
    await choose('4242');
    expect(screen.queryByRole('button', { name: 'Reactivate my Pass' })).toBeNull();
    await press('Try again');

    for (const pass of marketplace.world.passes) pass.hourly += 1000;
    await press('Reactivate my Pass');
    expect(movements()).toEqual([]);
    // The first press met a changed amount and stopped. This reads the new one, which the second
    // press then charges.
    const shown = readCents(/^You will be charged \$([\d.]+) now\.$/);
    await press('Reactivate my Pass');
    expect(movements()).toMatchObject([{ kind: 'charge', amount: shown }]);
  });
});

test('hours that are paid for can still be booked once their pass is cancelled', async () => {
  const { held, sent } = await open('CANCELED');
  expect(screen.getByText('Ready to use')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Book now' })).toBeOnTheScreen();

  // The paid time runs out at this very moment, so the next reading must turn "Book now" into
  // "Reactivate Pass".
  held.end = NOW;
  // A wallet's sheet counts as another app, and the card with its sheets may not change under it.
  const asked = sent('guestPasses').length;
  act(() => usePaymentLock.setState({ isPaying: true }));
  await comeToFront();
  expect(sent('guestPasses')).toHaveLength(asked);
  // With the lock released, the same return to the front asks for the passes again, and only then
  // does the card change.
  act(() => usePaymentLock.setState({ isPaying: false }));
  await comeToFront();
  await settle();
  expect(screen.queryByRole('button', { name: 'Book now' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Reactivate Pass' })).toBeOnTheScreen();
});

test('of the months that were paid for, only the one reads as cancelled in which that was done', async () => {
  const { held } = await open('CANCELED');
  // An earlier month is made from the held pass itself, one month back and without a cancellation.
  // The history lists June first with "Cancelled" after it, and May without such a line.
  held.pastMonths = [{ ...held, start: new Date('2031-05-18T19:10:00Z'), cancellation: null }];
  await press(/^Manage your Pass/);
  await press('Purchase History');
  const lines = screen.getAllByText(/ Pass Purchase$|^Cancelled$/).map(({ props }) => props.children);
  expect(lines).toEqual(['Jun 18, 2031 • Pass Purchase', 'Cancelled', 'May 18, 2031 • Pass Purchase']);
});

describe('cancelling', () => {
  // Takes the arguments of `open` and stops at the first step of the cancellation. From there a
  // used pass goes on to the hours it loses and then to the reason, while a pending one asks for
  // the reason first and confirms the charge last.
  const begin = async (...options: Parameters<typeof open>) => {
    const app = await open(...options);
    await press(/^Manage your Pass/);
    await press('Cancel Pass');
    return app;
  };

  test('a used pass says which hours go, and a lost answer cancels it once', async () => {
    const { held, sent, faults } = await begin('PAID');
    expect(screen.getByText('You are ineligible for a full refund')).toBeOnTheScreen();
    await press('Continue');
    expect(screen.getByText(new RegExp(`^You have ${held.hoursLeft} hours remaining`))).toBeOnTheScreen();
    await press('Confirm cancellation');
    // Confirming only leads on to the reasons. The request goes out with the "Next" after them.
    expect(sent('cancelPass')).toHaveLength(0);

    // The sandbox cancels the pass, but its answer does not arrive. The app has to find out that
    // this worked without asking twice: one request is sent, and the success is shown.
    faults.lose({ operation: 'cancelPass', times: 1 });
    await press('Other', 'radio');
    fireEvent.changeText(screen.getByLabelText(/^Let us know/), 'We are moving away.');
    await press('Next');
    expect(screen.getByText('Your Pass has been canceled')).toBeOnTheScreen();
    expect(sent('cancelPass').map(({ variables }) => variables.input)).toMatchObject([
      { cancelReason: 'Other', cancelNote: 'We are moving away.' },
    ]);
    expect(held.state).toBe('CANCELED');
  });

  test('a pass that began with a booking costs the difference that was shown', async () => {
    const { movements, sent } = await begin('PENDING');
    expect(screen.getByText("Your Pass hasn't started yet")).toBeOnTheScreen();
    await press('Continue');
    await press('Other', 'radio');
    await press('Next');
    const shown = readCents(/^You will be charged \$([\d.]+)$/);
    // Showing the difference costs nothing yet: the charge comes only with the last confirmation.
    expect(movements()).toEqual([]);
    await choose('4444');

    // After another look at the terms the card is the same, and no reason is chosen.
    for (const button of ['Nevermind', 'Continue', 'Next']) await press(button);
    expect(screen.getByText('Pay with card ending in 4444')).toBeOnTheScreen();
    await press('Confirm cancellation');
    expect(screen.getByText('Your Pass has been canceled')).toBeOnTheScreen();
    expect(movements()).toMatchObject([{ kind: 'charge', amount: shown }]);
    // The reason chosen before the detour is forgotten, and the request then goes without that
    // field.
    expect(sent('cancelPass')[0]?.variables.input).not.toHaveProperty('cancelReason');
  });

  test('a pass that will not renew can be cancelled while its money would come back', async () => {
    const { held, client, marketplace } = await open('PAID');
    // A pass that will not renew has nothing left to stop, so the menu drops its cancel row as
    // long as no refund is due.
    held.autoRenew = false;
    await act(() => refetchPasses(client));
    await press(/^Manage your Pass/);
    expect(screen.queryByRole('button', { name: 'Cancel Pass' })).toBeNull();

    // Without bookings the pass counts as unused and its money would come back, so the row
    // returns. The hours left are one more than a month's worth, and the text speaks of losing
    // just that one.
    marketplace.world.bookings = [];
    held.hoursLeft = hostPassById(marketplace.world, held.passId).hoursPerMonth + 1;
    await act(() => refetchPasses(client));
    await press('Cancel Pass');
    await press('Continue');
    expect(screen.getByText("You'll lose 1 unused hour")).toBeOnTheScreen();
  });

  test('terms that have changed meanwhile are shown before anything is cancelled', async () => {
    const { held, sent } = await begin('PAID');
    await press('Continue');
    await press('Confirm cancellation');
    // The hours change after they were shown. "Next" therefore cancels nothing and leads back to
    // the first step, from which "Continue" shows the new number.
    held.hoursLeft = 1;
    await press('Next');
    expect(sent('cancelPass')).toHaveLength(0);
    await press('Continue');
    expect(screen.getByText(/^You have 1 hour remaining/)).toBeOnTheScreen();
  });

  test('a refusal is no success', async () => {
    // The request itself goes through and only `succeeded` is false, so the absence of an error
    // must not be taken for a success.
    await begin('PAID', { cancelPass: { __typename: 'MutationResult', succeeded: false } });
    await press('Continue');
    await press('Confirm cancellation');
    await press('Next');
    expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
    expect(screen.queryByText('Your Pass has been canceled')).toBeNull();
  });

  test('without its costs nothing can be cancelled, and there are ways on and back', async () => {
    const { faults } = await open('PAID');
    // Fails once: "Continue" is missing until "Try again" has read the costs.
    faults.fail({ operation: 'guestPassChargeInfoV2', times: 1 });
    await press(/^Manage your Pass/);
    await press('Cancel Pass');
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
    await press('Try again');
    await press('Continue');

    // Back a step, then to the menu, then away.
    for (const heading of ['Cancel Pass', 'Manage Pass']) {
      act(() => void pressBackButton());
      await settle();
      expect(screen.getByRole('heading', { name: heading })).toBeOnTheScreen();
    }
    act(() => void pressBackButton());
    await settle();
    expect(screen.queryByRole('heading', { name: 'Manage Pass' })).toBeNull();
  });
});

test('whoever has no pass, or is not signed in, sees nothing of passes', async () => {
  // Rendered without `as`, so nobody is signed in, and the passes must not even be asked for.
  const { marketplace } = await renderWithApp(<MembershipForYou />);
  await settle();
  expect(marketplace.requests.some(({ operationName }) => operationName === 'guestPasses')).toBe(false);
  expect(screen.queryByText('Passes')).toBeNull();
});

// The last column counts the "Passes" headings in the end. A failed reading keeps the heading,
// since "Try again" needs a place, while a guest without passes sees none.
test.each([
  ['passholder', 'has passes', 1],
  ['premium', 'has none', 0],
  ['passholder', 'cannot be told', 1],
] as const)('what stands below waits until it has its place: the %s %s', async (as, told, headings) => {
  const { marketplace } = await renderWithApp(<Later />, { as });
  const { faults } = marketplace;
  // The request for the passes stays unanswered, so it is unknown how much room they need, and
  // what stands below must wait.
  faults.stall({ operation: 'guestPasses' });
  act(show);
  await settle();
  expect(screen.queryByText('Below')).toBeNull();

  faults.clear();
  // Set before `settle` gives the waiting request a chance to go on, so that it meets the failure
  // and not an answer.
  if (told === 'cannot be told') faults.fail({ operation: 'guestPasses' });
  await settle();
  expect(screen.getByText('Below')).toBeOnTheScreen();
  expect(screen.queryAllByText('Passes')).toHaveLength(headings);

  // Only the failed case has more to show: trying again brings up the passes after all.
  if (told !== 'cannot be told') return;
  faults.clear();
  await press('Try again');
  expect(screen.getAllByRole('button', { name: /^Manage your Pass/ }).length).toBeGreaterThan(0);
});
