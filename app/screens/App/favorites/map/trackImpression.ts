import { parseISO } from 'date-fns';
import { ReportedDistanceUnit } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { calculateDistanceFromPoint } from '@/domain/listings/calculateDistanceFromPoint';
import { getPrice } from '@/domain/pricing/listingStatistics';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import type { SearchPool } from '@/domain/search/SearchPool';
import { aboutListing } from '@/domain/search/searchTracking';
import { shouldDisplayBanner } from '@/domain/search/shouldDisplayBanner';

export const distanceOf = ({ latitude_rounded: lat, longitude_rounded: lng }: SearchPool) =>
  calculateDistanceFromPoint({ lat, lng });

/** The guest saw the card, the `index`th of the list. */
export function trackImpression(listing: SearchPool, index: number, searchId: string) {
  const { pricing, next_available_day: nextDay } = listing;
  const hasAvailabilityBanner = shouldDisplayBanner(nextDay, useFindSpaceStore.getState().selectedDate);
  const percent = Math.max(
    pricing.featured_promo_code_percent ?? 0,
    pricing.grand_opening_discount_percent ?? 0,
  );
  const isInMiles = Localization(listing.country_code).getValuesFromRegion().distance === 'mile';

  SegmentService.client?.listListingImpression({
    ...aboutListing({ listing, orderInSearchResults: index, searchId }),
    [pricingSchemeUtils.isDailyPricing(pricing.pricing_scheme) ? 'dailyPrice' : 'hourlyPrice']:
      getPrice(listing),
    once: true,
    hasInstantBookStatus: listing.default_instant_booking,
    // In miles, whatever the unit says: the reports count on that.
    reportedDistance: distanceOf(listing),
    reportedDistanceUnit: isInMiles ? ReportedDistanceUnit.Miles : ReportedDistanceUnit.Kilometers,
    badgeName: 'quality',
    hasAvailabilityBanner,
    nextAvailableDateDisplayed: hasAvailabilityBanner && nextDay ? parseISO(nextDay).toISOString() : null,
    hasDeal: percent > 0,
    ...(percent > 0 && { amountOff: percent }),
    hasPass: false,
    passTypes: [],
  });
}
