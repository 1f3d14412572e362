import { useEffect, useEffectEvent, useState } from 'react';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { tellUndone } from '@/core/toast/tellRefusal';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import {
  filterManageTabSelectableListings,
  hasOnlyIncompleteManageListings,
  mergeManageableHostListings,
} from './manageTabSelection';
import { useHostSelectedListing } from './useHostSelectedListing';
import { useSyncHostSelectedListingOnFocus } from './useSyncHostSelectedListingOnFocus';

type Selection = {
  listingId?: string;
  /** The server's selection when this screen changed to another listing. It must not replace that one. */
  overruled?: string;
  /** Made from cached listings, and judged again once the server has answered. */
  isProvisional?: boolean;
};

type Options = {
  listingIdFromRoute?: string;
  /** For pieces that say nothing of the listing: their screen renews it, if it has to. */
  isStatic?: boolean;
};

/** The listing that a host's screen works on. Any number of screens may ask at once. */
export function useManageListingAutoSelection({ listingIdFromRoute, isStatic = false }: Options = {}) {
  const pools = useMyPools({ fetchPolicy: 'cache-and-network' });
  useOnReturn(() => !(isStatic && pools.hasLoaded) && pools.refetch());
  const allManageable = mergeManageableHostListings(pools.manageable, pools.inactive);
  const selectable = filterManageTabSelectableListings(allManageable);
  const hasChoice = selectable.length > 1;
  const hasOnlyIncomplete = hasOnlyIncompleteManageListings(allManageable);

  const { serverListingId, ...server } = useHostSelectedListing({ skip: allManageable.length === 0 });
  const [selection, setSelection] = useState<Selection>();
  // A screen that has something to show does not wait for the list to be renewed.
  const isAwaited = pools.loading && selectable.length === 0 && !selection;
  const loading = isAwaited || (hasChoice && server.loadingServerSelection);
  const hasFailed = !loading && !!pools.error && !pools.hasLoaded;

  const select = (listingId: string | undefined) => setSelection({ listingId, overruled: serverListingId });
  // A selected listing that has left the list, by another phone say, gives way to the next.
  const selectedListingId = allManageable.find(({ id }) => id === selection?.listingId)?.id;
  const defaultListingId = server.resolveDefaultListingId(allManageable, {
    routeListingId: listingIdFromRoute,
  });

  // After a failed load, the selection waits for the retry.
  const isDue = !selection || (selection.isProvisional && !pools.loading);
  if (isDue && !loading && !hasFailed) {
    setSelection({ listingId: defaultListingId, overruled: serverListingId, isProvisional: pools.loading });
  } else if (selection?.overruled && selectedListingId === serverListingId) {
    setSelection({ ...selection, overruled: undefined });
  }

  const fillIn = useEffectEvent((listingId: string) => {
    select(listingId);
    // Another screen may have recorded it already.
    if (listingId === serverListingId) server.syncSelectedListingToStores(listingId, allManageable);
    else void server.persistSelectedListing(listingId, allManageable);
  });
  // For example when the host has finished their first listing since.
  const missing = selection && !selectedListingId && !loading ? defaultListingId : undefined;
  useEffect(() => {
    if (missing) fillIn(missing);
  }, [missing]);

  useSyncHostSelectedListingOnFocus(selectable, select, {
    enabled: !!selection && hasChoice && serverListingId !== selection.overruled,
    currentListingId: selectedListingId,
  });

  const confirmation = useLatestRequest();
  async function confirmCompleteListingSelection(listingId: string) {
    if (!selectable.some(({ id }) => id === listingId)) return;
    const isLate = confirmation.begin();
    const done = await server.persistSelectedListing(listingId, allManageable);
    if (isLate() || tellUndone({ done })) return;
    select(listingId);
  }

  const initialized = !!selection || hasFailed;
  const isUnselected = initialized && !selectedListingId && allManageable.length > 0;
  return {
    selectedListingId,
    /** Leaves the server's selection as it is. */
    setSelectedListingId: select,
    initialized,
    loading,
    allManageable,
    inactive: pools.inactive,
    shouldShowListingSelectorOnly: isUnselected && hasOnlyIncomplete,
    isResolvingSelection: isUnselected && !hasOnlyIncomplete,
    confirmCompleteListingSelection,
    persistSelectedListing: server.persistSelectedListing,
    /** Only where the lists are unknown: a failed renewal leaves them as they were. */
    error: hasFailed ? pools.error : undefined,
    refetch: pools.refetch,
  };
}
