import { simulator } from '@/platform/simulator';
import type { Attribution, InstallConversion } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** The start of attribution fails with this message. */
    attributionFailure: string;
    /** Told to the app shortly after attribution has started. */
    installConversion: InstallConversion;
  }
}

export const attribution: Attribution = {
  async start({ onInstallConversion }) {
    simulator.record('attribution', 'start');
    const failure = simulator.get('attributionFailure');
    if (failure) throw new Error(failure);

    const conversion = simulator.get('installConversion');
    if (conversion) setTimeout(() => onInstallConversion(conversion));
    return true;
  },
  setAdvertisingIdDisabled: (disabled) =>
    simulator.record('attribution', 'setAdvertisingIdDisabled', disabled),
};
