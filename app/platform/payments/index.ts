import { simulator } from '@/platform/simulator';
import type { Payments } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** The start of the payment kit fails with this message. */
    paymentsStartFailure: string;
  }
}

export const payments: Payments = {
  async initialize(settings) {
    simulator.record('payments', 'initialize', settings);
    const failure = simulator.get('paymentsStartFailure');
    if (failure) throw new Error(failure);
  },
};
