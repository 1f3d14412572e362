import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';

/** What to call the space whose settings are open, or else the one that the host has selected: "pool". */
export function useArena() {
  const edited = useListingSettingsStore(({ incomingSettings: { listingId, listingType } }) =>
    listingId ? listingType : undefined,
  );
  const selected = useListingStore(({ selectedListing }) => selectedListing?.listingType.name);
  return arenaForListingType(edited ?? selected);
}
