/*
 * Sends one analytics event per visit of a listing page. The hook waits until its caller says that
 * price and passes are ready and the listing has arrived, then marks the visit in a set shared by
 * all uses of the hook. That set outlives the component, so mounting it again within the visit
 * sends nothing more.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { readIso } from '@/components/utils/time/readTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { type ListingDetail, ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

/** The footer goes and comes back with the passes' sheet, within one visit of the page. */
const reportedVisits = new Set<string>();

type Options = { listingId: string; price: number; isReady: boolean };

/** Tells analytics of a listing that is looked at, once its price and passes are there. */
export function useViewReport({ listingId, price, isReady }: Options) {
  const page = ListingDetailContext.useListingDetailContext();
  // The route's key tells one opened screen from another, so the same listing opened anew counts
  // as a new visit. Outside a screen the key is empty.
  const screenKey = use(NavigationRouteContext)?.key ?? '';
  const listing = page.listing?.id ? page.listing : undefined;

  // Without a dependency list this runs after every render, and the check below ends all runs but
  // the one that reports.
  useEffect(() => {
    const visit = `${screenKey} ${listingId}`;
    if (!isReady || !listing || reportedVisits.has(visit)) return;
    reportedVisits.add(visit);
    SegmentService.client?.viewedListing({ listingId, price, ...describe(listing, page) });
  });
}

/**
 * Passes may be absent from the context, and then count as an empty list.
 */
function describe(listing: ListingRecord, { availablePasses = [], guestPass }: ListingDetail) {
  const promo = listing.featured_promo_code;
  // An absent or unreadable date is expected as NaN. It has to be caught below, as toISOString
  // throws on an invalid date.
  const redeemBy = readIso(promo?.redeem_by);
  // The first pass that has an upsell speaks for all. Its amount is divided by 100, so 2500 is
  // reported as 25.
  const upsell = availablePasses.find(({ upsellDiscount }) => upsellDiscount)?.upsellDiscount;
  return {
    city: listing.city,
    state: listing.state,
    coverImageUrl: listing.images?.find(({ cover }) => cover)?.url ?? '',
    globalListingType: mapListingTypeToTrackingProperty(listing.listingType.name),
    hasDeal: !!promo,
    amountOff: promo?.percent_off,
    expireDate: Number.isNaN(redeemBy) ? undefined : new Date(redeemBy).toISOString(),
    hasPass: availablePasses.length > 0,
    passTypes: availablePasses.map(({ type }) => type),
    hasActivePass: availablePasses.length > 0 || !!guestPass,
    hasPassUpsellDisplayed: !!upsell,
    passUpsellCreditAmountOffer: upsell && upsell.discountAmount.amount / 100,
    priceType: pricingSchemeUtils.mapPricingSchemeToTrackingType(listing.currentPoolPrice.pricing_scheme),
  };
}
