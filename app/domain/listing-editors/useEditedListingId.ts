import { useState } from 'react';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useServerSelection } from './useServerSelection';

/**
 * The listing that the route names, or else the one that the host had selected when the editor opened. After a start,
 * only the server knows that one: `NoListingChosen` tells how far it has been asked.
 */
export function useEditedListingId(ofRoute: string | undefined) {
  const [selected, setSelected] = useState(() => listingStore.getState().selectedListingId ?? undefined);
  const known = ofRoute ?? selected;
  const { listingId: ofServer } = useServerSelection({ skip: !!known });
  // Kept, as the host may select another one while this editor lies behind a screen.
  if (!known && ofServer) setSelected(ofServer);
  return known ?? ofServer;
}
