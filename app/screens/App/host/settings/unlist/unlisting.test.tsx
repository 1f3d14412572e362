/*
 * Takes a host from the button on the screen below, through the sheet of reasons and the
 * confirming screens, to the callback that ends each path. A real stack navigator holds the
 * screens, so closing them and clearing the reason on the way back are tested along with the
 * choices. The settings store is read directly to see which reason is kept.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { Button } from '@/components/button/Button';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { listingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { PauseListing } from '@/screens/App/host/settings/pause/PauseListing';
import { DisableBottomSheet } from './DisableBottomSheet';
import { UnlistListing } from './UnlistListing';

const Stack = createNativeStackNavigator<RootStackParamList>();
const reason = () => listingSettingsStore.getState().customSettings.statusReason?.label;

const wayTaken = jest.fn<void, [way: string, reason?: string]>();
/**
 * Reads the reason when the callback runs and not when it is built, so a reason cleared too early
 * would show up as undefined in the recorded call.
 */
const take = (way: string) => () => wayTaken(way, reason());

function Opener() {
  const sheet = useRef<SheetHandle>(null);
  const pauseSheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Unlist my listing" onPress={() => sheet.current?.present()} />
      <DisableBottomSheet
        forwardRef={sheet}
        onGoCalendarFlow={take('block dates')}
        onGoStealth={take('hide')}
        onUnlistListing={take('unlist')}
        onPauseListing={take('off season')}
      />
      <Button text="Pause my listing" onPress={() => pauseSheet.current?.present()} />
      <DisableBottomSheet isPause forwardRef={pauseSheet} onPauseListing={take('pause')} />
    </>
  );
}

async function press(...texts: string[]) {
  for (const text of texts) {
    // A text can occur more than once, such as "Unlist space", which is both a title and a button;
    // the last one in the tree is pressed.
    fireEvent.press(screen.getAllByText(text).at(-1) ?? screen.root);
    await settleSheets();
    // Wait until the buttons accept a second press.
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
}

beforeEach(async () => {
  wayTaken.mockClear();
  // Microtasks and nextTick stay real, so that promises can settle while timers wait for the test
  // to move the clock.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Opener} />
      <Stack.Screen name="UnlistListing" component={UnlistListing} />
      <Stack.Screen name="PauseListing" component={PauseListing} />
    </Stack.Navigator>,
    { as: 'host' },
  );
});
afterEach(() => jest.useRealTimers());

const WORK = 'Hosting is too much work';
const AWAY = "I'm going out of town";

// A row holds the way, the reason and the buttons pressed after Next. "Not right now" turns down
// the call, so the unlist and off season rows differ only in their answer to the last sheet.
test.each([
  ['block dates', AWAY, []],
  ['hide', 'Regulatory or legal issue', []],
  ['unlist', WORK, ['Unlist space', 'Not right now', 'Unlist my space']],
  ['off season', WORK, ['Unlist space', 'Not right now', 'Off season mode']],
  ['pause', WORK, ['Select pause dates', 'Pause space']],
])('a host who goes on comes to "%s" with their reason: %s', async (way, why, answers) => {
  await press(way === 'pause' ? 'Pause my listing' : 'Unlist my listing', why, 'Next', ...answers);
  // Compares the whole list of calls, so a callback that ran twice, or another one beside it,
  // fails the test.
  expect(wayTaken.mock.calls).toEqual([[way, why]]);
  screen.getByText('Unlist my listing');
  // The reason stays in the store, as it is sent only after further questions.
  expect(reason()).toBe(why);
});

test('a host who thinks better of it leaves no reason behind', async () => {
  await press('Unlist my listing', AWAY);
  expect(reason()).toBe(AWAY);
  fireEvent.press(screen.getByLabelText('Close'));
  await settleSheets();
  expect(reason()).toBeUndefined();

  await press('Unlist my listing', WORK, 'Next');
  expect(reason()).toBe(WORK);
  // Closes the confirming screen without goOn, which is what makes useLastQuestion forget the
  // reason as the screen unmounts.
  await press('Nevermind');
  expect(reason()).toBeUndefined();
});

test('another reason is told in words, which are still there the next time', async () => {
  await press('Unlist my listing', 'Other', 'Next');
  const box = () => screen.getByLabelText("Let us know why you're deactivating");
  fireEvent.changeText(box(), '  ');
  // Blanks alone don't count as an explanation.
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.changeText(box(), 'Too noisy');
  await press('Submit', 'Nevermind', 'Unlist my listing', 'Other', 'Next');
  expect(box()).toHaveProp('value', 'Too noisy');
});
