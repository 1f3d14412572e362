import type {
  GetListingDetailsForPhotosScreenQuery,
  GetListingDetailsForPhotosScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The photos themselves come with `useListingImages`, which knows what is still on its way. */
export const getListingDetailsForPhotosScreen: TypedDocumentNode<
  GetListingDetailsForPhotosScreenQuery,
  GetListingDetailsForPhotosScreenQueryVariables
> = gql`
  query getListingDetailsForPhotosScreen($id: Int!) {
    myPool(id: $id) {
      id
      listingType {
        id
        name
      }
    }
  }
`;
