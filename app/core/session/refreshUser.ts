import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { ownErrors } from '@/core/graphql/ownErrors';
import { appStore } from '@/core/stores/appStore';
import { CacheKey, makeCachedQuery } from './cachedQuery';
import { getMe } from './getMe';
import { updateBadgeCount } from './updateBadgeCount';

/** Loads the signed-in user into the user store and brings the app's badge in line. */
export async function refreshUser(client: GraphQLClient, { context }: Partial<typeof ownErrors> = {}) {
  const { meQuery } = await makeCachedQuery({ client, query: getMe, storageKey: CacheKey.Me, context });
  // A message may have come since the answer.
  if (!appStore.getState().hasUnreadMessages) updateBadgeCount(meQuery?.unread_message);
}
