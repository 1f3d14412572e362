import { AppState, Keyboard, TextInput } from 'react-native';

/** Between two fields with different keyboards, the hiding is told only when the next field has the focus. */
const SWITCH_MS = 400;
/** Back from another app or a dialog, Android raises the field's keyboard again, but not at once. */
const RETURN_MS = 1500;

/**
 * The back button closes the keyboard but leaves the field focused, and `focus()` does nothing for such a field.
 * This blurs it once the keyboard has stayed away. Returns the undoing.
 */
export function blurOnKeyboardHide() {
  let field: ReturnType<typeof TextInput.State.currentlyFocusedInput> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWindowInFront = true;
  let returnedAt = 0;

  function blurSoon() {
    clearTimeout(timer);
    timer = setTimeout(blur, Math.max(SWITCH_MS, returnedAt + RETURN_MS - Date.now()));
  }

  function blur() {
    if (!isWindowInFront) return;
    if (field && field === TextInput.State.currentlyFocusedInput()) Keyboard.dismiss();
    field = undefined;
  }

  const subscriptions = [
    Keyboard.addListener('keyboardDidHide', () => {
      field = TextInput.State.currentlyFocusedInput();
      blurSoon();
    }),
    Keyboard.addListener('keyboardDidShow', () => {
      field = undefined;
    }),
    // Unlike "change", these also tell of a modal window, the notification shade and the list of recent apps.
    AppState.addEventListener('blur', () => {
      isWindowInFront = false;
    }),
    AppState.addEventListener('focus', () => {
      isWindowInFront = true;
      returnedAt = Date.now();
      blurSoon();
    }),
  ];

  return () => {
    clearTimeout(timer);
    for (const subscription of subscriptions) subscription.remove();
  };
}
