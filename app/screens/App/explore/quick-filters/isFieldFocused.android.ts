/*
 * Asks React Native for the text input in focus; null means none.
 */
import { TextInput } from 'react-native';

export const isFieldFocused = () => TextInput.State.currentlyFocusedInput() != null;
