import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { GetMeQuery } from '@/core/graphql/generated';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { storage } from '@/platform/storage';

export const CacheKey = { Me: 'query_cache_me' } as const;

const FOURTEEN_DAYS_IN_SECONDS = 1_209_600;

type CachedQuery<Data> = {
  client: GraphQLClient;
  query: TypedDocumentNode<Data, Record<string, never>>;
  storageKey: (typeof CacheKey)[keyof typeof CacheKey];
  context?: typeof ownErrors.context;
  /** False answers from the client's cache or the stored copy where it can. */
  skipReadFromCache?: boolean;
  /** 0 or less: a stored copy never expires. */
  expirationDurationInSeconds?: number;
  /** Gets the fresh data after a stored copy was served. */
  onRefresh?(data: Data): void;
};

/** Runs a query and keeps its answer on the device. The answer under `CacheKey.Me` becomes the signed-in user. */
export async function makeCachedQuery<Data>(request: CachedQuery<Data>): Promise<Data> {
  if (request.skipReadFromCache === false) {
    const known = await readKnownAnswer(request).catch(report('Error reading from cache: '));
    if (known) return known;
  }
  const { data, askedAt, isLate } = await fetchAnswer(request);
  if (!isLate) {
    if (request.storageKey === CacheKey.Me)
      userStore.getState().updateUser({ ...(data as GetMeQuery).meQuery }, askedAt);
    await storeAnswer(request, data);
  }
  return data;
}

export async function refreshCacheForQuery<Data>(
  request: Pick<CachedQuery<Data>, 'client' | 'query' | 'storageKey'>,
) {
  await makeCachedQuery({ ...request, context: ownErrors.context, skipReadFromCache: true }).catch(() => {});
}

export async function deleteCachedQueryData() {
  await storage.removeItem(CacheKey.Me).catch(() => {});
}

async function readKnownAnswer<Data>(request: CachedQuery<Data>): Promise<Data | undefined> {
  const { client, query, storageKey, expirationDurationInSeconds = FOURTEEN_DAYS_IN_SECONDS } = request;
  const cached = client.readQuery({ query });
  if (cached) return cached as Data;

  const text = await storage.getItem(storageKey);
  if (!text) return undefined;
  const copy: { data: Data; timestamp: number } = JSON.parse(text);
  const oldestAllowed = Date.now() - expirationDurationInSeconds * 1000;
  if (expirationDurationInSeconds > 0 && copy.timestamp < oldestAllowed) return undefined;

  refreshStoredCopy(request).catch(
    report('Error refreshing cache after returning a cached query from cache: '),
  );
  return copy.data;
}

async function refreshStoredCopy<Data>(request: CachedQuery<Data>) {
  const { data, isLate } = await fetchAnswer(request);
  if (isLate) return;
  await storeAnswer(request, data);
  request.onRefresh?.(data);
}

let asked = 0;
let answered = 0;

/** Whether an answer may still come, and be older than what happens now. */
export const isRecordAwaited = () => asked > answered;

async function fetchAnswer<Data>({ client, query, context, storageKey }: CachedQuery<Data>) {
  const hasSignedOut = watchSession();
  const askedAt = nextMoment();
  asked = askedAt;
  const { data } = await client.query({ query, fetchPolicy: 'network-only', context });
  const isLate = hasSignedOut();
  if (!isLate) answered = Math.max(answered, askedAt);
  const isMe = storageKey === CacheKey.Me && !isLate;
  return { data: (isMe ? withNews(data as GetMeQuery, askedAt) : data) as Data, askedAt, isLate };
}

/** What the app has changed or heard since the question is newer than the answer. */
function withNews({ meQuery }: GetMeQuery, askedAt: number): GetMeQuery {
  const { user, userAsOf } = userStore.getState();
  const { unreadAsOf, hasUnreadMessages } = appStore.getState();
  const isNews = ([field]: [string, unknown]) => (userAsOf[field as keyof typeof userAsOf] ?? 0) > askedAt;
  const news = Object.fromEntries(Object.entries({ ...user }).filter(isNews));
  if (unreadAsOf > askedAt) news.unread_message = hasUnreadMessages;
  return { meQuery: meQuery && { ...meQuery, ...news } };
}

const storeAnswer = <Data>({ storageKey }: CachedQuery<Data>, data: Data) =>
  storage.setItem(storageKey, JSON.stringify({ data, timestamp: Date.now() }));

const report = (prefix: string) => (error: unknown) =>
  Logger.ddReport({ name: 'cached-query', message: prefix + toLogJson(error, 2) });
