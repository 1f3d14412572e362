/*
 * Holds the two reads and the one write for how guests get into a listing. Both reads fetch
 * `myPool` by its id and share the instruction, the photos, the camera flag and the host
 * interaction setting.
 */
import type {
  GetListingDetailsForAccessScreenQuery,
  GetListingDetailsForAccessScreenQueryVariables,
  GetOnboardingAccessDetailsQuery,
  GetOnboardingAccessDetailsQueryVariables,
  SaveListingAccessInstructionMutation,
  SaveListingAccessInstructionMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * The id is an `Int!`, and GraphQL takes no string for that, so an id kept as text has to be made
 * a number first.
 */
export const getListingDetailsForAccessScreen: TypedDocumentNode<
  GetListingDetailsForAccessScreenQuery,
  GetListingDetailsForAccessScreenQueryVariables
> = gql`
  query getListingDetailsForAccessScreen($id: Int!) {
    myPool(id: $id) {
      id
      host_interaction_setting
      special_access_instruction
      access_photos { id image_url }
      is_security_cameras
      listingType { id name }
    }
  }
`;

/**
 * Adds `entry_method` and `share_access_timing`, but has no `listingType`: whoever needs the type
 * reads the query above.
 */
export const getOnboardingAccessDetails: TypedDocumentNode<
  GetOnboardingAccessDetailsQuery,
  GetOnboardingAccessDetailsQueryVariables
> = gql`
  query getOnboardingAccessDetails($id: Int!) {
    myPool(id: $id) {
      id
      host_interaction_setting
      special_access_instruction
      entry_method
      share_access_timing
      is_security_cameras
      access_photos { id image_url }
    }
  }
`;

/** Each screen sends what it edits: whatever is left out stays as it is. */
export const saveListingAccessInstruction: TypedDocumentNode<
  SaveListingAccessInstructionMutation,
  SaveListingAccessInstructionMutationVariables
> = gql`
  mutation saveListingAccessInstruction($data: SpecialAccessInput!) {
    saveListingAccessInstruction(data: $data) { status message }
  }
`;
