/*
 * Simulates the tracking permission with two settings: one holds its present state, the other what
 * the person does when asked. A request turns an undetermined state into granted or denied and
 * stores that, so later reads agree with it.
 */
import { simulator } from '@/platform/simulator';
import type { TrackingConsent } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    trackingConsent: 'granted' | 'denied' | 'undetermined';
    /** What the person does when asked. */
    trackingPrompt: 'allow' | 'refuse' | 'fail';
  }
}

// Android has no prompt and always grants it.
const status = () => simulator.get('trackingConsent') ?? 'granted';

export const trackingConsent: TrackingConsent = {
  read: async () => ({ granted: status() === 'granted', canAsk: status() === 'undetermined' }),
  async request() {
    simulator.record('trackingConsent', 'request');
    const answer = simulator.get('trackingPrompt') ?? 'allow';
    // Thrown before the state changes, so an undetermined permission can be asked for again.
    if (answer === 'fail') throw new Error('The tracking prompt could not be shown');
    // A decided state stays as it is: with 'denied' stored and 'allow' as the prompt's answer, the
    // request still gives false.
    if (status() === 'undetermined')
      simulator.set({ trackingConsent: answer === 'allow' ? 'granted' : 'denied' });
    return { granted: status() === 'granted' };
  },
};
