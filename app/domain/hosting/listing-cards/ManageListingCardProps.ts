import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';

export type ManageListingCardProps = {
  listing: HostListing;
  /** In place of the listing's own. */
  title?: string;
  /** In place of how far an unfinished listing has got. */
  subtitle?: string;
  onPress(listing: HostListing): void;
};
