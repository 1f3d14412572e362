/*
 * Tests the invitation screen in both generations, which the guest_referral_v2 flag in the
 * sandbox's answers selects. The tests follow a visitor through a sign-in, compare the promised
 * rewards by role, and reload credits and friends after a failure. Time is faked, so requests and
 * animations move on only when a test passes time.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { shareSheet, shareTargets } from '@/platform/share';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { demoUser } from '../../../../sandbox/data/lookups';
import { InvitesScreen } from './InvitesScreen';

const Stack = createNativeStackNavigator();
/**
 * These routes need to exist so that the sign-in flow can navigate to them; what they show doesn't
 * matter.
 */
const Empty = () => null;

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  // Takes the spies off the shared share and text objects, which would otherwise keep their calls
  // for the next test.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** Whoever signs in gets the second generation from then on. */
const flagsOf = (isOn: boolean) => [
  { id: '1', name: 'guest_referral_v2', description: '', value: isOn, default_value: false },
];

const openScreen = (options: Parameters<typeof renderWithApp>[1]) =>
  renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Invite" component={InvitesScreen} />
      {['Authentication', 'GuestView', 'HostView'].map((name) => (
        <Stack.Screen key={name} name={name} component={Empty} />
      ))}
    </Stack.Navigator>,
    options,
  );

test("a visitor's invitation goes on after the sign-in, on the same screen and with their own link", async () => {
  // The flag is off for the visitor and on after the sign-in, so a screen that followed it would
  // swap generations in the middle of the invitation.
  const { marketplace } = await openScreen({
    answers: { featureFlagsForUser: () => flagsOf(userStore.getState().user !== null) },
  });
  await pass(100);
  expect(screen.getByText('0 friends joined')).toBeOnTheScreen();
  const track = watchEvents();
  press('Invite friends');
  // The press alone is not reported; the event waits until the sign-in is complete.
  expect(track).not.toHaveBeenCalledWith('userPressedInviteFriends', expect.anything());

  setAuthData({ access_token: marketplace.signIn('guest') });
  // endFlow needs the fake clock to move while it is awaited, so both run side by side.
  await act(() => Promise.all([endFlow(), pass(500)]));
  await settleSheets();
  expect(track).toHaveBeenCalledWith(
    'userPressedInviteFriends',
    expect.objectContaining({ isGuestView: true, enteredFrom: 'ReferFriends' }),
  );

  const text = jest.spyOn(shareTargets, 'textMessage');
  press('Send a text');
  await pass(100);
  // Read after the sign-in, because the link must carry this user's token and id.
  const { id, referral_token } = userStore.getState().user ?? {};
  const message = expect.stringMatching(`ref=${referral_token}&.*utm_campaign=${id}$`);
  expect(text).toHaveBeenCalledWith(expect.objectContaining({ recipient: '', message }));
  expect(track).toHaveBeenLastCalledWith('userSubmitInviteViaText', { selectedFriendContactInfo: [] });

  const link = jest.spyOn(shareSheet, 'open');
  // Without a token the link would credit nobody. Both ways of sharing must then stop before they
  // open anything or send an event, and tell the user instead.
  act(() => userStore.getState().updateUser({ referral_token: '' }));
  track.mockClear();
  press('Send a text');
  press('Share link');
  await pass(500);
  // The one call is the earlier text, sent while the token was still there.
  expect(text).toHaveBeenCalledTimes(1);
  expect(link).not.toHaveBeenCalled();
  expect(track).not.toHaveBeenCalled();
  expect(screen.getByText(/^Your link isn’t ready yet/)).toBeOnTheScreen();
});

test('a visitor logs in before they see who has joined', async () => {
  const { marketplace } = await openScreen({ answers: { featureFlagsForUser: flagsOf(false) } });
  await pass(100);
  fireEvent.press(screen.getByText('0 friends joined'));
  expect(RootNavigation.openRoutes().at(-1)?.name).toBe('Authentication');

  setAuthData({ access_token: marketplace.signIn('guest') });
  await act(() => Promise.all([endFlow(), pass(500)]));
  expect(screen.getByText('3 friends joined')).toBeOnTheScreen();
});

// An invited host brings a host $250 and a guest $500. Every text on the screen that names this
// reward has to agree.
test.each([
  ['second', 'host', /court\. Earn a \$250 credit!$/, /you'll get \$250 in credits!$/],
  ['second', 'guest', /court\. Earn a \$500 credit!$/, /you'll get \$500 in credits!$/],
  ['first', 'host', 'earn $250!', /You'll get \$250 when they earn/],
  ['first', 'guest', 'earn $500!', /You’ll get a \$500 credit when they earn/],
] as const)(
  'in the %s generation a %s reads of one and the same reward for an invited host',
  async (generation, as, ...promises) => {
    const isSecond = generation === 'second';
    await openScreen({ as, answers: { featureFlagsForUser: flagsOf(isSecond) } });
    await pass(500);
    // The second generation shows hosts after a press on their own tab; the first has both offers
    // on one screen.
    if (isSecond) fireEvent.press(screen.getByText('Invite Hosts'));
    for (const promise of promises) expect(screen.getByText(promise)).toBeOnTheScreen();
  },
);

test.each([
  ['second', true],
  ['first', false],
])(
  'in the %s generation credits and friends can be asked for again, and a failure takes none away',
  async (_, isOn) => {
    const friend = {
      referralUser: null,
      milestone: { amount: 150, payout_amount: 10, host_or_guest_milestone: 'GUEST' },
    };
    // Served in order: the first load fails, "Try again" gets one friend, and the refresh by the
    // credit button fails again.
    const answers = [null, [friend], null];
    const { marketplace } = await openScreen({
      as: 'guest',
      answers: { featureFlagsForUser: flagsOf(isOn), getReferrals: () => answers.shift() },
    });
    await pass(500);
    // The credit is in cents. It changes between the two loads, so a button with $40 proves that
    // "Try again" also fetched the user anew.
    demoUser(marketplace.world, 'guest').credit = 4000;
    press('Try again');
    await pass(500);
    fireEvent.press(screen.getByRole('button', { name: /\$40/ }));
    await pass(500);
    // All three answers were used, so the friend below has outlasted a refresh that really took
    // place.
    expect(answers).toEqual([]);
    expect(screen.getByText('1 friend joined')).toBeOnTheScreen();
  },
);
