import type { PrivateListingFragment } from '@/core/graphql/generated';
import type { ListingRecord } from './ListingRecord';

/** The listing of a booking, for a new one. Of a listing's page, the booking's steps read no more than this. */
export const toBookedListing = (listing: PrivateListingFragment) =>
  ({
    ...listing,
    isInstantBook: listing.default_instant_booking,
    price_tiers: listing.currentPoolPrice?.price_tiers ?? [],
    is_quality: false,
    should_show_guest_banner: false,
    space_types: [],
  }) as unknown as ListingRecord;
