import { useAddressDraftStore } from './addressDraftStore';
import type { Lookup } from './useOnboardingRegion';

/** The address that a host has chosen for a listing and not saved yet. `keep` takes note of another. */
export function useAddressDraft(listingId: string | number | undefined) {
  const draft = useAddressDraftStore(({ places }) => places[listingId ?? '']);
  const setPlace = useAddressDraftStore((state) => state.setPlace);

  function keep(lookup: Lookup): Lookup {
    if (lookup.outcome === 'found' && listingId) setPlace(listingId, lookup.place);
    return lookup;
  }

  return { draft, keep };
}
