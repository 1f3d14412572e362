import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';
import type { SelectedLocation } from './SelectedLocation';

type ListingId = string | number;

type AddressDrafts = {
  places: Record<ListingId, SelectedLocation | undefined>;
  /** Without a place there is nothing left to save. */
  setPlace(listingId: ListingId, place?: SelectedLocation): void;
};

/**
 * The addresses that hosts have chosen and not saved yet, by listing: the first step only chooses one, the next
 * saves it, and the app may be closed in between.
 */
export const useAddressDraftStore = createUserStore<AddressDrafts>((set, get) => ({
  places: {},
  setPlace: (listingId, place) => set({ places: { ...get().places, [listingId]: place } }),
}));

void persistVersioned(useAddressDraftStore, { key: 'address-drafts', fields: ['places'] });
