import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { readListingType } from '@/domain/listings/type-names/readListingType';

/**
 * What kind of space a listing is, if the host has selected it. So an editor's words are right before it has loaded.
 */
export const useKnownListingType = (listingId: string | undefined) =>
  useListingStore(({ selectedListing }) =>
    selectedListing?.id === listingId ? readListingType(selectedListing) : undefined,
  );
