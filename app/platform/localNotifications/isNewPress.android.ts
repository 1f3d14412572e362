import { getItem, setItem } from 'expo-secure-store';

// Apart from the app's storage, which is emptied when a session expires.
const KEY = 'pressed-notifications';
const PRESSES_KEPT = 20;

let pressed: string[] | undefined;

/**
 * True once for each notification. The kit repeats the press that started the process whenever the scripts
 * restart in it, as they do for an update, so memory alone would not do.
 */
export function isNewPress(identifier: string) {
  pressed ??= readPressed();
  if (pressed.includes(identifier)) return false;
  pressed = [...pressed, identifier].slice(-PRESSES_KEPT);
  try {
    setItem(KEY, pressed.join());
  } catch {
    // Better a press too many after a restart than none now.
  }
  return true;
}

function readPressed() {
  try {
    return getItem(KEY)?.split(',') ?? [];
  } catch {
    return [];
  }
}
