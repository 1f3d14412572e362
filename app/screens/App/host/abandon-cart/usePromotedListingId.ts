import { useState } from 'react';
import { hostAnalyticsStore } from '@/domain/hosting/my-listings/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/my-listings/listingStore';

/** The listing that the host had selected when the screen opened. What is set up there stays with it. */
export function usePromotedListingId() {
  const [listingId] = useState(
    () => hostAnalyticsStore.getState().selectedListingId ?? listingStore.getState().selectedListingId,
  );
  return listingId ?? undefined;
}
