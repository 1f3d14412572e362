import { createDeviceStore } from '@/core/stores/createDeviceStore';

type StripeState = {
  /** The publishable key that the payment kit runs on; empty until it has started. */
  stripeKey: string;
  setStripeKey(stripeKey: string): void;
};

export const useStripeStore = createDeviceStore<StripeState>((set) => ({
  stripeKey: '',
  setStripeKey: (stripeKey) => set({ stripeKey }),
}));

export const stripeStore = useStripeStore;
