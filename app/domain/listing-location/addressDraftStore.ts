import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';
import type { SelectedLocation } from './SelectedLocation';

type ListingId = string | number;
type Addresses = Readonly<Record<ListingId, string | undefined>>;

type AddressDrafts = {
  places: Record<ListingId, SelectedLocation | undefined>;
  /** What the listing had when each place was chosen. Unknown for those of older builds. */
  storedAddresses: Addresses;
  /** What it has, as the open steps that edit it have heard. */
  latestAddresses: Addresses;
  /** How many of these are open. */
  openSteps: Readonly<Record<ListingId, number>>;
  /** Without a place there is nothing left to save. */
  setPlace(listingId: ListingId, place?: SelectedLocation): void;
  /** Takes note of a listing's address. If another one was stored since the place was chosen, that is dropped. */
  hearAddress(listingId: ListingId, address: string): void;
  /** For a step that edits the address. Gives the function that closes it: the last one forgets what they have heard. */
  openStep(listingId: ListingId): () => void;
  /** The place is saved. How the server writes its address is heard next. */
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
  openSteps: {},
  setPlace(listingId, place) {
    const { places, storedAddresses, latestAddresses } = get();
    set({
      places: { ...places, [listingId]: place },
      storedAddresses: { ...storedAddresses, [listingId]: place && latestAddresses[listingId] },
    });
  },
  hearAddress(listingId, address) {
    const { places, storedAddresses, latestAddresses, openSteps } = get();
    const former = storedAddresses[listingId];
    const place = former === undefined || former === address ? places[listingId] : undefined;
    set({
      places: { ...places, [listingId]: place },
      storedAddresses: { ...storedAddresses, [listingId]: place && address },
      latestAddresses: { ...latestAddresses, [listingId]: openSteps[listingId] ? address : undefined },
    });
  },
  openStep(listingId) {
    const count = (change: number) => {
      const { openSteps, latestAddresses } = get();
      const left = Math.max(0, (openSteps[listingId] ?? 0) + change);
      set({
        openSteps: { ...openSteps, [listingId]: left },
        latestAddresses: left ? latestAddresses : { ...latestAddresses, [listingId]: undefined },
      });
    };
    count(1);
    return () => count(-1);
  },
  settle(listingId) {
    set({ latestAddresses: { ...get().latestAddresses, [listingId]: undefined } });
    get().setPlace(listingId);
  },
}));

void persistVersioned(useAddressDraftStore, { key: 'address-drafts', fields: ['places', 'storedAddresses'] });
