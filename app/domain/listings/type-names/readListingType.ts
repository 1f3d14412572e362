import { ListingType } from '@/core/enums/listing';

/** Nothing where the server has told no kind, which the cache reads as one with the id 0. What is saved goes by this. */
export const findListingType = (listingType?: { id?: string | number; name: ListingType } | null) =>
  `${listingType?.id}` === '0' ? undefined : listingType?.name;

type Listing = { listingType?: { name: ListingType } | null };

/** The kind that a listing's texts go by. One without a kind is a "space", unlike one that has yet to load. */
export const readListingType = (listing?: Listing | null) =>
  listing ? (listing.listingType?.name ?? ListingType.other) : undefined;
