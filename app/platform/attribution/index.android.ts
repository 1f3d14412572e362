/*
 * Starts AppsFlyer when there is a dev key, and passes successful install conversions on to the
 * app.
 */
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { Attribution } from './types';

type Kit = typeof import('react-native-appsflyer').default;

/**
 * Kept between calls, so a second `start` adds no second listener. Until the first one loads the
 * kit, `setAdvertisingIdDisabled` does nothing.
 */
let kit: Kit | undefined;

export const attribution: Attribution = {
  async start({ devKey, appId, onInstallConversion }) {
    if (!devKey) {
      logSwitchedOff('Install attribution', 'AppsFlyer dev key');
      return false;
    }
    if (!kit) {
      kit = require('react-native-appsflyer').default as Kit;
      // The kit tells only the listeners that were there before it started.
      kit.onInstallConversionData(({ status, data }) => {
        if (status === 'success') onInstallConversion(data);
      });
    }
    await kit.initSdk({
      devKey,
      appId,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    });
    return true;
  },
  setAdvertisingIdDisabled: (disabled) => kit?.disableAdvertisingIdentifier(disabled),
};
