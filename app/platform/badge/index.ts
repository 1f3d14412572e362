/*
 * Records the badge count in the simulator instead of showing it.
 */
import { simulator } from '@/platform/simulator';
import type { Badge } from './types';

export const badge: Badge = {
  setCount: async (count) => simulator.record('badge', 'setCount', count),
};
