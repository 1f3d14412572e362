/*
 * Reports to analytics that a guest has pressed to enter a booking. `trackBookingEntry` waits for
 * the stored checkout id, looks up the promo that applies to the listing, and joins both with the
 * listing's details and what the caller knows of the search and the passes.
 */
import { ContentType, type Type } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { countryCodeToCountryName } from '@/core/localization/countryCodeToCountryName';
import { getCheckoutId } from '@/core/session/storedValues';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { applicableFeaturedPromo } from '@/domain/listing-detail/featuredPromo';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';

type Entry = {
  checkoutType: Type;
  distance: number;
  searchId: string;
  hasActivePass: boolean;
  hasAvailablePasses: boolean;
};

/**
 * The event goes out after the id has arrived, so a caller that doesn't await this can navigate in
 * the meantime. If reading the id fails, the promise rejects and nothing is sent.
 */
export async function trackBookingEntry(listing: BookedListing, entry: Entry) {
  const checkoutId = await getCheckoutId();
  const promo = applicableFeaturedPromo(listing);
  // Without a client the call is skipped. Without a promo its three fields stay undefined.
  // `content_ids` is the listing's id as a number: '1' becomes 1.
  SegmentService.client?.userPressedToEnterBookingFlow({
    checkoutId,
    checkoutType: entry.checkoutType,
    distanceFromPool: entry.distance,
    enteredFrom: 'PoolDetailsLong',
    listingId: listing.id,
    textDisplayed: 'Continue',
    searchId: entry.searchId,
    products: [
      {
        maxGuestCounts: listing.max_guests,
        numberOfRatings: listing.reviewsCount,
        avgRating: listing.rating,
        productId: listing.id,
        category: listing.listingType.name,
        name: listing.title,
        quantity: 1,
      },
    ],
    listingCity: listing.city,
    listingState: listing.state,
    listingCoverPhotoUrl: listing.images?.[0]?.url ?? '',
    listingTitle: listing.title,
    globalListingType: mapListingTypeToTrackingProperty(listing.listingType.name),
    city: listing.city,
    country: countryCodeToCountryName(listing.country_code),
    region: listing.state,
    content_ids: Number(listing.id),
    content_type: ContentType.Destination,
    promoCodeId: promo && String(promo.id),
    promoCodeAmountOff: promo?.percent_off,
    promoCodeName: promo?.promo_code,
    hasActivePass: entry.hasActivePass,
    hasAvailablePasses: entry.hasAvailablePasses,
    hasPassUpsellDisplayed: false,
  });
}
