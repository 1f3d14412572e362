/*
 * Names the sets of listing fields that different views ask of a `SearchPool` record, from
 * coordinates alone up to a full card. Queries spread them by the name inside the GraphQL text,
 * such as `card`, and not by the name of the constant.
 */
import { gql } from '@/core/graphql/gql';

export const categoriesMapFragment = gql`
  fragment map on SearchPool {
    latitude_rounded
    longitude_rounded
    listing_type
  }
`;

export const listingPassPricing = gql`
  fragment listingPassPricing on SearchPass {
    price
    type
  }
`;

/**
 * Carries the definition of `listingPassPricing` with it, so a document that interpolates this one
 * must not define another fragment of that name.
 */
export const listCardFragment = gql`
  fragment card on SearchPool {
    id
    default_instant_booking
    distance
    pricing {
      featured_promo_code_percent
      grand_opening_discount_percent
      pricing_scheme
      price
      discounted_price
    }
    passes
    image_urls
    cover_image_url
    video_thumbnail_url
    video_playback_url
    city
    state
    country_code
    latitude_rounded
    listing_type
    longitude_rounded
    max_guests
    rating
    title
    review_count
    is_new
    is_quality
    next_available_day
    passes_pricing {
      ...listingPassPricing
    }
  }
  ${listingPassPricing}
`;

/**
 * Leaner than the card: it leaves out the passes and their prices, the discount percentages, the
 * state and the next available day.
 */
export const headerCardFragment = gql`
  fragment headerCard on SearchPool {
    id
    country_code
    default_instant_booking
    distance
    city
    pricing {
      discounted_price
      price
    }
    image_urls
    cover_image_url
    video_thumbnail_url
    video_playback_url
    latitude_rounded
    listing_type
    longitude_rounded
    max_guests
    rating
    title
    review_count
    is_new
    is_quality
  }
`;
