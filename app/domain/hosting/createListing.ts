import type { CreateListingMutation, CreateListingMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Created when the answer's status is "LISTING_CREATED" and it names the listing. */
export const createListing: TypedDocumentNode<CreateListingMutation, CreateListingMutationVariables> = gql`
  mutation createListing($data: CreateListingInput!) {
    createListing(data: $data) {
      pool_id
      status
      message
    }
  }
`;
