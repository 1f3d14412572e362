import { AppState } from 'react-native';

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

const nextReturnToFront = () =>
  new Promise<void>((resolve) => {
    const listening = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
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
