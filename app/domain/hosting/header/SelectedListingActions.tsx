import type { ReactNode } from 'react';
import type { GuidedListing } from '@/domain/hosting/guide/useHostingGuideCallbacks';
import { useManageListingAutoSelection } from '@/domain/hosting/selected-listing/useManageListingAutoSelection';

type Props = { children(listing?: GuidedListing): ReactNode };

/** For a screen without a listing of its own. It asks for the host's listings, so mount it for hosts only. */
export function SelectedListingActions({ children }: Props) {
  const { initialized, selectedListingId, allManageable } = useManageListingAutoSelection();
  const selected = allManageable.find(({ id }) => id === selectedListingId) ?? allManageable[0];
  return children(
    initialized && selected ? { listingId: selected.id, listingType: selected.listingType?.name } : undefined,
  );
}
