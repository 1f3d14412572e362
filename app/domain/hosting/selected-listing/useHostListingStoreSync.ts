import { useEffect, useEffectEvent } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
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

  const sync = useEffectEvent((id: string) => {
    if (hostAnalyticsStore.getState().selectedListingId !== id)
      syncSelectedListingToStores(id, allManageable);
  });
  // A screen that lies over this one may work on another listing meanwhile.
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (shownId && isFocused) sync(shownId);
  }, [shownId, isFocused]);
}
