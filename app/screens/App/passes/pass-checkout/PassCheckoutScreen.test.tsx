/*
 * Runs the whole pass checkout against a sandbox marketplace and checks what the guest reads,
 * which screen is in front and what the ledger has charged. Each test opens the screen through
 * open(), then bends the world, the canned answers or the network faults, and presses the button
 * with buy(). Timers are faked, and settle() moves them on by two seconds. Faults that stall for
 * three seconds are thus still pending after one buy() and over after the next settle(); many
 * tests act in that gap.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderInListing } from '@testing/renderInListing';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { PurchasePassInput } from '@/core/graphql/generated';
import { markSessionEnded } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { guestPassesQuery } from '@/domain/passes/guestPassDocuments';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { simulator } from '@/platform/simulator';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { ask } from '../../../../../sandbox/engine/ask';
import { PassCheckoutScreen } from './PassCheckoutScreen';

// Microtasks and nextTick stay real, so that promises can go on between the steps of the faked
// clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;

type Params = Partial<RootRoutes['PassCheckout']>;

/**
 * Stands in for the listing page: it waits until the listing and a discounted pass are loaded,
 * then mounts a stack that starts on the checkout.
 */
function Road({ params }: { params?: Params }) {
  // Set once, during render, and guarded by !opened, so it can't loop. Later changes of the
  // listing in the context don't reach the checkout's params.
  const [opened, setOpened] = useState<Pick<RootRoutes['PassCheckout'], 'listing' | 'pass'>>();
  const { listing, availablePasses } = ListingDetailContext.useListingDetailContext();
  // Its first month costs less for some days.
  const pass = availablePasses?.find(({ upsellDiscount }) => upsellDiscount);
  // As they were when the guest pressed: the page beneath goes on.
  if (!opened && listing?.id && pass) setOpened({ listing, pass });
  if (!opened) return null;
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen
        name="PassCheckout"
        component={PassCheckoutScreen}
        initialParams={{ ...opened, ...params }}
      />
      <Stack.Screen name="PoolDetailsLong" component={Empty} />
      <Stack.Screen name="ManagePasses" component={Empty} />
    </Stack.Navigator>
  );
}

/**
 * Must stay shorter than the 3000 ms stalls below, and two of them must stay longer, or the tests
 * that act while an answer is pending lose their meaning.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));

/**
 * Events are watched before anything renders, so none is missed. The payment methods are loaded
 * before the first settle().
 */
async function open({ params, ...options }: SandboxOptions & { params?: Params } = {}) {
  const track = watchEvents();
  const sandbox = await renderInListing(<Road params={params} />, { as: 'guest', ...options });
  await act(() => getUserPaymentMethods(sandbox.client));
  await settle();
  const { world } = sandbox.marketplace;
  return {
    ...sandbox,
    guest: demoUser(world, 'guest'),
    // Read from the world's ledger at each call, so this tells what was really charged and not
    // what the screen believes.
    charges: () =>
      ledgerOf(world)
        .filter(({ purpose, kind }) => purpose === 'pass' && kind === 'charge')
        .map(({ amount }) => amount),
    // Any event whose name begins with guestPassPurchase counts, so an unexpected one breaks the
    // exact comparison in the first test.
    purchases: () => track.mock.calls.map(([name]) => name).filter((name) => /^guestPassPurchase/.test(name)),
  };
}

const front = () => RootNavigation.openRoutes().at(-1);
/**
 * Throws when the button is gone, which is the case after a purchase, since the footer then draws
 * another one.
 */
const button = () => screen.getByRole('button', { name: /^Purchase Pass/ });

/** What the button asks for. NaN where it names no price. */
const priceAsked = () => Math.round(100 * Number(button().props.accessibilityLabel.split('$')[1]));

/**
 * The second press comes before anything has settled. It must not pay again, so every test that
 * expects one charge also checks the lock against double presses.
 */
async function buy() {
  fireEvent.press(button(), { nativeEvent: {} });
  fireEvent.press(button(), { nativeEvent: {} });
  await settle();
}

test('the price on the button is charged, once, and the listing hears of the pass', async () => {
  const { charges, guest, purchases } = await open();
  // In hundredths, like the ledger: a label with $19.99 gives 1998.9999999999998 before rounding
  // and 1999 after it.
  const withoutCredits = priceAsked();
  fireEvent.press(screen.getByRole('checkbox', { name: /credits/ }), { nativeEvent: {} });
  // Another choice of credits makes the old price stale. Until the new one arrives, the button
  // names no price and can't be pressed.
  expect(priceAsked()).toBeNaN();
  expect(button()).toBeDisabled();
  await settle();
  const price = priceAsked();
  expect(price).toBe(withoutCredits - guest.credit);

  await buy();
  expect(front()).toMatchObject({
    name: 'PoolDetailsLong',
    params: { poolId: '1', purchasedPass: { state: 'PAID' } },
  });
  expect(charges()).toEqual([price]);
  expect(purchases()).toEqual(['guestPassPurchaseSuccess']);
});

