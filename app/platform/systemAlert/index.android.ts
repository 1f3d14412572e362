import { Alert } from 'react-native';
import { whenInFront } from '@/platform/whenInFront';
import type { SystemAlert } from './types';

export const systemAlert: SystemAlert = {
  // An alert raised while the app is paused, be it only by a permission prompt, would be lost without a word.
  show: (title, message, buttons, options) =>
    whenInFront(() => Alert.alert(title, message, buttons, options)),
  useAlertToDraw: () => undefined,
};
