/*
 * Tests the profile screen as a guest, a host and a visitor, against a sandboxed marketplace.
 * openProfile replaces the root navigation's `navigate` and `resetTo` with spies, so rows can be
 * pressed one after another without leaving the screen. Links are imitated by setting params on
 * the open route, and server trouble by stalling or failing a named operation. Several tests
 * change the sandbox world or the stores before they act, so the order of steps within a test
 * matters.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { config } from '@/core/config';
import { TERMS_CONDITIONS, TERMS_CONDITIONS_AU } from '@/core/constants';
import { localeStore } from '@/core/localization/localeStore';
import { Logger } from '@/core/logging/Logger';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { links } from '@/platform/links';
import { ListingStatus } from '../../../../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../../../../sandbox/data/lookups';
import { ProfileScreen } from './ProfileScreen';

const Stack = createNativeStackNavigator<{ ProfileTab: undefined }>();

/**
 * The spies are set before rendering, so navigation during the first render is caught as well.
 * Without options the profile opens for a visitor.
 */
async function openProfile(options?: SandboxOptions) {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  const resetTo = jest.spyOn(RootNavigation, 'resetTo').mockImplementation(() => {});
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="ProfileTab" component={ProfileScreen} />
    </Stack.Navigator>,
    options,
  );
  return { ...app, navigate, resetTo };
}

/**
 * The name is a pattern, so `A|B|C` with toBeNull checks that none of the three is there. It
 * returns null rather than throwing when nothing matches.
 */
const button = (name: string) => screen.queryByRole('button', { name: new RegExp(name) });
/**
 * Takes the last match, because a text may be on the screen twice. With the question about logging
 * out open, "Log out" is both the row and the answer, and the answer comes later.
 */
const press = (text: string) => userEvent.press(screen.getAllByText(text).at(-1) as never);

afterEach(() => jest.restoreAllMocks());

test("a guest's rows lead to their screens", async () => {
  const { navigate } = await openProfile({ as: 'guest' });
  expect(screen.getByText('Maya Alvarez')).toBeOnTheScreen();
  expect(button('Stripe|Switch to|Go back')).toBeNull();

  // The first entry is the row to press and the rest are the exact arguments expected by
  // `navigate`, so a row without params must be called without any.
  for (const [row, ...target] of [
    ['Edit profile', 'EditPublicInfo'],
    ['Private info', 'EditPrivateInfoScreen'],
    ['Notifications', 'EditNotifications'],
    ['Pitch the CEO an idea', 'WebViewComponent', { url: config.IDEA_FORM_URL }],
  ] as const) {
    await press(row);
    expect(navigate).toHaveBeenLastCalledWith(...target);
  }

  // This row goes through `dispatch` and not `navigate`, so it needs a spy of its own. Only the
  // name of the target is compared.
  const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockImplementation(() => {});
  await press('List your space');
  expect(dispatch.mock.lastCall).toMatchObject([{ payload: { name: 'OnboardingIntro' } }]);
});

test('a visitor is invited in, and can reach support', async () => {
  const { navigate } = await openProfile();
  expect(button('Private info|Referral|Log out')).toBeNull();

  await press('Log in or sign up');
  expect(navigate).toHaveBeenCalledWith('Authentication');

  await press('Contact support');
  await screen.findByRole('heading', { name: 'Get in touch' });
});

test('who comes for the Nivlo pass is offered just that', async () => {
  const { navigation } = await openProfile({ as: 'guest' });
  // Setting params on the open route is how a link reaches a profile that is already showing.
  const follow = CommonActions.setParams({ autoOpenLagunexPremium: true, lagunexPremiumType: 'Nivlo' });
  act(() => navigation.dispatch(follow));
  expect(await screen.findByRole('radio', { name: 'Nivlo' })).toBeChecked();
  expect(screen.getByRole('button', { name: /^Join now for \$4\.99/ })).toBeOnTheScreen();
});

test.each([
  ['CA', TERMS_CONDITIONS],
  ['NZ', TERMS_CONDITIONS_AU],
] as const)('in %s the terms are at %s', async (region, url) => {
  const { navigate } = await openProfile();
  const track = watchEvents();
  // The spy still passes calls through while its return value is being built, so the rest of the
  // real locale state is kept and just the region differs.
  jest.spyOn(localeStore, 'getState').mockReturnValue({ ...localeStore.getState(), region });

  await press('Terms of use');
  expect(track).toHaveBeenCalledWith('hostProfilePressTermsofUse', { urlDestination: url });
  expect(navigate).toHaveBeenCalledWith('WebViewComponent', { url, testID: 'termsOfUse' });
});

