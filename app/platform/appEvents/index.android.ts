/*
 * Logs app events to Firebase Analytics, and turns any failure into a console warning.
 */
import { getAnalytics, logEvent } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { AppEvents } from './types';

export const appEvents: AppEvents = {
  async log(name, params) {
    try {
      if (getApps().length === 0) return logSwitchedOff('Firebase Analytics', 'google-services.json');
      // Without `await` a rejection would slip past the `catch`, unhandled by the callers.
      await logEvent(getAnalytics(), name, params);
    } catch (error) {
      console.warn(`Firebase Analytics refused the event "${name}".`, error);
    }
  },
};
