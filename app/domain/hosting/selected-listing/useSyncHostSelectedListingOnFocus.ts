import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { readServerSelectedListingId } from './hostSelectedListing';
import { resolveManageTabServerListingId } from './manageTabSelection';

type Options = { enabled?: boolean; currentListingId?: string };

/** Has a screen that comes back into view take over the listing that another one has selected meanwhile. */
export function useSyncHostSelectedListingOnFocus(
  listings: readonly HostListing[],
  setListingId: (id: string) => void,
  { enabled = true, currentListingId }: Options = {},
) {
  const client = useApolloClient();
  const isFocused = useIsScreenFocused();

  // At every draw, as any of the arguments may have changed. It costs a look into the cache.
  useEffect(() => {
    if (!isFocused || !enabled) return;
    const kept = readServerSelectedListingId(client);
    const id = kept === currentListingId ? undefined : resolveManageTabServerListingId(listings, kept);
    if (id) setListingId(id);
  });
}
