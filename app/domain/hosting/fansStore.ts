import { createUserStore } from '@/core/stores/createUserStore';
import type { ListingPromocode } from './promo-codes/promoCodeDocuments';

/** The server's names for the groups, by which it also counts them in a listing. */
export type FanGroup = 'abandoned_carts' | 'guest_leads' | 'one_time_guests' | 'repeat_guests';

type FansState = {
  /** Whose fans they are. A message goes to no other listing's, whichever the host has selected meanwhile. */
  listingId: string | undefined;
  /** In the order in which they were chosen. */
  guestTypes: FanGroup[];
  promoCode: ListingPromocode | undefined;
  /** What is written and not sent yet, by listing. It also waits while another listing is selected. */
  messages: Readonly<Record<string, string | undefined>>;
  setListingId(listingId: string): void;
  initGuestTypes(groups: FanGroup[]): void;
  /** Adds a group, or takes it out again. */
  setGuestType(group: FanGroup): void;
  /** The code that is chosen already is let go instead. */
  setPromoCode(code: ListingPromocode | undefined): void;
  setMessage(listingId: string, message: string | undefined): void;
  /** Lets the choice go, and keeps the messages. */
  reset(): void;
};

const defaults = { listingId: undefined, guestTypes: [], promoCode: undefined };

/** A message to a listing's fans that is being put together. Other screens prepare it before they open its steps. */
export const fansStoreStore = createUserStore<FansState>((set, get) => ({
  ...defaults,
  messages: {},
  setListingId: (listingId) => set({ listingId }),
  initGuestTypes: (guestTypes) => set({ guestTypes }),
  setGuestType(group) {
    const { guestTypes } = get();
    const isChosen = guestTypes.includes(group);
    set({ guestTypes: isChosen ? guestTypes.filter((each) => each !== group) : [...guestTypes, group] });
  },
  setPromoCode: (code) => set({ promoCode: get().promoCode?.id === code?.id ? undefined : code }),
  setMessage: (listingId, message) => set({ messages: { ...get().messages, [listingId]: message } }),
  reset: () => set(defaults),
}));

export const useFansStore = fansStoreStore;
