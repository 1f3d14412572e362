import { clientRef } from '@/core/graphql/clientRef';
import { CacheKey, refreshCacheForQuery } from './cachedQuery';
import { getMe } from './getMe';

/** Loads the signed-in user anew, into the store and onto the device. Never rejects. */
export async function refreshUserCache() {
  const { client } = clientRef;
  if (client) await refreshCacheForQuery({ client, query: getMe, storageKey: CacheKey.Me });
}
