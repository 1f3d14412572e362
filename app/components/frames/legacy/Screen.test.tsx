/*
 * Checks the older frame by what a user can see and press: the lock on leaving, the choice of a
 * scrolling body, the steps, and what each header preset has room for. Only the first test mounts
 * a real navigator, because the lock hangs on its `beforeRemove` event.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setRootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { Screen } from './Screen';
import { isNonScrolling } from './screenPresets';

const Stack = createNativeStackNavigator<RootStackParamList>();

test('it cannot be left until it may', () => {
  const navigation = createNavigationContainerRef<RootStackParamList>();
  setRootNavigation(navigation);
  const app = (canGoBack: boolean) => (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="LagunexDebug">{() => null}</Stack.Screen>
        <Stack.Screen name="Gallery">{() => <Screen canGoBack={canGoBack} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  render(app(false));
  // The first screen of the stack is the initial route, so Gallery now has LagunexDebug to go back
  // to.
  act(() => navigation.navigate('Gallery'));

  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(navigation.getCurrentRoute()?.name).toBe('Gallery');

  // The container stays mounted and keeps its route; the changed prop only makes the guard's
  // effect remove its listener.
  screen.rerender(app(true));
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(navigation.getCurrentRoute()?.name).toBe('LagunexDebug');
});

test('only a known preset other than "fixed" scrolls', () => {
  // Every plain object inherits 'constructor', so an `in` check would take it for a preset where
  // `Object.hasOwn` does not. 'fullWidth' is a key of the real `presets`, and so it scrolls.
  const presets = [undefined, '', 'other', 'constructor', 'fixed', 'scroll', 'fullWidth'];
  expect(presets.filter((preset) => !isNonScrolling(preset))).toEqual(['scroll', 'fullWidth']);
});

test('steps show only with a total', () => {
  // The total falls back to 0, which hides the steps although 3 are done.
  render(<Screen progress={3} />);
  expect(screen.queryByRole('progressbar')).toBeNull();
  screen.rerender(<Screen progress={3} progressTotal={7} />);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
});

test.each([
  ['default', false],
  ['large', true],
] as const)('the %s header has room for a subtitle and a second right item: %s', (headerPreset, hasRoom) => {
  const headerRightPress = jest.fn();
  render(
    <Screen
      {...{ headerPreset, headerRightPress }}
      headerText="Earnings"
      subheaderText="This year"
      rightText="Export"
      customRightComponent={<Text>New</Text>}
    />,
  );

  expect(screen.getByRole('heading', { name: 'Earnings' })).toBeOnTheScreen();
  // Both texts must share one fate: [false, false] for 'default' and [true, true] for 'large'.
  expect([!!screen.queryByText('This year'), !!screen.queryByText('New')]).toEqual([hasRoom, hasRoom]);
  fireEvent.press(screen.getByRole('button', { name: 'Export' }));
  expect(headerRightPress).toHaveBeenCalledTimes(1);
});
