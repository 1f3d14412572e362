import type { PrivateListingFragment } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { basicUserFragment } from '@/core/graphql/userFragments';
import {
  featuredPromoCodeFragment,
  listingImageFragment,
  listingPriceFragment,
  premiumAmenitiesFragment,
  ruleSettingFragment,
} from './listingFragments';

/** The listing of a booking, as its guest or its host sees it. */
export const privateListing: TypedDocumentNode<PrivateListingFragment> = gql`
  fragment PrivateListing on PoolPrivate {
    access_photos {
      id
      image_url
    }
    additional_rules
    advance_notice
    available_from
    available_to
    availability_window
    cancellation_policy {
      description
      hours
      id
      title
    }
    city
    country_code
    currentPoolPrice {
      ...ListingPrice
    }
    min_booking_length
    pause_start
    pause_end
    user {
      ...BasicUser
    }
    rules {
      id
      name
      icon
      active
    }
    default_instant_booking
    discount_days {
      day_number
      discount_percentage
    }
    security_deposit_min_guests
    security_deposit_minor
    enabled_premium_amenities {
      ...PremiumAmenities
    }
    featured_promo_code { ...FeaturedPromoCode }
    full_address
    guests_children_allowed
    guests_infants_allowed
    guests_pets_allowed
    hourly_price
    id
    images {
      ...Image
    }
    instant_group_size
    is_security_cameras
    listingType {
      id
      name
    }
    max_guests
    pets_rule
    rating
    reviewsCount
    rule_settings {
      ...RuleSetting
    }
    special_access_instruction
    state
    status
    time_zone
    title
    zip_code
    price_tiers {
      title
      min_guests
      max_guests
      listing_price {
        price
      }
    }
  }
  ${basicUserFragment}
  ${featuredPromoCodeFragment}
  ${listingImageFragment}
  ${listingPriceFragment}
  ${premiumAmenitiesFragment}
  ${ruleSettingFragment}
`;
