import type { GraphQLClient } from '@/core/graphql/clientRef';
import { userStore } from '@/core/stores/userStore';
import { getPassByUserId } from '@/domain/memberships/membershipDocuments';

/**
 * The guest's membership as the server has it now, for when an answer was lost. Null without one, undefined where
 * nobody can tell. Never rejects.
 */
export async function fetchLatestPremium(client: GraphQLClient) {
  const answer = await client
    .query({
      query: getPassByUserId,
      variables: { userId: Number(userStore.getState().user?.id) },
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true },
    })
    .catch(() => undefined);
  const latest = answer?.data?.passByUserId;
  if (!latest) return undefined;
  return latest.__typename === 'Premium' ? latest : null;
}
