import { Keyboard } from 'react-native';

/**
 * Only for keyboards on a screen: a real one covers nothing, and its Enter needs the focus to stay in the
 * field.
 */
export function putKeyboardAway() {
  if (matchMedia('(pointer: coarse)').matches) Keyboard.dismiss();
}
