import type {
  SetGeneralListingAvailabilityMutation,
  SetGeneralListingAvailabilityMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Changes only what is sent: a listing that opens all year again has to send `seasonStart: null`. */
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
