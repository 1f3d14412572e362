/*
 * Checks the history of referrals at two levels: a single row rendered by itself, and the whole
 * screen mounted in a navigator against a sandbox. The cases for the row pin its text for a step
 * and an amount. Those for the screen follow the list through a change of data while the app is
 * away, and through a failed load that is tried again.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { ReferralHistoryScreen } from './ReferralHistoryScreen';
import { ReferralRow } from './ReferralRow';

const Stack = createNativeStackNavigator();

const open = (options: SandboxOptions) =>
  renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ReferralHistoryScreen" component={ReferralHistoryScreen} />
    </Stack.Navigator>,
    { as: 'guest', ...options },
  );

// An amount of 0 still reads "+ $0.00", while `undefined` leaves the reward out. The steps
// `signed_up` and `invited` show no reward even though they carry 10.
test.each([
  ['signed_up', 10, 'Joined'],
  ['first_pool_booked', 5, 'Booked+ $5.00'],
  ['new_verified_host_referral', 12.5, 'Booked+ $12.50'],
  ['new_referred_verified_host', 0, 'Booked+ $0.00'],
  ['first_pool_booked', undefined, 'Booked'],
  ['invited', 10, ''],
])('the step %s with the amount %s reads "%s"', (action, amount, words) => {
  render(<ReferralRow firstname="Noah" email="noah@pool.test" action={action} amount={amount} />);
  expect(screen.getByRole('listitem')).toHaveTextContent(`Noahnoah@pool.test${words}`);
});

test('lists whom the guest has invited, with what each has brought', async () => {
  const { marketplace } = await open({});
  const rows = await screen.findAllByRole('listitem');
  const friend = rows.find((row) => within(row).queryByText('Ximena'));
  expect(friend).toHaveTextContent(/\+ \$10\.00$/);

  // The name changes in the sandbox's own data, so the new one can appear only if coming to the
  // front makes the screen ask again.
  for (const user of marketplace.world.users) if (user.firstName === 'Ximena') user.firstName = 'Xenia';
  await comeToFront();
  expect(await screen.findByText('Xenia')).toBeOnTheScreen();
});

test('says that there is nobody once that is known, not before and not after a failure', async () => {
  // Each request takes one answer off: null makes the first load fail, and the empty list then
  // says that there is nobody.
  const answers = [null, []];
  await open({ answers: { getReferrals: () => answers.shift() } });
  expect(screen.queryByText('No referrals yet')).toBeNull();

  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('heading', { name: 'No referrals yet' })).toBeOnTheScreen();
  // Both answers are used up, so neither the failed load nor the retry was skipped.
  expect(answers).toEqual([]);
});
