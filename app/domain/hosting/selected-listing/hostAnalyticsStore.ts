import { createUserStore } from '@/core/stores/createUserStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';

export type FeaturedPromo = NonNullable<HostListing['featured_promo_code']>;

type HostAnalyticsState = {
  selectedListing: HostListing | null;
  selectedListingId: string | null;
  selectedListingCoverPhoto: string | null;
  /** A code that has just gone live, until the sheet that announces it is closed. */
  latestLivePromoCode: ListingPromocode | null;
  setSelectedListing(listing: HostListing): void;
  /** Another id first clears all that belonged to the former listing. */
  setSelectedListingId(id: string | null): void;
  setFeaturedPromo(code: FeaturedPromo | null): void;
  clearFeaturedPromo(): void;
  setSelectedListingCoverPhoto(url: string | null): void;
  setLatestLivePromoCode(code: ListingPromocode | null): void;
  reset(): void;
};

const defaults = {
  selectedListing: null,
  selectedListingId: null,
  selectedListingCoverPhoto: null,
  latestLivePromoCode: null,
};

/** The listing that the host's dashboard, marketing and passes screens work on. */
export const useHostAnalyticsStore = createUserStore<HostAnalyticsState>((set, get) => ({
  ...defaults,
  setSelectedListing: (listing) => set({ selectedListing: listing, selectedListingId: listing.id }),
  setSelectedListingId: (id) =>
    set({ ...(id !== get().selectedListingId && defaults), selectedListingId: id }),
  setFeaturedPromo(code) {
    const listing = get().selectedListing;
    if (listing) set({ selectedListing: { ...listing, featured_promo_code: code } });
  },
  clearFeaturedPromo: () => get().setFeaturedPromo(null),
  setSelectedListingCoverPhoto: (selectedListingCoverPhoto) => set({ selectedListingCoverPhoto }),
  setLatestLivePromoCode: (latestLivePromoCode) => set({ latestLivePromoCode }),
  reset: () => set(defaults),
}));

export const hostAnalyticsStore = useHostAnalyticsStore;
