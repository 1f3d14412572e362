/*
 * Asks for one listing in two forms with a single request: `poolPublic`, whose fields are the same
 * whatever the kind of space, and `listingDetails`, a union of a not-found error and details that
 * differ by kind. `AdditionalDetails` is the type of those details, cut out of the generated query
 * type. `$id` and `$listingId` are separate variables, an Int and an ID, so a caller has to send
 * both for the same listing. `$bookingStartTime` may be left out and reaches only the premium
 * amenities. The fragments added after the query define those that are spread in it.
 */
import type { BasicListingInfoQuery, BasicListingInfoQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { basicUserFragment } from '@/core/graphql/userFragments';
import {
  featuredPromoCodeFragment,
  listingImageFragment,
  listingPriceFragment,
  premiumAmenitiesFragment,
} from '@/domain/listings/listingFragments';

/**
 * Picks the successful member of the union by its `__typename`, since the error member has no
 * `listing` to read. The name has to match the generated type exactly: with another one, `Extract`
 * would give `never`. In the query below, a field that is wanted for each kind has to be added to
 * each block, the one on `Listing` included. `pool_type: poolType` is an alias, so the answer
 * carries it as `pool_type`. Only the pool block asks for the listing's own `id`; for other kinds
 * it comes from `poolPublic`.
 */
type Found = Extract<BasicListingInfoQuery['listingDetails'], { __typename: 'GetListingDetailsResponse' }>;

/** What the page tells of the space itself, by its kind: `__typename` says which. */
export type AdditionalDetails = Found['listing'];

// A union's members share no fields, so each kind names them all.
export const basicListingInfo: TypedDocumentNode<BasicListingInfoQuery, BasicListingInfoQueryVariables> = gql`
  query basicListingInfo($id: Int!, $listingId: ID!, $bookingStartTime: DateTimeUtc) {
    poolPublic(id: $id) {
      status
      id
      additional_rules
      availability_window
      city
      stealth_mode
      available_from
      available_to
      country_code
      custom_listing_type
      default_instant_booking
      description
      guests_children_allowed
      guests_infants_allowed
      guests_pets_allowed
      host_interaction_setting
      instant_group_size
      latitude_round
      video_thumbnail_url
      video_playback_url
      listingType { id name }
      longitude_round
      max_guests
      pets_rule
      rating
      state
      time_zone
      title
      min_booking_length
      security_deposit_min_guests
      security_deposit_minor
      currentPoolPrice { ...ListingPrice }
      cancellation_policy { id title hours }
      images { ...Image }
      reviewsCount
      response_time { response_time_text }
      discount_days { day_number discount_percentage }
      advance_notice
      price_tiers { title min_guests max_guests listing_price { price } }
      enabled_premium_amenities(booking_start_time: $bookingStartTime) { ...PremiumAmenities }
      is_quality
      tour_360_url
      featured_promo_code { ...FeaturedPromoCode }
      should_show_guest_banner
      space_types
      badges
      user { ...BasicUser }
    }
    listingDetails(listingId: $listingId) {
      ... on ListingNotFoundError { message }
      ... on GetListingDetailsResponse {
        listing {
          ... on Listing {
            isInstantBook isTopListing isFanFavorite isAdaFriendly accessibilityInfo stickers spaceUseType
            parkingContext parkingOptions numberOfParkingSpaces restroomAccessType privacy { value description }
            listingType { id name bookingReasonChoices { id label icon displayOrder } }
          }
          ... on PoolListing {
            isInstantBook isTopListing isFanFavorite isAdaFriendly accessibilityInfo stickers spaceUseType
            parkingContext parkingOptions numberOfParkingSpaces restroomAccessType privacy { value description }
            listingType { id name bookingReasonChoices { id label icon displayOrder } }
            pool_type: poolType
            id poolLength poolWidth poolDeepEndSize poolShallowEndSize waterSystem
            poolFeatures { value icon }
            poolSpaceFeatures { value icon }
          }
          ... on HomeListing {
            isInstantBook isTopListing isFanFavorite isAdaFriendly accessibilityInfo stickers spaceUseType
            parkingContext parkingOptions numberOfParkingSpaces restroomAccessType privacy { value description }
            listingType { id name bookingReasonChoices { id label icon displayOrder } }
            spaceArea availableRestrooms homeType
            homeFeatures { value icon }
            homeSpaceFeatures { value icon }
          }
          ... on PickleballCourtListing {
            isInstantBook isTopListing isFanFavorite isAdaFriendly accessibilityInfo stickers spaceUseType
            parkingContext parkingOptions numberOfParkingSpaces restroomAccessType privacy { value description }
            listingType { id name bookingReasonChoices { id label icon displayOrder } }
            netType courtCount courtSize
            pickleballCourtSpaceFeatures { value icon }
          }
          ... on TennisCourtListing {
            isInstantBook isTopListing isFanFavorite isAdaFriendly accessibilityInfo stickers spaceUseType
            parkingContext parkingOptions numberOfParkingSpaces restroomAccessType privacy { value description }
            listingType { id name bookingReasonChoices { id label icon displayOrder } }
            courtCount courtSurface
            tennisCourtSpaceFeatures { value icon }
          }
          ... on BasketballCourtListing {
            isInstantBook isTopListing isFanFavorite isAdaFriendly accessibilityInfo stickers spaceUseType
            parkingContext parkingOptions numberOfParkingSpaces restroomAccessType privacy { value description }
            listingType { id name bookingReasonChoices { id label icon displayOrder } }
            courtCount courtSurface courtSize
            basketballCourtSpaceFeatures { value icon }
          }
        }
      }
    }
  }
  ${featuredPromoCodeFragment}
  ${listingPriceFragment}
  ${basicUserFragment}
  ${premiumAmenitiesFragment}
  ${listingImageFragment}
`;
