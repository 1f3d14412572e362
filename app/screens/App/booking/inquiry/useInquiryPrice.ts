import { sumGuests } from '@/components/utils/sumGuests';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { applicableFeaturedPromo } from '@/domain/listing-detail/featuredPromo';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';

/** What the listing costs this party an hour or a day and, once there are times, the visit. */
export function useInquiryPrice(listing: BookedListing, visit: BookingConfig) {
  const { pricing } = usePricingDetails({
    listingId: listing.id,
    ...getPricingDatetimeParams(visit, listing.time_zone),
  });
  const hasTimes = !!(visit.selectedDate && visit.startTime && visit.endTime);
  const summary = usePricingSummary({
    bookingConfig: visit,
    listingId: listing.id,
    listingTimezone: listing.time_zone,
    promoCodeId: applicableFeaturedPromo(listing)?.id,
    displayFees: false,
    skip: !hasTimes,
  });
  const row = findPriceRow(pricing, sumGuests(visit));
  return {
    unitPrice: row?.modified_price ?? pricingSchemeUtils.defaultPriceToDisplay(listing.currentPoolPrice),
    subtotal: hasTimes && summary.isPriced ? summary.subtotal : undefined,
  };
}

export type InquiryPrice = ReturnType<typeof useInquiryPrice>;
