import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { initStoreWithListing } from '@/domain/listing-availability/initStoreWithListing';
import {
  listingSettingsStore,
  useListingSettingsStore,
} from '@/domain/listing-availability/listingSettingsStore';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';

/**
 * For an editor of `listingSettingsStore`: puts the latest settings of one listing there. That is the route's, else
 * the one whose settings are open, else the one that the host has selected. Draw no control, and save nothing, while
 * `loading` or with a `failure`: the store then holds another listing's settings, or none.
 */
export function useListingSettings(ofRoute: string | number | undefined) {
  const [ofStore] = useState(() => listingSettingsStore.getState().incomingSettings.listingId);
  const listingId = useEditedListingId(ofRoute === undefined ? (ofStore ?? undefined) : `${ofRoute}`);
  const query = useQuery(getListingDetailsForAvailabilityScreen, {
    ...loadAnew,
    skip: !listingId,
    variables: { id: Number(listingId) },
  });
  const listing = query.loading ? undefined : query.data?.myPool;

  const isFocused = useIsFocused();
  const [seededId, setSeededId] = useState<string>();
  const isInStore = useListingSettingsStore(
    ({ incomingSettings }) => incomingSettings.listingId === listingId,
  );
  const isReady = isInStore && seededId === listingId;
  useEffect(() => {
    // Only the screen in front may fill the store, as a screen above this one may be editing another listing.
    if (!isFocused || isReady || !listing) return;
    initStoreWithListing(listing);
    setSeededId(listing.id);
  }, [isFocused, isReady, listing]);

  // Drops unsaved changes, or the next screen would show them as saved.
  useEffect(() => () => listingSettingsStore.getState().resetCustomSettings(), []);

  return {
    listingId,
    loading: !isReady && (query.loading || !!listing),
    failure:
      isReady || query.loading || listing
        ? undefined
        : { message: 'Your settings did not load.', onRetry: query.reload },
  };
}
