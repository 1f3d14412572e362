import { useSubmit } from '@/components/form/useSubmit';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import type { RootRoutes } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { tellUndone } from '@/core/toast/tellRefusal';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { initStoreWithListing } from '@/domain/listing-availability/initStoreWithListing';

/** Leads from the off season to the listing's status. */
export function useShowStatus(listingId: string, params: Omit<RootRoutes['ListingStatus'], 'listingId'>) {
  const client = useApolloClient();

  return useSubmit(async (isInFront) => {
    const data = await askServer(client, getListingDetailsForAvailabilityScreen, { id: Number(listingId) });
    if (!isInFront() || tellUndone({ done: !!data?.myPool }, 'Your listing did not load')) return;
    initStoreWithListing(data?.myPool);
    // A link may have led here from the status of another listing, which stays beneath.
    const status = { ...params, listingId };
    whereabouts.returnFrom(['GoOffseason'], 'ListingStatus', status, whereabouts.frontKey());
  });
}
