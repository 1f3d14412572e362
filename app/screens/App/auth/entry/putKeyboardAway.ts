import { Keyboard } from 'react-native';

/** Real keys cover nothing, and their Enter is lost once the field has lost the focus. */
export function putKeyboardAway() {
  if (matchMedia('(pointer: coarse)').matches) Keyboard.dismiss();
}
