import { simulator } from '@/platform/simulator';
import type { Device } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    country: string;
    appVersion: string;
  }
}

export const device: Device = {
  appVersion: () => simulator.get('appVersion') ?? '2.132.5',
  buildNumber: () => '1',
  // Not the browser's own country: the demo accounts live in Los Angeles.
  country: () => simulator.get('country') ?? 'US',
  uniqueId: async () => 'simulator',
  sandboxOrigin: () => globalThis.location?.origin ?? 'http://localhost:4700',
};
