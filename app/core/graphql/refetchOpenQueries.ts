import type { DocumentNode } from 'graphql';
import type { GraphQLClient } from './clientRef';

/**
 * Fetches again what the open screens show of these documents, each query with its own variables. Never rejects.
 * As a mutation's own `refetchQueries`, one failed fetch would report a purchase as failed after it was paid.
 */
export async function refetchOpenQueries(client: GraphQLClient, documents: readonly DocumentNode[]) {
  const open = [...client.getObservableQueries('active')];
  const stale = open.filter(({ options }) => documents.includes(options.query));
  await Promise.allSettled(stale.map((query) => query.refetch()));
}
