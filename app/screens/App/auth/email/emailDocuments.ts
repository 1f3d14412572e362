/*
 * Holds the GraphQL documents of the email steps, each typed with its generated result and
 * variables.
 */
import type {
  EmailLoginMutation,
  EmailLoginMutationVariables,
  ForgotPasswordMutation,
  ForgotPasswordMutationVariables,
  LookupEmailQuery,
  LookupEmailQueryVariables,
  SignUpMutation,
  SignUpMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * The `id` tells whether an account exists; name and photo greet its owner, and the number decides
 * whether SMS recovery is offered.
 */
export const lookupEmailQuery: TypedDocumentNode<LookupEmailQuery, LookupEmailQueryVariables> = gql`
  query lookupEmail($data: LookupEmailInput!) {
    lookupEmail(data: $data) {
      id
      firstname
      img_url
      mobile_number
    }
  }
`;

/**
 * `status` is requested beside the token because a token alone doesn't prove success.
 */
export const signUp: TypedDocumentNode<SignUpMutation, SignUpMutationVariables> = gql`
  mutation signUp($data: SignUpInput!) {
    signUp(data: $data) {
      status
      id
      access_token
    }
  }
`;

/**
 * The code is nullable: the first login and a resend leave it out.
 */
export const emailLoginMutation: TypedDocumentNode<EmailLoginMutation, EmailLoginMutationVariables> = gql`
  mutation emailLogin($email: String!, $password: String!, $verification_code: String) {
    emailLogin(email: $email, password: $password, verification_code: $verification_code) {
      id
      access_token
    }
  }
`;

/**
 * `message` is shown to the person for both a sent and a refused mail.
 */
export const forgotPasswordMutation: TypedDocumentNode<
  ForgotPasswordMutation,
  ForgotPasswordMutationVariables
> = gql`
  mutation forgotPassword($data: ForgotPasswordInput!) {
    forgotPassword(data: $data) {
      status
      message
    }
  }
`;
