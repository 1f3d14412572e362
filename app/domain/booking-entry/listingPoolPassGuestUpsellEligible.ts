import type { ListingDetail } from '@/domain/listing-detail/ListingDetailContext';

type Options = Pick<ListingDetail, 'availablePassesV2' | 'guestPass' | 'loadingPasses'> & {
  /** The flag `POOL_PASSES_GUEST`. */
  isPassSaleOn: boolean;
};

/** Whether this guest is offered the listing's monthly passes. */
export function listingPoolPassGuestUpsellEligible({
  isPassSaleOn,
  availablePassesV2 = [],
  guestPass,
  loadingPasses,
}: Options) {
  if (!isPassSaleOn || loadingPasses || guestPass) return false;
  return availablePassesV2.length > 0;
}
