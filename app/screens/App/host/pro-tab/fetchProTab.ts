import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { getProTab } from './getProTab';

/** Brings the latest into the cache, for whoever shows that listing now or next. Rejects where there is none. */
export async function fetchProTab(client: GraphQLClient, listingId: string) {
  const answer = await askServer(client, getProTab, { input: { listingId } });
  if (!answer?.pro) throw new Error('Failed to load Pro tab data');
}
