import { useState } from 'react';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';

/** The listing that the route names, or else the one that the host had selected when the editor opened. */
export function useEditedListingId(ofRoute: string | undefined) {
  const [selected] = useState(() => listingStore.getState().selectedListingId);
  return ofRoute ?? selected ?? undefined;
}
