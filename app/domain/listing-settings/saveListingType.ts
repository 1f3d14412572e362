import type { SaveListingTypeMutation, SaveListingTypeMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Saved when the answer's status is "POOL_DATA_SAVED". */
export const saveListingType: TypedDocumentNode<SaveListingTypeMutation, SaveListingTypeMutationVariables> =
  gql`
    mutation saveListingType($data: ListingTypeInput!) {
      saveListingType(data: $data) {
        status
        message
      }
    }
  `;
