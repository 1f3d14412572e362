import { AppState } from 'react-native';
import { delay } from '@/core/delay';
import { links } from '@/platform/links';
import { localNotifications } from '@/platform/localNotifications';

/** After that long, nobody is in the middle of writing. */
const LONG_ABSENCE_MS = 10 * 60_000;
/** A press on a notification can be heard shortly before the return that it brings, or shortly after. */
const PRESS_TIME_MS = 1000;

let holds = 0;
const onFree: (() => void)[] = [];

/** Keeps the app from restarting into an update. Returns the way to let go. */
export function holdRestart() {
  holds++;
  return () => {
    holds--;
    if (holds > 0) return;
    for (const resume of onFree.splice(0)) resume();
  };
}

const nextReturnToFront = (shortestAbsence = 0) =>
  new Promise<void>((resolve) => {
    let leftAt = Date.now();
    const listening = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active' || Date.now() - leftAt < shortestAbsence) return;
      listening.remove();
      resolve();
    });
  });

/** Once held back, a restart waits for the person to leave and come back: they are to see how it ended. */
export async function restartAllowed() {
  while (holds > 0) {
    await new Promise<void>((resume) => onFree.push(resume));
    await nextReturnToFront();
  }
}

/**
 * When a restart that nobody asked for costs nothing: the person has been away for long, and no link or notification
 * has brought them back. What those opened would be gone.
 */
export async function returnAfterLongAbsence() {
  let pressedAt = 0;
  const stopListening = localNotifications.onForegroundEvent(({ type }) => {
    if (type === 'press') pressedAt = Date.now();
  });
  let isFree = false;
  while (!isFree) {
    await nextReturnToFront(LONG_ABSENCE_MS);
    await delay(PRESS_TIME_MS);
    const isBroughtBack = Date.now() - pressedAt < 3 * PRESS_TIME_MS || (await links.getInitialLink());
    isFree = holds === 0 && !isBroughtBack;
  }
  stopListening();
}