test.each([
  ['is declined', '0341', 'Your card was declined.'],
  ['is not confirmed with its bank', '3184', 'The payment was canceled.'],
  ['leaves the pass unpaid', '4242', /could not be charged/],
])('a card that %s buys nothing, and the guest reads why', async (_what, last4, words) => {
  // The card ending in 3184 pays in the next test, where this isn't set; here the cancelled
  // confirmation is what makes it fail.
  simulator.set({ walletAnswer: 'cancel' });
  // Handed over empty and filled after the screen is open, so that the answer is in place for the
  // purchase alone.
  const answers: Record<string, unknown> = {};
  const { charges, purchases, guest, client } = await open({ answers });
  // Changes the sandbox's own cards in place. The app has already loaded its list by now.
  for (const card of guest.cards) card.last4 = last4;
  if (last4 === '4242') {
    // An existing pass of the guest lends the answer its full shape; its state is all that
    // differs.
    const { data } = await client.query({ query: guestPassesQuery, variables: { activeOrExpired: 'BOTH' } });
    answers.purchasePass = { ...data?.guestPassesV2[0], state: 'PAYMENT_FAILED' };
  }
  await buy();
  expect(screen.getByRole('alert', { name: words })).toBeOnTheScreen();
  expect(front()?.name).toBe('PassCheckout');
  expect(charges()).toEqual([]);
  expect(purchases()).not.toContain('guestPassPurchaseSuccess');
  // The lock has to be released after a failure, or the guest couldn't try another card.
  expect(button()).toBeEnabled();
});

test('a card that its bank confirms pays once', async () => {
  const { charges, guest } = await open();
  for (const card of guest.cards) card.last4 = '3184';
  const price = priceAsked();
  await buy();
  expect(front()?.name).toBe('PoolDetailsLong');
  expect(charges()).toEqual([price]);
});

test('a confirmed payment that nobody can tell of yet is no failed one', async () => {
  const { charges, guest, marketplace } = await open();
  for (const card of guest.cards) card.last4 = '3184';
  const price = priceAsked();
  // The confirmation takes 3000 ms and its answer is then lost, so the app can't tell from it
  // whether the guest has paid.
  marketplace.faults.stall({ operation: 'confirmPayment', times: 1, ms: 3000 });
  marketplace.faults.lose({ operation: 'confirmPayment', times: 1 });
  await buy();
  // Set after buy(), so that no earlier query uses up the one failure. Looking for the pass now
  // fails as well, which leaves the outcome open.
  marketplace.faults.fail({ operation: 'guestPasses', times: 1 });
  await settle();
  expect(screen.getByRole('alert', { name: /you never pay twice/ })).toBeOnTheScreen();
  // The second attempt finds the pass that was paid for. The ledger still holds one charge.
  await buy();
  expect(front()?.name).toBe('PoolDetailsLong');
  expect(charges()).toEqual([price]);
});

test('whoever signs in while a bank takes its time is not led to the pass of the one before', async () => {
  const { charges, guest, marketplace } = await open();
  for (const card of guest.cards) card.last4 = '3184';
  marketplace.faults.stall({ operation: 'confirmPayment', times: 1, ms: 3000 });
  await buy();
  // Two of the three seconds have passed, so the session ends while the confirmation is pending.
  // The charge still lands, but its answer must not move the next user's screen.
  markSessionEnded();
  await settle();
  expect(charges()).toHaveLength(1);
  expect(front()?.name).toBe('PassCheckout');
});

test('whoever has gone on to another screen hears of a pass that is paid late', async () => {
  const { charges, marketplace } = await open();
  marketplace.faults.stall({ operation: 'purchasePass', times: 1, ms: 3000 });
  await buy();
  // The checkout is unmounted before the purchase is answered. The news then has to appear on
  // whatever screen is in front, without navigating away from it.
  await act(async () => RootNavigation.reset({ index: 0, routes: [{ name: 'ManagePasses' }] }));
  await settle();
  expect(screen.getByText(/is yours for a month/)).toBeOnTheScreen();
  expect(charges()).toHaveLength(1);
  expect(front()?.name).toBe('ManagePasses');
});

test('a pass that still runs is not renewed for a month that the season cuts short', async () => {
  jest.setSystemTime(new Date('2031-09-10T19:00Z'));
  const { charges, marketplace } = await open({
    // Ties the sandbox's clock to the faked one. The old pass runs until Sep 12, so 30 more days
    // would end on Oct 12, after the season's last day, Oct 8.
    now: () => new Date(),
    params: { fromRenewPass: true, paidUntil: '2031-09-12T19:00Z' },
  });
  // Changed after the screen has opened, so the month it holds still looks whole. The purchase
  // itself has to find out.
  listingById(marketplace.world, 1).availability.season = { from: '05-01', to: '10-08' };
  await buy();
  expect(charges()).toEqual([]);
  expect(screen.getByText(/season ends too soon for another month/)).toBeOnTheScreen();
  expect(button()).toBeDisabled();
});

