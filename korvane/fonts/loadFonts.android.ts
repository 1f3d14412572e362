import { loadAsync } from 'expo-font';
import { FONT_FILES } from './fontFiles';

/** Android never redraws a text whose face arrives late, so all of them load first. */
export function loadFonts(): Promise<void> {
  return loadAsync(FONT_FILES);
}
