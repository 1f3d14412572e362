import type { OperationVariables } from '@apollo/client';
import type { GraphQLClient } from './clientRef';
import type { TypedDocumentNode } from './gql';

/**
 * What the server says now, or nothing where it gives no answer. Never rejects and shows no toast: only the caller
 * knows what a missing answer means. Unless the policy is "no-cache", open screens draw what has changed.
 */
export const askServer = <Data, Variables extends OperationVariables>(
  client: GraphQLClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  fetchPolicy: 'network-only' | 'no-cache' = 'network-only',
): Promise<Data | undefined> =>
  client
    .query<Data>({
      query,
      variables,
      fetchPolicy,
      context: { skipGenericErrorHandler: true },
    })
    .then(
      ({ data }) => data,
      () => undefined,
    );
