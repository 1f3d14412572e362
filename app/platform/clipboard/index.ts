/*
 * Records the copied text in the simulator, then writes it to the browser's clipboard.
 */
import { simulator } from '@/platform/simulator';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  async copy(text) {
    simulator.record('clipboard', 'copy', text);
    // Component tests have no clipboard.
    await globalThis.navigator?.clipboard?.writeText(text);
  },
};
