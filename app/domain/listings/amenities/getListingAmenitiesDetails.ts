import type {
  GetListingAmenitiesDetailsQuery,
  GetListingAmenitiesDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';

/** What a listing offers with a booking, in general or to one that starts at `bookingStartTime`, and on which terms. */
export const getListingAmenitiesDetails: TypedDocumentNode<
  GetListingAmenitiesDetailsQuery,
  GetListingAmenitiesDetailsQueryVariables
> = gql`
  query getListingAmenitiesDetails($id: Int!, $bookingStartTime: DateTimeUtc) {
    poolPublic(id: $id) {
      id
      country_code
      cancellation_policy { id title hours }
      enabled_premium_amenities(booking_start_time: $bookingStartTime) { ...PremiumAmenities }
    }
  }
  ${premiumAmenitiesFragment}
`;
