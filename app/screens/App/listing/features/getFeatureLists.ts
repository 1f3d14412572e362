import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';

type ListingFeature = { value: string; icon: string };

export type FeatureLists = {
  spaceFeatures?: ListingFeature[] | null;
  features?: ListingFeature[] | null;
  /** The space and what it offers are one list, and the button says so. */
  combined?: boolean;
};

/** The lists of a kind of space, as the server sent them. */
export function getFeatureLists(details?: AdditionalDetails | null): FeatureLists {
  switch (details?.__typename) {
    case 'PoolListing':
      return { spaceFeatures: details.poolSpaceFeatures, features: details.poolFeatures };
    case 'HomeListing':
      return { spaceFeatures: details.homeSpaceFeatures, features: details.homeFeatures };
    case 'PickleballCourtListing':
      return { spaceFeatures: details.pickleballCourtSpaceFeatures };
    case 'TennisCourtListing':
      return { spaceFeatures: details.tennisCourtSpaceFeatures };
    case 'BasketballCourtListing':
      return { spaceFeatures: details.basketballCourtSpaceFeatures, combined: true };
    default:
      return {};
  }
}
