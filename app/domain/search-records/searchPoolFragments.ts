/*
 * Builds the field lists for listings in layers: the card's fields and the map's fields make up
 * the header card, which the search result and the favourite list each extend. Every layer inserts
 * the definitions it spreads, so a query needs to insert only the outermost one. A field added low
 * down is therefore requested by all layers above it.
 */
import { gql } from '@/core/graphql/gql';

/** What every card of a found listing draws. */
export const listingCardFragment = gql`
  fragment ListingCard on SearchPool {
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
    image_urls
    cover_image_url
    video_thumbnail_url
    video_playback_url
    country_code
    max_guests
    rating
    title
    review_count
    next_available_day
  }
`;

export const categoriesMapFragment = gql`
  fragment map on SearchPool {
    latitude_rounded
    longitude_rounded
    listing_type
  }
`;

/** What a list and its map draw. */
export const headerCardFragment = gql`
  fragment headerCard on SearchPool {
    ...ListingCard
    ...map
    city
    state
    is_new
    is_quality
  }
  ${listingCardFragment}
  ${categoriesMapFragment}
`;

/**
 * Only this layer asks for `badges`, which is why the type `SearchPool` has them as optional.
 */
export const searchResultFragment = gql`
  fragment SearchResult on SearchPool {
    ...headerCard
    badges
  }
  ${headerCardFragment}
`;

/**
 * Applies to a pass, not to a listing, so it is spread inside `passes_pricing`.
 */
export const listingPassPricing = gql`
  fragment listingPassPricing on SearchPass {
    price
    type
  }
`;

/** A listing of a favourite list. */
export const listCardFragment = gql`
  fragment card on SearchPool {
    ...headerCard
    passes
    passes_pricing {
      ...listingPassPricing
    }
  }
  ${headerCardFragment}
  ${listingPassPricing}
`;
