/*
 * Runs the settings as a stack nested in the app's own, from the hub to a single setting and back
 * out. The tests enter through the outer `AvailabilitySettings` route, and check what the host
 * reads on the way and what the marketplace has stored at the end.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { listingById } from '../../../../../sandbox/data/lookups';
import { SettingsStack, settingsNavigation } from './SettingsStack';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Today = () => <Text>Today</Text>;

const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.press(button));
};

/**
 * The outer stack hides its headers, so the titles and buttons that the tests find come from the
 * settings themselves.
 */
const openToday = () =>
  renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HostView" component={Today} />
      <Stack.Screen name="AvailabilitySettings" component={SettingsStack} />
    </Stack.Navigator>,
    { as: 'host' },
  );

test('whoever has several spaces reads whose availability and status they are about to change', async () => {
  const { marketplace, navigation } = await openToday();
  const { title } = listingById(marketplace.world, 2);
  await act(async () => navigation.navigate('AvailabilitySettings', { listingId: 2 }));
  await screen.findByText(title);
  await press('Listing Status');
  await screen.findByRole('heading', { name: 'Listing status' });
  // The name has to be on the status screen too, not only on the hub that led there.
  await screen.findByText(title);
});

test('a host changes one booking rule, and what they cannot pick stays as it is stored', async () => {
  const { marketplace, navigation } = await openToday();
  const listing = listingById(marketplace.world, 1);
  // These values are expected back in words further down, such as 3.5 as "3.5 hours", and must be
  // stored unchanged after the save.
  const availability = { ...listing.availability, noticeHours: 2, windowDays: 60, minHours: 3.5 };
  Object.assign(listing, { availability, instantUpTo: 0, maxGuests: 8 });
  const onNavigateBack = jest.fn();
  await act(async () => navigation.navigate('AvailabilitySettings', { listingId: 1, onNavigateBack }));
  // `settingsNavigation` moves within the nested stack, while `navigation` has opened that stack
  // from outside.
  await act(async () => settingsNavigation.navigate('AdvancedSettings', { poolId: 1 }));

  await screen.findByText('I need 2 hours before a booking');
  await screen.findByText('Up to 60 days in advance');
  await screen.findByText('3.5 hours');
  fireEvent.press(screen.getByRole('switch', { name: 'Enable instant bookings' }));
  // Nothing was booked instantly before, as `instantUpTo` is 0, so the switch proposes the
  // listing's maximum of 8 guests.
  const most = screen.getByDisplayValue('8');
  fireEvent.changeText(most, '2.5');
  // The number is put right on leaving the field: 2.5 becomes 3.
  fireEvent(most, 'blur');
  expect(most).toHaveDisplayValue('3');

  const operation = 'setGeneralListingAvailability';
  marketplace.faults.fail({ operation, times: 1, message: 'Not on a Sunday.' });
  await press('Done');
  await screen.findByText('Not on a Sunday.');
  // A refused save keeps the host's changes in the form, so "Done" can simply be pressed again.
  expect(screen.getByRole('switch', { name: 'Enable instant bookings' })).toBeChecked();
  await press('Done');

  // Back in the stack, whose cross closes it as a whole.
  await press('Close');
  await screen.findByText('Today');
  // Called once for the whole stack, not for each screen that was closed in it.
  expect(onNavigateBack).toHaveBeenCalledTimes(1);
  expect(listing.availability).toEqual(availability);
  // The one value that may differ: 3 from the corrected field, where 0 was stored.
  expect(listing.instantUpTo).toBe(3);
});
