/*
 * Builds a complete search record from fixed defaults, so that a caller names just the fields it
 * cares about. Changes to the nested pricing go in the second argument.
 */
import type { SearchPool } from '@/domain/search-records/SearchPool';

/** A plain search result with one photo, for exhibits and tests. */
export function searchListing(
  changes?: Partial<SearchPool>,
  pricing?: Partial<SearchPool['pricing']>,
): SearchPool {
  // The spreads stand last in their objects, so an override wins over its default. A pricing key
  // inside changes would replace the whole merged pricing, the second argument included.
  return {
    __typename: 'SearchPool',
    id: '7',
    title: 'Palm Court',
    country_code: 'US',
    listing_type: 'pool',
    city: 'Pasadena',
    state: null,
    latitude_rounded: 34.15,
    longitude_rounded: -118.14,
    distance: 2.5,
    default_instant_booking: false,
    max_guests: 8,
    pricing: {
      __typename: 'SearchPricing',
      price: 60,
      discounted_price: 60,
      pricing_scheme: 'TIERED',
      featured_promo_code_percent: null,
      grand_opening_discount_percent: null,
      ...pricing,
    },
    cover_image_url: 'https://photos.test/cover.jpg',
    image_urls: [],
    video_thumbnail_url: null,
    video_playback_url: null,
    rating: null,
    next_available_day: null,
    review_count: 0,
    is_new: false,
    is_quality: false,
    ...changes,
  };
}
