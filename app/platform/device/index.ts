import { simulator } from '@/platform/simulator';
import { createLocalStorage } from '@/platform/storage/createLocalStorage';
import { showAppSettings } from './showAppSettings';
import type { Device } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    country: string;
    brand: string;
    language: string;
    /** The zone's name, such as "Europe/Oslo", for a phone that has travelled. */
    timeZone: string;
    appVersion: string;
    /** As ISO-8601 text; by default the first time that this browser was asked. */
    firstInstallTime: string;
  }
  interface SimulatorEvents {
    timeZoneChange: undefined;
  }
}

async function firstVisit() {
  const memory = createLocalStorage('lagunex.device.');
  const time = (await memory.getItem('firstVisit')) ?? new Date().toISOString();
  await memory.setItem('firstVisit', time);
  return time;
}

export const device: Device = {
  appVersion: () => simulator.get('appVersion') ?? '2.132.5',
  buildNumber: () => '1',
  // Not the browser's own country: the demo accounts live in Los Angeles.
  country: () => simulator.get('country') ?? 'US',
  brand: () => simulator.get('brand') ?? '',
  language: () => simulator.get('language') ?? 'en-US',
  // A browser's engine follows the computer's zone by itself.
  timeZone: () => simulator.get('timeZone'),
  onTimeZoneChange: (listener) => simulator.on('timeZoneChange', listener),
  uniqueId: async () => 'simulator',
  firstInstallTime: async () => new Date(simulator.get('firstInstallTime') ?? (await firstVisit())),
  randomUuid: () => crypto.randomUUID(),
  async openAppSettings() {
    simulator.record('device', 'openAppSettings');
    if (typeof document !== 'undefined') showAppSettings();
  },
  sandboxOrigin: () => globalThis.location?.origin ?? 'http://localhost:4700',
};
