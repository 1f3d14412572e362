import { useEffect, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { initStoreWithListing } from '@/domain/listing-availability/initStoreWithListing';
import { useOwnListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';

/**
 * For an editor of `listingSettingsStore`: puts the latest settings of one listing there, that of the route or else the
 * one that the host has selected. Draw no control, and save nothing, while `loading` or with a `failure`.
 */
export function useListingSettings(ofRoute: string | number | undefined) {
  const listingId = useEditedListingId(ofRoute === undefined ? undefined : `${ofRoute}`);
  const query = useQuery(getListingDetailsForAvailabilityScreen, {
    ...loadAnew,
    skip: !listingId,
    variables: { id: Number(listingId) },
  });
  const listing = query.loading ? undefined : query.data?.myPool;

  const store = useOwnListingSettings();
  const [seededId, setSeededId] = useState<string>();
  const isReady = !!listingId && seededId === listingId;
  useEffect(() => {
    if (isReady || !listing) return;
    initStoreWithListing(store, listing);
    setSeededId(listingId);
  }, [isReady, listing, listingId, store]);

  return {
    listingId,
    loading: !isReady && (query.loading || !!listing),
    failure:
      isReady || query.loading || listing
        ? undefined
        : { message: 'Your settings did not load.', onRetry: query.reload },
  };
}
