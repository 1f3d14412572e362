import { initStripe } from '@stripe/stripe-react-native';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import type { Payments } from './types';

export const payments: Payments = {
  async initialize(settings) {
    if (!settings.publishableKey) return logSwitchedOff('Card payment', 'Stripe key for this region');
    await initStripe(settings);
  },
};
