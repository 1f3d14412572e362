import type { Partnership } from './Partnership';

const NO_LISTING_TYPE_ID = -9;
const GENERIC_LISTING_TYPE_NAME = 'partnership';

type Listing = {
  partnership?: Partial<Pick<Partnership, 'listingTypeId' | 'listingTypeName'>> | null;
  listingTypeId?: number | null;
  listingTypeName?: string | null;
};

/** Whether a listing of this type belongs to the programme. Keeps no state. */
export function useIsPartnershipListing({ partnership, listingTypeId, listingTypeName }: Listing) {
  return (
    listingTypeId === (partnership?.listingTypeId ?? NO_LISTING_TYPE_ID) ||
    listingTypeName === (partnership?.listingTypeName ?? GENERIC_LISTING_TYPE_NAME)
  );
}
