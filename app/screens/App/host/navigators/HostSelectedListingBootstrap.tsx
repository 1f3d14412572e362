import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { prefetchHostSelectedListing } from '@/domain/hosting/selected-listing/hostSelectedListing';

/** Prefetches the listing that the host has last selected. */
export function HostSelectedListingBootstrap() {
  const client = useApolloClient();
  useEffect(() => {
    void prefetchHostSelectedListing(client);
  }, [client]);
  return null;
}
