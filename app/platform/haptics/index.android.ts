/*
 * Gives a light tap, by the system's touch feedback or directly by the vibrator, as the options
 * say.
 */
import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from 'expo-haptics';
import type { HapticOptions, Haptics } from './types';

// The system's own feedback heeds its setting; the vibrator does not.
async function tap({ enableVibrateFallback, ignoreAndroidSystemSettings }: HapticOptions) {
  const vibrate = () => impactAsync(ImpactFeedbackStyle.Light);
  if (ignoreAndroidSystemSettings) return vibrate();
  return performAndroidHapticsAsync(AndroidHaptics.Virtual_Key).catch(() => {
    if (enableVibrateFallback) return vibrate();
  });
}

export const haptics: Haptics = {
  // Nobody waits for the tap, so a failure must be caught here or it would be an unhandled
  // rejection.
  trigger: (_effect, options) => void tap(options).catch(() => {}),
};
