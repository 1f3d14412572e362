import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEventAsync, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { depositRules } from '../../../../../../sandbox/booking/deposits';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { ManagePoolPricingScreen } from './ManagePoolPricingScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Before = () => null;

async function open({ maxGuests, isDown = false }: { maxGuests: number; isDown?: boolean }) {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Gallery" component={Before} />
      <Stack.Screen name="ManagePoolPricingScreen" component={ManagePoolPricingScreen} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  listingById(marketplace.world, 1).maxGuests = maxGuests;
  if (isDown) marketplace.faults.fail();
  await act(async () => navigation.navigate('ManagePoolPricingScreen', { listingId: '1' }));
  return marketplace;
}

test.each([
  [depositRules.minGuests - 1, false],
  [depositRules.minGuests, true],
])('a listing for %s guests can ask for a deposit: %s', async (maxGuests, canAsk) => {
  await open({ maxGuests });
  await screen.findByText('Weekday discounts');
  expect(screen.queryAllByText('Security Deposit')).toHaveLength(canAsk ? 1 : 0);
});

test('trying again after an outage brings the deposit back, too', async () => {
  const { faults } = await open({ maxGuests: depositRules.minGuests, isDown: true });
  await screen.findByText('Your listing did not load.');
  faults.clear();
  await fireEventAsync.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Security Deposit');
});
