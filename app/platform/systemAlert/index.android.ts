import { Alert, AppState } from 'react-native';
import type { SystemAlert } from './types';

/** An alert raised while the app is paused, be it only by a permission prompt, would be lost without a word. */
function whenInFront(show: () => void) {
  if (AppState.currentState !== 'background') return show();
  const listening = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    listening.remove();
    show();
  });
}

export const systemAlert: SystemAlert = {
  show: (title, message, buttons, options) =>
    whenInFront(() => Alert.alert(title, message, buttons, options)),
  useAlertToDraw: () => undefined,
};