/**
 * The three tests' worth of variety lies in who is paid, for what, and how much. The fixed amount
 * of 1500 is what the banner shows as "$1,500".
 */
const milestone = (id: number, who_gets_paid: string, action: string, payout_amount: number) => ({
  id,
  title: '',
  action,
  amount: 1500,
  who_gets_paid,
  payout_amount,
  payout_type: 'credit',
  is_active: true,
  apply_to: 'ALL',
});

// The banners put the milestones together: 100 for a host's earnings gives "Earn $100!", while 20
// for the person invited and 15 for the one who invites give "Gift $20, Earn $15!".
test('referrals name what the server pays, and lead to the invitations and to those who came', async () => {
  const milestones = [
    milestone(1, 'REFERRED', 'signed_up', 20),
    milestone(2, 'REFERRER', 'completed_guest_booking', 15),
    milestone(3, 'REFERRER', 'host_earnings', 100),
  ];
  const { navigate } = await openProfile({
    as: 'guest',
    answers: { referralMilestones: { locked: false, milestones } },
  });
  const track = watchEvents();
  expect(await screen.findByText('After they complete $1,500 in bookings!')).toBeOnTheScreen();

  for (const bannerText of ['Refer a host. Earn $100!', 'Gift $20, Earn $15!']) {
    await press(bannerText);
    expect(track).toHaveBeenLastCalledWith('hostProfilePressReferralBanner', { bannerText });
    expect(navigate).toHaveBeenLastCalledWith('Invite');
  }

  await press('Referral history');
  expect(navigate).toHaveBeenLastCalledWith('ReferralHistoryScreen');
});

test('no amount is promised before the server has named it, nor if it does not', async () => {
  let answer = (_none: null) => {};
  const referralMilestones = () =>
    new Promise<null>((resolve) => {
      // Keeps the resolver, so the test decides when the server answers. Until the request is
      // made, `answer` does nothing.
      answer = resolve;
    });
  await openProfile({ as: 'guest', answers: { referralMilestones } });
  expect(button('Referral history')).toBeOnTheScreen();
  // While the answer is open there is no banner at all, not even the one without amounts, which
  // would match this pattern too.
  expect(screen.queryByText(/Gift|Refer a host/)).toBeNull();
  answer(null);
  expect(await screen.findByText('Gift credit, earn credit!')).toBeOnTheScreen();
});

test('a host switches between the views', async () => {
  const { resetTo } = await openProfile({ as: 'host' });

  await press('Switch to guest view');
  expect(appStore.getState().appView).toBe('guest');
  await press('Switch to host view');
  expect(appStore.getState().appView).toBe('host');
  // One list of calls checks both the order of the switches and that nothing else was reset.
  expect(resetTo.mock.calls).toEqual([['GuestView'], ['HostView']]);
});

test.each([
  ['goes on with an unfinished listing', ListingStatus.Waitlisted, 1],
  ['has nothing to finish of a live one', ListingStatus.Live, 0],
])('a link to the onboarding %s', async (_case, status, resumed) => {
  const { marketplace, navigation } = await openProfile({ as: 'host' });
  const reset = jest.spyOn(RootNavigation, 'reset').mockImplementation(() => {});
  // The listing is taken from the sandbox world itself and changed in place, so the server's next
  // answer carries the new status.
  const [listing] = listingsOfHost(marketplace.world, demoUser(marketplace.world, 'host').id);
  Object.assign(listing as object, { status, onboardingPercent: 40 });
  // The second generation greets a host before it looks for steps.
  act(() => appStore.getState().setOnboardingV2(status === ListingStatus.Live));

  const follow = CommonActions.setParams({ listingIdForOnboarding: `${listing?.id}` });
  act(() => navigation.dispatch(follow));
  // The two cases end differently, and each waits for its own sign. The count below then shows
  // that a live listing led to no reset.
  if (resumed) await waitFor(() => expect(reset).toHaveBeenCalledTimes(1));
  else await screen.findByText('This listing is already completed');
  expect(reset).toHaveBeenCalledTimes(resumed);
  // The param is cleared once used, or the same link would still be standing on the route.
  expect(navigation.getCurrentRoute()?.params).toEqual({ listingIdForOnboarding: null });
});

