/*
 * Plays sequences of keyboard, focus and window events against fake timers, and counts how often
 * the keyboard is dismissed. A number among the steps moves the clock by that many milliseconds; a
 * function tells an event or moves the focus.
 */
import { AppState, DeviceEventEmitter, Keyboard, TextInput } from 'react-native';
import { blurOnKeyboardHide } from './blurOnKeyboardHide';

const focusedField = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
const dismiss = jest.spyOn(Keyboard, 'dismiss');

/**
 * Calls the listeners that were registered on the mocked AppState. Clearing the mocks before each
 * test keeps listeners of earlier rows out of the record.
 */
function tellWindow(event: 'blur' | 'focus') {
  for (const [name, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
    if (name === event) listener('active');
  }
}

const hide = () => DeviceEventEmitter.emit('keyboardDidHide', {});
const show = () => DeviceEventEmitter.emit('keyboardDidShow', {});
/**
 * Each call makes a new object, so it never equals the field that was remembered at the hiding.
 */
const focusAnother = () => focusedField.mockReturnValue({} as never);
const leave = () => tellWindow('blur');
const comeBack = () => tellWindow('focus');

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// Row one blurs at 400 ms, within its 500. In the fourth row that timer ends while the window is
// away and does nothing; the return starts one of 1500 ms, and the keyboard shown after 800 clears
// the remembered field, so nothing is dismissed.
test.each([
  ['the back button closes the keyboard', [hide, 500], 1],
  ['one keyboard gives way to another', [hide, 200, show, 5000], 0],
  ['the next step takes the focus', [hide, 100, focusAnother, 5000], 0],
  ['a code is fetched from another app', [hide, leave, 9000, comeBack, 800, show, 5000], 0],
  ['the hiding is told only on the return', [leave, 9000, comeBack, hide, 800, show, 5000], 0],
  ['a dialog has gone and the keyboard stays away', [leave, hide, 9000, comeBack, 2000], 1],
])('%s', (_, steps, blurs) => {
  focusAnother();
  const stop = blurOnKeyboardHide();
  for (const step of steps) {
    if (typeof step === 'number') jest.advanceTimersByTime(step);
    else step();
  }
  stop();
  expect(dismiss).toHaveBeenCalledTimes(blurs);
});
