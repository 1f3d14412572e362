import { isManageTabSelectableListing } from './manageTabSelection';
import type { HostListing } from './myPrivateListing';

type Options = {
  selectedListingId?: string;
  setSelectedListingId(listingId: string): void;
  allManageable: readonly HostListing[];
  /** False where the server did not take it. */
  persistSelectedListing(listingId: string, listings: readonly HostListing[]): Promise<boolean>;
};

/** Selects a listing for all of the host's screens. False where that was not possible. */
export function usePersistListingSelection({
  selectedListingId,
  setSelectedListingId,
  allManageable,
  persistSelectedListing,
}: Options) {
  return async (listingId: string): Promise<boolean> => {
    if (listingId === selectedListingId) return true;
    const listing = allManageable.find(({ id }) => id === listingId);
    if (!listing || !isManageTabSelectableListing(listing)) return false;
    if (!(await persistSelectedListing(listingId, allManageable))) return false;
    setSelectedListingId(listingId);
    return true;
  };
}
