/*
 * Reads one listing of the host, by its numeric id, with all that `MyPrivateListing` asks for.
 */
import type {
  GetListingDetailsForAvailabilityScreenQuery,
  GetListingDetailsForAvailabilityScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { myPrivateListing } from '@/domain/hosting/my-listings/myPrivateListing';

/**
 * The fragment's own text is appended at the end, since a spread without its definition makes the
 * query invalid.
 */
export const getListingDetailsForAvailabilityScreen: TypedDocumentNode<
  GetListingDetailsForAvailabilityScreenQuery,
  GetListingDetailsForAvailabilityScreenQueryVariables
> = gql`
  query getListingDetailsForAvailabilityScreen($id: Int!) {
    myPool(id: $id) {
      ...MyPrivateListing
    }
  }
  ${myPrivateListing}
`;
