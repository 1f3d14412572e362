/*
 * Asks the server how a guest's pass prices a booking, and declares the pass fields that come with
 * the answer. The query ends by inserting the fragment's own definition, without which its
 * `...HostPass` spread would name something the document doesn't define. The answer is either the
 * pricing or one of three errors that bring only a message.
 */
import type {
  GuestPassPricingQuery,
  GuestPassPricingQueryVariables,
  HostPassFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Covers the pricing and the errors alike, so they have to be told apart before a field such as
 * `isOverMaxGuest` is read.
 */
export type GuestPassPricing = GuestPassPricingQuery['guestPassPricing'];

/**
 * Has to stand above the query, whose template reads it while the module loads.
 */
export const hostPassFragment: TypedDocumentNode<HostPassFragment> = gql`
  fragment HostPass on Pass {
    id
    name
    description
    type
    state
    price { amount currencyCode }
    fullPrice { amount currencyCode }
    discountedPrice { amount currencyCode }
    discountedFullPrice { amount currencyCode }
    listingId
    eligibleDays
    availableTimes { from to }
    maxDurationMinutes
    maxGuests
    maxDailyBookings
    maxActivePasses
    blackoutDays
    passAmenities
    totalHours
    hoursPerMonth
    listing {
      coverImageUrl
      rating
      title
      listingType { id name label }
      ownerId
    }
    createdAt
    discount
    discountType
    passAmenityNames
    maxActiveBookings
    upsellDiscount {
      discountAmount { amount currencyCode }
      expiresAt
    }
  }
`;

/** How far a guest's pass covers a booking, and why. */
export const guestPassPricing: TypedDocumentNode<GuestPassPricingQuery, GuestPassPricingQueryVariables> = gql`
  query guestPassPricing($input: GetGuestPassPricingInput!) {
    guestPassPricing(input: $input) {
      ... on GetGuestPassPricingResponse {
        pricingStatus
        availableTimeStatus
        guestPassDateRangeStatus
        isOverMaxGuest
        isOverMaxDurationMinutes
        alreadyUsedThatDay
        isIneligibleDay
        includedMinutes
        excludedMinutes
        bookingMinutes
        includedPaidPremiumAmenityIds
        excludedPaidPremiumAmenityIds
        excludedGuests
        discount
        pass { ...HostPass }
        isOverMaxBookings
      }
      ... on PassNotFound { message }
      ... on ListingNotFoundError { message }
      ... on InvalidPassError { message }
    }
  }
  ${hostPassFragment}
`;
