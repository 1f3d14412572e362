import { useEffect } from 'react';
import { useAddressDraftStore } from './addressDraftStore';
import type { Lookup } from './useOnboardingRegion';

/**
 * For a step that edits an address: the one that a host has chosen for the listing and not saved yet. `keep` takes note
 * of another, and `hear` of the one that is stored.
 */
export function useAddressDraft(listingId: string | number | undefined) {
  const draft = useAddressDraftStore(({ places }) => places[listingId ?? '']);
  const { setPlace, hearAddress, openStep } = useAddressDraftStore.getState();
  useEffect(() => (listingId ? openStep(listingId) : undefined), [listingId, openStep]);

  function keep(lookup: Lookup): Lookup {
    if (lookup.outcome === 'found' && listingId) setPlace(listingId, lookup.place);
    return lookup;
  }

  function hear(address: string) {
    if (listingId) hearAddress(listingId, address);
  }

  return { draft, keep, hear };
}
