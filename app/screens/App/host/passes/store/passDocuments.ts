/*
 * Four typed GraphQL documents, one query and three mutations, that read a pass through the same
 * fragment, so it has the same fields whichever of them brings it. Saving and activating can
 * answer with an error type in place of the pass, while the list and deactivation select passes
 * alone.
 */
import type {
  ActivatePassMutation,
  ActivatePassMutationVariables,
  DeactivatePassMutation,
  DeactivatePassMutationVariables,
  HostPassesQuery,
  HostPassesQueryVariables,
  SavePassMutation,
  SavePassMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { hostPassV2Fragment } from '@/domain/passes/passFragments';

export const hostPasses: TypedDocumentNode<HostPassesQuery, HostPassesQueryVariables> = gql`
  query hostPasses($input: GetHostPassesInput!) {
    hostPasses(input: $input) { ...HostPassV2 }
  }
  ${hostPassV2Fragment}
`;

/**
 * A refusal arrives as data, not as a GraphQL error, so a caller has to tell the two shapes apart
 * before it reads a pass.
 */
export const savePassMutation: TypedDocumentNode<SavePassMutation, SavePassMutationVariables> = gql`
  mutation savePass($input: PassInput!) {
    savePass(input: $input) {
      ... on InvalidPassError { userMessages }
      ... on Pass { ...HostPassV2 }
    }
  }
  ${hostPassV2Fragment}
`;

export const activatePassMutation: TypedDocumentNode<ActivatePassMutation, ActivatePassMutationVariables> =
  gql`
  mutation activatePass($input: ActivatePassInput!) {
    activatePass(input: $input) {
      ... on PassActivationError { userMessages }
      ... on Pass { ...HostPassV2 }
    }
  }
  ${hostPassV2Fragment}
`;

export const deactivatePassMutation: TypedDocumentNode<
  DeactivatePassMutation,
  DeactivatePassMutationVariables
> = gql`
  mutation deactivatePass($input: DeactivatePassInput!) {
    deactivatePass(input: $input) { ...HostPassV2 }
  }
  ${hostPassV2Fragment}
`;
