import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { createUserStore } from '@/core/stores/createUserStore';
import {
  selectedListingQuery,
  selectListingMutation,
} from '@/domain/hosting/my-listings/hostListingDocuments';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import {
  applyHostSelectedListingToStores,
  commitHostSelectedListing,
  findHostListingById,
  readServerSelectedListingId,
  writeServerSelectedListingToCache,
} from './hostSelectedListing';
import { listingStore } from './listingStore';
import { filterManageTabSelectableListings, resolveManageTabServerListingId } from './manageTabSelection';

type Listings = readonly HostListing[];

/** The listing that the host works on, as the server remembers it for all their screens. */
export function useHostSelectedListing({ skip }: { skip: boolean }) {
  const client = useApolloClient();
  const { data, loading } = useQuery(selectedListingQuery, {
    skip,
    fetchPolicy: 'cache-first',
    context: { skipGenericErrorHandler: true },
  });
  const serverListingId = data?.selectedListingQuery?.id;

  return {
    serverListingId,
    loadingServerSelection: !skip && loading && !serverListingId,

    /** The listing to open on: the route's, else the server's, else the first. An unfinished one never. */
    resolveDefaultListingId(listings: Listings, { routeListingId }: { routeListingId?: string } = {}) {
      const selectable = filterManageTabSelectableListings(listings);
      const isSelectable = selectable.some(({ id }) => id === routeListingId);
      if (isSelectable) return routeListingId;
      const kept = serverListingId ?? readServerSelectedListingId(client);
      return resolveManageTabServerListingId(selectable, kept) ?? selectable.at(0)?.id;
    },

    /** For a listing that the host picks. False if it was not recorded, which the caller has to tell the host. */
    persistSelectedListing: (listingId: string, listings?: Listings) =>
      recordSelectedListing(client, listingId, listings),

    /** Whether one that the host has picked is still on its way. Until then, no other may be selected in its place. */
    isPicking: () => !!recordingStore.getState().done,

    /** For a listing that is shown without having been picked. */
    syncSelectedListingToStores: (listingId: string, listings?: Listings) =>
      applyHostSelectedListingToStores(client, listingId, { listings }),
  };
}

type Recording = {
  /** The one asked for last. */
  listingId?: string;
  /** What was selected on the phone then. */
  former?: string | null;
  done?: Promise<boolean>;
  /** What the server holds by now, and the local copies take once nothing newer is on its way. */
  accepted?: HostListing;
};

const recordingStore = createUserStore<Recording>(() => ({}));

/**
 * Has the server remember the host's listing, then the app's own copies. False, never an error, where that did not
 * work. Selections go out one after another, so that the last one stays; screens that ask for the same share it.
 */
function recordSelectedListing(
  client: GraphQLClient,
  listingId: string,
  listings?: readonly HostListing[],
): Promise<boolean> {
  if (!Number.isFinite(Number(listingId))) return Promise.resolve(false);

  const former = recordingStore.getState();
  if (former.done && former.listingId === listingId) return former.done;

  const hasSignedOut = watchSession();
  const done = record();
  recordingStore.setState({ listingId, done, former: listingStore.getState().selectedListingId });
  return done;

  async function record() {
    await former.done;
    try {
      if (hasSignedOut()) return false;
      const answer = await client.mutate({
        mutation: selectListingMutation,
        variables: { listingId: Number(listingId) },
        context: { skipGenericErrorHandler: true },
      });
      if (hasSignedOut() || !readMutationAnswer(answer).done) return false;
      recordingStore.setState({ accepted: findHostListingById(client, listingId, listings) });
      return true;
    } catch (error) {
      // Signing out cancels the request.
      if (!hasSignedOut()) report(error);
      return false;
    } finally {
      if (recordingStore.getState().done === done) commitAccepted(client);
    }
  }
}

function commitAccepted(client: GraphQLClient) {
  const { accepted, former } = recordingStore.getState();
  recordingStore.setState({}, true);
  if (!accepted) return;
  // A link may have selected another one since.
  if (listingStore.getState().selectedListingId === former) commitHostSelectedListing(client, accepted);
  else writeServerSelectedListingToCache(client, accepted);
}

const report = (error: unknown) =>
  Logger.ddReport({
    name: 'useHostSelectedListing_persistSelectedListing',
    message: 'Failed to persist host selected listing',
    stacktrace: error instanceof Error ? error.message : String(error),
  });
