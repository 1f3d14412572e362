import { AppState } from 'react-native';

/** Runs this now, or as soon as the app has come to the front. */
export function whenInFront(run: () => void) {
  if (AppState.currentState !== 'background') return run();
  const listening = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    listening.remove();
    run();
  });
}
