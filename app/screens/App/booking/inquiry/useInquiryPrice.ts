/*
 * Works out what the inquiry can say about money: a unit price, with or without times, and a
 * subtotal once day, start and end are known. The guest's passes are asked for first, because the
 * summary takes the pass into account and waits until that query has settled. The unit price comes
 * from the pricing row for the party's size, or else from the listing's advertised price.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { applicableFeaturedPromo } from '@/domain/listing-detail/featuredPromo';
import {
  guestPassFromListingPassesQuery,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePriceForGuest } from '@/domain/pricing/usePriceForGuest';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';

/** What the listing costs this party an hour or a day and, once there are times, the visit. */
export function useInquiryPrice(listing: BookedListing, visit: BookingConfig) {
  const { pricing } = usePricingDetails({
    listingId: listing.id,
    ...getPricingDatetimeParams(visit, listing.time_zone),
  });
  // The listing's page has mostly asked for it. Whoever signs in on the way may have one.
  const passes = useQuery(passesForListing, {
    variables: passesForListingVariables(Number(listing.id)),
    context: ownErrors.context,
  });
  const guestPass = guestPassFromListingPassesQuery(passes.data);
  const hasTimes = !!(visit.selectedDate && visit.startTime && visit.endTime);
  // Without the wait for the passes, a pass holder's visit would first be priced as if there were
  // no pass.
  const summary = usePricingSummary({
    bookingConfig: visit,
    listingId: listing.id,
    listingTimezone: listing.time_zone,
    promoCodeId: applicableFeaturedPromo(listing)?.id,
    guestPassId: guestPass ? Number(guestPass.id) : undefined,
    displayFees: false,
    skip: !hasTimes || passes.loading,
  });
  const row = findPriceRow(pricing, sumGuests(visit));
  // As a hook it has to run on each render, though its result counts only when no row gives a
  // modified price. A modified price of 0 is kept, since ?? falls back on null and undefined
  // alone.
  const advertised = pricingSchemeUtils.defaultPriceToDisplay(usePriceForGuest(listing));
  return {
    guestPass,
    unitPrice: row?.modified_price ?? advertised,
    subtotal: hasTimes && summary.isPriced ? summary.subtotal : undefined,
  };
}

export type InquiryPrice = ReturnType<typeof useInquiryPrice>;
