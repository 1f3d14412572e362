import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';

/** The word for the space ("pool") whose settings are open, or else for the host's selected listing. */
export function useArena() {
  const edited = useListingSettingsStore(({ incomingSettings: { listingId, listingType } }) =>
    listingId ? listingType : undefined,
  );
  const selected = useListingStore(({ selectedListing }) => selectedListing?.listingType?.name);
  return arenaForListingType(edited ?? selected);
}
