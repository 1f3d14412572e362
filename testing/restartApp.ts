import { storage } from '@/platform/storage';

const device = { storage };

/** A new run of the app, which only the device's storage outlives. `load` requires that run's modules. */
export function restartApp<Loaded>(load: () => Loaded): Loaded {
  jest.resetModules();
  jest.doMock('@/platform/storage', () => device);
  return load();
}
