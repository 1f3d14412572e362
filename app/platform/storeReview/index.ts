/*
 * Answers a review request from the simulator's setting, and records the call first so that a
 * failing one is kept too. Unset counts as 'succeed', 'decline' gives false and 'fail' rejects.
 */
import { simulator } from '@/platform/simulator';
import type { StoreReview } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** How the store's review flow ends. */
    storeReview: 'succeed' | 'decline' | 'fail';
  }
}

export const storeReview: StoreReview = {
  async request(app) {
    simulator.record('storeReview', 'request', app);
    const outcome = simulator.get('storeReview') ?? 'succeed';
    if (outcome === 'fail') throw new Error('The review flow could not be opened');
    return outcome === 'succeed';
  },
};
