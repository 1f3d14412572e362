/*
 * Reads and requests the tracking permission through Expo, and boils its state down to whether it
 * is granted and whether asking can still help.
 */
import {
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { TrackingConsent } from './types';

export const trackingConsent: TrackingConsent = {
  async read() {
    const { granted, canAskAgain } = await getTrackingPermissionsAsync();
    return { granted, canAsk: !granted && canAskAgain && isAvailable() };
  },
  request: () => requestTrackingPermissionsAsync(),
};
