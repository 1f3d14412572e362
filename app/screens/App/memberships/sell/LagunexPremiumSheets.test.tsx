/*
 * Runs the offer, confirmation and success sheets together against a sandbox backend, from the
 * first press to the request that is sent. `openShop` mounts a small selling page in a stack
 * navigator and returns the means to open a sheet, the requests sent and a log of the callbacks.
 * Tests act through what a guest can press and read, and inject canned answers or faults where the
 * backend should misbehave. Timers are faked, so presses go through `settleAfter` before anything
 * is checked.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button } from 'korvane';
import { createRef, type RefObject, useState } from 'react';
import type { SheetHandle } from '@/components';
import { TERMS_CONDITIONS_AU } from '@/core/constants';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { placeLayout } from '@/core/navigation/places';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { pressBackButton } from '@/platform/backButton';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { LagunexPremiumSheets, type LagunexPremiumSheetsProps } from './LagunexPremiumSheets';

const WELCOME = 'Welcome to Lagunex Premium!';
const NIVLO_WELCOME = "You've got the Nivlo Pass!";

const Stack = createStackNavigator<Record<string, undefined>>();
/**
 * Stands in for the screens that the sheets navigate to; the tests look at the route and its
 * params, not at the content.
 */
const Elsewhere = () => null;

/**
 * The tests' clock stands at 2027-11-01, so this pass is still running, with its end on 11/19/27.
 * Tests spread it and override type or status to get other situations.
 */
const nivlo = {
  __typename: 'Premium',
  id: 1,
  userId: 1,
  type: 'NIVLO',
  status: 'ACTIVE',
  autoRenewState: 'ENABLED',
  startDatetimeUtc: '2027-10-20T12:00:00Z',
  endDatetimeUtc: '2027-11-19T12:00:00Z',
  pausedAt: null,
  paymentSourceId: 'card_1_visa',
  price: { __typename: 'Money', amount: 499, currencyCode: 'USD' },
} as Premium;

/**
 * The refs are made outside the component so that a test can present a sheet without a button for
 * it.
 */
type ShopProps = Partial<LagunexPremiumSheetsProps> & {
  sheets: Record<'offer' | 'confirmation' | 'bought', RefObject<SheetHandle | null>>;
};

/** Plays the page that sells. Its button begins a renewal. */
function Shop({ sheets, ...props }: ShopProps) {
  // Keeps the action as a real caller has to: the sheets report a purchase or an upgrade through
  // `setActionType`, while a renewal is set from the page itself.
  const [actionType, setActionType] = useState<PremiumActionType>('regular');
  return (
    <>
      <Button onPress={() => setActionType('renew')}>Renew</Button>
      <LagunexPremiumSheets
        {...props}
        {...{ actionType, setActionType }}
        checkoutSheetRef={sheets.offer}
        confirmSubscriptionSheetRef={sheets.confirmation}
        boughtSheetRef={sheets.bought}
      />
    </>
  );
}

async function openShop(props: Partial<LagunexPremiumSheetsProps> = {}, options: SandboxOptions = {}) {
  const sheets: ShopProps['sheets'] = {
    offer: createRef(),
    confirmation: createRef(),
    bought: createRef(),
  };
  // Calls are logged in order. A refresh also notes the membership state in the user store at that
  // moment, which shows whether the store was up to date before the caller was told.
  const heard: string[] = [];

  const app = await renderWithApp(
    <Stack.Navigator screenLayout={placeLayout} screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="Shop">
        {() => (
          <Shop
            {...props}
            sheets={sheets}
            onRefresh={() => heard.push(`refresh as ${userStore.getState().user?.premium_state}`)}
            onUpgradeOrDowngrade={() => heard.push('changed')}
          />
        )}
      </Stack.Screen>
      {['WebViewComponent', 'GuestView'].map((name) => (
        <Stack.Screen key={name} name={name} component={Elsewhere} />
      ))}
    </Stack.Navigator>,
    { as: 'guest', now: new Date('2027-11-01T12:00:00Z'), ...options },
  );
  // Loads the guest's payment methods before any sheet opens, as the purchases below are paid with
  // the saved Visa.
  await act(() => getUserPaymentMethods(app.client));

  return {
    ...app,
    heard,
    showOffer: () => settleAfter(() => sheets.offer.current?.present()),
    // The action is set before the sheet is presented, so the confirmation opens as a renewal and
    // not as a regular purchase.
    async renew() {
      await press('Renew');
      await settleAfter(() => sheets.confirmation.current?.present());
    },
  };
}

