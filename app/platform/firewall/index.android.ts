import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { Firewall } from './types';

// The vendor hands its kit to customers only, so a build may come without the native module.
const provider: { refreshToken(): Promise<unknown> } | undefined = NativeModules.WafTokenModule;

export const firewall: Firewall = {
  onTokenReady(listener) {
    if (provider) DeviceEventEmitter.addListener('onTokenReady', listener);
    else console.info('The firewall token provider is off: this build has no WafTokenModule.');
  },
  async refreshToken() {
    if (!provider) throw new Error('This build has no WafTokenModule');
    await provider.refreshToken();
  },
};
