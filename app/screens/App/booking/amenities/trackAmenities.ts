/*
 * Sends one analytics event with the chosen amenities, after waiting for the stored checkout id.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import { describeAmenityForTrack } from '@/domain/amenities/describeAmenityForTrack';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

type Visit = { listing: BookedListing; searchId: string; fromScreen?: string };

export async function trackAmenities(
  chosen: readonly CheckoutAmenity[],
  { listing, searchId, fromScreen }: Visit,
) {
  // If this read rejects, no event is sent and the caller gets the rejection.
  const checkoutId = await getCheckoutId();
  // Without a client the whole call is skipped, and its arguments are not worked out either.
  SegmentService.client?.userSubmittedAmenity({
    currency: Localization(listing.country_code).getCurrency(),
    checkoutId,
    listingId: listing.id,
    isMultiDip: false,
    searchId,
    enteredFromReservationEdit: fromScreen === 'Summary',
    amenities: chosen.map(describeAmenityForTrack),
  });
}
