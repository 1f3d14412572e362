import Constants from 'expo-constants';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { Facebook } from './types';

/** The kit takes its keys from the manifest, and merely loading it without them throws. */
function loadKit(): typeof import('react-native-fbsdk-next') | undefined {
  if (Constants.expoConfig?.extra?.hasFacebookKeys) return require('react-native-fbsdk-next');
  logSwitchedOff('Facebook', 'Facebook app id and client token');
  return undefined;
}

export const facebook: Facebook = {
  setGraphApiVersion: (version) => loadKit()?.Settings.setGraphAPIVersion(version),
  // The kit's call of this name does nothing on Android, where the advertising id is the switch.
  setAdvertiserTrackingEnabled: (enabled) => loadKit()?.Settings.setAdvertiserIDCollectionEnabled(enabled),
};
