import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { prefetchHostSelectedListing } from '@/domain/hosting/selected-listing/hostSelectedListing';

/** Asks for the listing that the host chose last before any of their screens needs it. */
export function HostSelectedListingBootstrap() {
  const client = useApolloClient();
  useEffect(() => {
    void prefetchHostSelectedListing(client);
  }, [client]);
  return null;
}
