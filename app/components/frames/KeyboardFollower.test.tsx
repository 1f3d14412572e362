/*
 * Feeds a `KeyboardFollower` from two sources: frames, through the handler given to a mocked hook,
 * and the system's show and hide events. Fake timers run the settling delay and the animation
 * without waiting.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { useGenericKeyboardHandler } from 'react-native-keyboard-controller';
import { KeyboardFollower } from './KeyboardFollower';

const tell = (event: string, screenY?: number) =>
  act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));

/** One of the keyboard's frames, as the phone reports them. */
function move(height: number) {
  // The mock remembers its last call, so the frame goes to the handler of the latest render.
  const [handler] = jest.mocked(useGenericKeyboardHandler).mock.lastCall ?? [];
  act(() => {
    handler?.onMove?.({ height, progress: 0.5, duration: 285, target: 1 });
    jest.advanceTimersByTime(16);
  });
}

const expectRoom = (paddingBottom: number) =>
  expect(screen.getByTestId('frame')).toHaveAnimatedStyle({ paddingBottom });

// The window ends at 800, of which the system's bar takes 30.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(View.prototype, 'measure').mockImplementation((...[report]: unknown[]) => {
    (report as (...box: number[]) => void)(0, 0, 390, 700, 0, 100);
  });
  render(<KeyboardFollower testID="frame" offset={-30} />);
});
afterEach(() => {
  tell('keyboardDidHide');
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('makes room frame by frame, and keeps it', () => {
  move(20);
  // 20 - 30 is negative, and the padding stops at 0.
  expectRoom(0);
  move(130);
  expectRoom(100);

  tell('keyboardDidShow', 500);
  move(330);
  // Long enough for the settling check, which leaves the height alone as both sources report a
  // keyboard: 330 - 30 = 300.
  act(() => jest.advanceTimersByTime(2000));
  expectRoom(300);
});

test('a keyboard that comes or goes without a frame is made room for too', () => {
  tell('keyboardDidShow', 500);
  act(() => jest.advanceTimersByTime(2000));
  // No frame came, so the covered 300 takes the height's place: 300 - 30 = 270.
  expectRoom(270);

  tell('keyboardDidHide');
  act(() => jest.advanceTimersByTime(2000));
  expectRoom(0);
});
