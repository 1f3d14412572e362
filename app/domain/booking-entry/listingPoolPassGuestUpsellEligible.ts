import { type FeatureFlagName, FeatureFlags } from '@/core/flags/FeatureFlags';
import type { ListingDetail } from '@/domain/listing-detail/ListingDetailContext';

type Options = Pick<ListingDetail, 'availablePassesV2' | 'guestPass' | 'loadingPasses'> & {
  getFeatureFlag(name: FeatureFlagName): boolean;
};

/** Whether this guest is offered the listing's monthly passes. */
export function listingPoolPassGuestUpsellEligible({
  getFeatureFlag,
  availablePassesV2 = [],
  guestPass,
  loadingPasses,
}: Options) {
  if (!getFeatureFlag(FeatureFlags.POOL_PASSES_GUEST) || loadingPasses || guestPass) return false;
  return availablePassesV2.length > 0;
}
