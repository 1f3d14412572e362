import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { selectedListingQuery } from '@/domain/hosting/my-listings/hostListingDocuments';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { applyHostSelectedListingToStores, readServerSelectedListingId } from './hostSelectedListing';
import { filterManageTabSelectableListings, resolveManageTabServerListingId } from './manageTabSelection';
import { recordSelectedListing } from './recordSelectedListing';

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

    /** For a pick of the host. False where it was not recorded, which is the caller's to tell. */
    persistSelectedListing: (listingId: string, listings?: Listings) =>
      recordSelectedListing(client, listingId, listings),

    /** For a listing that is shown without having been picked. */
    syncSelectedListingToStores: (listingId: string, listings?: Listings) =>
      applyHostSelectedListingToStores(client, listingId, { listings }),
  };
}
