import { simulator } from '@/platform/simulator';
import type { Facebook } from './types';

export const facebook: Facebook = {
  setGraphApiVersion: (version) => simulator.record('facebook', 'setGraphApiVersion', version),
  setAdvertiserTrackingEnabled: (enabled) =>
    simulator.record('facebook', 'setAdvertiserTrackingEnabled', enabled),
};
