/*
 * Records each app event in the simulator instead of sending it.
 */
import { simulator } from '@/platform/simulator';
import type { AppEvents } from './types';

export const appEvents: AppEvents = {
  log: (name, params) => simulator.record('appEvents', 'log', { name, params }),
};
