import { StackActions } from '@react-navigation/native';
import { useSubmit } from '@/components/form/useSubmit';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes } from '@/core/navigation/routes';
import { tellUndone } from '@/core/toast/tellRefusal';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { initStoreWithListing } from '@/domain/listing-availability/initStoreWithListing';

/** Leads from the off season to the listing's status. */
export function useShowStatus(listingId: string, params: NonNullable<RootRoutes['ListingStatus']>) {
  const client = useApolloClient();

  return useSubmit(async (isInFront) => {
    const data = await askServer(client, getListingDetailsForAvailabilityScreen, { id: Number(listingId) });
    if (!isInFront() || tellUndone({ done: !!data?.myPool }, 'Your listing did not load')) return;
    initStoreWithListing(data?.myPool);
    // Goes back to the status screen below. There is none if a link has led here.
    const open = params.isDeepLink ? StackActions.replace : StackActions.popTo;
    RootNavigation.dispatch(open('ListingStatus', params));
  });
}
