import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { Logger } from '@/core/logging/Logger';
import { createUserStore } from '@/core/stores/createUserStore';
import { myPools, selectedListingQuery } from '@/domain/hosting/my-listings/hostListingDocuments';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { hostAnalyticsStore } from './hostAnalyticsStore';
import { listingStore } from './listingStore';

const prefetchStore = createUserStore<{ client?: GraphQLClient; done?: Promise<void> }>(() => ({}));

/** Brings the listing that the host chose last into the cache, once for all callers. Never rejects. */
export function prefetchHostSelectedListing(client: GraphQLClient): Promise<void> {
  // A change of region brings another client, whose cache knows nothing yet.
  const prefetch = prefetchStore.getState();
  if (prefetch.done && prefetch.client === client) return prefetch.done;

  const request = client.query({
    query: selectedListingQuery,
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });
  const done: Promise<void> = request.then(
    () => {},
    (error: unknown) => {
      // Signing out cancels the request: that is no failure, and the next session may have its own by now.
      if (prefetchStore.getState().done !== done) return;
      resetHostSelectedListingPrefetch();
      Logger.ddReport({
        name: 'prefetchHostSelectedListing',
        message: 'Failed to prefetch host selected listing',
        stacktrace: error instanceof Error ? error.message : String(error),
      });
    },
  );
  prefetchStore.setState({ client, done });
  return done;
}

export function resetHostSelectedListingPrefetch() {
  prefetchStore.setState({}, true);
}

export function readServerSelectedListingId(client: GraphQLClient): string | undefined {
  return readCached(client, selectedListingQuery)?.selectedListingQuery?.id;
}

/** Also if it is none. */
export const knowsServerSelectedListing = (client: GraphQLClient) =>
  !!readCached(client, selectedListingQuery);

export function writeServerSelectedListingToCache(client: GraphQLClient, listing: HostListing) {
  client.writeQuery({ query: selectedListingQuery, data: { selectedListingQuery: listing } });
}

export const readCachedHostListings = (client: GraphQLClient) => readCached(client, myPools)?.myPoolsQuery;

/** Looks in the given list first, then among the host's cached listings. */
export function findHostListingById(client: GraphQLClient, id: string, listings?: readonly HostListing[]) {
  return findById(listings, id) ?? findById(readCachedHostListings(client), id);
}

/** Looks only in the given list, or without one in the cache. An id that is not there changes nothing. */
export function applyHostSelectedListingToStores(
  client: GraphQLClient,
  id: string,
  options?: { listings?: readonly HostListing[] },
) {
  const listing = findById(options?.listings ?? readCachedHostListings(client), id);
  if (listing) putIntoStores(listing);
}

/** Takes over a listing that the server has accepted as the selected one, into the cache and all stores. */
export function commitHostSelectedListing(client: GraphQLClient, listing: HostListing) {
  writeServerSelectedListingToCache(client, listing);
  putIntoStores(listing);
}

function putIntoStores(listing: HostListing) {
  listingStore.getState().setSelectedListing(listing);
  hostAnalyticsStore.getState().setSelectedListing(listing);
  const cover = listing.images.find((image) => image.cover && image.url);
  if (cover) hostAnalyticsStore.getState().setSelectedListingCoverPhoto(cover.url);
}

const findById = (listings: readonly HostListing[] | undefined, id: string) =>
  listings?.find((listing) => listing.id === id);

function readCached<Data>(client: GraphQLClient, query: TypedDocumentNode<Data, Record<string, never>>) {
  try {
    return client.readQuery({ query });
  } catch {
    return null;
  }
}
