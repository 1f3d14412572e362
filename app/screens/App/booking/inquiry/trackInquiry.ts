/*
 * Reports a message that a guest has sent to a host, as two analytics events. The first is about
 * the sender, the second about the listing, the visit and the price. They go out in this order,
 * with stored values awaited before each, so a caller that does not wait goes on before the second
 * is out. It needs the mutation's answer, so it can run only after the message has been accepted.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { BookingInquiryMutation } from '@/core/graphql/generated';
import { getCheckoutId, getRole } from '@/core/session/storedValues';
import { userStore } from '@/core/stores/userStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { listingUtils } from '@/domain/listings/listingUtils';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import type { InquiryPrice } from './useInquiryPrice';

type Inquiry = { listing: BookedListing; visit: BookingConfig; price: InquiryPrice; searchId: string };

/** A guest has written to a host. */
export async function trackInquiry(
  { message }: BookingInquiryMutation['bookingInquiry'],
  { listing, visit, price, searchId }: Inquiry,
) {
  // Read directly from the store, since no hook can be used outside a component.
  const { user } = userStore.getState();
  SegmentService.trackMessageSent({
    senderFirstName: user?.firstname,
    email: user?.email,
    isHost: (await getRole()) === 'Host',
  });

  // The plain day is stamped with midnight UTC and not converted: 2031-07-08 becomes
  // 2031-07-08T00:00:00.000Z, and no day becomes null. An unknown subtotal is reported as 0, while
  // an unknown unit price stays undefined.
  const { selectedDate } = visit;
  const { adults, children, infants, pets } = partyOf(visit);
  SegmentService.client?.userSubmittedContactHostRequest({
    checkoutId: await getCheckoutId(),
    searchId,
    listingId: listing.id,
    listingTitle: listing.title,
    listingCity: listing.city,
    listingState: listing.state,
    roomId: message.id,
    messageId: message.id,
    messageText: message.message,
    bookingStartTime: visit.startTime,
    bookingEndTime: visit.endTime,
    bookingNumAdults: adults,
    bookingNumChildren: children,
    bookingNumInfants: infants,
    bookingNumPets: pets,
    bookingTotalGuests: sumGuests(visit),
    bookingsubtotal: price.subtotal ?? 0,
    bookingTotalPrice: price.subtotal ?? 0,
    dateSelected: selectedDate ? `${selectedDate}T00:00:00.000Z` : null,
    globalListingType: listingUtils.mapListingTypeToTrackingProperty(listing.listingType.name),
    listingCoverPhotoUrl: listing.images[0]?.url,
    listingPrice: price.unitPrice,
    listingPriceType: pricingSchemeUtils.mapPricingSchemeToTrackingType(
      listing.currentPoolPrice.pricing_scheme,
    ),
  });
}
