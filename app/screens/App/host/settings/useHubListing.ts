import { useEffect } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { listingStore, useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { listingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';

/** The listing that the route names, which the host thereby selects, or else the one that they had selected. */
export function useHubListing(ofRoute: string | number | undefined) {
  const listingId = useEditedListingId(ofRoute === undefined ? undefined : `${ofRoute}`);
  const selected = useListingStore((state) => state.selectedListing);
  const { data, loading, reload } = useQuery(getListingDetailsForAvailabilityScreen, {
    ...loadAnew,
    fetchPolicy: 'cache-and-network',
    skip: !listingId,
    variables: { id: Number(listingId) },
    onCompleted({ myPool }) {
      if (myPool) listingStore.getState().setSelectedListing(myPool);
    },
  });
  const listing = data?.myPool ?? (selected?.id === listingId ? selected : null);

  // A screen beneath this one may be at work on the settings of a listing, too.
  useEffect(() => {
    const { incomingSettings, customSettings } = listingSettingsStore.getState();
    return () => {
      const isSignedOut = listingSettingsStore.getState().incomingSettings.listingId === null;
      if (!isSignedOut) listingSettingsStore.setState({ incomingSettings, customSettings });
    };
  }, []);

  const hasFailed = !loading && !listing;
  return {
    listingId,
    listing,
    failure: hasFailed ? { message: 'Your listing did not load.', onRetry: reload } : undefined,
  };
}
