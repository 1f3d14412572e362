import { create } from 'zustand';

type StripeState = {
  /** The publishable key that the payment kit runs on; empty until it has started. */
  stripeKey: string;
  setStripeKey(stripeKey: string): void;
};

export const useStripeStore = create<StripeState>()((set) => ({
  stripeKey: '',
  setStripeKey: (stripeKey) => set({ stripeKey }),
}));

export const stripeStore = useStripeStore;
