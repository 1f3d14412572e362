import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { Reservation } from '@/domain/reservations/reservationDetails';

/** The listing of a past stay, for a new booking. Of a listing's page, the booking's steps read no more than this. */
export const toBookedListing = (listing: Reservation['poolPrivate']) =>
  ({
    ...listing,
    isInstantBook: listing.default_instant_booking,
    price_tiers: listing.currentPoolPrice?.price_tiers ?? [],
    is_quality: false,
    should_show_guest_banner: false,
    space_types: [],
  }) as unknown as ListingRecord;
