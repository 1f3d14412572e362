import { useHostListingStoreSync } from './useHostListingStoreSync';
import { useHostRouteListingSelection } from './useHostRouteListingSelection';
import { useHostSelectedListing } from './useHostSelectedListing';
import { useManageListingAutoSelection } from './useManageListingAutoSelection';
import { usePersistListingSelection } from './usePersistListingSelection';

type Link = {
  listingIdFromRoute?: string;
  /** Any value that is another one for each link. */
  linkHandlingID: unknown;
};

/** The listing of a host's screen, which follows every link. The host's stores follow the screen. */
export function useLinkedListingSelection({ listingIdFromRoute, linkHandlingID }: Link) {
  const selection = useManageListingAutoSelection({ listingIdFromRoute });
  const { allManageable, initialized } = selection;
  const { syncSelectedListingToStores } = useHostSelectedListing({
    skip: !initialized || allManageable.length === 0,
  });
  const select = usePersistListingSelection(selection);
  useHostListingStoreSync({ ...selection, syncSelectedListingToStores });
  useHostRouteListingSelection({
    initialListingId: listingIdFromRoute,
    linkHandlingID,
    allManageableLength: allManageable.length,
    applyListingSelection: select,
  });

  /** False where the listing could not be selected. */
  return { ...selection, select };
}
