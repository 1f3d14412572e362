/*
 * Runs the membership card of the profile through whole purchases, against a sandbox server whose
 * records and faults the tests control. Each test opens the profile in a small navigator, goes
 * from the offer to the confirmation by pressing what a guest would press, and then checks the
 * screen, the requests sent or the user store. The later ones cover lost answers, links, members
 * and a flag that is off. Timers are fake, so time passes only when a helper or a test moves it.
 */
import { CommonActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { timesBarIsCleared } from '@testing/timesBarIsCleared';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { LagunexPremiumProfileTouchpoint } from './LagunexPremiumProfileTouchpoint';

const Stack = createStackNavigator<Record<string, { autoOpenLagunexPremium?: boolean } | undefined>>();
/**
 * Stands in for the screens that the card leads to. It draws nothing, so the tests read the
 * current route and call its callbacks by hand.
 */
const Elsewhere = () => null;

/**
 * The card reads like this for a guest; for a member it begins with "You're a member".
 */
const CARD = /Get the Zerazi Ziro/;
/**
 * The header shows this heading for an existing member too, so its absence means that the success
 * sheet is not open at all.
 */
const SUCCESS = 'Get ready to save every month!';

/**
 * The default clock comes before `options`, which can therefore override it. The dates that the
 * tests expect, such as a renewal on Jul 1, 2027, follow from it.
 */
async function openProfile(options: SandboxOptions = { as: 'guest' }, autoOpenLagunexPremium?: boolean) {
  const app = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="Profile" initialParams={{ autoOpenLagunexPremium }}>
        {({ route }) => <LagunexPremiumProfileTouchpoint {...route.params} />}
      </Stack.Screen>
      {['SavedCards', 'LagunexPremium', 'Authentication'].map((name) => (
        <Stack.Screen key={name} name={name} component={Elsewhere} />
      ))}
    </Stack.Navigator>,
    { now: new Date('2027-06-01T12:00:00Z'), ...options },
  );
  // The cards are fetched up front, because the confirmation buys only when it knows a payment
  // method.
  await act(() => getUserPaymentMethods(app.client));
  await settleSheets();
  return app;
}

const press = (name: string | RegExp, role = 'button') =>
  settleAfter(() => fireEvent.press(screen.getByRole(role, { name })));

/**
 * Leaves the offer on the version it opens with, the summer pass.
 */
async function goToConfirmation() {
  await press(CARD);
  await press(/^Join for/);
}

// These two stay real so that work queued on them goes on while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

