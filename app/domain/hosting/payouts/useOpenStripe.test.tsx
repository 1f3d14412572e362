/*
 * Checks the payout button from the press to the opened page, with the phone's link opener
 * replaced by a mock. Covered are failures, accounts whose set-up was left unfinished, and answers
 * that arrive after the host has gone elsewhere. The calls to `setLoading` serve as the sign that
 * a press has been dealt with.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createTopTabNavigator } from '@/core/navigation/createTopTabNavigator';
import { IndependentTabs } from '@/core/navigation/IndependentTabs';
import type { RootStackParamList } from '@/core/navigation/routes';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { links } from '@/platform/links';
import { simulator } from '@/platform/simulator';
import { unfinishedPayoutAccountsOf } from '../../../../sandbox/accounts/payoutAccounts';
import { demoUser } from '../../../../sandbox/data/lookups';
import { StripeButton } from './StripeButton';

const setLoading = jest.fn();
const Connect = () => (
  <StripeButton setLoading={setLoading}>
    <Text>Connect</Text>
  </StripeButton>
);
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Connect' }));
/**
 * Compares the whole list of calls, so a second start or a missing end fails the test too.
 */
const whenAnswered = () => waitFor(() => expect(setLoading.mock.calls).toEqual([[true], [false]]));
// The mock is shared by all tests here; calls left from an earlier one would break that exact
// comparison.
beforeEach(() => setLoading.mockClear());

test.each([
  ['no answer', null, []],
  ['a link that the phone does not open', { url: 'https://pay.test/login?key=secret' }, [expect.anything()]],
])('after %s, the button can be pressed again, and no report names the link', async (_, link, reports) => {
  // The error's message repeats the link on purpose, key included, so that a report passing the
  // message on unchanged would be caught below.
  jest.spyOn(links, 'open').mockImplementation((url) => Promise.reject(new Error(`Could not open ${url}`)));
  const answers = { getStripeExpressLink: link, createConnectAccount: link };
  await renderWithApp(<Connect />, { as: 'host', answers });
  press();
  await whenAnswered();

  const told = simulator.calls('monitoring', 'reportError');
  expect(told).toEqual(reports);
  expect(JSON.stringify(told)).not.toContain('secret');
  // The message on screen belongs to the case without an answer. A link that fails to open shows
  // none and is reported instead.
  await waitFor(() => expect(screen.queryAllByText('Something went wrong')).toHaveLength(link ? 0 : 1));
});

// Undefined leaves the query to the sandbox's own answer, while null is an answer without a
// dashboard. Both must lead to the set-up page, known by `token=` in its address; a dashboard link
// is used as it is.
test.each([
  ['refuses a dashboard', undefined, 'token='],
  ['has no dashboard', null, 'token='],
  ['has a dashboard all the same', { url: 'https://pay.test/dashboard' }, 'dashboard'],
])('whoever left the set-up half-way can go on where the server %s', async (_, dashboard, page) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const answers = dashboard === undefined ? {} : { getStripeExpressLink: dashboard };
  const { marketplace } = await renderWithApp(<Connect />, { as: 'host', answers });
  const { payoutAccountId } = demoUser(marketplace.world, 'host');
  // The account is marked in the sandbox first and the user loaded again afterwards. The other way
  // round, the app would still hold the user as they were before the change.
  unfinishedPayoutAccountsOf(marketplace.world).add(payoutAccountId ?? '');
  await act(refreshUserCache);
  press();
  await whenAnswered();
  expect(open.mock.calls).toEqual([[expect.stringContaining(page)]]);
});

const Stack = createNativeStackNavigator<RootStackParamList>();
const Tab = createTopTabNavigator();
/**
 * The button sits in a tab inside a screen of the outer stack. Opening the cards covers that
 * screen while the tab within stays selected, so the tab's own state does not tell that the host
 * has left.
 */
const Tabs = () => (
  <IndependentTabs>
    <Tab.Navigator tabBar={() => null}>
      <Tab.Screen name="Insights" component={Connect} />
    </Tab.Navigator>
  </IndependentTabs>
);

test.each([
  ['has moved on', 0],
  ['is back by then', 1],
])(
  'from a tab within a screen, the page opens late only for a host who waits: one who %s',
  async (moment, times) => {
    const open = jest.spyOn(links, 'open').mockResolvedValue();
    const { marketplace, navigation } = await renderWithApp(
      <Stack.Navigator>
        <Stack.Screen name="HostView" component={Tabs} />
        <Stack.Screen name="SavedCards">{() => <Text>Your cards</Text>}</Stack.Screen>
      </Stack.Navigator>,
      { as: 'host' },
    );
    // Holds the answer back until the faults are cleared, so that the host's moves surely happen
    // between the press and the answer.
    marketplace.faults.stall({ operation: 'getStripeExpressLink' });
    press();
    await act(async () => navigation.navigate('SavedCards'));
    if (moment !== 'has moved on') await act(async () => navigation.goBack());
    marketplace.faults.clear();
    // Loading has to end in both cases, even where no page is opened.
    await whenAnswered();
    expect(open).toHaveBeenCalledTimes(times);
  },
);
