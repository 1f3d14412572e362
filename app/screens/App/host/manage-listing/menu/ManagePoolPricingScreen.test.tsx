/*
 * Checks when the pricing menu leads to the security deposit, and that a retry restores that row.
 * Each test prepares listing 1 through open, which sets up the data and any outage before it
 * navigates, so that the screen's own requests meet them.
 */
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

type Options = { maxGuests: number; hasDeposit?: boolean; isDown?: boolean };

async function open({ maxGuests, hasDeposit = false, isDown = false }: Options) {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Gallery" component={Before} />
      <Stack.Screen name="ManagePoolPricingScreen" component={ManagePoolPricingScreen} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // The amount does not matter to the menu, which looks at the guests from which a deposit is
  // taken.
  const deposit = hasDeposit ? { amount: 15000, fromGuests: depositRules.minGuests } : null;
  Object.assign(listingById(marketplace.world, 1), { maxGuests, deposit });
  if (isDown) marketplace.faults.fail();
  await act(async () => navigation.navigate('ManagePoolPricingScreen', { listingId: '1' }));
  return marketplace;
}

// One guest below the minimum hides the row, unless a deposit exists already; exactly the minimum
// is enough to show it.
test.each([
  [depositRules.minGuests - 1, false, false],
  [depositRules.minGuests - 1, true, true],
  [depositRules.minGuests, false, true],
])('a listing for %s guests, with a deposit: %s, leads to it: %s', async (maxGuests, hasDeposit, leads) => {
  await open({ maxGuests, hasDeposit });
  await screen.findByText('Weekday discounts');
  expect(screen.queryAllByText('Security Deposit')).toHaveLength(leads ? 1 : 0);
});

test('trying again after an outage brings the deposit back, too', async () => {
  // The listing has no deposit yet, so its row needs the configured minimum as well: reloading the
  // listing alone would not bring it back.
  const { faults } = await open({ maxGuests: depositRules.minGuests, isDown: true });
  await screen.findByText('Your listing did not load.');
  faults.clear();
  await fireEventAsync.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Security Deposit');
});
