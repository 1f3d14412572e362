/*
 * Fetches a listing's user under the alias created_by, the name by which the host's card reads it,
 * with the fields of the basic user fragment.
 */
import type {
  ListingHostForCheckoutQuery,
  ListingHostForCheckoutQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { basicUserFragment } from '@/core/graphql/userFragments';

export const listingHostForCheckout: TypedDocumentNode<
  ListingHostForCheckoutQuery,
  ListingHostForCheckoutQueryVariables
> = gql`
  query listingHostForCheckout($id: Int!) {
    poolPublic(id: $id) {
      id
      created_by: user { ...BasicUser }
    }
  }
  ${basicUserFragment}
`;
