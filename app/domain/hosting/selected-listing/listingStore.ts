import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { createUserStore } from '@/core/stores/createUserStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';

type ListingState = {
  /** May still be the former listing after `setSelectedListingId`: where the two differ, trust the id. */
  selectedListing: HostListing | null;
  selectedListingId: string | null;
  setSelectedListing(listing: HostListing): void;
  /** Also drops the unsaved settings of the screen in front, even for the id that is selected already. */
  setSelectedListingId(id: string | null): void;
  reset(): void;
};

const defaults = { selectedListing: null, selectedListingId: null };

/** The listing that the host's manage, availability and calendar screens work on. */
export const useListingStore = createUserStore<ListingState>((set) => ({
  ...defaults,
  setSelectedListing: (listing) => set({ selectedListing: listing, selectedListingId: listing.id }),
  setSelectedListingId(selectedListingId) {
    hostSettingsStore.getState().clearSettings();
    set({ selectedListingId });
  },
  reset: () => set(defaults),
}));

export const listingStore = useListingStore;