/**
 * `getByRole` throws unless exactly one element matches, so each press also checks that the button
 * is there. A string has to match the whole name; prices that do not matter to a test are passed
 * over with a pattern such as /^Join now/.
 */
const press = (name: string | RegExp, role = 'button') =>
  settleAfter(() => fireEvent.press(screen.getByRole(role, { name })));

// Microtasks and `nextTick` stay real, so promise chains can proceed while the faked clock stands
// still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
// The region is global, and the test that sets Australia would otherwise change the prices and
// terms in those after it.
afterEach(() => Localization().setGlobalRegion(Region.US));

test('a guest buys the Nivlo pass for the price that was shown, once for a double press', async () => {
  const { showOffer, sent, heard } = await openShop({ touchpointScreen: 'upsell' });
  // A set gathers each distinct answer given during the purchase, so even a brief `true` between
  // two store updates would remain in it.
  const feeTerms = new Set<boolean>();
  const stop = userStore.subscribe((state) => feeTerms.add(state.userPaysNoFeeAt()));
  await showOffer();
  await press('Nivlo', 'radio');
  await press('Join now for $4.99/mo $19.99');
  expect(screen.getByText(/automatic monthly charge of USD \$4\.99/)).toBeTruthy();

  const pay = screen.getByRole('button', { name: 'Confirm and pay' });
  // Both presses happen within one step, before the screen has settled into its paying state, and
  // still a single request may go out.
  await settleAfter(() => [fireEvent.press(pay), fireEvent.press(pay)]);
  expect(sent('startPremium')).toMatchObject([
    { variables: { input: { type: 'NIVLO', expectedPriceCents: 499 } } },
  ]);
  expect(screen.getByText(NIVLO_WELCOME)).toBeTruthy();
  expect(heard).toEqual(['refresh as ACTIVE']);
  stop();
  // Not even for a moment does it count for all spaces.
  expect([...feeTerms]).toEqual([false]);
});

// The last column is the category that Explore has to open on, as the tab and as the use case.
test.each([
  ['Premium', 'Book a Pool', 'all'],
  ['Nivlo', 'Book an Nivlo', 'nivlo'],
])('who has bought the %s pass is led to where it counts', async (kind, label, category) => {
  const { showOffer, navigation } = await openShop({ touchpointScreen: 'upsell' });
  await showOffer();
  await press(kind, 'radio');
  await press(/^Join now/);
  await press('Confirm and pay');
  await press(label);
  // This navigation belongs to the 'upsell' touchpoint; from the others, the success button just
  // closes the sheet.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'GuestView',
    params: { screen: 'ExploreTab', params: { initialTab: category, initialUseCase: category } },
  });
});

