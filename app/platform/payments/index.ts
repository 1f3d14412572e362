import { simulator } from '@/platform/simulator';
import { DrawnGooglePayButton } from './DrawnGooglePayButton';
import { simulatePayment } from './simulatePayment';
import type { Payments } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** The start of the payment kit fails with this message. */
    paymentsStartFailure: string;
    /** False for a phone without Google Pay. */
    googlePaySupported: boolean;
  }
}

export const payments: Payments = {
  async initialize(settings) {
    simulator.record('payments', 'initialize', settings);
    const failure = simulator.get('paymentsStartFailure');
    if (failure) throw new Error(failure);
  },
  isGooglePaySupported: async () => simulator.get('googlePaySupported') ?? true,
  confirmWithGooglePay: ({ clientSecret, ...details }) =>
    simulatePayment({ wallet: 'Google Pay', clientSecret, details }),
  confirmWithKlarna: ({ clientSecret, ...details }) =>
    simulatePayment({ wallet: 'Klarna', clientSecret, details }),
  confirmWithSavedCard: (clientSecret) => simulatePayment({ wallet: 'Your bank', clientSecret, details: {} }),
  async handleReturnLink() {
    // Not the address, which can hold the payment's secret.
    simulator.record('payments', 'handleReturnLink');
  },
  GooglePayButton: DrawnGooglePayButton,
};
