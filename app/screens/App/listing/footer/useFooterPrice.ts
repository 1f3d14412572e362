import { getISODay } from 'date-fns/getISODay';
import { parseISO } from 'date-fns/parseISO';
import { sumGuests } from '@/components/utils/sumGuests';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import {
  applicableFeaturedPromo,
  mapUnreedemablePromoToDiscount,
} from '@/domain/listing-detail/featuredPromo';
import { type ListingDetail, ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { isPaying } from '@/domain/payments/paymentLock';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';

/** What the footer tells of the price, for a listing that may not have arrived. */
export function useFooterPrice(given: ListingDetail['listing'], bookingConfig: BookingConfig) {
  const page = ListingDetailContext.useListingDetailContext();
  const listing = given?.id ? given : undefined;
  const booking = {
    bookingConfig,
    listingId: listing?.id,
    promoCodeId: applicableFeaturedPromo(listing)?.id,
    guestPassId: page.guestPass ? Number(page.guestPass.id) : undefined,
    listingTimezone: listing?.time_zone,
  };

  // The page prices what was searched. The booking steps may have changed that since.
  const isPricedByPage = !!page.bookingConfig && isSameChoice(page.bookingConfig, bookingConfig);
  const own = usePricingSummary({
    ...booking,
    includeDisplaySections: false,
    skip: isPricedByPage || !listing,
  });
  const summary = isPricedByPage
    ? {
        loading: page.priceBreakdownLoading,
        hasAmounts: page.hasPriceBreakdown,
        subtotal: page.priceBreakdownSubtotal,
        basePricing: page.basePricing,
      }
    : own;

  const details = usePricingDetails({
    ...getPricingDatetimeParams(bookingConfig, listing?.time_zone),
    listingId: listing?.id,
    skip: !listing,
  });
  useOnReturn(() => {
    if (!listing || isPaying()) return;
    own.retry();
    details.retryPricing();
  });
  const totalGuests = sumGuests(bookingConfig);
  const row = findPriceRow(details.pricing, totalGuests);
  const scheme = details.pricingScheme ?? listing?.currentPoolPrice?.pricing_scheme;
  const isDailyPricing = pricingSchemeUtils.isDailyPricing(scheme);
  // A price that did not arrive must not look like a free hour.
  const advertised = pricingSchemeUtils.defaultPriceToDisplay(listing?.currentPoolPrice);
  const usedPromo = mapUnreedemablePromoToDiscount(listing);
  // Prices that were loaded before the code was used still promise its discount.
  const standing = details.discounts.filter(
    ({ discount_type }) => !usedPromo || discount_type !== usedPromo.discount_type,
  );

  return {
    booking,
    details,
    summary,
    row,
    expectsDiscounts:
      !!listing && details.pricingLoading && !row && expectsDiscounts(listing, bookingConfig.selectedDate),
    discounts: usedPromo ? [...standing, usedPromo] : standing,
    display: {
      // What is asked for anew stays until its answer comes.
      loading: !listing || (summary.loading && !summary.hasAmounts) || (details.pricingLoading && !row),
      bookingConfig,
      totalGuests,
      subtotal: summary.hasAmounts ? summary.subtotal : undefined,
      basePricingSubtotal: summary.basePricing?.amount,
      modifiedPrice: row?.modified_price ?? advertised,
      defaultPrice: isDailyPricing ? row?.daily_price : row?.hourly_price,
      isDailyPricing,
      countryCode: listing?.country_code,
    },
  };
}

const PRICED = ['selectedDate', 'startTime', 'endTime', 'adults', 'children', 'infants', 'pets'] as const;

/** Whether two choices cost the same. What is not chosen may be absent, empty or 0. */
const isSameChoice = (one: BookingConfig, other: BookingConfig) =>
  PRICED.every((field) => (one[field] || undefined) === (other[field] || undefined));

/** Whether the prices will bring discounts along, so that their room is there before them. */
const expectsDiscounts = (
  { featured_promo_code, discount_days }: Pick<ListingRecord, 'featured_promo_code' | 'discount_days'>,
  day?: string,
) =>
  !!featured_promo_code ||
  !!discount_days?.some(
    ({ day_number, discount_percentage }) =>
      discount_percentage > 0 && (!day || day_number === getISODay(parseISO(day))),
  );