// Stalls the search for the listing, moves on to another screen, and only then lets the answer
// through.
test('a linked listing that is found late leaves alone a host who has gone on', async () => {
  const { marketplace, navigation } = await openProfile({ as: 'host' });
  const reset = jest.spyOn(RootNavigation, 'reset').mockImplementation(() => {});
  const [listing] = listingsOfHost(marketplace.world, demoUser(marketplace.world, 'host').id);
  Object.assign(listing as object, { status: ListingStatus.Waitlisted, onboardingPercent: 40 });
  act(() => appStore.getState().setOnboardingV2(false));
  const isHeld = () => !!screen.queryByLabelText('Please wait');

  marketplace.faults.stall({ operation: 'myPools' });
  const follow = CommonActions.setParams({ listingIdForOnboarding: `${listing?.id}` });
  act(() => navigation.dispatch(follow));
  expect(isHeld()).toBe(true);
  // A second profile on top means the first is no longer the one in front. The loader has to go at
  // once, though the request is still open.
  act(() => navigation.dispatch(StackActions.push('ProfileTab')));
  expect(isHeld()).toBe(false);
  marketplace.faults.clear();
  // Something that must not happen cannot be waited for, so the released answer gets a short real
  // pause in which to arrive.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(reset).not.toHaveBeenCalled();
});

test('logging out asks first', async () => {
  await openProfile({ as: 'host' });

  await press('Log out');
  await press('Cancel');
  expect(userStore.getState().user).not.toBeNull();

  // The first press opens the question and the second presses its answer.
  await press('Log out');
  await press('Log out');
  await waitFor(() => expect(userStore.getState().user).toBeNull());
});

describe('the payout row', () => {
  test('opens one new account for a double press, and follows the record on return', async () => {
    const { marketplace, sent } = await openProfile({ as: 'host' });
    const open = jest.spyOn(links, 'open');
    const remove = jest.fn();
    // Catches the listener for the app's state instead of registering it, so the test can play the
    // return to the app itself and see the subscription removed.
    const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove });
    // Without a Stripe account the row asks for attention and offers to connect. The host
    // otherwise has one, as the tests below rely on.
    act(() => userStore.getState().updateUser({ stripe_id: null, stripe_account_onboard: false }));
    expect(screen.getByText('REVIEW')).toBeOnTheScreen();
    expect(screen.getByLabelText('Needs attention')).toBeOnTheScreen();

    // Holding back the answer keeps the first press running while the second arrives. Only then
    // does a single request prove that the second was ignored.
    marketplace.faults.stall({ operation: 'createConnectAccount' });
    const row = screen.getByText('Connect to Stripe');
    await userEvent.press(row);
    await userEvent.press(row);
    marketplace.faults.clear();
    await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringContaining('/web/payouts?token=')));
    expect(sent('createConnectAccount')).toHaveLength(1);

    // The second argument of addEventListener is the handler. Calling it with "active" stands for
    // coming back from the browser, after which the row has to follow the server's record.
    await act(async () => listen.mock.lastCall?.[1]('active'));
    await screen.findByRole('button', { name: 'Manage Stripe' });
    expect(remove).toHaveBeenCalled();
  });

  test.each([
    ['has no link', null],
    ['fails', undefined],
  ])('says so when the server %s', async (_case, getStripeExpressLink) => {
    // Null is an answer without a link, whereas undefined means that the request itself is made to
    // fail.
    const answers = getStripeExpressLink === null ? { getStripeExpressLink } : undefined;
    const { marketplace, sent } = await openProfile({ as: 'host', answers });
    if (!answers) marketplace.faults.fail({ operation: 'getStripeExpressLink' });

    await press('Manage Stripe');
    await screen.findByText('Something went wrong');
    // The row has to be there again under its own name, so that the host can try once more.
    await screen.findByRole('button', { name: 'Manage Stripe' });
    // Trouble with the link of an existing account must not lead to a new account.
    expect(sent('createConnectAccount')).toEqual([]);
  });

  test('reports a link that cannot be opened', async () => {
    await openProfile({ as: 'host' });
    // Whoever has the address is let in.
    jest.spyOn(links, 'open').mockRejectedValue(new Error('No browser for https://secret'));
    const report = jest.spyOn(Logger, 'ddReport');

    await press('Manage Stripe');
    // The error is reported, but without its original text, since that text contains the link.
    const nameless = expect.objectContaining({ message: expect.not.stringContaining('secret') });
    await waitFor(() => expect(report.mock.calls).toEqual([[nameless]]));
    await screen.findByRole('button', { name: 'Manage Stripe' });
  });
});
