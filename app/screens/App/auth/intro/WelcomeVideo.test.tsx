/*
 * Tests when the intro's film starts, pauses and goes on, by reading the state of the test video
 * player. The film sits in a real two-screen stack, so that navigation can cover it. Each step
 * makes a change, moves the faked clock on and then looks at the player.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { setReducedMotion } from '@testing/setReducedMotion';
import { players } from '@testing/video';
import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { WelcomeVideo } from './WelcomeVideo';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;

function Screens() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="IntroScreen" component={WelcomeVideo} />
      <Stack.Screen name="Authentication" component={Empty} />
    </Stack.Navigator>
  );
}

/**
 * Looked up afresh at each call, and undefined until a player has been made.
 */
const player = () => [...players.values()][0];

/**
 * The first `act` lets the change and its effects settle, which sets the timers; the second moves
 * the clock by 2000 ms, well past the 500 ms for which the still stands alone.
 */
async function after(change: () => void) {
  await act(async () => change());
  await act(() => jest.advanceTimersByTimeAsync(2000));
}

/**
 * Plays the system's part by calling the listeners registered through the mock, whatever event
 * they were registered for.
 */
function setAppState(state: AppStateStatus) {
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('the film follows the still, then loops without taking the sound or keeping the screen on', async () => {
  await renderWithApp(<Screens />);
  // The clock has not moved yet, so only the still is there and no player exists.
  expect(player()).toBeUndefined();

  await after(() => {});
  expect(player()).toMatchObject({
    playing: true,
    loop: true,
    muted: true,
    audioMixingMode: 'mixWithOthers',
    keepScreenOnWhilePlaying: false,
  });
});

// Each row breaks one of the three conditions for playing, then restores it.
test.each([
  ['in the background', () => setAppState('background'), () => setAppState('active')],
  ['under another screen', () => RootNavigation.navigate('Authentication'), () => RootNavigation.goBack()],
  ['under reduced motion', () => setReducedMotion(true), () => setReducedMotion(false)],
])('it pauses %s, and goes on afterwards', async (_, interrupt, resume) => {
  await renderWithApp(<Screens />);
  await after(() => {});

  // A film once mounted stays mounted, so an interruption shows as a paused player and not as a
  // missing one.
  await after(interrupt);
  expect(player()?.playing).toBe(false);
  await after(resume);
  expect(player()?.playing).toBe(true);
});
