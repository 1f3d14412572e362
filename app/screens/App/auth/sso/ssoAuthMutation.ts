/*
 * Signs a person in through an SSO provider and asks for the access token together with the five
 * profile fields that `hasMissingProfileData` looks at.
 */
import type { SsoAuthMutation, SsoAuthMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const ssoAuthMutation: TypedDocumentNode<SsoAuthMutation, SsoAuthMutationVariables> = gql`
  mutation ssoAuth($data: SsoAuthInput!) {
    SsoAuth(data: $data) {
      id
      access_token
      new_user
      firstname
      lastname
      date_birthday
      description
      img_url
      mobile_number
    }
  }
`;
