/*
 * Drives the invitation screen as a guest, a host and a visitor, and checks how the offer is
 * worded, where the buttons lead, and what is shared and tracked. `open` mounts it in a navigator
 * with empty screens for the routes it may lead to, and `show` then writes the milestones straight
 * into their store. The amounts follow from those records, so a case names just the ones it needs.
 * Routes, shares and events are read back from the navigation, the simulator and a spy.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { type ReferralMilestone, referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';
import { simulator } from '@/platform/simulator';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { InviteFriendsV2Screen } from './InviteFriendsV2Screen';

const Stack = createNativeStackNavigator();
const Empty = () => null;

/**
 * Only the payee, the action and the payout vary, so a difference between two offers can come from
 * nothing else.
 */
const milestone = (
  who_gets_paid: ReferralMilestone['who_gets_paid'],
  action: ReferralMilestone['action'],
  payout_amount: number,
) => ({ who_gets_paid, action, payout_amount, amount: 1000, apply_to: 'ALL', is_active: true });
const gift = milestone('REFERRED', 'signed_up', 15);
const reward = milestone('REFERRER', 'completed_guest_booking', 22.5);
const hostReward = milestone('REFERRER', 'host_earnings', 400);

async function open(as: 'guest' | 'host' | undefined, locked = true, milestones: object[] = []) {
  await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Invite" component={InviteFriendsV2Screen} />
      {['Authentication', 'GuestView', 'HostView'].map((name) => (
        <Stack.Screen key={name} name={name} component={Empty} />
      ))}
    </Stack.Navigator>,
    { as },
  );
  // For a visitor the store is left as the app has it; for anybody else even an empty list is
  // written.
  if (as) await show(locked, milestones);
}

/**
 * Mounted components listen to this store, so the write goes through `act`. A second call replaces
 * the offer on the open screen.
 */
const show = (locked: boolean, milestones: object[]) =>
  act(async () =>
    referralMilestonesStore
      .getState()
      .setReferralMilestones({ locked, milestones: milestones as ReferralMilestone[] }),
  );

const LOCKED_STEP = 'Make my first booking';
const OPEN_STEP = 'Show your QR code';

// Whole amounts lose their cents and others keep two digits: 15 reads "$15" and 22.5 reads
// "$22.50".
test.each([
  ['locked', true, 'Gift a friend $15\nEarn $22.50 each time.', LOCKED_STEP, OPEN_STEP],
  ['unlocked', false, 'Gift a friend $15. Earn $22.50 each time.', OPEN_STEP, LOCKED_STEP],
])('the %s offer names both amounts and its own next step', async (_state, locked, offer, step, other) => {
  await open('guest', locked, [gift, reward]);
  expect(screen.getByRole('heading', { name: offer })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: step })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: other })).toBeNull();
  expect(screen.getByRole('button', { name: 'Your credits: $25.00' })).toBeOnTheScreen();

  // Without the reward, the sentence that names both amounts has to go, and the gift is shown by
  // itself.
  await show(locked, [gift]);
  expect(screen.queryByText(/Gift a friend/)).toBeNull();
  expect(screen.getByText('$15')).toBeOnTheScreen();
});

test.each([
  ['guest', true, 'credit'],
  ['host', false, 'cash'],
] as const)(
  'a %s adds a mobile number before their link goes to a host',
  async (as, isGuestView, rewardType) => {
    await open(as, true, [hostReward]);
    const track = watchEvents();
    const invite = () => fireEvent.press(screen.getByRole('button', { name: 'Invite a host' }));
    // The number is taken out of the local store alone. The press must then lead to the screen for
    // entering it, with nothing shared until that flow has ended.
    userStore.getState().updateUser({ mobile_number: null });
    invite();
    expect(RootNavigation.openRoutes().at(-1)?.params).toEqual({ screen: 'EnterMobile' });
    expect(simulator.calls('share', 'open')).toEqual([]);

    // The server has had the number all along.
    await act(endFlow);
    // The link carries the user's own token and id, so both are read from the store instead of
    // being written out here.
    const { id, referral_token } = userStore.getState().user ?? {};
    const message = expect.stringMatching(`ref=${referral_token}&r=h&.*utm_campaign=${id}$`);
    expect(simulator.calls('share', 'open')).toMatchObject([{ details: { message } }]);
    // Just the last two events count, but in this order: the press, then the share. The giving
    // amount is 0 because the host's reward is the only milestone in the store.
    expect(track.mock.calls.slice(-2)).toEqual([
      [
        'userPressedReferAHost',
        {
          isGuestView,
          referralOfferedAmount: expect.objectContaining({
            givingAmount: 0,
            receivingAmount: 400,
            rewardType,
          }),
        },
      ],
      ['userPressedShareReferralViaLink', {}],
    ]);

    // Without a token there is no link to send, so a message appears and the count of shares stays
    // at the one from before.
    userStore.getState().updateUser({ referral_token: '' });
    invite();
    expect(await screen.findByText(/Your link isn’t ready yet/)).toBeOnTheScreen();
    expect(simulator.calls('share', 'open')).toHaveLength(1);
  },
);

// No milestones are passed, so the screen offers to try again; the button for hosts appears only
// after the retry has brought an offer.
test('an offer that did not load can be asked for again', async () => {
  await open('guest');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('button', { name: 'Invite a host' })).toBeOnTheScreen();
});

// With no gift known, the screen must leave the amount out and not show it as "$0".
test('a visitor is asked to log in, and promised no gift of nothing', async () => {
  await open(undefined);
  expect(screen.queryByText('$0')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Log in or sign up' }));
  expect(RootNavigation.openRoutes().at(-1)?.name).toBe('Authentication');
});
