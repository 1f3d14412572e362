/*
 * Drives the membership page as one of the sandbox's demo users, and checks what is read, what is
 * sent and what is charged. openPage fakes the clock, renders the page in a small stack and lets
 * cards and sheets settle; press then works on whatever lies in front. Through marketplace.faults,
 * operations fail, stall or lose their answers. Changes made elsewhere are played by editing the
 * sandbox's records directly, and the page learns of them when it next asks, for instance after
 * comeToFront.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { demoUser } from '../../../../sandbox/data/lookups';
import type { User } from '../../../../sandbox/data/User';
import type { World } from '../../../../sandbox/data/World';
import type { Marketplace } from '../../../../sandbox/marketplace';
import { premiumsOf } from '../../../../sandbox/membership/Premium';
import { LagunexPremiumPage } from './LagunexPremiumPage';

const Stack = createStackNavigator();
/**
 * In June the page offers to cancel; in October, the off season in the US, it offers to pause as
 * well.
 */
const JUNE = new Date('2027-06-10T12:00:00Z');
const OCTOBER = new Date('2027-10-10T12:00:00Z');

async function openPage({ now = JUNE, ...options }: SandboxOptions & { now?: Date }) {
  // The clock is set before the render, so that the page's first look at the date already gives
  // `now`.
  jest.useFakeTimers({ now, doNotFake: ['queueMicrotask', 'nextTick'] });
  // SavedCards draws nothing. It is there so that the page can navigate to it, and the test of
  // changing cards plays its part through the route's params.
  const app = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="LagunexPremium" component={LagunexPremiumPage} />
      <Stack.Screen name="SavedCards">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { now, ...options },
  );
  await act(() => getUserPaymentMethods(app.client));
  await settleSheets();
  return app;
}

/** The last one, where the sheet in front has a name of the page below. */
const press = (name: string | RegExp, role = 'button') =>
  settleAfter(() =>
    screen
      .getAllByRole(role, { name })
      .slice(-1)
      .map((control) => fireEvent.press(control)),
  );

/**
 * Returns the sandbox's own record, so assigning to it changes what the server will answer next.
 * Ids are compared as strings, which makes 7 and '7' equal. Where there is no match, the `?? {}`
 * of the callers turns the assignment into a throwaway.
 */
const findPremium = ({ world }: Marketplace) =>
  premiumsOf(world).find(({ userId }) => String(userId) === String(userStore.getState().user?.id));

/**
 * getByText throws on no match and also on several, so the text has to be there exactly once.
 */
const see = (text: string | RegExp) => expect(screen.getByText(text)).toBeOnTheScreen();

test('who has paid for the summer reads when it ends', async () => {
  await openPage({ as: 'summer' });
  see('Benefits last until');
  see('Sep 30, 2027');
});

test('a member who comes back reads that the membership was canceled elsewhere', async () => {
  const { marketplace } = await openPage({ as: 'premium' });
  for (const premium of premiumsOf(marketplace.world)) premium.autoRenewState = 'DISABLED';
  // The first return fails to reach the membership. A failed look tells nothing, so the button
  // must stay until a later one succeeds.
  marketplace.faults.fail({ operation: 'getPassByUserId' });
  await comeToFront();
  await settleSheets();
  expect(screen.getByRole('button', { name: 'Cancel membership' })).toBeOnTheScreen();
  marketplace.faults.clear();
  await comeToFront();
  await settleSheets();
  expect(screen.queryByRole('button', { name: 'Cancel membership' })).toBeNull();
});

