import { useState } from 'react';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';

/**
 * The listing that the screen is given, or else the one that the host had selected when it opened. What is set up there
 * stays with it.
 */
export function usePromotedListingId(given?: string) {
  const [listingId] = useState(
    () =>
      given ?? hostAnalyticsStore.getState().selectedListingId ?? listingStore.getState().selectedListingId,
  );
  return listingId ?? undefined;
}
