import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import type { Referral } from '@/domain/referrals/history/referralSteps';
import { ReferralHistoryScreen } from './ReferralHistoryScreen';

const Stack = createNativeStackNavigator();

const open = (params?: { referrals: Referral[] }) =>
  renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ReferralHistoryScreen" component={ReferralHistoryScreen} initialParams={params} />
    </Stack.Navigator>,
  );

test.each([
  ['signed_up', 10, 'Joined'],
  ['first_pool_booked', 5, 'Booked+ $5.00'],
  ['new_verified_host_referral', 12.5, 'Booked+ $12.50'],
  ['new_referred_verified_host', 0, 'Booked+ $0.00'],
  ['first_pool_booked', undefined, 'Booked'],
  ['invited', 10, ''],
])('the step %s with the amount %s reads "%s"', async (action, amount, words) => {
  await open({ referrals: [{ firstname: 'Noah', email: 'noah@pool.test', action, amount }] });
  expect(screen.getByRole('listitem')).toHaveTextContent(`Noahnoah@pool.test${words}`);
});

test('without a list it says that there are none yet', async () => {
  await open();
  expect(screen.getByRole('heading', { name: 'No referrals yet' })).toBeOnTheScreen();
});
