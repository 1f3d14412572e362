/*
 * Plays the step in which a host links a bank account, with the sandbox in the place of the server
 * and of Stripe. Navigation inside the web page is imitated by calling its onNavigate prop. The
 * tests cover the way back from Stripe, the renewal of links that were used or failed, and leaving
 * while the server doesn't answer. Time is faked, so the pauses and the time limit of the step
 * pass only when a test says so.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleAfter } from '@testing/settleAfter';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { config } from '@/core/config';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { webView } from '@/platform/webView';
import { unfinishedPayoutAccountsOf } from '../../../../../../sandbox/accounts/payoutAccounts';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../../sandbox/marketplace';
import { OnboardingVerification } from './OnboardingVerification';

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => settleAfter(() => fireEvent.press(button(name)));
/**
 * Found by its component type. It is null while no Stripe page is shown, which tells whether the
 * sheet's content is gone.
 */
const page = () => screen.UNSAFE_queryByType(webView.Page);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The order counts: the account is removed first and the user loaded again, so that the app knows
 * of it before the step opens. The before callback runs after that, which keeps its faults for the
 * requests of the step itself.
 */
async function open({
  isLinked = false,
  before,
}: {
  isLinked?: boolean;
  before?(marketplace: Marketplace): void;
} = {}) {
  const app = await renderListingSteps(
    { Onboarding_Verification: OnboardingVerification },
    { draft: { onboardingPercent: 80 }, onboardingV2: false },
  );
  const { world } = app.marketplace;
  if (!isLinked) demoUser(world, 'host').payoutAccountId = null;
  await refreshUserCache();
  before?.(app.marketplace);
  await app.goTo('HostView', 'Onboarding_Verification');
  await settleAfter(() => {});
  // Clears the accounts that the sandbox still treats as unfinished, as if Stripe had now informed
  // the server.
  return { ...app, finishSetUp: () => unfinishedPayoutAccountsOf(world).clear() };
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a host who comes back from Stripe is asked about until their account is known, and can go on', async () => {
  const { sent, finishSetUp, routeName } = await open();
  expect(button('Yep, continue')).toBeDisabled();
  await press('Connect to Stripe');

  // Our own address appears here only as a parameter of a page on the payout site. That must not
  // be taken for the host's return.
  act(() => page()?.props.onNavigate?.(`${config.PAYOUT_SITE}/bank?return=${config.WEB_URL_US}`));
  await settleAfter(() => {});
  // Stripe asks for a photo of a document.
  expect(page()?.props.usesCamera).toBe(true);

  const before = sent('getMe').length;
  act(() => page()?.props.onNavigate?.(`${config.WEB_URL_US}payouts-done`));
  // Shorter than the first pause between two checks, so the loading text must still be showing.
  await pass(50);
  expect(screen.getByText('Fetching your Stripe account...')).toBeOnTheScreen();
  await settleAfter(() => {});
  await pass(3000);
  // One request for each of the four checks. Their three pauses of 300 ms take 900 ms, well within
  // the 3000 ms that have passed.
  expect(sent('getMe')).toHaveLength(before + 4);
  expect(page()).toBeNull();
  expect(screen.getByText('Error fetching your Stripe account, please try again')).toBeOnTheScreen();

  await press('Connect to Stripe');
  finishSetUp();
  await settleAfter(() => page()?.props.onNavigate?.(`${config.WEB_URL_US}payouts-done`));
  expect(button('Connect to Stripe')).toBeDisabled();
  await press('Yep, continue');
  expect(sent('completeOnBoardingScreen')).toHaveLength(1);
  expect(routeName()).toBe('Onboarding_StartDate');
});

test('whoever leaves half-way can come back, by a link of its own', async () => {
  await open();
  await press('Connect to Stripe');
  const first = page()?.props.url;
  // Closing the sheet by hand makes the step load a new link, because each one works only once.
  await settleAfter(() => fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true })));
  await press('Connect to Stripe');
  expect(page()?.props.url).toMatch(/token=/);
  expect(page()?.props.url).not.toBe(first);
});

test('a host who has an account needs no link', async () => {
  const { sent } = await open({ isLinked: true });
  expect(button('Connect to Stripe')).toBeDisabled();
  expect(button('Yep, continue')).toBeEnabled();
  // Loading a link for a host who is already linked could open a second account.
  expect(sent('getStripeExpressLink')).toEqual([]);
});

test('without a link, the host can ask again, and leave though the server hears nothing of it', async () => {
  const { marketplace, routeName } = await open({
    before: ({ faults }) => faults.fail({ operation: 'createConnectAccount', times: 1 }),
  });
  expect(button('Connect to Stripe')).toBeDisabled();
  await press('Try again');
  expect(button('Connect to Stripe')).toBeEnabled();

  marketplace.faults.stall({ operation: 'completeOnBoardingScreen' });
  await press('Save & exit');
  // Longer than the four seconds that the step waits for an answer before it lets the host go.
  await pass(5000);
  expect(routeName()).toBe('HostView');
});
