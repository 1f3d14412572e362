/*
 * On Android the keyboard goes away unconditionally, without a pointer check.
 */
import { Keyboard } from 'react-native';

export const putKeyboardAway = () => Keyboard.dismiss();
