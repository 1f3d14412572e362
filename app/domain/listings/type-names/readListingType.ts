import { ListingType } from '@/core/enums/listing';

type Listing = { listingType?: { name: ListingType } | null };

/** The kind that a listing's texts go by. One without a kind is a "space", unlike one that has yet to load. */
export const readListingType = (listing?: Listing | null) =>
  listing ? (listing.listingType?.name ?? ListingType.other) : undefined;