test('whoever wants to cancel is told what they have saved, and nothing else before', async () => {
  const { marketplace } = await openPage({ as: 'premium' });
  // While the answer is held back, the sheet may not name a value per booking.
  marketplace.faults.stall({ operation: 'cancelPremiumFeesAndCredits' });
  await press('Cancel membership');
  expect(screen.queryByText(/of value per booking/)).toBeNull();

  // Clearing the faults lets the stalled answer through, and only then is the sum expected.
  await act(async () => marketplace.faults.clear());
  expect(await screen.findByText(/^You've saved \$.* in credits so far\.$/)).toBeOnTheScreen();
});

test('nobody cancels before having read what it takes, nor pays for it twice', async () => {
  const { marketplace, sent } = await openPage({ as: 'premium' });
  const { faults } = marketplace;
  faults.fail({ operation: 'cancelPremiumFeesAndCredits' });
  // The first press opens the sheet from the page and the second goes on within it. Both controls
  // bear the same name, and press takes the last match.
  await press('Cancel membership');
  await press('Cancel membership');
  await press('Signed up accidentally', 'radio');
  // As long as the fees are unknown, a marked reason is not enough to go on.
  expect(screen.queryByRole('button', { name: /Next|Confirm/ })).toBeNull();

  faults.clear();
  await press('Try again');
  await press('Next');
  see(/^You will lose \$/);
  await press('Confirm cancellation');
  // Confirming only leads to the step that names the price. The request belongs to the button that
  // says what is paid.
  expect(sent('cancelPremium')).toEqual([]);

  faults.fail({ operation: 'cancelPremium', times: 1, message: 'Your card was declined.' });
  await press(/^Cancel and pay \$/);
  see('Your card was declined.');
  expect(screen.queryByText('You canceled Lagunex Premium')).toBeNull();

  // Now it goes through, and only the answer is lost.
  faults.lose({ operation: 'cancelPremium', times: 1 });
  const pay = screen.getByRole('button', { name: /^Cancel and pay \$/ });
  // Two taps in one go, on a button looked up before either of them, as a hasty finger would do
  // it.
  await settleAfter(() => [fireEvent.press(pay), fireEvent.press(pay)]);
  see('You canceled Lagunex Premium');
  // One request was declined and one had its answer lost. A third would mean that the second tap,
  // or a retry after the lost answer, was sent as well.
  expect(sent('cancelPremium')).toHaveLength(2);
  expect(sent('cancelPremium')[1]?.variables).toMatchObject({ reason: 'Signed up accidentally' });

  await press('Okay');
  expect(screen.getByRole('button', { name: 'Renew Premium' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Cancel membership' })).toBeNull();
});

/** Up to the last step, which names the fees. */
async function readLosses(marketplace: Marketplace) {
  // Hands back the sandbox's own user, so that a test can change what there is to lose after the
  // page has shown it.
  await press('Cancel membership');
  await press('Cancel membership');
  await press('Signed up accidentally', 'radio');
  await press('Next');
  await press('Confirm cancellation');
  return demoUser(marketplace.world, 'premium');
}

// Both rows raise the losses once they have been read. A memberCredit of 99900 is read as $999, so
// it counts cents. The other row adds just 1 to the waived fee of each booking of the member, and
// even that must lead to a new question.
test.each<[string, (member: User, world: World) => void, RegExp]>([
  ['credits', (member) => Object.assign(member, { memberCredit: 99900 }), /^You will lose \$999 /],
  [
    'fees',
    ({ id }, { bookings }) => {
      for (const { guestId, price } of bookings) if (guestId === id) price.waivedFee += 1;
    },
    /^You will lose \$/,
  ],
])(
  'who would lose more %s than they have read is asked again before anything is canceled',
  async (_, grow, words) => {
    const { marketplace, sent } = await openPage({ as: 'premium' });
    // The order matters: the losses are read in full before they grow, so the page holds figures
    // that the sandbox has since outrun.
    grow(await readLosses(marketplace), marketplace.world);
    await press(/^Cancel and pay \$/);
    see(words);
    expect(sent('cancelPremium')).toEqual([]);
  },
);

test('a member whose card is gone chooses another for the fees, and cancels', async () => {
  const { client, marketplace } = await openPage({ as: 'premium' });
  const { cards, id } = await readLosses(marketplace);
  // This is the sandbox's own array. After the shift, cards[0] is what used to be the second card,
  // the one that the charge below must name.
  cards.shift();
  await act(() => getUserPaymentMethods(client));
  await press('Select your payment method');
  await press(/^MasterCard/, 'radio');
  await press('Set payment method');
  see('Pay with card ending in 4444');

  await press(/^Cancel and pay \$/);
  see('You canceled Lagunex Premium');
  const charges = ledgerOf(marketplace.world).filter(({ userId }) => userId === id);
  // An array given to toMatchObject must also have the same length, so a second charge would fail
  // here.
  expect(charges).toMatchObject([{ kind: 'charge', paidWith: cards[0]?.id }]);
});

test('a reason that is no longer marked is not sent', async () => {
  const { sent } = await openPage({ as: 'premium' });
  await press('Cancel membership');
  await press('Cancel membership');
  await press('Signed up accidentally', 'radio');
  // Going back drops the mark. Next then has to ask for a reason instead of using the one chosen
  // earlier.
  await press('Go back');
  await press('Cancel membership');
  await press('Next');
  see('Please select a reason');
  expect(sent('cancelPremium')).toEqual([]);
});

test('in the off season a member can pause, and is offered the Nivlo pass when that was used up', async () => {
  // The answer is read from this variable at each call, so assigning to it later changes what the
  // next request gets. At first the costs are refused.
  let getPassCosts: object = { __typename: 'MutationResult', succeeded: false, message: 'Not now' };
  const { marketplace } = await openPage({
    as: 'premium',
    now: OCTOBER,
    answers: { getPassCosts: () => getPassCosts },
  });
  // The next pause opens in May 2028, after the October of this test, so the one for this off
  // season counts as used. The pause button is still there, but pressing it leads to the offer of
  // the other pass.
  Object.assign(findPremium(marketplace) ?? {}, { nextPauseFrom: new Date('2028-05-01T12:00:00Z') });

  await press('Pause or cancel membership');
  await press('Cancel membership');
  await press('Pause until May 1, 2028');
  see('Beat winter and switch to Nivlo Pass!');
  see('You can pause your membership once an off season.');
  // Nobody switches at a price that the marketplace has not named.
  expect(screen.getByRole('button', { name: 'Switch to Nivlo Pass' })).toBeDisabled();
  // Unknown costs block the switch, but not the way out.
  expect(screen.getByRole('button', { name: 'No thanks, cancel' })).toBeEnabled();
  // 19.99 less 14 leaves 5.99, the figure that the offer has to name.
  const cost = { __typename: 'PassCosts', total: 5.99, nonDiscounted: 19.99, discount: 14 };
  getPassCosts = { __typename: 'PassCostsResult', premium: cost, nivlo: cost };
  await press('Try again');
  see(/^Beat winter and switch to Nivlo Pass for \$5\.99/);
  await press('Switch to Nivlo Pass');
  see('Welcome to Lagunex Nivlo!');
  await press('Okay');
  see('Last active on 10/10/2027');
  expect(screen.getByRole('button', { name: 'Upgrade' })).toBeOnTheScreen();
});

test('an Australian is offered no pause, as it would take their summer', async () => {
  // User and date are those of the pause test below; only the region differs, and with it the
  // button no longer speaks of pausing.
  Localization().setGlobalRegion(Region.AU);
  await openPage({ as: 'premium', now: OCTOBER });
  expect(screen.getByRole('button', { name: 'Cancel membership' })).toBeOnTheScreen();
  // The region is shared by the tests of this file, so it is put back for the next one.
  Localization().setGlobalRegion(Region.US);
});

test('a pause whose answer is lost is a pause, and can be canceled', async () => {
  const { marketplace } = await openPage({ as: 'premium', now: OCTOBER });
  await press('Pause or cancel membership');
  await press('Cancel membership');
  // The sandbox carries out the pause and only its answer goes missing, so the page must not
  // report a failure.
  marketplace.faults.lose({ operation: 'pausePremium', times: 1 });
  await press(/^Pause until/);
  see('You paused Lagunex Premium');
  await press('Okay');
  see('Your subscription was paused on Oct 10, 2027 and will resume May 01, 2028');

  await press('Cancel membership');
  await press('Cancel membership');
  // Someone already paused is offered to stay so, not to pause anew.
  expect(screen.getByRole('button', { name: 'Stay paused until next summer' })).toBeOnTheScreen();
});

// The first row leaves the sandbox's membership as it is, paid until June 22. The second ends the
// paid time on June 9, a day before the test's clock, so no day is left to wait for. The dots in
// the first warning match any character, so the spaces in its date need not be plain ones.
test.each([
  ['until June 22 loses the credits then', {}, 'on Jun 22, 2027', /inactive \(Jun.22,.2027\)/],
  [
    'for no day to come loses the credits at once',
    { endDatetimeUtc: new Date('2027-06-09T12:00:00Z') },
    'immediately',
    /inactive \(immediately\)/,
  ],
])('who has paused, and paid %s, and reads so', async (_, changes, day, warning) => {
  const { marketplace } = await openPage({ as: 'paused' });
  Object.assign(findPremium(marketplace) ?? {}, changes);
  await comeToFront();
  await settleSheets();
  await press('Cancel membership');
  await press('Cancel membership');
  see(`You will lose your credits ${day}`);
  await press('Cancel membership');
  await press('Signed up accidentally', 'radio');
  await press('Next');
  see(warning);
});

test('another card takes over the payments, unless the server refuses it', async () => {
  const { navigation, marketplace } = await openPage({ as: 'premium' });
  // Plays the screen of saved cards: it takes the callback from the route's params, calls it with
  // the card at that index and goes back, both in one step.
  const choose = async (index: number) => {
    await press(/^Payment method/);
    const cards = navigation.getCurrentRoute()?.params as RootStackParamList['SavedCards'];
    const method = userStore.getState().paymentMethods[index];
    await settleAfter(() => [cards?.onNavigateBack?.(method), navigation.goBack()]);
  };
  await choose(1);
  see('Payment method updated');
  see('MasterCard ending in 4444');

  // A refused change must leave the page naming the card that is still in use.
  marketplace.faults.fail({ operation: 'changePremiumPaymentMethod' });
  await choose(0);
  see('Error updating payment method');
  see('MasterCard ending in 4444');

  // Without a look at the membership, nothing is sent.
  marketplace.faults.clear();
  // The page looks at the membership before it changes anything. When that look fails, the choice
  // is dropped and the old card stays.
  marketplace.faults.fail({ operation: 'getPassByUserId' });
  await choose(0);
  see(/^We couldn't check your membership/);
  see('MasterCard ending in 4444');

  // Changed elsewhere: the page still names the card that is wanted.
  marketplace.faults.clear();
  const premium = findPremium(marketplace);
  // The sandbox now holds the first card while the page shows the second. Choosing the second
  // looks like no change, yet it has to be sent.
  Object.assign(premium ?? {}, { paymentSourceId: userStore.getState().paymentMethods[0]?.id });
  await choose(1);
  expect(premium?.paymentSourceId).toBe(userStore.getState().paymentMethods[1]?.id);

  // The payment has failed since the page was opened: another card would be charged without a word.
  marketplace.faults.clear();
  Object.assign(findPremium(marketplace) ?? {}, { status: 'PAYMENT_FAILED' });
  await choose(0);
  see('Your last payment failed. Please renew instead.');
  // None of the choices above may have led to a payment.
  expect(ledgerOf(marketplace.world).filter(({ purpose }) => purpose === 'membership')).toEqual([]);
  expect(screen.getByRole('button', { name: 'Renew Premium' })).toBeOnTheScreen();
});

test('the billing history tells a failed payment from a paid one, and can be asked for again', async () => {
  const { marketplace } = await openPage({ as: 'unpaid' });
  // Fails a single time, so that "Try again" gets a real answer.
  marketplace.faults.fail({ operation: 'billingHistory', times: 1 });
  await press('Billing history');
  await press('Try again');
  expect(screen.getAllByText(/^Payment failed on June \d\d, 2027$/)).toHaveLength(1);
  // Anchored at both ends, so the row of the failed payment, which also ends in a date, doesn't
  // count as a paid one.
  expect(screen.getAllByText(/^\w+ \d\d, 2027$/)).not.toEqual([]);
});

// Each row gives the user, the presses that lead to a price, with a role where it isn't a button,
// and the price itself. It must begin with US$, since a bare $ could be taken for Canadian
// dollars.
test.each<[string, NonNullable<SandboxOptions['as']>, [string | RegExp, string?][], RegExp]>([
  ['buys a pass', 'guest', [['Get the Zerazi Ziro'], [/^Join for/]], /^US\$79\.00$/],
  ['looks up what it cost', 'summer', [['Billing history']], /^US\$79$/],
  [
    'cancels',
    'premium',
    [
      ['Cancel membership'],
      ['Cancel membership'],
      ['Signed up accidentally', 'radio'],
      ['Next'],
      ['Confirm cancellation'],
    ],
    /^Cancel and pay US\$/,
  ],
])('an American who %s on a Canadian phone reads US dollars', async (_what, as, presses, price) => {
  Localization().setGlobalRegion(Region.CA);
  await openPage({ as });
  for (const [name, role] of presses) await press(name, role);
  // The matches are gathered before the region is put back and judged after, so that a failed
  // expectation doesn't leave the next test in Canada.
  const found = screen.queryAllByText(price);
  Localization().setGlobalRegion(Region.US);
  expect(found).not.toEqual([]);
});

test('a page that does not load can be asked for again, and offers a membership to whoever has none', async () => {
  let isAway = true;
  // Two different failures: a thrown error means that nothing is known, and the page offers to try
  // again; an answer that didn't succeed means that there is no membership, and the page offers
  // one.
  const passByUserId = () => {
    if (isAway) throw new Error('Out to lunch.');
    return { __typename: 'MutationResult', succeeded: false, message: 'No membership found.' };
  };
  await openPage({ as: 'guest', answers: { passByUserId } });
  see("We couldn't load your membership.");

  isAway = false;
  await press('Try again');
  await press('Get the Zerazi Ziro');
  expect(screen.getByRole('button', { name: /^Join for/ })).toBeOnTheScreen();
  // Whoever has no membership is shown no way to past payments.
  expect(screen.queryByRole('button', { name: 'Billing history' })).toBeNull();
});
