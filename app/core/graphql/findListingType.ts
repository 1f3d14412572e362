import type { ListingType } from '@/core/enums/listing';

/** Nothing where the server has told no kind, which the cache reads as one with the id 0. What is saved goes by this. */
export const findListingType = (listingType?: { id?: string | number; name: ListingType } | null) =>
  `${listingType?.id}` === '0' ? undefined : listingType?.name;
