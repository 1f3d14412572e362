import type { PrivateListingFragment } from '@/core/graphql/generated';
import type { ListingRecord } from './ListingRecord';

type Shared = Exclude<Extract<keyof ListingRecord, keyof PrivateListingFragment>, '__typename'>;

/** What the steps of a booking know of a listing, be it from its page or from an earlier booking. */
export type BookedListing = Pick<ListingRecord, Shared | 'isInstantBook' | 'pool_type'>;

/** The listing of a booking, for a new one. */
export const toBookedListing = (listing: PrivateListingFragment): BookedListing => ({
  ...listing,
  isInstantBook: listing.default_instant_booking,
});
