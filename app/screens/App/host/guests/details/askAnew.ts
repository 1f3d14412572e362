import type { GraphQLClient } from '@/core/graphql/clientRef';

type Question = Pick<Parameters<GraphQLClient['query']>[0], 'query' | 'variables'>;

/** By their variables. */
const latest = new Map<string, Promise<boolean>>();

/**
 * Brings the server's present answer into the cache, and says whether it has come. One request at a time: an answer
 * from before the latest change must neither serve for it nor come after it.
 */
export function askAnew(client: GraphQLClient, { query, variables }: Question): Promise<boolean> {
  const context = { skipGenericErrorHandler: true };
  const ask = () =>
    client.query({ query, variables, fetchPolicy: 'network-only', context }).then(
      () => true,
      () => false,
    );
  const key = JSON.stringify(variables);
  const answer = (latest.get(key) ?? Promise.resolve()).then(ask);
  latest.set(key, answer);
  return answer;
}
