/*
 * Turns listings and searches into analytics events and hands them to the Segment client. The
 * events for a listing's impression, press and favourite start from one set of shared fields; by
 * default the first two add what the card offers, worked out from the listing and the day held in
 * the search store. The events for a submitted search or filter draw on the current filter
 * parameters instead, and the one for loaded results computes its price figures from the listings
 * it is given. Sending goes through an optional call, so without a client nothing is sent.
 */
import { parseISO } from 'date-fns';
import {
  ContentType,
  ReportedDistanceUnit,
  SearchType,
  UserPressedListingEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { countryCodeToCountryName } from '@/core/localization/countryCodeToCountryName';
import { Localization } from '@/core/localization/Localization';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { getPrice, getPriceExtrema } from '@/domain/pricing/listingStatistics';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { getAveragePrice } from './categories/categoriesUtils';
import type { DynamicSearchInput } from './DynamicSearchInput';
import { filterAndCategoryTrackingParameters } from './filterAndCategoryTrackingParameters';
import { FilterDistanceKey } from './filters/filterKeys';
import { useListingSearchStore } from './listingSearchStore';
import { shouldDisplayBanner } from './shouldDisplayBanner';

type ListingEvent = { listing: SearchPool; searchId: string; orderInSearchResults: number };
type SearchEvent = { searchId: string; searchInput: { input: DynamicSearchInput } };

function aboutListing({ listing, searchId, orderInSearchResults }: ListingEvent) {
  return {
    searchId,
    orderInSearchResults,
    listingId: String(listing.id),
    primaryPhotoId: listing.cover_image_url,
    rating: listing.rating,
    ratingsVolume: listing.review_count,
    priceType: pricingSchemeUtils.mapPricingSchemeToTrackingType(listing.pricing.pricing_scheme),
    globalListingType: mapListingTypeToTrackingProperty(listing.listing_type),
  };
}

/** What the card tells a guest who has that day in mind. `deal` is in percent. */
export function aboutOffer(listing: SearchPool, day?: string, deal?: number | null) {
  // The price goes out under a single key, dailyPrice or hourlyPrice, chosen by the pricing
  // scheme. A deal of 15 gives hasDeal true and amountOff 15; null or undefined counts as 0 for
  // hasDeal but is passed on unchanged as amountOff.
  const { pricing, next_available_day: nextDay } = listing;
  // This also decides the date below: with 10 May searched and 12 May the next free day, the
  // banner shows and the date is sent; with 10 May for both, the date is null.
  const hasAvailabilityBanner = shouldDisplayBanner(nextDay, day);
  return {
    [pricingSchemeUtils.isDailyPricing(pricing.pricing_scheme) ? 'dailyPrice' : 'hourlyPrice']:
      getPrice(listing),
    hasAvailabilityBanner,
    nextAvailableDateDisplayed: hasAvailabilityBanner && nextDay ? parseISO(nextDay).toISOString() : null,
    hasDeal: (deal ?? 0) > 0,
    amountOff: deal,
    hasPass: false,
    passTypes: [],
  };
}

function aboutResult(listing: SearchPool) {
  // Read once from the store, without subscribing to it. With no search input the day is
  // undefined, and the banner then depends on how far off the next free day is.
  const day = useListingSearchStore.getState().searchInput?.input.date;
  return aboutOffer(listing, day, listing.pricing.featured_promo_code_percent);
}

/** Of the device's region, unless another one is named. */
export const distanceUnitIn = (region?: string) =>
  Localization(region).getValuesFromRegion().distance === 'mile'
    ? ReportedDistanceUnit.Miles
    : ReportedDistanceUnit.Kilometers;

/**
 * The default offer is worked out just when the caller passes none. It is spread last, so a key in
 * a passed offer replaces the same key set above it.
 */
export function trackListingImpression(event: ListingEvent, offer: object = aboutResult(event.listing)) {
  const { listing } = event;
  SegmentService.client?.listListingImpression({
    ...aboutListing(event),
    once: true,
    hasInstantBookStatus: listing.default_instant_booking,
    // Always in miles, whatever the unit says: the reports count on that.
    reportedDistance: listing.distance ?? 0,
    reportedDistanceUnit: distanceUnitIn(),
    ...offer,
  });
}

/**
 * The offer is worked out from the store at the moment of the press; unlike for an impression, the
 * caller cannot pass one.
 */
export function trackListingPressed(event: ListingEvent) {
  const { listing } = event;
  SegmentService.client?.userPressedListing({
    ...aboutListing(event),
    ...aboutResult(listing),
    enteredFrom: UserPressedListingEnteredFrom.Search,
    products: [{ category: listing.listing_type, name: listing.title, productId: listing.id, quantity: 1 }],
    seoUseCase: null,
    city: listing.city,
    country: countryCodeToCountryName(listing.country_code),
    region: listing.state,
    content_ids: Number(listing.id),
    content_type: ContentType.Destination,
    isListView: true,
  });
}

export function trackListingFavorited(event: ListingEvent) {
  const price = getPrice(event.listing);
  SegmentService.client?.userPressedFavoriteListing({
    ...aboutListing(event),
    hourlyPrice: price,
    price,
    isListView: true,
  });
}

export function trackUserSubmittedSearch({ searchInput: { input }, searchId }: SearchEvent) {
  // Requirements are taken out because this event names its five flags differently; the other
  // parameters are spread as they are. trackFilters sends the same parameters without renaming.
  const { requirements, ...filters } = filterAndCategoryTrackingParameters();
  SegmentService.client?.userSubmittedSearch({
    ...filters,
    requirements: {
      adaCompliantFilter: requirements.adaCompliant,
      kidsFilter: requirements.kidsRequired,
      parkingFilter: requirements.parkingRequired,
      petFilter: requirements.petRequired,
      restroomFilter: requirements.restroomRequired,
    },
    adultGuests: input.adults,
    latitude: input.latitude,
    longitude: input.longitude,
    searchId,
    searchType: SearchType.SearchCategoryTab,
  });
}

export function trackFilters() {
  SegmentService.client?.userSubmittedFilter(filterAndCategoryTrackingParameters());
}

export function trackLoadSearchResult({
  searchId,
  searchInput: { input },
  data: { dynamicSearch },
}: SearchEvent & { data: { dynamicSearch: { total: number; data: SearchPool[] } } }) {
  // The price figures cover just the listings in data, while numberOfListings is the total that
  // came with them.
  const [minPrice, maxPrice] = getPriceExtrema(dynamicSearch.data);
  // The first value of the first distance filter counts: '10' is sent as 10. Without such a
  // filter, or with no value in it, 0 is sent.
  const distance = input.filters?.find(({ filter_key }) => filter_key === FilterDistanceKey)?.values[0];
  SegmentService.client?.loadSearchResult({
    searchId,
    avgHourlyPrice: getAveragePrice(dynamicSearch.data),
    minPrice,
    maxPrice,
    numberOfListings: dynamicSearch.total,
    centerPoint: { latitude: input.latitude, longitude: input.longitude },
    distance: Number(distance ?? 0),
  });
}
