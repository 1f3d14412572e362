/*
 * Defines the query that asks the server how far a pass covers a booking, typed by the generated
 * result and variables. The answer is either the pricing or one of three errors that carry only a
 * message.
 */
import type { GuestPassPricingQuery, GuestPassPricingQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { hostPassFragment } from '@/domain/passes/passFragments';

/**
 * Includes the errors, so a reader has to check __typename before using the pricing fields, as
 * readCoverage does.
 */
export type GuestPassPricing = GuestPassPricingQuery['guestPassPricing'];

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
