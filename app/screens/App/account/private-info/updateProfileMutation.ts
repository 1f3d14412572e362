/*
 * Defines the mutation that saves profile edits and answers with the profile fields of the shared
 * fragment.
 */
import type { UpdateProfileMutation, UpdateProfileMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { meFragment } from '@/core/session/getMe';

/**
 * All variables are nullable, so a caller can send only the fields that change. The fragment is
 * appended at the end because `...MyProfile` needs its definition in the same document.
 */
export const updateProfileMutation: TypedDocumentNode<UpdateProfileMutation, UpdateProfileMutationVariables> =
  gql`
  mutation updateProfile(
    $first_name: String
    $last_name: String
    $bio: String
    $image_url: String
    $email: String
    $dob: String
    $current_password: String
    $new_password: String
  ) {
    updateProfile(
      first_name: $first_name
      last_name: $last_name
      bio: $bio
      image_url: $image_url
      email: $email
      dob: $dob
      current_password: $current_password
      new_password: $new_password
    ) {
      ...MyProfile
    }
  }
  ${meFragment}
`;
