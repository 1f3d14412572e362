/*
 * Holds two GraphQL documents: one reads the amenities on offer for a listing, the other sends a
 * listing's amenities back. Their types tie variables and results to the generated ones, so a
 * changed selection needs newly generated types.
 */
import type {
  GetHostListingTypeAmenitiesQuery,
  GetHostListingTypeAmenitiesQueryVariables,
  SaveListingPremiumAmenitiesMutation,
  SaveListingPremiumAmenitiesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';

/** What hosts of such a space can offer. */
export const getHostListingTypeAmenities: TypedDocumentNode<
  GetHostListingTypeAmenitiesQuery,
  GetHostListingTypeAmenitiesQueryVariables
> = gql`
  query getHostListingTypeAmenities($listingId: ID!) {
    premiumAmenities(listingId: $listingId) {
      id
      name
      icon
      active
      image
      category
      premium
    }
  }
`;

/**
 * The listing goes in as an Int here, but as an ID in the query above. The appended fragment
 * defines the PremiumAmenities that the selection spreads.
 */
export const saveListingPremiumAmenities: TypedDocumentNode<
  SaveListingPremiumAmenitiesMutation,
  SaveListingPremiumAmenitiesMutationVariables
> = gql`
  mutation saveListingPremiumAmenities($data: [PremiumAmenityInput]!, $pool_id: Int!) {
    saveListingPremiumAmenities(data: $data, pool_id: $pool_id) {
      status
      pool_premium_amenity { ...PremiumAmenities }
    }
  }
  ${premiumAmenitiesFragment}
`;
