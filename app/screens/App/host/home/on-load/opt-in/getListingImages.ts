/*
 * Defines the query for what the opt-in flow needs of a listing: its type, its user and its
 * images.
 */
import type { GetListingImagesQuery, GetListingImagesQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingImageFragment } from '@/domain/listings/listingFragments';

/**
 * `poolPublic` may come back null, which is why `useOptInFlow` strips null from the type it
 * derives from this result.
 */
export const getListingImages: TypedDocumentNode<GetListingImagesQuery, GetListingImagesQueryVariables> = gql`
  query getListingImages($id: Int!) {
    poolPublic(id: $id) {
      id
      listingType {
        id
        name
      }
      user {
        id
      }
      images {
        ...Image
      }
    }
  }
  ${listingImageFragment}
`;
