import { createUserStore } from '@/core/stores/createUserStore';
import type { ListingPromocode } from './promo-codes/promoCodeDocuments';

/** The server's names for the groups, by which it also counts them in a listing. */
export type FanGroup = 'abandoned_carts' | 'guest_leads' | 'one_time_guests' | 'repeat_guests';

type FansMessage = {
  /** In the order in which they were chosen. */
  guestTypes: readonly FanGroup[];
  promoCode?: ListingPromocode;
  /** What is written and not sent yet. */
  text?: string;
};

type FansState = {
  /** By the listing's id: several can be put together at a time, one on top of the other. */
  messages: Readonly<Record<string, FansMessage | undefined>>;
  change(listingId: string, part: Partial<FansMessage>): void;
  initGuestTypes(listingId: string, groups: readonly FanGroup[]): void;
  /** Adds a group, or takes it out again. */
  setGuestType(listingId: string, group: FanGroup): void;
};

const EMPTY: FansMessage = { guestTypes: [] };

/** Selects the message to a listing's fans. */
export const messageTo =
  (listingId = '') =>
  ({ messages }: Pick<FansState, 'messages'>) =>
    messages[listingId] ?? EMPTY;

/** The messages to listings' fans that are being put together. Other screens prepare one before they open its steps. */
export const fansStoreStore = createUserStore<FansState>((set, get) => ({
  messages: {},
  change: (listingId, part) =>
    set({ messages: { ...get().messages, [listingId]: { ...messageTo(listingId)(get()), ...part } } }),
  initGuestTypes: (listingId, guestTypes) => get().change(listingId, { guestTypes }),
  setGuestType(listingId, group) {
    const { guestTypes } = messageTo(listingId)(get());
    const isChosen = guestTypes.includes(group);
    get().change(listingId, {
      guestTypes: isChosen ? guestTypes.filter((each) => each !== group) : [...guestTypes, group],
    });
  },
}));

export const useFansStore = fansStoreStore;
