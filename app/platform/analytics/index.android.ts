/*
 * Creates the Segment client when there is a write key, and otherwise logs that analytics are off.
 */
import Constants from 'expo-constants';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { Analytics } from './types';

export const analytics: Analytics = {
  createClient(settings) {
    if (!settings.writeKey) {
      logSwitchedOff('Product analytics', 'Segment write key');
      return undefined;
    }
    // Required only here, so a build without a key never loads the kits through this path.
    const {
      createSegmentClient,
    }: typeof import('./createSegmentClient.android') = require('./createSegmentClient.android');
    return createSegmentClient(settings);
  },
  getUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? undefined,
};
