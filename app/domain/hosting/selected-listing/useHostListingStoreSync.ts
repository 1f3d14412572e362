import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { fansStoreStore } from '@/domain/hosting/fansStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { hostAnalyticsStore } from './hostAnalyticsStore';
import { isManageTabSelectableListing } from './manageTabSelection';

type Options = {
  selectedListingId?: string;
  initialized: boolean;
  allManageable: readonly HostListing[];
  /** The function of `useHostSelectedListing`. */
  syncSelectedListingToStores(listingId: string, listings: readonly HostListing[]): void;
};

/** Has the host's stores follow the listing that a screen shows. */
export function useHostListingStoreSync({
  selectedListingId,
  initialized,
  allManageable,
  syncSelectedListingToStores,
}: Options) {
  const listing = allManageable.find(({ id }) => id === selectedListingId);
  const shownId = initialized && listing && isManageTabSelectableListing(listing) ? listing.id : undefined;
  const syncedId = useRef<string>(undefined);

  const sync = useEffectEvent((id: string) => {
    // Fans and a code that were chosen for one listing are not written to in the name of another.
    if (syncedId.current && syncedId.current !== id) fansStoreStore.getState().reset();
    syncedId.current = id;
    if (hostAnalyticsStore.getState().selectedListingId !== id)
      syncSelectedListingToStores(id, allManageable);
  });
  // A screen that lies over this one may work on another listing meanwhile.
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (shownId && isFocused) sync(shownId);
  }, [shownId, isFocused]);
}