test('a purchase whose answer is lost is looked for before anything is paid again', async () => {
  const { charges, marketplace } = await open({ params: { fromRenewPass: true } });
  const price = priceAsked();
  marketplace.faults.stall({ operation: 'purchasePass', times: 1, ms: 3000 });
  marketplace.faults.lose({ operation: 'purchasePass', times: 1 });
  await buy();
  // The first look for the pass fails, so the screen must admit that it doesn't know, and not
  // offer a fresh purchase as if nothing had happened.
  marketplace.faults.fail({ operation: 'guestPasses', times: 1 });
  await settle();
  expect(screen.getByRole('alert', { name: /you never pay twice/ })).toBeOnTheScreen();

  await buy();
  // A renewal leads to ManagePasses, where a first purchase leads to the listing.
  expect(front()).toMatchObject({ name: 'ManagePasses', params: { afterPurchase: true } });
  expect(charges()).toEqual([price]);
});

test('a purchase that the phone has sent twice is done, although the second was refused', async () => {
  const answers: Record<string, unknown> = {};
  const { charges, marketplace } = await open({ answers });
  const price = priceAsked();
  // A function as the answer stands between app and sandbox: it sends the same input twice and
  // hands back the second reply, as if the first had gone missing on the way.
  answers.purchasePass = async ({ input }: { input: PurchasePassInput }) => {
    const mutation =
      'mutation ($input: PurchasePassInput!) { purchaseFullPass(input: $input) { ... on PurchasePassError { __typename message } } }';
    const send = () =>
      ask(marketplace, mutation, { token: marketplace.signIn('guest'), variables: { input } });
    await send();
    return (await send()).data?.purchaseFullPass;
  };
  await buy();
  // The refusal alone would read as a failure. The checkout must recognise that the guest has the
  // pass and end as after a success.
  expect(front()).toMatchObject({ name: 'PoolDetailsLong', params: { openPoolPassPurchaseSuccess: true } });
  expect(charges()).toEqual([price]);
});

test('after a lost answer, another pass is not bought unseen: what stands is told first', async () => {
  const { charges, marketplace, navigation, purchases } = await open();
  const price = priceAsked();
  marketplace.faults.lose({ operation: 'purchasePass', times: 1, hangUp: true });
  marketplace.faults.stall({ operation: 'purchasePass', times: 1, ms: 3000 });
  await buy();
  marketplace.faults.fail({ operation: 'guestPasses', times: 1 });
  await settle();
  expect(screen.getByRole('alert', { name: /you never pay twice/ })).toBeOnTheScreen();

  // Taken from the route's params, because the pass that Road picked isn't returned by open().
  const { pass } = (front()?.params ?? {}) as RootRoutes['PassCheckout'];
  // Ids are numbers in the sandbox and strings in the app, hence the conversions both ways.
  const other = marketplace.world.passes.find(
    ({ id, listingId }) => listingId === 1 && id !== Number(pass.id),
  );
  // Swaps the pass under the mounted screen, so that the unsettled purchase belongs to another
  // pass than the one now on offer.
  act(() => navigation.dispatch(CommonActions.setParams({ pass: { ...pass, id: String(other?.id) } })));
  await settle();
  await buy();
  // This press pays nothing. It settles the open question and names the pass that was bought, and
  // the guest stays on the checkout.
  expect(screen.getByRole('alert')).toHaveTextContent(
    `Your earlier payment went through: you have the pass “${pass.name}”. Nothing else was bought.`,
  );
  expect(front()?.name).toBe('PassCheckout');
  expect(purchases()).not.toContain('guestPassPurchaseSuccess');

  // With the earlier purchase settled, a further press is an ordinary attempt, which is refused
  // because the guest has a pass here.
  await buy();
  expect(screen.getByRole('alert')).toHaveTextContent('You already have a pass for this space.');
  expect(charges()).toEqual([price]);
});

test('a price that has changed is shown before it is paid', async () => {
  const { charges, marketplace } = await open();
  const price = priceAsked();
  // Road picked a pass with a first-month discount, so dropping the offers raises its price behind
  // the screen's back.
  for (const pass of marketplace.world.passes) pass.offer = null;
  await buy();
  expect(screen.getByRole('alert', { name: /^The price is now \$/ })).toBeOnTheScreen();
  expect(charges()).toEqual([]);

  const latest = priceAsked();
  expect(latest).toBeGreaterThan(price);
  // The guest has now seen the higher price, so this press may charge it.
  await buy();
  expect(charges()).toEqual([latest]);
});

