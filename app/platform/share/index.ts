import { simulator } from '@/platform/simulator';
import type { ShareAnswer, ShareSheet } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** How the share sheet ends. Unset, a browser asks and a test shares. */
    shareAnswer: ShareAnswer;
  }
}

async function ask(message: string): Promise<ShareAnswer> {
  if (typeof document === 'undefined') return 'shared';
  const { showSharePanel } = await import('./showSharePanel');
  return showSharePanel(message);
}

export const shareSheet: ShareSheet = {
  async open({ message = '' }) {
    simulator.record('share', 'open', message);
    const answer = simulator.get('shareAnswer') ?? (await ask(message));
    if (answer === 'failed') throw new Error('Nothing could be shared. Please try again.');
    const success = answer === 'shared';
    return { success, message: success ? '' : 'The share sheet was closed' };
  },
};
