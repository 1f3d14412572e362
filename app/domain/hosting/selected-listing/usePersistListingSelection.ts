import { useRef } from 'react';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { isManageTabSelectableListing } from './manageTabSelection';

type Options = {
  selectedListingId?: string;
  setSelectedListingId(listingId: string): void;
  allManageable: readonly HostListing[];
  /** False where the server did not take it. */
  persistSelectedListing(listingId: string, listings: readonly HostListing[]): Promise<boolean>;
};

/**
 * Selects a listing for all of the host's screens, the last one that was asked for. False where that was not possible.
 */
export function usePersistListingSelection({
  selectedListingId,
  setSelectedListingId,
  allManageable,
  persistSelectedListing,
}: Options) {
  const onItsWay = useRef<string>(undefined);

  return async (listingId: string): Promise<boolean> => {
    if (listingId === selectedListingId && !onItsWay.current) return true;
    const listing = allManageable.find(({ id }) => id === listingId);
    if (!listing || !isManageTabSelectableListing(listing)) return false;

    onItsWay.current = listingId;
    const done = await persistSelectedListing(listingId, allManageable);
    if (onItsWay.current !== listingId) return done;
    onItsWay.current = undefined;
    if (done) setSelectedListingId(listingId);
    return done;
  };
}