test('a guest buys the pass, once for a double press, and the card then leads to the membership', async () => {
  const { sent, navigation } = await openProfile();
  expect(screen.getByText('NEW!')).toBeTruthy();
  await goToConfirmation();
  expect(screen.getByText('-$50.00')).toBeTruthy();

  const pay = screen.getByRole('button', { name: 'Confirm and pay' });
  // Both presses land before anything settles, so the second meets a purchase that is still under
  // way.
  await settleAfter(() => [fireEvent.press(pay), fireEvent.press(pay)]);

  // One entry means that the double press paid once. The $79.00 pass is sent as 7900 cents.
  expect(sent('startPremium').map(({ variables }) => variables.input)).toEqual([
    {
      type: 'SUMMER',
      paymentSourceId: 'card_1_visa',
      appleGooglePay: false,
      expectedPriceCents: 7900,
      purchaseSource: 'PROFILE',
      premiumV2: true,
    },
  ]);
  expect(screen.getByText(/from now through Sep 30, 2027/)).toBeTruthy();

  await press('Continue');
  // The card has changed without the profile being opened again.
  expect(screen.queryByText('NEW!')).toBeNull();
  await press(/You're a member/);
  expect(navigation.getCurrentRoute()?.name).toBe('LagunexPremium');
});

test('the monthly choice and another card outlive the moves between the sheets', async () => {
  const { sent, navigation } = await openProfile();
  await press(CARD);
  await press(/Monthly Pass/, 'radio');
  await press(/^Join for/);
  // Goes back to the offer, which has to open on the monthly plan and not on its default.
  await press('Change');
  expect(screen.getByRole('radio', { name: /Monthly Pass/ })).toBeChecked();
  await press(/^Join for/);

  await press('Pay with Visa ending in 4242');
  const cards = navigation.getCurrentRoute()?.params as RootStackParamList['SavedCards'];
  // Does what the cards screen would do: hands over the second card, then goes back. The purchase
  // below has to carry that card's id.
  await settleAfter(() => [
    cards?.onNavigateBack?.(userStore.getState().paymentMethods[1]),
    navigation.goBack(),
  ]);
  expect(screen.getByText('$19.99/mo')).toBeTruthy();
  await press('Confirm and pay');
  // The day is one month after the test's clock. The `$` makes sure that the sentence ends with
  // it.
  expect(screen.getByText(/Your Monthly Pass renews on Jul 1, 2027\.$/)).toBeTruthy();

  expect(sent('startPremium')[0]?.variables.input).toMatchObject({
    type: 'REGULAR',
    paymentSourceId: 'card_1_mc',
    expectedPriceCents: 1999,
  });
});

test('a double tap on the offer’s button does not reach the button that pays', async () => {
  const { sent } = await openProfile();
  await press(CARD);
  // Pressed without the helper's wait, so that the next press follows as closely as a second tap
  // would.
  fireEvent.press(screen.getByRole('button', { name: /^Join for/ }));
  await settleSheets();
  await press('Confirm and pay');
  // The press that comes right after the sheet has changed is ignored. The next one must buy, or
  // the button would stay dead.
  expect(sent('startPremium')).toEqual([]);

  await press('Confirm and pay');
  expect(sent('startPremium')).toHaveLength(1);
});

test('a guest whose earlier payment went through unheard learns it at the next try', async () => {
  const { marketplace } = await openProfile();
  await goToConfirmation();
  // Only the server's record changes. The app's store still says that the guest is no member, as
  // it would after a payment it never heard of.
  Object.assign(marketplace.world.users[0] ?? {}, { membership: { kind: 'SUMMER', active: true } });
  await press('Confirm and pay');

  expect(screen.getByText("You're already a member.")).toBeTruthy();
  expect(userStore.getState().user).toMatchObject({ premium_state: 'ACTIVE', premium_type: 'SUMMER' });
});

test('a guest who begins with a trial is a member, if the server says so', async () => {
  // Reads `app`, which is assigned further down. That works because the function runs only at the
  // press on pay, after the profile has opened.
  const startPremium = () => {
    Object.assign(app.marketplace.world.users[0] ?? {}, { membership: { kind: 'SUMMER', active: true } });
    return {
      __typename: 'Premium',
      id: 1,
      type: 'SUMMER',
      userId: 1,
      status: 'TRIAL',
      autoRenewState: 'ENABLED',
      price: { amount: 7900, currencyCode: 'USD' },
      startDatetimeUtc: '2027-06-01T12:00:00Z',
      endDatetimeUtc: '2027-09-30T12:00:00Z',
    };
  };
  const app = await openProfile({ as: 'guest', answers: { startPremium } });
  await goToConfirmation();
  await press('Confirm and pay');
  // The record came with the status TRIAL, and that has to count as active.
  expect(userStore.getState().userIsLagunexPremiumActive()).toBe(true);
});

/** Pays, and nobody can tell what became of it. */
async function losePurchase({ marketplace }: Awaited<ReturnType<typeof openProfile>>) {
  await goToConfirmation();
  // The purchase reaches the server but its answer is lost, and the lookup that could settle the
  // matter fails as well.
  marketplace.faults.lose({ operation: 'startPremium', hangUp: true });
  marketplace.faults.fail({ operation: 'getPassByUserId', skip: 1 });
  await press('Confirm and pay');
}

test('after a lost answer, another membership is not bought unseen: what stands is told first', async () => {
  const app = await openProfile();
  await losePurchase(app);
  await press('Change');
  await press(/Monthly Pass/, 'radio');
  // The plan is now another one than the one already paid for, which is where a second charge
  // could happen.
  await press(/^Join for/);
  expect(screen.getByRole('alert')).toHaveTextContent(/cannot tell yet whether you are a member/);

  app.marketplace.faults.clear();
  // This press finds the earlier purchase and tells of it instead of buying the monthly plan, so
  // the count of requests stays at one.
  await press('Confirm and pay');
  expect(screen.getByRole('alert')).toHaveTextContent(
    /^Your earlier payment went through: you have the Zerazi Ziro/,
  );
  expect(screen.queryByText(SUCCESS)).toBeNull();
  expect(app.sent('startPremium')).toHaveLength(1);

  // Now that the guest has been told, a further press gives the plain answer for a member.
  await press('Confirm and pay');
  expect(screen.getByRole('alert')).toHaveTextContent("You're already a member.");
});

test('a purchase whose answer is lost leads to the membership as soon as the server can tell of it', async () => {
  const app = await openProfile();
  await losePurchase(app);
  // Half a minute without an answer changes nothing: the alert stays, and no failure or success is
  // claimed.
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(screen.getByRole('alert')).toHaveTextContent(/cannot tell yet whether you are a member/);

  app.marketplace.faults.clear();
  // Nothing is pressed here. The app has to ask again by itself within these ten seconds and then
  // close the confirmation.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await settleSheets();
  expect(screen.queryByText('Confirm subscription')).toBeNull();
  await press(/You're a member/);
  expect(app.navigation.getCurrentRoute()?.name).toBe('LagunexPremium');
  expect(app.sent('startPremium')).toHaveLength(1);
});

/**
 * A proper Premium record whose status says that the payment failed: the type of the answer alone
 * does not make a purchase.
 */
const failedRecord = {
  __typename: 'Premium',
  id: 1,
  userId: 1,
  type: 'SUMMER',
  status: 'PAYMENT_FAILED',
  autoRenewState: 'DISABLED',
  startDatetimeUtc: '2027-06-01T12:00:00Z',
  price: { amount: 7900, currencyCode: 'USD' },
};

test.each([
  ['Your card was declined.', { __typename: 'PurchasePremiumError', message: 'Your card was declined.' }],
  ['Error starting premium membership', failedRecord],
  ['The bank is away.', undefined],
])('a purchase that fails says "%s" and can be tried again', async (message, startPremium) => {
  const { marketplace } = await openProfile({ as: 'guest', answers: { startPremium } });
  // The last row has no answer to give, so the request itself fails with the message.
  if (!startPremium) marketplace.faults.fail({ operation: 'startPremium', message });
  await goToConfirmation();
  await press('Confirm and pay');

  expect(screen.getByText(message)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Confirm and pay' })).toBeTruthy();
  expect(screen.queryByText(SUCCESS)).toBeNull();
  expect(userStore.getState().userIsLagunexPremiumActive()).toBe(false);

  // Leaving the confirmation and coming back clears the old message.
  await press('Change');
  await press(/^Join for/);
  expect(screen.queryByText(message)).toBeNull();
});

test('a paid pass is a success even when the offers cannot be fetched again', async () => {
  const { marketplace } = await openProfile();
  await goToConfirmation();
  // Set only now, as the offer had to load first; the fault meets the fetch that follows the
  // purchase.
  marketplace.faults.fail({ operation: 'premiumInfo' });
  await press('Confirm and pay');

  expect(screen.getByText(SUCCESS)).toBeTruthy();
});

test('the payment row takes a former member to the cards, and tells a member that nothing was bought', async () => {
  const { navigation } = await openProfile();
  await goToConfirmation();
  // The membership is changed in the store alone, which is what the payment row goes by here.
  act(() => userStore.getState().updateUser({ premium_state: 'INACTIVE' }));
  await press(/^Pay with/);
  expect(screen.queryByText(SUCCESS)).toBeNull();

  const cards = navigation.getCurrentRoute()?.params as RootStackParamList['SavedCards'];
  // The way back without a choice of card; the confirmation has to be there again for the next
  // press.
  await settleAfter(() => [cards?.onBack?.(), navigation.goBack()]);
  act(() => userStore.getState().updateUser({ premium_state: 'ACTIVE' }));
  await press(/^Pay with/);
  // The success sheet opens for a member too, and this line tells that it was no purchase.
  expect(screen.getByText(/nothing was bought/)).toBeTruthy();
});

test('signed out, paying asks for a sign-in and sends nothing', async () => {
  const { navigation, sent } = await openProfile({});
  await goToConfirmation();
  await press('Confirm and pay');

  expect(navigation.getCurrentRoute()?.name).toBe('Authentication');
  expect(screen.queryByText('Confirm subscription')).toBeNull();
  expect(sent('renewPremium')).toEqual([]);
});

test('a link opens the offer and is used up; the fetch at each focus leaves the sheet alone', async () => {
  const { navigation, marketplace, sent } = await openProfile({ as: 'guest' }, true);
  await settleSheets();
  // The parameter is emptied, or each later return to the profile would open the offer again.
  expect(navigation.getCurrentRoute()?.params).toEqual({ autoOpenLagunexPremium: null });
  expect(screen.getByRole('button', { name: /^Join for/ })).toBeTruthy();

  // Holds back the second fetch, so that its answer arrives while the guest has the offer open.
  marketplace.faults.stall({ operation: 'premiumInfo' });
  await settleAfter(() => navigation.navigate('LagunexPremium'));
  await settleAfter(() => navigation.goBack());

  // One for the first focus and one for the return.
  expect(sent('premiumInfo')).toHaveLength(2);
  await press(CARD);
  // The late answer comes in now and must not close the sheet.
  await settleAfter(() => marketplace.faults.clear());
  expect(screen.getByRole('button', { name: /^Join for/ })).toBeTruthy();
});

test('a link to the offer takes a member to the membership, and offers nothing once that has ended', async () => {
  const { navigation } = await openProfile({ as: 'premium' });
  // The link reaches a profile that is already open, not one that starts with the parameter.
  await settleAfter(() => navigation.dispatch(CommonActions.setParams({ autoOpenLagunexPremium: true })));
  expect(navigation.getCurrentRoute()?.name).toBe('LagunexPremium');

  await settleAfter(() => navigation.goBack());
  await settleAfter(() => userStore.getState().updateUser({ premium_state: 'INACTIVE' }));
  expect(screen.getByText('NEW!')).toBeTruthy();
  // The card offers the pass again, but the link was spent on the membership and must not open the
  // sheet now.
  expect(screen.queryByRole('button', { name: /^Join for/ })).toBeNull();
});

test('with the flag off nothing is fetched or drawn, at any focus', async () => {
  // An empty list of flags turns the offer off. Leaving and returning gives the fetch at focus a
  // second chance to go wrong.
  const { navigation, sent } = await openProfile({ as: 'guest', answers: { featureFlagsForUser: [] } });
  await settleAfter(() => navigation.navigate('LagunexPremium'));
  await settleAfter(() => navigation.goBack());

  expect(sent('premiumInfo')).toEqual([]);
  expect(screen.queryByText(CARD)).toBeNull();
});

test('a member gets to the membership even when there is nothing on offer', async () => {
  const { navigation } = await openProfile({ as: 'premium', answers: { featureFlagsForUser: [] } });
  await press(/^You're a member/);
  expect(navigation.getCurrentRoute()?.name).toBe('LagunexPremium');
});

test('the offer keeps its button clear of the navigation bar', async () => {
  // The button is inside the sheet, so the card has to be pressed first.
  expect(await timesBarIsCleared(/^Join for/, () => openProfile().then(() => press(CARD)))).toBe(1);
});
