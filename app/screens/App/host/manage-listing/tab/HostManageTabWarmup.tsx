/*
 * Asks for the host's listings and the selected one, and stores the type name of the listing that
 * the Manage tab would show. Cached listings give a first name, which the server's answer then
 * replaces. Once the hub is marked active in the store, nothing more is written. The component
 * itself renders nothing.
 */
import { useEffect } from 'react';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { useHostManageTabDisplayStore } from '@/domain/hosting/manage/hostManageTabDisplayStore';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import {
  prefetchHostSelectedListing,
  readCachedHostListings,
  readServerSelectedListingId,
} from '@/domain/hosting/selected-listing/hostSelectedListing';
import {
  mergeManageableHostListings,
  pickManageTabPreviewListing,
} from '@/domain/hosting/selected-listing/manageTabSelection';
import { isListingLive, isListingManageble } from '@/domain/listings/ListingStatus';

/** Gives the Manage tab its name before the host has opened it. */
export function HostManageTabWarmup() {
  const client = useApolloClient();

  useEffect(() => {
    // Set on unmount, and when the client changes. An answer or a failure that comes later is then
    // dropped.
    let isOver = false;
    const publish = (listings: readonly HostListing[]) => {
      if (!isOver) publishPreview(client, listings);
    };

    // Both at once, so that the tabs, which ask for the same listings, share the request.
    const chosen = prefetchHostSelectedListing(client);
    // The generic handler is passed over, since a failure is reported below.
    const loaded = client.query({
      query: myPools,
      fetchPolicy: 'network-only',
      context: { skipGenericErrorHandler: true },
    });

    // Waits for the selected listing, whose id `publishPreview` reads back through the client. An
    // empty cache is not published, as that would clear the name.
    const fromCache = chosen.then(() => {
      const cached = readCachedHostListings(client);
      if (cached?.length) publish(cached);
    });
    // Waits for the cached round too, so the fresh listings are published last and cannot be
    // overwritten by older ones. If either request fails, one report is sent and a name from the
    // cache stays.
    Promise.all([loaded, fromCache]).then(
      ([{ data }]) => publish(data?.myPoolsQuery ?? []),
      (error: unknown) => {
        if (isOver) return;
        Logger.ddReport({
          name: 'HostManageTabWarmup: prefetch failed',
          message: getErrorMessage(error) ?? String(error),
        });
      },
    );
    return () => {
      isOver = true;
    };
  }, [client]);

  return null;
}

function publishPreview(client: GraphQLClient, listings: readonly HostListing[]) {
  const display = useHostManageTabDisplayStore.getState();
  // Checked at each publishing, since the host may open the tab between the first and the second.
  if (display.manageListingUiActive) return;
  const offered = mergeManageableHostListings(
    listings.filter(isListingManageble),
    listings.filter((listing) => !isListingLive(listing)),
  );
  // The server's choice counts only among the listings on offer. A selected court that is 90 %
  // done can give way to the pool, while a finished one is kept.
  const preview = pickManageTabPreviewListing(offered, readServerSelectedListingId(client));
  // Without a listing to show, undefined clears the name.
  display.setListingTypeName(preview?.listingType?.name);
}
