import { useEffect, useRef } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';

/**
 * Uploads and deletions are saved at once, so they hold however the host leaves the photos. Other screens are refreshed
 * then, and again if an upload finishes later. The caller reports each change with what this gives.
 */
export function useRefreshAfterChanges(listingId: string | number | undefined) {
  const client = useApolloClient();
  const hasChanged = useRef(false);
  const hasLeft = useRef(false);

  useEffect(() => {
    const hasSignedOut = watchSession();
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      if (listingId && hasChanged.current && !hasSignedOut()) void refreshHostListing(client, listingId);
    };
  }, [client, listingId]);

  return function noteChange() {
    hasChanged.current = true;
    if (listingId && hasLeft.current) void refreshHostListing(client, listingId);
  };
}
