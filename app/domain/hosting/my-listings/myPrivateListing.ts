/*
 * Defines the one set of fields that the host's queries load for a listing, together with the type
 * that screens and hooks use for it. Queries spread the fragment by its GraphQL name and append
 * this document.
 */
import type { MyPrivateListingFragment } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import {
  listingImageFragment,
  listingPriceFragment,
  premiumAmenitiesFragment,
  ruleSettingFragment,
} from '@/domain/listings/listingFragments';

/** One of the signed-in host's own listings. */
export type HostListing = MyPrivateListingFragment;

/**
 * Each fragment spread here needs its document at the end, and the names differ: `...Image`, for
 * one, comes from `listingImageFragment`. The type is generated from the selection, so a field
 * added or removed here needs the types generated again. `id` must stay: selections and React
 * lookups compare it, and Apollo's cache by default uses it with the type name to recognise the
 * same listing across queries.
 */
export const myPrivateListing: TypedDocumentNode<MyPrivateListingFragment> = gql`
  fragment MyPrivateListing on MyPool {
    access_photos {
      id
      image_url
    }
    additional_rules
    advance_notice
    available_days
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
    custom_listing_type
    currentPoolPrice {
      ...ListingPrice
    }
    default_instant_booking
    discount_days {
      day_number
      discount_percentage
    }
    enabled_premium_amenities {
      ...PremiumAmenities
    }
    featured_promo_code {
      feature_text
      id
      promo_code
    }
    full_address
    guest_leads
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
    min_booking_length
    min_buffer_time
    one_time_guests
    owner_verifications_private {
      img_id_approved
      img_proof_approved
      passport_drive_url
      pool_proof_url
      successful_booking
    }
    pause_end
    pause_start
    pets_rule
    rating
    repeat_guests
    reviewsCount
    rule_settings {
      ...RuleSetting
    }
    rules {
      active
      icon
      id
      name
    }
    stealth_mode
    special_access_instruction
    state
    status
    time_zone
    title
    total_fans
    zip_code
    has_instagram_connection
    onboardingPercentageComplete
    totalPercentageComplete
  }
  ${listingImageFragment}
  ${listingPriceFragment}
  ${premiumAmenitiesFragment}
  ${ruleSettingFragment}
`;
