/*
 * Copies text through Expo's clipboard and drops the result it returns.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  copy: async (text) => void (await setStringAsync(text)),
};
