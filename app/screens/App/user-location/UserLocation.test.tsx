/*
 * Runs the location screen inside a real stack navigator, with a simulated phone giving the
 * permission and position. The tests walk the ways out of the screen (the phone's yes, a postal
 * code, a return from the settings, a plain close) and check where the guest lands, how often
 * `onBack` ran and which address the Today tab then holds.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import type { LocationPermission } from '@/platform/geolocation/types';
import { simulator } from '@/platform/simulator';
import { UserLocation } from './UserLocation';

const Stack = createNativeStackNavigator<RootStackParamList>();

/**
 * The permission goes both to the simulated phone and into the route params, because the screen
 * picks its first panel from the params alone.
 */
async function open(locationPermission: LocationPermission) {
  simulator.set({ locationPermission, position: { latitude: 34.03, longitude: -118.49 } });
  const app = await renderWithApp(
    <Stack.Navigator>
      {(['GuestView', 'Invite'] as const).map((name) => (
        <Stack.Screen key={name} name={name}>
          {() => <Text>{name}</Text>}
        </Stack.Screen>
      ))}
      <Stack.Screen name="UserLocation" component={UserLocation} />
    </Stack.Navigator>,
    { as: 'guest' },
  );
  const onBack = jest.fn();
  // A second way back would be seen on the screen beneath.
  act(() => app.navigation.navigate('Invite'));
  act(() => app.navigation.navigate('UserLocation', { locationPermission, onBack }));
  // `route` is a function so that a test reads the current screen at the moment it asks, and not
  // the one at opening.
  return { ...app, onBack, route: () => app.navigation.getCurrentRoute()?.name };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Read from the store on each call, so `waitFor` sees the place when it arrives late.
 */
const address = () => useTodayTabStore.getState().location?.address;

// Starting from 'denied', the way through the postal code leads back to the first panel, as the
// phone hasn't refused yet. Continue is pressed twice to show that `onBack` still comes once.
test('a yes to the phone leads back at once, also from the postal code, and the place follows', async () => {
  const track = watchEvents();
  const { onBack, route } = await open('denied');
  press('Add my postal code, instead');
  press('Or, enable location services');
  press('Continue');
  press('Continue');
  await waitFor(() => expect(route()).toBe('Invite'));
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith('userPressedTurnOnLocationService', { authId: expect.any(String) });
  await waitFor(() => expect(address()).toBe('Santa Monica, CA'));
});

test('after a no, a postal code does', async () => {
  // The permission starts as 'denied', so the screen opens on the first panel; the phone's answer
  // to the question is what turns it to the postal code.
  simulator.set({ locationAnswer: 'blocked' });
  const { onBack, route, marketplace } = await open('denied');
  press('Continue');
  await screen.findByLabelText('Postal code');
  // The phone won't ask again.
  press('Or, enable location services');
  expect(screen.getByRole('button', { name: 'Open settings' })).toBeOnTheScreen();
  press('Add my postal code, instead');
  const field = screen.getByLabelText('Postal code');

  // A single space counts as empty, because the form trims before it checks.
  fireEvent.changeText(field, ' ');
  press('Find spaces');
  expect(await screen.findByText('Please enter a postal code')).toBeOnTheScreen();
  press('OK');

  fireEvent.changeText(field, '00000');
  press('Find spaces');
  expect(await screen.findByText('Postal code entered is not valid')).toBeOnTheScreen();
  press('OK');
  expect(onBack).not.toHaveBeenCalled();

  fireEvent.changeText(field, '94103');
  // The keyboard's key and the button both send the same code, and `onBack` must still come once.
  fireEvent(field, 'submitEditing');
  press('Find spaces');
  await waitFor(() => expect(route()).toBe('Invite'));
  expect(onBack).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(address()).toBe('San Francisco, CA'));
  await waitFor(() =>
    expect(marketplace.world.users[0]).toMatchObject({ postalCode: '94103', postalCodeSource: 'USER_INPUT' }),
  );
});

test('the settings are looked at on each return, and lead back once', async () => {
  // Holds whoever listens for the app's state, so that the test can play a return from the
  // settings itself.
  const listeners = new Set<(state: 'active') => void>();
  const { onBack, route } = await open('blocked');
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  // The listeners are copied into an array first, because one may remove itself from the set while
  // it runs.
  const comeBack = () => act(async () => [...listeners].forEach((listener) => void listener('active')));

  press('Or, enable location services');
  press('Open settings');
  await comeBack();
  expect(await screen.findByText('Please enable location services to continue')).toBeOnTheScreen();
  expect(route()).toBe('UserLocation');

  // Two presses may leave two waits for the permission; the single `onBack` below shows that they
  // count as one.
  press('Open settings');
  press('Open settings');
  simulator.set({ locationPermission: 'granted' });
  await comeBack();
  await waitFor(() => expect(route()).toBe('Invite'));
  expect(onBack).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});

// With '94110' stored the guest gets San Francisco, and with null no address. Leaving isn't an
// answer, so `onBack` stays silent in both rows.
test.each([
  ['the place of their postal code', '94110', 'San Francisco, CA'],
  ['none', null, undefined],
])('a guest who just leaves gets %s', async (_what, zipcode, expected) => {
  const { onBack, route } = await open('denied');
  act(() => userStore.getState().updateUser({ zipcode }));
  press('Close');
  expect(route()).toBe('Invite');
  // In the null row `waitFor` would accept undefined on its first look. The 100 ms give an
  // unwanted place time to turn up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await waitFor(() => expect(address()).toBe(expected));
  expect(onBack).not.toHaveBeenCalled();
});
