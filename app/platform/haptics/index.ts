/*
 * Records each haptic effect and its options instead of playing it.
 */
import { simulator } from '@/platform/simulator';
import type { Haptics } from './types';

export const haptics: Haptics = {
  trigger: (effect, options) => simulator.record('haptics', effect, options),
};
