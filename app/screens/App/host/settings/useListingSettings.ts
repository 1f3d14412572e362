import { useEffect, useState } from 'react';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { initStoreWithListing } from '@/domain/listing-availability/initStoreWithListing';
import { useOwnListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';

/**
 * For an editor of `listingSettingsStore`: keeps the latest settings of one listing there, that of the route or else the
 * one that the host has selected. Draw no control, and save nothing, while `loading` or with a `failure`.
 */
export function useListingSettings(ofRoute: string | number | undefined) {
  const listingId = useEditedListingId(ofRoute === undefined ? undefined : `${ofRoute}`);
  const { data, loading, reload } = useFormQuery(getListingDetailsForAvailabilityScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const listing = data?.myPool;

  const store = useOwnListingSettings();
  const [seededId, setSeededId] = useState<string>();
  const isReady = !!listingId && seededId === listingId;
  useEffect(() => {
    if (!listing) return;
    // What an editor before this one has left there is nobody's change.
    if (!isReady) store.getState().reset();
    initStoreWithListing(store, listing);
    setSeededId(listingId);
  }, [isReady, listing, listingId, store]);

  return {
    listingId,
    loading: !isReady && (loading || !!listing),
    failure:
      isReady || loading || listing ? undefined : { message: 'Your settings did not load.', onRetry: reload },
  };
}
