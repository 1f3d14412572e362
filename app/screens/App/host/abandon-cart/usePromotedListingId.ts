import { useState } from 'react';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';

/** The listing that the host had selected when the screen opened. What is set up there stays with it. */
export function usePromotedListingId() {
  const [listingId] = useState(
    () => hostAnalyticsStore.getState().selectedListingId ?? listingStore.getState().selectedListingId,
  );
  return listingId ?? undefined;
}
