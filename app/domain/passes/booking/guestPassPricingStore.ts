/*
 * Holds a single pricing answer with the id of its pass, so storing one for another pass replaces
 * it.
 */
import { createUserStore } from '@/core/stores/createUserStore';
import type { GuestPassPricing } from './guestPassPricingQuery';

type PassId = string | number;

type GuestPassPricingState = {
  passID?: PassId;
  storedPassPricing?: GuestPassPricing;
  setGuestPassPricing(passID: PassId, pricing: GuestPassPricing): void;
  getGuestPassPricing(passID: PassId | undefined): GuestPassPricing | undefined;
  reset(): void;
};

/**
 * Names both fields as undefined, because set leaves alone what it is not given.
 */
const none = { passID: undefined, storedPassPricing: undefined };

/** The last answer, which stands in while the next one loads. */
export const useGuestPassPricingStore = createUserStore<GuestPassPricingState>((set, get) => ({
  ...none,
  setGuestPassPricing: (passID, storedPassPricing) => set({ passID, storedPassPricing }),
  // Compares strictly: an answer stored under the number 31 is not found under the string '31'.
  getGuestPassPricing: (passID) => (passID === get().passID ? get().storedPassPricing : undefined),
  reset: () => set(none),
}));

export const guestPassPricingStore = useGuestPassPricingStore;
