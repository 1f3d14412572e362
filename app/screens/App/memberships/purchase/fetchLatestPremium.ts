import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { userStore } from '@/core/stores/userStore';
import { getPassByUserId } from '@/domain/memberships/membershipDocuments';

/**
 * The guest's membership as the server has it now, for when an answer was lost. Null without one, undefined where
 * nobody can tell. Never rejects.
 */
export async function fetchLatestPremium(client: GraphQLClient) {
  const userId = Number(userStore.getState().user?.id);
  const latest = (await askServer(client, getPassByUserId, { userId }, 'no-cache'))?.passByUserId;
  return latest && (latest.__typename === 'Premium' ? latest : null);
}
