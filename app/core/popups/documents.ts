/*
 * GraphQL documents for popups and experiments, two queries and one mutation, each typed with its
 * result and its variables so that a caller has both checked. A popup's `id` from the answer to
 * `getPopups` is what `setPopupSeen` takes as `popupId`.
 */
import type {
  GetPopupsQuery,
  GetPopupsQueryVariables,
  GetUserExperimentsQuery,
  GetUserExperimentsQueryVariables,
  SetPopupValMutation,
  SetPopupValMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getUserExperiments: TypedDocumentNode<
  GetUserExperimentsQuery,
  GetUserExperimentsQueryVariables
> = gql`
  query getUserExperiments($input: GetUserExperimentsInput) {
    getUserExperiments(input: $input) {
      experiment {
        created_at
        description
        id
        name
        status
        updated_at
      }
      group {
        description
        experiment_id
        id
        is_control
        name
        weight
      }
    }
  }
`;

export const getPopups: TypedDocumentNode<GetPopupsQuery, GetPopupsQueryVariables> = gql`
  query getPopups {
    getPopups {
      id
      name
      user_data
    }
  }
`;

/**
 * Both `key` and `value` are strings, so a flag goes out as text, as in `disabled` with `true`.
 */
export const setPopupSeen: TypedDocumentNode<SetPopupValMutation, SetPopupValMutationVariables> = gql`
  mutation setPopupVal($popupId: ID!, $key: String!, $value: String!) {
    setPopupVal(popup_id: $popupId, key: $key, value: $value) {
      success
    }
  }
`;
