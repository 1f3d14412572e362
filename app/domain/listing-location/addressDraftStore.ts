import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';
import type { SelectedLocation } from './SelectedLocation';

type ListingId = string | number;
type Addresses = Readonly<Record<ListingId, string | undefined>>;

type AddressDrafts = {
  places: Record<ListingId, SelectedLocation | undefined>;
  /** What the listing had when each place was chosen. Unknown for those of older builds. */
  storedAddresses: Addresses;
  /** What it has, as the open steps have heard. */
  latestAddresses: Addresses;
  /** Without a place there is nothing left to save. */
  setPlace(listingId: ListingId, place?: SelectedLocation): void;
  /** Takes note of a listing's address. If another one was stored since the place was chosen, that is dropped. */
  hearAddress(listingId: ListingId, address: string): void;
  /** The step that has heard it closes. */
  forgetAddress(listingId: ListingId): void;
  /** The place is saved. How the server writes its address is not known yet. */
  settle(listingId: ListingId): void;
};

/**
 * The addresses that hosts have chosen and not saved yet, by listing: the first step only chooses one, the next
 * saves it, and the app may be closed in between.
 */
export const useAddressDraftStore = createUserStore<AddressDrafts>((set, get) => ({
  places: {},
  storedAddresses: {},
  latestAddresses: {},
  setPlace(listingId, place) {
    const { places, storedAddresses, latestAddresses } = get();
    set({
      places: { ...places, [listingId]: place },
      storedAddresses: { ...storedAddresses, [listingId]: place && latestAddresses[listingId] },
    });
  },
  hearAddress(listingId, address) {
    const { storedAddresses, latestAddresses, setPlace } = get();
    const former = storedAddresses[listingId];
    set({ latestAddresses: { ...latestAddresses, [listingId]: address } });
    if (former !== undefined && former !== address) setPlace(listingId);
  },
  forgetAddress: (listingId) =>
    set({ latestAddresses: { ...get().latestAddresses, [listingId]: undefined } }),
  settle(listingId) {
    get().forgetAddress(listingId);
    get().setPlace(listingId);
  },
}));

void persistVersioned(useAddressDraftStore, { key: 'address-drafts', fields: ['places', 'storedAddresses'] });
