/*
 * Holds the GraphQL fragments for the parts of a listing, to be shared by larger documents. A
 * document spreads a fragment by the name inside its text, such as `...Image`, and must also
 * interpolate the constant, here `listingImageFragment`, or the spread has no definition.
 * `privateListing` does both for all of them, and the tips query does so for the price.
 */
import type {
  ImageFragment,
  ListingPriceFragment,
  PremiumAmenitiesFragment,
  RuleSettingFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * `ListingRulesInfo` shows a setting only if it is `active` and its `is_allowed` is not null, so
 * both fields must stay in the selection.
 */
export const ruleSettingFragment: TypedDocumentNode<RuleSettingFragment> = gql`
  fragment RuleSetting on RuleSetting {
    id
    slug
    name
    icon
    active
    description
    is_allowed
  }
`;

/**
 * There are two ids: the nested one belongs to the amenity, the outer one to the
 * `PoolPremiumAmenity` that carries the price.
 */
export const premiumAmenitiesFragment: TypedDocumentNode<PremiumAmenitiesFragment> = gql`
  fragment PremiumAmenities on PoolPremiumAmenity {
    amenity {
      active
      category
      icon
      id
      image
      name
      premium
    }
    description
    enable
    id
    is_pending_approval
    main_category
    pool_id
    price_amount
    price_type
    square_footage
    title
  }
`;

export const listingImageFragment: TypedDocumentNode<ImageFragment> = gql`
  fragment Image on PoolImage {
    cover
    id
    index
    playback_url
    pool_id
    url
  }
`;

export const featuredPromoCodeFragment = gql`
  fragment FeaturedPromoCode on FeaturedPromoCode {
    id
    promo_code
    percent_off
    max_redemptions
    redeem_by
    times_redeemed
    feature_text
    can_redeem
  }
`;

/** The `full_` prices include the guest's service fee. */
export const listingPriceFragment: TypedDocumentNode<ListingPriceFragment> = gql`
  fragment ListingPrice on PoolPrice {
    id
    is_current
    is_price_per_guest_enabled
    hourly_price
    full_hourly_price
    price_per_guest
    full_price_per_guest
    price_per_guest_threshold
    price_tiers {
      price_tier_id
      title
      min_guests
      max_guests
      default_price
      hourly_price
      full_hourly_price
    }
    daily_price
    full_daily_price
    pricing_scheme
    daily_price_tiers {
      daily_price_tier_id
      daily_price
      full_daily_price
      min_guests
      max_guests
      default_price
    }
  }
`;
