import type { PrivateListingFragment } from '@/core/graphql/generated';
import type { ListingRecord } from './ListingRecord';

type Shared = Exclude<Extract<keyof ListingRecord, keyof PrivateListingFragment>, '__typename'>;

/** What the steps of a booking know of a listing, be it from its page or from an earlier booking. */
export type BookedListing = Pick<
  ListingRecord,
  Shared | 'isInstantBook' | 'pool_type' | 'is_quality' | 'should_show_guest_banner' | 'space_types'
> &
  // An earlier booking doesn't say.
  Partial<Pick<ListingRecord, 'custom_listing_type' | 'stealth_mode'>>;

/** The listing of a booking, for a new one. What only a listing's page shows is off. */
export const toBookedListing = (listing: PrivateListingFragment): BookedListing => ({
  ...listing,
  isInstantBook: listing.default_instant_booking,
  is_quality: false,
  should_show_guest_banner: false,
  space_types: [],
});
