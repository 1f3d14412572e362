/*
 * Defines the GraphQL operations of verification: two queries and one mutation. The type
 * parameters tie each document to its generated result and variables, so a selection and its types
 * must change together.
 */
import type {
  GetMyVerificationsQuery,
  GetMyVerificationsQueryVariables,
  GetVerificationStatusQuery,
  GetVerificationStatusQueryVariables,
  VerifyGuestMutation,
  VerifyGuestMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getVerificationStatus: TypedDocumentNode<
  GetVerificationStatusQuery,
  GetVerificationStatusQueryVariables
> = gql`
  query getVerificationStatus {
    getVerificationStatus
  }
`;

export const getMyVerifications: TypedDocumentNode<
  GetMyVerificationsQuery,
  GetMyVerificationsQueryVariables
> = gql`
  query getMyVerifications {
    meQuery {
      id
      verificationsPrivate {
        img_id_approved
        img_proof_approved
        passport_drive_url
        pool_proof_url
        successful_booking
      }
      is_under_age
    }
  }
`;

/**
 * The answer is a union, so a user who isn't found comes back as ordinary data with a `message`.
 * Callers must check which member they got before reading `url`.
 */
export const verifyGuest: TypedDocumentNode<VerifyGuestMutation, VerifyGuestMutationVariables> = gql`
  mutation verifyGuest {
    verifyGuest {
      ... on VerifyGuestResponse {
        url
      }
      ... on UserNotFoundError {
        message
      }
    }
  }
`;
