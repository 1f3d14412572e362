import { simulator } from '@/platform/simulator';
import type { RunningUpdate, Updates } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    runningUpdate: RunningUpdate;
  }
}

export const updates: Updates = {
  runningUpdate: async () => simulator.get('runningUpdate') ?? null,
};
