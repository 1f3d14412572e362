/*
 * Holds the GraphQL documents that the phone steps send: one query that looks a number up, and
 * mutations that text a code, verify a number and sign in by code. Each is typed with its result
 * and variables, so the hooks that run it are checked against the schema's types.
 */
import type {
  LookupMobileNumberQuery,
  LookupMobileNumberQueryVariables,
  MobileLoginMutation,
  MobileLoginMutationVariables,
  SendVerificationCodeToMobileMutation,
  SendVerificationCodeToMobileMutationVariables,
  VerifyUserMobileNumberMutation,
  VerifyUserMobileNumberMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Asks for the owner's id alone: useNumberLookup passes it on as text, or undefined where there is
 * none.
 */
export const lookupMobileNumberQuery: TypedDocumentNode<
  LookupMobileNumberQuery,
  LookupMobileNumberQueryVariables
> = gql`
  query lookupMobileNumber($data: LookupMobileNumberInput!) {
    lookupMobileNumber(data: $data) {
      user_id
    }
  }
`;

/**
 * `text_body` is read only by a caller that set `includeCode`; useSendCode takes the digits from
 * it.
 */
export const sendVerificationCodeToMobileMutation: TypedDocumentNode<
  SendVerificationCodeToMobileMutation,
  SendVerificationCodeToMobileMutationVariables
> = gql`
  mutation sendVerificationCodeToMobile($data: SendVerificationCodeInput!, $includeCode: Boolean) {
    sendVerificationCodeToMobile(data: $data, includeCode: $includeCode) {
      status
      text_body
    }
  }
`;

/**
 * The answer carries no number, so after a lost one useVerifyNumber has to compare the user's own
 * record.
 */
export const verifyUserMobileNumberMutation: TypedDocumentNode<
  VerifyUserMobileNumberMutation,
  VerifyUserMobileNumberMutationVariables
> = gql`
  mutation verifyUserMobileNumber($data: VerifyUserMobileNumberInput!) {
    verifyUserMobileNumber(data: $data) {
      status
    }
  }
`;

/** Our own name for signing in by a texted code: a server that calls it otherwise changes only this. */
export const mobileLoginMutation: TypedDocumentNode<MobileLoginMutation, MobileLoginMutationVariables> = gql`
  mutation mobileLogin($data: MobileLoginInput!) {
    mobileLogin(data: $data) {
      id
      access_token
    }
  }
`;
