/*
 * Drives a `KeyboardAvoider` with emitted keyboard events and a faked `measure`, and reads the
 * room it makes from its bottom padding.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { KeyboardAvoider } from './KeyboardAvoider';

const showKeyboard = (screenY: number) =>
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY } }));
const hideKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
const expectRoom = (paddingBottom: number) =>
  expect(screen.getByTestId('frame')).toHaveStyle({ paddingBottom });

// The frame starts 100 down the window, as under a banner, and ends at 800.
beforeEach(() => {
  // The callback takes x, y, width, height, pageX and pageY, so the lower edge is at 100 + 700 =
  // 800.
  jest.spyOn(View.prototype, 'measure').mockImplementation((...[report]: unknown[]) => {
    (report as (...box: number[]) => void)(0, 0, 390, 700, 0, 100);
  });
});
afterEach(() => {
  // The last test shows the keyboard before it renders anything, so that state lives outside the
  // component and would leak into the next test.
  hideKeyboard();
  jest.restoreAllMocks();
});

// A keyboard top at 500 covers 800 - 500 = 300, and the offset of -30 leaves 270. A top at 820
// gives 0, not -20.
test.each([
  ['as much as the keyboard covers', { enabled: true }, 500, 300],
  ['less the padding that may be covered', { enabled: true, offset: -30 }, 500, 270],
  ['none for a keyboard that ends below it', { enabled: true }, 820, 0],
  ['none when switched off', { enabled: false }, 500, 0],
])('makes room: %s', (_, props, keyboardTop, room) => {
  render(<KeyboardAvoider testID="frame" {...props} />);

  showKeyboard(keyboardTop);
  expectRoom(room);
  hideKeyboard();
  expectRoom(0);
});

test('a screen that opens under a standing keyboard makes room too, until it is switched off', () => {
  showKeyboard(500);
  render(<KeyboardAvoider testID="frame" enabled />);
  expectRoom(300);

  screen.rerender(<KeyboardAvoider testID="frame" enabled={false} />);
  expectRoom(0);
});
