/*
 * GraphQL queries that read a user's popups and experiment groups, each typed with its answer and
 * its variables. Both only ask; nothing here writes.
 */
import type {
  GetPopupsQuery,
  GetPopupsQueryVariables,
  GetUserExperimentsQuery,
  GetUserExperimentsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

// In a file of their own: without a user, neither is read before the first screen stands.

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
 * `$input` is nullable, so the query is valid without it, whereas the answer has the experiment
 * and the group side by side.
 */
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
