import type { OnboardingScreenEntry } from '@/core/onboarding/onboardingStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';

export type ManageListingCardProps = {
  listing: HostListing;
  /** In place of the listing's own. */
  title?: string;
  /** In place of how far an unfinished listing has got. */
  subtitle?: string;
  /** Gives the listing's steps, where the card has loaded them. */
  onPress(listing: HostListing, steps?: OnboardingScreenEntry[]): void;
};
