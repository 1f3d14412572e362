/*
 * Checks from how many guests on a listing's pricing offers a security deposit. The screen runs in
 * a native stack as a host, against the sandbox marketplace.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { depositRules } from '../../../../../../sandbox/booking/deposits';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { ManagePoolPricingScreen } from './ManagePoolPricingScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();

// The rows lie on both sides of the limit: were minGuests 10, then 9 guests must give no deposit
// section and 10 must give one.
test.each([
  [depositRules.minGuests - 1, false],
  [depositRules.minGuests, true],
])('a listing for %s guests can ask for a deposit: %s', async (maxGuests, canAsk) => {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="ManagePoolPricingScreen" component={ManagePoolPricingScreen} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // The guest limit is changed before the params name the listing, so the screen is pointed to it
  // with the new limit in place.
  listingById(marketplace.world, 1).maxGuests = maxGuests;
  await act(async () => navigation.setParams({ listingId: '1' }));
  // Expected in both rows. Without this wait, a missing deposit section could just mean that
  // nothing had loaded yet.
  await screen.findByText('Weekday discounts');
  expect(screen.queryAllByText('Security Deposit')).toHaveLength(canAsk ? 1 : 0);
});
