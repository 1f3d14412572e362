import type {
  SetGeneralListingAvailabilityMutation,
  SetGeneralListingAvailabilityMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Changes only what is sent. */
export const setGeneralListingAvailability: TypedDocumentNode<
  SetGeneralListingAvailabilityMutation,
  SetGeneralListingAvailabilityMutationVariables
> = gql`
  mutation setGeneralListingAvailability($input: SetGeneralListingAvailabilityInput!) {
    setGeneralListingAvailability(input: $input) {
      __typename
      ... on SetGeneralListingAvailabilityResponse {
        result {
          succeeded
        }
      }
      ... on BaseError {
        message
      }
    }
  }
`;
