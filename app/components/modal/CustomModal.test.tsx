/*
 * Tests CustomModal and TopSheet through what a user can do: press buttons, the backdrop and the
 * back button. Fake timers stand in for the animations, so a test passes time by hand and can also
 * look at the moments between. The last test puts a sheet inside a real native stack to see how it
 * shares the screen and the back button with navigation.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useScreenBack } from '@/core/navigation/useScreenBack';
import { pressBackButton } from '@/platform/backButton';
import { CustomModal } from './CustomModal';
import { TopSheet } from './TopSheet';

/**
 * The async form lets promises settle between timers, and act applies the state updates they
 * cause.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// These two stay real, so that promise work is not held up by the stopped clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a button closes the card and then does its work, but not once the card is leaving', async () => {
  const calls: string[] = [];
  const buttons = [{ text: 'Keep' }, { text: 'Remove', onPress: () => calls.push('remove') }];
  const card = (isVisible: boolean) => (
    <CustomModal {...{ isVisible, buttons }} title="Remove this photo?" onClose={() => calls.push('close')} />
  );
  render(card(true));
  await pass(300);
  fireEvent.press(screen.getByRole('button', { name: 'Keep' }));
  fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
  // Both presses ask to close, and close comes before the button's own work. The card stays up
  // meanwhile, as its owner has not changed isVisible.
  expect(calls).toEqual(['close', 'close', 'remove']);

  screen.rerender(card(false));
  // No time has passed, so the leaving card is still rendered and its button can be found, but the
  // press must add nothing.
  fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
  expect(calls).toHaveLength(3);
});

test('backdrop and back ask the owner to close; hidden, it leaves and frees the back button', async () => {
  const onClose = jest.fn();
  const panel = (visible: boolean) => (
    <TopSheet {...{ visible, onClose }}>
      <Text>Sunny on Saturday</Text>
    </TopSheet>
  );
  render(panel(true));
  // The backdrop cannot be pressed until the sheet has had time to come in.
  expect(screen.queryByRole('button', { name: 'Dismiss' })).toBeNull();
  await pass(300);
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(pressBackButton()).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(2);

  // Hidden and shown again at once: an exit still under way must not remove the content later.
  screen.rerender(panel(false));
  screen.rerender(panel(true));
  await pass(300);
  expect(screen.getByText('Sunny on Saturday')).toBeOnTheScreen();

  screen.rerender(panel(false));
  await pass(300);
  expect(screen.queryByText('Sunny on Saturday')).toBeNull();
  expect(pressBackButton()).toBe(false);
});

/**
 * Gives the screen a back handler of its own around the sheet, so the last press shows which of
 * the two answers.
 */
function OwnWayBack({ children }: { children: ReactNode }) {
  useScreenBack(() => true);
  return children;
}

test('a modal neither covers what opens over its screen, nor takes its back button, and returns with its own', async () => {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const navigation = createNavigationContainerRef<ParamListBase>();
  const onClose = jest.fn();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Today">
          {() => (
            <OwnWayBack>
              <TopSheet visible onClose={onClose}>
                <Text>Sunny on Saturday</Text>
              </TopSheet>
            </OwnWayBack>
          )}
        </Stack.Screen>
        <Stack.Screen name="Visit">{() => <Text>Your visit</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pass(300);

  act(() => navigation.navigate('Visit'));
  await pass(50);
  // Hidden elements are included because a covered screen may stay mounted; without them the sheet
  // could be there and go unnoticed.
  expect(screen.queryByText('Sunny on Saturday', { includeHiddenElements: true })).toBeNull();
  pressBackButton();
  expect(onClose).not.toHaveBeenCalled();

  act(() => navigation.goBack());
  await pass(300);
  expect(screen.getByText('Sunny on Saturday')).toBeOnTheScreen();
  // Back on its screen, the sheet gets the press again, ahead of the screen's own handler.
  pressBackButton();
  expect(onClose).toHaveBeenCalledTimes(1);
});