test.each([
  ['is charged', '4242', /^The price has just changed\. Your pass costs \$.*, not \$/],
  ['waits to be confirmed with a bank', '3184', /^The price is now \$/],
])('a price that changes while it %s is told', async (_when, last4, words) => {
  const { charges, guest, marketplace } = await open();
  for (const card of guest.cards) card.last4 = last4;
  const price = priceAsked();
  marketplace.faults.stall({ operation: 'purchasePass', times: 1, ms: 3000 });
  await buy();
  // Falls into the stall: the request left with the old price and is handled at the new one.
  for (const pass of marketplace.world.passes) pass.offer = null;
  await settle();
  expect(screen.getByText(words)).toBeOnTheScreen();
  // The first card is charged at once, so the guest can only be told afterwards. The other still
  // waits for its bank, so nothing may be charged before the new price has been read.
  if (last4 === '4242') expect(charges()).not.toEqual([price]);
  else expect(charges()).toEqual([]);
});

test('a price that does not load can be asked for again', async () => {
  const { marketplace } = await open();
  // Set after the first price has loaded; the change of credits then asks for another price, and
  // that request fails.
  marketplace.faults.fail({ operation: 'guestDisplayLineItemsForPass', times: 1 });
  fireEvent.press(screen.getByRole('checkbox', { name: /credits/ }), { nativeEvent: {} });
  await settle();
  expect(button()).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }), { nativeEvent: {} });
  await settle();
  expect(button()).toBeEnabled();
});

test('a month that its host has cut short meanwhile is not paid before its last day is read', async () => {
  jest.setSystemTime(new Date('2031-09-10T19:00Z'));
  const { charges, marketplace } = await open({ now: () => new Date() });
  const price = priceAsked();
  listingById(marketplace.world, 1).availability.season = { from: '05-01', to: '09-16' };
  // The check of the month fails once. The three presses below therefore fail to check, then show
  // the new last day, and at last pay.
  marketplace.faults.fail({ operation: 'passMonths', times: 1 });
  await buy();
  expect(screen.getByRole('alert', { name: /^We couldn't check how long your pass/ })).toBeOnTheScreen();
  await buy();
  expect(screen.getByRole('alert', { name: /until Sep 16\. .* confirm again\.$/ })).toBeOnTheScreen();
  expect(screen.getByText(/^Your pass ends on Sep 16/)).toBeOnTheScreen();
  expect(charges()).toEqual([]);
  await buy();
  expect(charges()).toEqual([price]);
});

test('who buys a pass as the season ends reads its last day everywhere, also on a checkout that was left open', async () => {
  jest.setSystemTime(new Date('2031-09-10T19:00Z'));
  const { marketplace } = await open({
    now: () => new Date(),
    params: { fromPassRecommendations: true },
  });
  const comeBack = async () => {
    // Coming to the front is what makes the open checkout ask again; nothing else here would
    // refresh it.
    await comeToFront();
    await settle();
  };
  expect(screen.getByText(/valid for 30 days, until\s10\/10\/2031/)).toBeOnTheScreen();

  // Thirty days from Sep 10 end on Oct 10, two days after the new end of the season.
  listingById(marketplace.world, 1).availability.season = { from: '05-01', to: '10-08' };
  await comeBack();
  expect(screen.getByText(/valid until\s10\/08\/2031/)).toBeOnTheScreen();
  expect(screen.getAllByText(/auto-renew.* as long as .* the season allows/)).toHaveLength(2);
  expect(screen.queryByText(/30 days/)).toBeNull();

  // A day later the texts must agree that the pass ends on Oct 8 and doesn't renew, with no
  // leftover promise of a full month.
  jest.setSystemTime(new Date('2031-09-11T19:00Z'));
  await comeBack();
  for (const words of [
    /^Your pass ends on Oct 8, and doesn't renew/,
    /^Valid until Oct 8/,
    /valid until\sOct 8/,
  ])
    expect(screen.getByText(words)).toBeOnTheScreen();
  expect(screen.queryByText(/auto-renew|renews|30 days|one month/i)).toBeNull();

  // Not known is neither, and nothing that is still on its way.
  marketplace.faults.fail({ operation: 'passMonths', times: 1 });
  await comeBack();
  const promises = /Oct 8|auto-renew|renews|30 days|one month/i;
  // Hidden elements count too, so a stale date can't linger in a collapsed or covered part.
  expect(screen.queryByText(promises, { includeHiddenElements: true })).toBeNull();
  expect(button()).toBeDisabled();
  // The link reloads both the price and the month, and here it is the month that was missing.
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }), { nativeEvent: {} });
  await settle();
  await buy();
  expect(screen.getByText('The pass is yours until Oct 8!')).toBeOnTheScreen();
});