test('nobody is asked to agree to a price that did not load', async () => {
  const cost = { __typename: 'PassCosts', total: 4.99, nonDiscounted: 19.99, discount: 15 };
  // The answer is a function that reads this variable at each request, so assigning it later makes
  // the retry succeed.
  let costs: object | null = null;
  const { showOffer, sent } = await openShop(
    { touchpointScreen: 'upsell', nivloMode: true },
    { answers: { getPassCosts: () => costs } },
  );
  await showOffer();
  await press('Join now');
  expect(screen.getByText("We couldn't load the price.")).toBeTruthy();
  // No amount may be visible at all, not even one that the offer or a default could supply, and
  // the pay button has to be gone with it.
  expect(screen.queryByText(/\$/)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Confirm and pay' })).toBeNull();

  costs = { __typename: 'PassCostsResult', premium: cost, nivlo: cost };
  await press('Try again');
  expect(screen.getByText('$4.99/mo')).toBeTruthy();
  await press('Confirm and pay');
  expect(sent('startPremium')).toMatchObject([{ variables: { input: { expectedPriceCents: 499 } } }]);
});

// Both are methods left in the checkout store that must not be carried over to a membership.
test.each([
  ['Google Pay', GOOGLE_PAY_SOURCE],
  ['a card that they have deleted since', { id: 'card_9', brand: 'MasterCard', last4: '5100' }],
])('whoever has paid a booking with %s buys a membership with their card', async (_what, method) => {
  const { showOffer, sent } = await openShop();
  act(() => checkoutStore.getState().setPaymentMethod(method));
  await showOffer();
  await press(/^Join now/);
  expect(screen.getByText(/^Pay with Visa ending/)).toBeTruthy();
  await press('Continue Booking');
  expect(screen.getByText(WELCOME)).toBeTruthy();
  // The saved card is sent although the booking's method is still in the store, and the wallet
  // flag stays off.
  expect(sent('startPremium')).toMatchObject([
    { variables: { input: { paymentSourceId: 'card_1_visa', appleGooglePay: false } } },
  ]);
});

test('an upgrade tells what is paid once, and what each later month costs', async () => {
  // The numbers fit together: 39.99 less 24.99 leaves 15 to pay now, while the monthly price of
  // 19.99 comes from elsewhere than this answer.
  const costs = { __typename: 'PassCosts', total: 15, nonDiscounted: 39.99, discount: 24.99 };
  const { marketplace, showOffer, sent, heard } = await openShop(
    { touchpointScreen: 'details', mostRecentPass: nivlo },
    {
      answers: {
        getPassCosts: { __typename: 'PassCostsResult', premium: costs, nivlo: costs },
        upgradeToPremium: { ...nivlo, type: 'REGULAR' },
      },
    },
  );
  // The answer to the upgrade is canned, so the sandbox's own record is set to match it; the log
  // below expects an active membership.
  demoUser(marketplace.world, 'guest').membership = { kind: 'REGULAR', active: true };
  await showOffer();
  await press('Upgrade for $19.99/mo $39.99');

  // The discount row bears the old pass's name with an asterisk, and the footnote explains it. The
  // total of $15.00 has no "/mo", unlike the later charges.
  expect(screen.getByText('Nivlo Pass*')).toBeTruthy();
  expect(screen.getByText('-$24.99')).toBeTruthy();
  expect(screen.getByText('$15.00')).toBeTruthy();
  expect(screen.getByText(/On 11\/19\/27, you will be charged \$19\.99 to renew/)).toBeTruthy();
  expect(screen.getByText(/automatic monthly charge of USD \$19\.99/)).toBeTruthy();

  await press('Continue');
  // 15 in currency units is sent as 1500 cents: the one-time amount, not the 1999 of a later
  // month.
  expect(sent('upgradeToPremium')).toMatchObject([
    { variables: { input: { type: 'REGULAR', expectedPriceCents: 1500 } } },
  ]);
  expect(screen.getByText(WELCOME)).toBeTruthy();
  // The success sheet and its refresh come first, and the notice of the change follows.
  expect(heard).toEqual(['refresh as ACTIVE', 'changed']);
});

test('a renewal is of what the guest had, whatever an offer was left with, and can be changed', async () => {
  const { showOffer, renew, navigation } = await openShop({
    touchpointScreen: 'details',
    nivloMode: true,
    mostRecentPass: { ...nivlo, status: 'EXPIRED' },
  });
  // Leaves a choice of Premium behind on purpose. The confirmation reached this way has no
  // "Change", and opening the terms takes it off the screen before the renewal begins.
  await showOffer();
  await press('Premium', 'radio');
  await press(/^Go Premium/);
  expect(screen.queryByRole('button', { name: 'Change' })).toBeNull();
  await press('Terms', 'link');
  await settleAfter(() => navigation.goBack());

  await renew();
  // The earlier Premium choice is ignored for a renewal, which goes by `nivloMode`. "Change" then
  // opens a fresh offer, whose toggle stands on Nivlo again.
  expect(screen.getByText('Nivlo Pass')).toBeTruthy();
  await press('Change');
  expect(screen.getByRole('radio', { name: 'Nivlo' })).toBeChecked();
});

test("the terms of the guest's region take the place of the confirmation, which then comes back", async () => {
  // Three countries are kept apart here: the region is Australia, the listing is Canadian and the
  // account is American. Terms, savings and charge each follow a different one.
  Localization().setGlobalRegion(Region.AU);
  const { showOffer, navigation } = await openShop({ savings: 15, countryCode: 'CA' });
  await showOffer();
  expect(screen.getByText('Get CAD $15 off this booking with Lagunex Premium')).toBeTruthy();
  await press(/^Join now/);
  // The account is American, and so is what it is charged.
  expect(screen.getByText(/monthly charge of USD \$19\.99/)).toBeTruthy();
  // Outside the account's own region the amount carries the currency code, so the dollars cannot
  // be taken for Australian ones.
  expect(screen.getByText('USD 19.99/mo')).toBeTruthy();
  // The currency follows the account while the sheet is open, without reopening it.
  act(() => userStore.getState().updateUser({ country_code_swimmer: 'NZ' }));
  expect(screen.getByText(/monthly charge of NZD/)).toBeTruthy();
  await press('Terms', 'link');
  expect(screen.queryByText('Confirm subscription')).toBeNull();

  const page = navigation.getCurrentRoute()?.params as RootStackParamList['WebViewComponent'];
  expect(page?.url).toBe(TERMS_CONDITIONS_AU);
  // Going back alone does not bring the confirmation back; the `onBack` handed over in the route's
  // params does that.
  await settleAfter(() => [navigation.goBack(), page?.onBack?.()]);
  expect(screen.getByText('Confirm subscription')).toBeTruthy();
});

test('a membership whose answer is lost is found, and not paid again', async () => {
  const { showOffer, marketplace, sent } = await openShop();
  await showOffer();
  await press(/^Join now/);
  // The request is sent but its answer is lost, and looking up the pass fails too, so the app has
  // no way to learn the result yet.
  marketplace.faults.lose({ operation: 'startPremium' });
  marketplace.faults.fail({ operation: 'getPassByUserId', skip: 1 });
  await press('Continue Booking');
  expect(screen.getByText(/cannot tell yet whether you are a member/)).toBeTruthy();
  expect(screen.queryByText(WELCOME)).toBeNull();

  marketplace.faults.clear();
  await press('Continue Booking');
  expect(screen.getByText(WELCOME)).toBeTruthy();
  // Two presses, one request: the second finds the membership instead of starting another payment.
  expect(sent('startPremium')).toHaveLength(1);
});

test('whoever pays stays until it is known how that ended, and hears of no failure while it may still happen', async () => {
  const { showOffer, marketplace, sent } = await openShop();
  await showOffer();
  await press(/^Join now/);
  marketplace.faults.stall({ operation: 'startPremium' });
  await press('Continue Booking');
  // Pressing back during a payment must not close the sheet, or the guest would miss how it ended.
  await settleAfter(() => pressBackButton());

  // The async variant lets promises run between the timers. After a minute without an answer the
  // text speaks of not knowing yet, not of failure.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(screen.getByText(/cannot tell yet whether you are a member/)).toBeTruthy();
  marketplace.faults.clear();
  await press('Continue Booking');
  expect(screen.getByText(WELCOME)).toBeTruthy();
  expect(sent('startPremium')).toHaveLength(1);
});

test('a refused purchase says why, and stays on the confirmation', async () => {
  const message = 'Your card was declined.';
  // The refusal arrives as a regular answer of an error type, not as a failed request, and its
  // message is shown word for word.
  const { showOffer } = await openShop(
    {},
    { answers: { startPremium: { __typename: 'PurchasePremiumError', message } } },
  );
  await showOffer();
  await press(/^Join now/);
  await press('Continue Booking');
  expect(screen.getByText(message)).toBeTruthy();
  expect(screen.getByText('Confirm subscription')).toBeTruthy();
});

// The last column is what the caller should have heard by the end: one 'changed' after a switch,
// nothing after a refusal.
test.each([
  ['is done', { ...nivlo }, ['changed']],
  ['is refused', { __typename: 'MutationResult', succeeded: false, message: 'Not now' }, []],
])('a switch to the Nivlo pass that %s', async (_, switchToNivloPass, expected) => {
  const { showOffer, heard, marketplace } = await openShop(
    { touchpointScreen: 'details', mostRecentPass: { ...nivlo, type: 'REGULAR' } },
    { answers: { switchToNivloPass } },
  );
  await showOffer();
  // The offer opens on Premium, which this guest already has, so there is nothing to buy until the
  // toggle is moved.
  expect(screen.getByRole('button', { name: 'You have this pass' })).toBeDisabled();
  await press('Nivlo', 'radio');
  await press('Downgrade to Nivlo pass');
  // Holding back the request for the user keeps the switch from finishing, which makes it possible
  // to check that the caller is not told too early.
  marketplace.faults.stall({ operation: 'getMe' });
  await press('Switch to Nivlo pass');
  expect(screen.queryAllByText('Error switching to nivlo pass')).toHaveLength(expected.length ? 0 : 1);
  // Nothing is celebrated over a page that still shows the old membership.
  expect(heard).toEqual([]);

  await settleAfter(() => marketplace.faults.clear());
  expect(heard).toEqual(expected);
});
