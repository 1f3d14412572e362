/*
 * Typed mutation that sends the profile data as one input and selects only a status and a message,
 * not the profile.
 */
import type { CreateProfileMutation, CreateProfileMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const createProfile: TypedDocumentNode<CreateProfileMutation, CreateProfileMutationVariables> = gql`
  mutation createProfile($data: CreateProfileInput!) {
    createProfile(data: $data) {
      status
      message
    }
  }
`;
